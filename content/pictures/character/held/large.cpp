// Brooms and the open umbrella, which are too large, and seen from too many sides, for grids.
#include "content/pictures/character/held/design.h"
#include "content/pictures/character/kit.h"

namespace held_thing {

namespace {

// In pixels from the grip, y up.
template <class Sign>
Sketch painted(Sign sign) {
    Sketch made(canvas, canvas);
    for (int y = 0; y < canvas; ++y)
        for (int x = 0; x < canvas; ++x)
            made.set(x, y, static_cast<std::uint32_t>(sign(Vec2{x + 0.5f - canvas / 2, canvas / 2 - y - 0.5f})));
    return with_outline(made);
}

enum class Kind { hard, soft, color };

struct Lie {
    Vec2 end, neck;     // of the stick
    float length = 14;  // of the brush,
    float bend = 0;     // whose tips lag so far to one side
    float width = 1;
};

// The stick is the first pair of tints, the collar the third, the brush the second.
char broom_sign(Kind kind, const Lie& lie, Vec2 at) {
    const Vec2 stick = lie.neck - lie.end, from = at - lie.neck;
    const float reach = std::hypot(stick.x, stick.y);
    const float along = (from.x * stick.x + from.y * stick.y) / reach;
    float across = (from.x * stick.y - from.y * stick.x) / reach;
    if (along < -reach || along > lie.length) return 0;
    if (along < -3) {
        if (std::abs(across) > 1) return 0;
        if (kind == Kind::color) return static_cast<int>(-along) % 6 < 2 ? '0' : '1';
        if (kind == Kind::hard && static_cast<int>(-along) % 7 == 0) return '2';  // the knots of bamboo
        return across < 0 ? '0' : '1';
    }
    if (along < 0) return std::abs(across) > 2.2f ? 0 : along > -2 && along < -1 ? '*' : '+';

    const float part = along / lie.length;
    across -= lie.bend * part * part;
    // Twigs spread like a fan, straw hangs like a skirt, a witch's brush comes to a point.
    const float half =
        lie.width * (kind == Kind::hard   ? 2 + 4 * part
                     : kind == Kind::soft ? 2.2f + 3.6f * std::sqrt(part)
                                          : 2.2f * (1 - part) + 3.6f * std::sin(3.1f * std::pow(part, 0.8f)) + 0.4f);
    if (std::abs(across) > half) return 0;
    const int strand = static_cast<int>((across / half + 1) * 3.5f);
    if (kind == Kind::hard && strand % 2 && part > 0.75f) return 0;
    if (kind == Kind::soft && along > 3 && along < 4.2f) return '8';  // its seam
    return strand >= 6 ? '7' : strand % 2 ? '6' : '5';
}

// A hard broom is never tinted.
Picture in_wood(Sketch whole, std::string_view signs) {
    constexpr std::string_view from = "01234*+=56789", to = "dwWWCrRCdwWWC";
    for (std::uint32_t& sign : whole.pixels) {
        const char was = static_cast<char>(sign);
        sign = signs.find(was) == signs.npos ? 0 : static_cast<std::uint32_t>(to[from.find(was)]);
    }
    return layer(whole, "@");
}

constexpr Lie upright{{0, -9}, {0, 13}};
constexpr Lie slanted{{15, -2}, {-8, 1}, 12, 0, 1.1f};
constexpr Lie flying{{17, 0}, {-9, 0}, 16, 0, 0.85f};
constexpr Lie sweeping[] = {
    {{-4, 6}, {1, -1}, 10, 3}, {{-7, 5}, {4, -1}, 11}, {{-7, 4}, {8, -1}, 12, -3}, {{-7, 5}, {4, -1}, 11, 1}};

// The roof is 44 pixels wide; the stick runs down to the grip.
char umbrella_sign(Vec2 at, bool from_behind) {
    const float rim = from_behind ? 6 : 12, top = 26, height = (at.y - rim) / (top - rim);
    const float half = 22 * std::sqrt(std::max(0.f, 1 - height * height));
    const float x = std::abs(at.x);
    if (at.y > top) return x < 1 && at.y < top + 3 ? from_behind ? '9' : '=' : 0;
    if (height >= 0 && x < half) {
        const float round = (at.x / half + 1) * 2.5f, within = round - std::floor(round);
        if (at.y - rim < 2.2f * std::sin(within * 3.14f) - 0.4f)
            return x < 1 ? '=' : 0;  // the cloth sags between the ribs
        if (static_cast<int>(round) % 2) return '0';
        return round > 4.5f ? '2' : '1';
    }
    if (height >= 0) return 0;
    if (x < 1 && at.y > -17) return '=';
    const float hook = std::hypot(at.x + 2, at.y + 16);
    return at.y < -15 && hook > 1.2f && hook < 3.2f ? '=' : 0;
}

}

Picture broom(std::string_view name) {
    using figure::take;
    take(name, "Player_Handheld_Broom_");
    const Kind kind = take(name, "Hard") ? Kind::hard : take(name, "Soft") ? Kind::soft : Kind::color;
    take(name, "Color");
    const auto whole = [&](const Lie& lie) { return painted([&](Vec2 at) { return broom_sign(kind, lie, at); }); };
    constexpr std::string_view stick = "01234*+=", brush = "56789", all = "01234*+=56789";
    constexpr std::string_view brush_first = "_Back_Back:6789 _Back_Front:5 _Front_Back:1234+= _Front_Front:0*";

    if (take(name, "_Standard")) {
        if (kind == Kind::hard) return in_wood(whole(upright), name == "_Back" ? "01234" : "*+=56789");
        if (kind == Kind::soft)
            return layer_named(whole(upright),
                               "_Back_Back:1234 _Back_Middle:0 _Back_Front:*+= _Front_Back:6789 _Front_Front:5", name);
        // This brush is lifted while it is carried: drawn lower, it still meets its collar.
        const Picture part = layer_named(
            whole(upright), "_Back_1:1234 _Back_2:0 _Back_3:+= _Back_4:* _Front_Back:6789 _Front_Front:5", name);
        return name.starts_with("_Front") ? figure::slid(part, 0, 2) : part;
    }
    if (take(name, "_Turn"))
        return kind == Kind::hard ? in_wood(whole(slanted), name == "_Back" ? brush : stick)
                                  : layer_named(whole(slanted), brush_first, name);
    if (take(name, "_Fly"))
        return kind == Kind::hard
                   ? in_wood(whole(flying), all)
                   : layer_named(whole(flying), "_Back_Back:1234+= _Back_Front:0* _Front_Back:6789 _Front_Front:5",
                                 name);
    if (!take(name, "_Sweep") || name.size() < 2 || name.back() < '1' || name.back() > '4') return {};
    const Sketch swept = whole(sweeping[name.back() - '1']);
    name.remove_suffix(2);
    return kind == Kind::hard ? in_wood(swept, all) : layer_named(swept, brush_first, name);
}

Picture open_umbrella(std::string_view name) {
    figure::take(name, "Player_Handheld_Umberlla_Open_");
    const bool from_behind = figure::take(name, "Back_Up");
    figure::take(name, "Standard");
    return layer_named(painted([&](Vec2 at) { return umbrella_sign(at, from_behind); }),
                       "_Back:= _Middle:1234 _Front:0 _Top:9", name);
}

}
