#pragma once
#include <string>
#include <string_view>

// A sign shows one letter, whatever it is. In files, where "," and ";" part one thing from the next, these are written otherwise.
std::string Text__Store(std::string_view Text);            // "," becomes "%2C"
std::string Text__Read(std::string_view Stored);           // and back; anything else stays as it is
std::string_view Text__Check(std::string_view Foreign);    // what of somebody else's text a sign can show: one letter, or nothing
