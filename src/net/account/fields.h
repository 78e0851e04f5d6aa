#pragma once
#include <map>
#include <string>
#include <string_view>

// What a document of the service or a file of the cache holds, all as text. Yes and no are "1" and "0".
struct Fields : std::map<std::string, std::string, std::less<>> {
    using map::map;
    std::string operator()(std::string_view Name) const {  // empty if there is none
        const auto found = find(Name);
        return found == end() ? "" : found->second;
    }
};
using Documents = std::map<std::string, Fields, std::less<>>;  // by their ids

// A record of the cache: "Key‖Value¦Key‖Value".
Fields Fields__Read(std::string_view Record);
void Fields__Append(std::string& Record, std::string_view Key, std::string_view Value);

// For all that comes from outside.
std::string Text__Clean(std::string_view, int Limit);  // on one line, without the records' separators, and no longer
bool Term__Digits(std::string_view);
