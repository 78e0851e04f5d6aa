/*
 * Shows the player's plain figure as a single picture, chosen from the state. Init looks up the
 * pictures and builds the objects, so it has to run before the others. _Update picks the picture
 * and the tilt, while _Set puts the tilt back when a state begins. Both work on image.pivot:
 * outside the water _Update overwrites what Body_Angle has set, in the water it leaves that
 * standing.
 */
#include "player/sprite.h"

#include "character/figure/handheld_sprite.h"
#include "core/palette.h"
#include "core/sprite_depth.h"

using Self = Player__Sprite;

namespace {

// The plain body has few poses. It takes them from the state, not from the tables.
enum Look_ {
    stand,
    rest,
    look_Up,
    act,
    act_Up,
    run_1,
    run_2,
    run_3,
    jump,
    fall,
    squat,
    slide,
    fly_1,
    fly_2,
    swim_1,
    swim_2,
    looks
};
// In the order of Look_, since Init pairs them by index: a look added there needs its name at the
// same place here.
constexpr const char* names[] = {"Stand", "Rest", "Up",    "Act",   "Act_Up", "Run_1", "Run_2",  "Run_3",
                                 "Jump",  "Fall", "Squat", "Slide", "Fly_1",  "Fly_2", "Swim_1", "Swim_2"};
Sprite body;
Picture_Id pictures[looks][2];  // [1]: with its eyes closed

Look_ look(const Player__Manager& player) {
    constexpr Look_ runs[] = {run_1, run_2, run_3, run_2};
    // Held at 1 or more, so that a step of 0 starts the cycles below with their first picture.
    const int S = player.state, step = std::max(player._sprite.step, 1);
    if (in(_id.idle, S)) {  // it sinks a little when it stops or lands, and then breathes
        const float time = player._sprite.blink.timer;
        // After the first tenth of a second the whole seconds decide: 0.05 gives rest, 0.5 stand,
        // 1.4 rest, 2.3 stand.
        return time < 0.1f || static_cast<int>(time) % 2 ? rest : stand;
    }
    // Two steps share a picture: 1 and 2 give run_1, 3 and 4 run_2, 5 and 6 run_3, 7 and 8 run_2
    // again, and 9 starts over.
    if (in(_id.run, S)) return runs[(step - 1) / 2 & 3];
    if (in(_id.dash, S) || in(_id.dash_Slide, S)) return runs[(step - 1) & 3];
    if (S == _id.slide) return slide;
    if (in(_id.squat, S)) return squat;
    if (in(_id.look_Up, S)) return look_Up;
    if (S == _id.action.up) return act_Up;
    if (in(_id.action, S) || S == _id.jump.action) return act;
    if (in(_id.fly, S)) return step % 2 ? fly_1 : fly_2;
    if (term.Standard__Swim(S)) return step % 2 ? swim_1 : swim_2;
    if (term.Standard__Air(S)) return player.phy.speed.y > 0 ? jump : fall;
    return in(_id.brake, S) ? fall : stand;
}

// Which way it leans: forward when it hurries, back when it brakes, with the slope when it slides; who has fallen lies.
float lean(const Player__Manager& player) {
    const int S = player.state;
    if (in(_id.dash, S)) return -10;
    if (in(_id.brake, S)) return 12;
    if (S == _id.down) return 90;
    if (S != _id.slide) return 0;
    const auto& slope = player.phy.slope;
    // The direction turns left and right into forward and back: a contact of 1 on the left alone
    // gives 40 for direction 1 and -40 for direction -1. Equal contacts cancel out.
    return 40 * (slope.left.contact - slope.right.contact) * player.phy.direction;
}

}  // namespace

void Self::Init() {
    for (int i = 0; i < looks; ++i) {
        const std::string name = std::string("Player_Plain_") + names[i];
        pictures[i][0] = picture_id(name);
        pictures[i][1] = picture_id(name + "_Blink");
    }
    auto& player = ply();
    auto& image = player.image;
    player.image_Pivot = object(player.root);
    image = Image_Body(player.image_Pivot);
    image.head.head_Root.active(false);
    const auto& depths = ::_Sprite.depth;
    const int depth = depths.player.standard.images[player._sprite.depth_Id].body_Upper_Fronts[0][0];
    body = sprite(image.pivot, "Player_Plain_Stand", {.depth = depth, .pivot = Pivot::bottom});

    player.arrow_Pivot = object(player.root, {.hidden = true});
    player.arrow_Sprite = sprite(player.arrow_Pivot, Character__Manager::sprite_Names.arrow, {.y = 8, .depth = depth});
    player.name__Root = object(player.root, {.y = 21});
    player.name__Pivot = object(player.name__Root);
    player.name__Label = label(player.name__Pivot, "", {.depth = depths.player_Name, .outline = _Palette::black});
}

// Body_Angle reads the state from ply(), not from this argument, so the new state must be in place
// before the call.
void Self::_Set(int) { Body_Angle(0); }

void Self::Handheld__Set(bool Reset) {
    auto& player = ply();
    Character__Sprite__Handheld__Setup::_Set(player.image, player.dressing_Id, player.state, phy().direction, false,
                                             Reset);
    if (Reset) Handheld_Refresh();
}

void Self::_Update() {
    const auto& player = ply();
    body.picture(pictures[look(player)][player._sprite.blink.step == 2]);
    if (!term.Standard__Swim(player.state)) {
        const float angle = lean(player);
        player.image.pivot.angle(angle);
        // Lying needs its own offset; any other lean clears what lying or Body_Angle has left.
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
    // The pivot is at the feet, so turning alone would swing the middle aside. This shift brings
    // it back: about (-7.5, 5.3) at -70 degrees, nothing at 0.
    pivot.at({middle * std::sin(Angle * circle), middle * (1 - std::cos(Angle * circle))});
}
