#pragma once
#include <functional>

// Many changes of the settings as one: all of them are kept, or none. False: none, since `changes` said false, one of
// them failed, or the disk took nothing. What was changed in memory is the caller's to take back.
bool store_batch(const std::function<bool()>& changes);
