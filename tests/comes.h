#pragma once
#include <chrono>
#include <functional>
#include <thread>

// Waits in real time until it is so. A busy machine may take long: false only after minutes, when it will never be.
inline bool comes(
    const std::function<bool()>& so, const std::function<void()>& meanwhile = [] {}) {
    const auto enough = std::chrono::steady_clock::now() + std::chrono::minutes(3);
    while (!so()) {
        if (std::chrono::steady_clock::now() > enough) return false;
        std::this_thread::sleep_for(std::chrono::milliseconds(1));
        meanwhile();
    }
    return true;
}
