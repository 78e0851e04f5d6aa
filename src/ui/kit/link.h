#pragma once
#include <string>

// An address of the maker's (_Path.url), which the desktop opens. A note says when there is none, or when that fails.
struct Link {
    static void Open(const std::string& Address);
};
