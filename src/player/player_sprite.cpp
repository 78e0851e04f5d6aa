/*
 * Draws the player's plain body. Init looks up the pictures and hangs the sprites under
 * player.root, so it must run before _Update, which chooses a picture and a lean from the state,
 * its step and the vertical speed. A new state starts through _Set with its angle reset, and while
 * swimming that angle is left to Body_Angle.
 */
#include "player/player_sprite.h"

#include "character/sprite_depth.h"
#include "core/palette.h"

using Self = Player__Sprite;

namespace {

// The plain body has few poses. It takes them from the state, not from the tables.
enum Look_ { stand, look_Up, run_1, run_2, run_3, jump, fall, squat, fly_1, fly_2, swim_1, swim_2, looks };
// The order must match Look_, since Init pairs names and pictures by index.
constexpr const char* names[] = {"Stand", "Up",    "Run_1", "Run_2", "Run_3",  "Jump",
                                 "Fall",  "Squat", "Fly_1", "Fly_2", "Swim_1", "Swim_2"};
Picture_Id pictures[looks][2];                     // [1]: with its eyes closed

Look_ look(int S, int step, float rise) {
    constexpr Look_ runs[] = {run_1, run_2, run_3, run_2};
    const auto of_Two = [&](Look_ a, Look_ b) { return step % 2 ? a : b; };
    // A picture lasts two steps: steps 1 and 2 show run_1, 3 and 4 run_2, 5 and 6 run_3, 7 and 8
    // run_2 again, and step 9 starts over. A dash changes at every step.
    if (in(_id.run, S)) return runs[(step - 1) / 2 & 3];
    if (in(_id.dash, S) || in(_id.dash_Slide, S)) return runs[(step - 1) & 3];
    if (in(_id.squat, S) || S == _id.slide) return squat;
    if (in(_id.look_Up, S)) return look_Up;
    if (in(_id.fly, S)) return of_Two(fly_1, fly_2);
    if (term.Standard__Swim(S)) return of_Two(swim_1, swim_2);
    if (term.Standard__Air(S)) return rise > 0 ? jump : fall;
    return in(_id.brake, S) ? fall : stand;
}

// Which way it leans: forward when it hurries, back when it brakes; who has fallen lies on the ground.
float lean(int S) {
    if (in(_id.dash, S)) return -10;
    if (in(_id.brake, S) || S == _id.slide) return 12;
    return S == _id.down ? 90 : 0;
}

}  // namespace

void Self::Init() {
    for (int i = 0; i < looks; ++i) {
        const std::string name = std::string("Player_Plain_") + names[i];
        pictures[i][0] = picture_id(name), pictures[i][1] = picture_id(name + "_Blink");
    }
    auto& player = ply();
    auto& image = player.image;
    // Each object is the parent of the next, so they have to be made in this order.
    player.image_Pivot = object(player.root);
    image.root = object(player.image_Pivot), image.angle = object(image.root), image.position_2 = object(image.angle),
    image.pivot = object(image.position_2);
    const auto& depths = ::_Sprite.depth;
    const int depth =
        depths.player.standard.images[static_cast<std::size_t>(player._sprite.depth_Id)].body_Upper_Fronts[0][0];
    image.body = sprite(image.pivot, "Player_Plain_Stand", {.depth = depth, .pivot = Pivot::bottom});

    player.arrow_Pivot = object(player.root, {.hidden = true});
    player.arrow_Sprite = sprite(player.arrow_Pivot, Character__Manager::sprite_Names.arrow, {.y = 8, .depth = depth});
    player.name__Root = object(player.root, {.y = 21});
    player.name__Pivot = object(player.name__Root);
    player.name__Label = label(player.name__Pivot, "", {.depth = depths.player_Name, .outline = _Palette::black});
}

void Self::_Set(int) { Body_Angle(0); }

void Self::_Update() {
    const auto& player = ply();
    const int S = player.state;
    // A step below 1 is raised to 1. With 0 a dash would start at runs[3], the end of its cycle.
    const auto of = static_cast<std::size_t>(look(S, std::max(player._sprite.step, 1), phy().speed.y));
    player.image.body.picture(pictures[of][player._sprite.blink.step == 2]);
    if (!term.Standard__Swim(S)) {
        const float angle = lean(S);
        player.image.pivot.angle(angle);
        // Who lies is shifted as well as turned. For the other angles the shift is set back to
        // zero, or it would stay after getting up.
        player.image.pivot.at(angle == 90 ? Vec2{8, 4} : Vec2{});
    }
}

// It turns around its middle. Who swims lies in the water.
void Self::Body_Angle(float Angle) {
    static const States swims = under(_id.plunge, _id.swim.move, _id.swim.dash);
    if (swims(ply().state)) Angle -= 70;
    constexpr float middle = 8, circle = 0.017453292f;
    const auto& pivot = ply().image.pivot;
    pivot.angle(Angle);
    // The sprite hangs by its bottom, so turning alone would swing the body around its feet. The
    // shift holds the point 8 above them in place: it is {0, 0} at 0 degrees and {8, 8} at 90.
    pivot.at({middle * std::sin(Angle * circle), middle * (1 - std::cos(Angle * circle))});
}
