#pragma once

// Of this build. Only games of one version meet in rooms.
inline constexpr struct { const char* binary; } _version{"1.0.193"};
