#include "unbuilt/unbuilt.h"

#include <cstdio>

static int count;

bool unbuilt_called(const char* operation) {
    ++count;
    std::fprintf(stderr, "not built yet: %s\n", operation);
    return true;
}
int unbuilt_count() { return count; }
