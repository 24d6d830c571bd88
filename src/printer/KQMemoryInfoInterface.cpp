#include "printer/KQMemoryInfoInterface.h"

void KQMemoryInfoInterface::updateMemoryInfo() {
    if (const auto memory = model.Get())
        memory->Refresh();
}

#include "moc_KQMemoryInfoInterface.cpp"
