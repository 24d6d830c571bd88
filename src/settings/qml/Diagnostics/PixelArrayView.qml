import Settings

/// Prints a strip that shows each dot of the printhead.
StripPage {
    popupTitle: qsTranslate("Settings", "Pixel Array") + KQLanguageSupport.retranslate
    facade: KQPixelArrayTestStrip
    printSlot: "printPixelArray"
    button.textToDisplay: qsTranslate("PixelArrayView", "Print") + KQLanguageSupport.retranslate

    TestPicture {
        source: "../images/test_pixalarray.png"
        fileWidth: 964
        fileHeight: 407
        largeScale: 0.75
    }
}
