BareMenu { }
