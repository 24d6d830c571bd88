// Carries the header that all tests have precompiled.
