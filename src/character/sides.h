#pragma once

// Indices of what a figure has twice. Who faces right turns its right side to us: left is the far one.
namespace side {
inline constexpr int right = 0, left = 1;
}

template <class T>
struct Right_Left {
    T right, left;
    constexpr T& operator[](int Side) { return Side == side::right ? right : left; }
    constexpr const T& operator[](int Side) const { return Side == side::right ? right : left; }
};
