#pragma once
#include "character/dressing/catalogue.h"

// How many items each type has: face, head, hat, body, foot, handheld, and the colours. In figures, so that nobody
// needs the trees for them; each type's loader holds them against its tree.
namespace _Dressing::_id {
inline constexpr std::array<int, _type.number> numbers{220, 92, 761, 976, 225, 768, 67, 67, 68, 67, 67, 67, 66};
}
