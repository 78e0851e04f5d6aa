#pragma once

// What the pens on the player's own profile open. All lead back to it.
struct Own_Profile {
    static void Edit__Basic();  // name, gender and birthday
    static void Edit__Introduce();
    static void Edit__Portrait();
};

struct Network__Account__My_Account__Portrait_Edit {  // portrait_edit.cpp
    static void _Start();
};
