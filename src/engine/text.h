#pragma once
#include <string>
#include <string_view>
#include <vector>

// Texts are UTF-8; lengths and cuts that stored data and peers see count UTF-16 units.
int length16(std::string_view);
std::string_view cut16(std::string_view, int length);   // the first units; never half a letter
std::string_view drop16(std::string_view, int length);  // the rest
std::string_view trimmed(std::string_view);             // without blanks at its ends
std::vector<std::string_view> split(std::string_view, std::string_view separator);  // empty parts included

// Numbers, whatever the country. The whole text must be one; white space around it is allowed.
bool parse(std::string_view, int&);
bool parse(std::string_view, float&);
std::string number(float);  // the shortest text that reads back as the same value
