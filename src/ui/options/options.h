#pragma once

struct UI__Menu__Option {
    static void _Start();
    // From the window over the world, to which they return.
    static void Setting__Period__Start();
    static void Setting__Weather__Start();
};
