#pragma once
#include "character/dressing/catalogue.h"
#include "net/guest/profile.h"
#include "net/protocol/message.h"

// Who the others are, and what they wear. A change of the own profile goes through net/passage.h.
namespace messages {

using Outfit_Part = Range<0, _Dressing::_type.number - 1>;

inline constexpr Message<User> profile_Request{code.client.guest.profile.request};  // of anybody, from the host
inline constexpr Message<User, Outfit_Part, Any> dressing{code.common.guest.dressing.change};  // the own, or a gift

}  // namespace messages
