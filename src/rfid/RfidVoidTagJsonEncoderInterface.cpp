#include "rfid/RfidVoidTagJsonEncoderInterface.h"

#include "engine/Lz4Text.h"
#include "engine/PrintProcess.h"
#include "property/Watch.h"
#include "rfid/VoidTagRequest.h"

using namespace PrintEngine;

/// The raw bitmap file; empty when the page cannot be drawn.
static std::vector<unsigned char> Draw(const VoidTagRequest &request) {
    static constexpr double LineThickness = 0.05;
    const auto handler = Printing::PrintProcessHandler::GetOwn();
    const double dotsPerInch = handler->GetPrinterDPI();
    if (dotsPerInch == 0)
        return {};

    Printing::ScriptRenderer renderer;
    renderer.StartPage();
    if (request.width)
        renderer.SetPageWidth(request.width / dotsPerInch);
    if (request.height)
        renderer.SetPageHeight(request.height / dotsPerInch);

    Rendering::BitmapFontManager::Initialize(RootPath(std::wstring(L"/boot/qt/lib/fonts")));
    for (const VoidTagRequest::Text &text : request.texts) {
        const double points = text.pointSize;
        renderer.AddText(text.value, UDF::UdfFont(text.font, points),
                         {text.positionX1 / dotsPerInch, text.positionY1 / dotsPerInch}, 100,
                         points, TalvoConvertHelper::FlowModifier::None,
                         Scripting::ScriptTextJustification::Left, 0, false, false, false, 1, 1);
    }

    const auto lines = std::make_shared<UDF::PolyPolyLineEntity>();
    lines->SetLineThickness(LineThickness);
    for (const VoidTagRequest::Line &line : request.lines) {
        const auto drawn = std::make_shared<UDF::PolyLine>();
        drawn->SetPoints({{line.positionX1 / dotsPerInch, line.positionY1 / dotsPerInch},
                          {line.positionX2 / dotsPerInch, line.positionY2 / dotsPerInch}});
        lines->AddPolyline(drawn);
    }
    renderer.AddEntityToLabel(lines);

    handler->SetDesign(renderer.GetDesign());
    handler->GenerateMonochromeBitmapForTextCache();
    const auto bitmap = handler->GetLastBitmapGeneratedForTextCache();
    return bitmap ? bitmap->GetRawBitmapFile() : std::vector<unsigned char>();
}

std::shared_ptr<RfidVoidTagJsonEncoderInterface>
RfidVoidTagJsonEncoderInterface::Create(const std::shared_ptr<PropertyManager> &manager,
                                        const std::shared_ptr<VOXLServerAgent> &client) {
    auto model = std::make_shared<RfidVoidTagJsonEncoderInterface>(manager, client);
    Watch(model, model->bitmapImageRequest, &RfidVoidTagJsonEncoderInterface::Answer);
    return model;
}

void RfidVoidTagJsonEncoderInterface::Answer() const {
    const std::string request = bitmapImageRequest->GetValue();
    if (request.empty())
        return;
    bitmapImageResponse->SetValue(Lz4Text::Pack(Draw(ReadVoidTagRequest(request))));
    // The printer may take this for the end, so the picture is there before.
    bitmapImageRequest->SetValue("");
}
