#pragma once
#include <optional>
#include <string>
#include <string_view>

// The settings: keys with a text, a whole number or a real one. A change is safe on disk when the call returns.
bool store_open(const std::string& path);  // false: the file cannot be read; it is left as it is
void store_close();
bool store_has(std::string_view key);
bool store_remove(std::string_view key);
bool store_set(std::string_view key, std::string_view);
bool store_set(std::string_view key, int);
bool store_set(std::string_view key, float);
inline bool store_set(std::string_view key, const char* text) { return store_set(key, std::string_view(text)); }

// Missing, or of another kind: nothing.
std::optional<std::string> store_text(std::string_view key);
std::optional<int> store_int(std::string_view key);
std::optional<float> store_float(std::string_view key);
std::optional<std::string> store_print(std::string_view key);  // of any kind, as text

// Passwords. They live in memory and in the desktop's credential store (`keyring.h`), never in the store, a file or a
// log.
std::string secret_read(std::string_view key);
void secret_write(std::string_view key, std::string_view value);
