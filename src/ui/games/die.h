#pragma once

// Ludo's die. It moves up and down only, and is drawn in one of seven poses with one of 24 sides up and forward.
struct Ludo_Die {
    static constexpr int pose_Number = 7, orientation_Number = 24;
    static constexpr float rest_Y = -35.5f;  // on the screen

    // Pictures of its three visible faces. Two, three and six can lie in two ways: "2_1", "2_2".
    struct Faces {
        const char *top, *left, *right;
    };
    Faces Shown() const;

    enum { idle, held = 2, thrown, awaited, settling };  // as peers number them. Awaited: somebody else threw it
    int state = idle;
    bool grounded = false;  // and still awaited
    float y = 0, speed = 0, timer = 0, angle = 0;
    int pose = 1, orientation = 0;

    struct Landing {
        float from = 0, to = 0;  // its last turn
        int pose = 1, orientation = 0;
    } landing;  // the last one. So it lies until the next

    static Landing Roll();
    void Lie(const Landing&);
    void Agree(const Ludo_Die& Other);  // two begin at once: both see the same
    void Lift();
    void Throw(int State, float Speed);
    void Land(const Landing&);
    bool Advance(float Seconds);  // a frame. True: it is time to land it

private:
    float tumble = 0;
};
