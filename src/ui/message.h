#pragma once

struct UI__Message {
    static void Animation_Update();
};
