#pragma once
// clang-format off

// The facings of one tile, and other shapes that many families share.
struct Left_ { int left; };
struct Right_ { int right; };
struct Left_Right_ { int left, right; };
struct Right_Left_ { int right, left; };
struct Right_Front_ { int right, front; };
struct Front_Left_ { int front, left; };
struct Front_Right_ { int front, right; };
struct Size_Offset_2_1_ { int _1, _2_1; };
struct Shades_2_4_ { int _2, _3, _4; };
struct Shades_ { int _1, _2, _3, _4, _5; };
