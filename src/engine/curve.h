#pragma once
#include <initializer_list>
#include <vector>

// A value over time: through its keys with flat tangents, or in a straight line between two; held outside its ends.
class Curve {
public:
    struct Key {
        float time, value;
    };
    Curve() = default;
    Curve(std::initializer_list<Key> keys) : keys(keys) {}
    static Curve line(float time, float from, float to) {
        Curve made{{0, from}, {time, to}};
        made.straight = true;
        return made;
    }
    float at(float time) const;
    float end() const { return keys.empty() ? 0 : keys.back().time; }
    explicit operator bool() const { return !keys.empty(); }

private:
    std::vector<Key> keys;
    bool straight = false;
};
