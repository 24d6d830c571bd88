#include "printer/KQOSKeyboardLayout.h"

void KQOSKeyboardLayout::ConnectModel(const std::shared_ptr<KQOSKeyboardLayout> &facade,
                                      const std::shared_ptr<OSKeyboardLayout> &model) {
    if (!facade || !model)
        return;
    facade->model.Set(model);
    Follow(facade, model->osLocalKeyboardLayout,
           &KQOSKeyboardLayout::currentOSLocalKeyboardLayoutChanged);
}

#include "moc_KQOSKeyboardLayout.cpp"
