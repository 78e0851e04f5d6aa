#pragma once
#include "character/states/states.h"
#include "engine/vec.h"

// What a face does; the values are those of _Dressing::_face.
struct Face_State {
    int eyes = 0;
    struct {
        int lower = 0, upper = 0;  // Character__State._face_Plus
    } face_Plus;
    int beard = 0, mouth = 0, head_Parts = 0;
};

// How a figure looks in one state. Where nothing else is said, the values are those of Character__State.
struct Appearance {
    struct Face {
        bool enable = true;
        Face_State state;
        int direction = 0;  // _Dressing::_face.direction
        float lower_Position_Y_Offset = 0, upper_Position_Y_Offset = 0;
    };
    // The light of a lamp on the hat is a circle that pulses.
    struct Hat_Trilinear {
        bool enable = false;
        Vec2 position_Root;  // from the middle of the head
        bool front = false;  // of the figure
    };
    struct Handheld {
        bool enable = true;
        int depth = Character__State._handheld.depth.back.back;
        int pivot = Character__State._handheld.pivot.arm_Left;
        struct {
            int type = 0, id = 0;  // _Dressing::_handheld.__state
        } state;
    };

    int depth = 0;
    int image_State = 0;  // its pose, before clothes and held things have their say
    Face face;
    struct {
        int state = 0;
        float upper_Position_Y_Offset = 0;
    } head;
    struct {
        int state = 0;
    } mouth;  // of the head itself, seen from the side
    struct {
        int state = 0;
        float position_Y_Offset = 0;
        struct {
            bool enable = true;
            int depth = 0;
        } back;
    } hair;
    struct {
        int state = 0;
        float position_Y_Offset = 0;
    } hat;
    Hat_Trilinear hat_Trilinear;
    Handheld handheld;
};

const Appearance& appearance(int S);
