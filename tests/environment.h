#pragma once
#include <cstdlib>
#include <optional>
#include <string>

// A variable of the environment has this value while this stands.
struct Environment {
    const std::string name;
    std::optional<std::string> before;

    Environment(const char* name_, const std::string& value) : name(name_) {
        if (const char* held = std::getenv(name_)) before = held;
        setenv(name_, value.c_str(), 1);
    }
    Environment(const Environment&) = delete;
    ~Environment() {
        if (before) setenv(name.c_str(), before->c_str(), 1);
        else unsetenv(name.c_str());
    }
};
