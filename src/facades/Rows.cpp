#include "app/FacadeRows.h"

Rows<AppFacades> PrinterFacades() { return {}; }
