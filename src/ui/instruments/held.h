#pragma once

// Up to 32 controls that fingers lie on. Each frame: Begin() before the touches, Strike() or Hold() for each one, then
// ask.
struct Held_Keys {
    unsigned prev = 0, now = 0;

    void Begin() {
        prev = now;
        now = 0;
    }
    // True if that makes it go down: nothing held it in the last frame, and no other finger in this one.
    bool Hold(int I) {
        const bool fresh = !((prev | now) >> I & 1);
        now |= 1u << I;
        return fresh;
    }
    // A finger has just come down: that strikes anew, even if another lies there or has only just left.
    void Strike(int I) {
        prev &= ~(1u << I);
        now |= 1u << I;
    }
    bool Term(int I) const { return now >> I & 1; }
    bool Term__End(int I) const { return (prev & ~now) >> I & 1; }
    bool Term__Change() const { return prev != now; }

    // Once in a frame, after the touches: is it time for what is held to act again? First after Delay, then every
    // Period.
    bool Term__Repeat(float Seconds, float Delay, float Period) {
        wait = Term__Change() || !now ? Delay : wait - Seconds;
        if (wait > 0) return false;
        wait += Period;
        return true;
    }

private:
    float wait = 0;
};
