/*
 * Joins the works of the box to the screen, the sounds, the goals and the other players. A tap on
 * the lever flips the works and sends their whole state; between taps each player's box runs on by
 * its own frames. A newcomer is answered with that state, or with a bare message when the box is
 * idle. What arrives goes through Take_Over, which works out again the two values that are not
 * sent.
 */
#include "ui/games/useless_box.h"

#include "audio/sound_manager.h"
#include "core/manager.h"
#include "progress/explore_manager.h"
#include "ui/games/record.h"
#include "ui/games/table_game.h"

namespace {

using namespace field;
using Self = UI__Gameplay__Useless_Box;
using Works = Useless_Works;

struct Works_Shape {
    using Value = Works;
    // Term__Valid has to come last: it looks up the routine by id, so id must have passed its
    // range before.
    static bool fields(auto& box, auto each) {
        return each(Range<Works::idle, Works::close>{}, box.state) && each(Range<0, 99>{}, box.step) &&
               each(Short_Time{}, box.timer) && each(Part_Of_Way{}, box.lid) && each(Part_Of_Way{}, box.arm) &&
               each(Flag{}, box.switched) && each(Flag{}, box.bulb) && each(Flag{}, box.fading) &&
               each(Short_Time{}, box.fade_Timer) && each(Range<0, Works::routine_Number - 1>{}, box.id) &&
               each(Range<0, 999>{}, box.count.number) && each(Range<0, 3>{}, box.count.step) &&
               each(Short_Time{}, box.count.timer) && box.Term__Valid();
    }
};

constexpr auto& codes = code.common.useless_Box;
constexpr Handover<> ready_Idle{codes.ready.send.idle};
constexpr Handover<Record<Works_Shape>> ready_Synchronize{codes.ready.send.synchronize};
constexpr Move<Record<Works_Shape>> synchronize{codes.synchronize};

}  // namespace

void UI__Gameplay__Table_Game::Useless_Box__Start(Spot Pos) {
    Self& game = Table_Game::Open<Self>(_State.gameplay.useless_Box, Pos);
    game.Build();
    game.Join();
}

const Listed_Screen useless_box = game_screen(
    {.state = _State.gameplay.useless_Box, .taps = {{&Self::lever, &Self::Input__Switch}}, .outside = stays});

void Self::Input__Switch() {
    if (waiting) return;
    mag->sound->Button_Switch();
    box_sounds(works.Flip(pool));
    // Sent after the flip, so that a routine just drawn reaches the others at step 0, where
    // Goes_Before can still choose.
    tell(synchronize, works);
}

void Self::_Update() {
    const Cues cues = works._Update(frame_time());
    box_sounds(cues);
    // end comes only with the last beat of a routine; a box shut by the player's switch rests
    // without it.
    if (cues & cue::end) mag->explore->Reach(_Explore._id.tile.shop.table_Game.useless_Box.play);
    Refresh();
}

// ---- the room

void Self::Answer(Peer asker) {
    if (works.state == Works::idle) hand_over(ready_Idle, asker);
    else hand_over(ready_Synchronize, asker, works);
}

void Self::Take_Over(const Works& other) {
    works = other.state == Works::idle ? Works{{.id = other.id}} : other;
    works.glow = works.lid;
    // The same rule as in Useless_Works::_Update: with the arm at 1 and the lid at 0.25, 0.75 of
    // the arm shows.
    works.shown_Arm = works.state == Works::open ? std::min(works.arm, 1 - works.lid) : works.arm;
    if (works.state == Works::idle) box_sounds(cue::all_Stop);
    else if (works.state != Works::pattern) box_sounds(cue::arm_Stop);
    pool.Refill();
}

void Useless_Box__Messages() {
    hear<Self>(ready_Idle, [](Self& game) { game.Take_Over({}); });
    hear<Self>(ready_Synchronize, &Self::Take_Over);
    hear<Self>(synchronize, [](Self& game, const Works& works) {
        if (game.waiting) return;
        const bool both = game.works.state == Works::pattern && works.state == Works::pattern;
        // If we drew 3 and hear 5, both at step 0, we keep 3, while the other side, hearing 3,
        // takes it over.
        if (!both || !game.works.Goes_Before(works)) game.Take_Over(works);
        game.Touched(game.lever.obj.in(game.obj));
    });
}

std::string Self::Report() const {
    constexpr const char* states[] = {"ready", "idle", "pattern", "open", "close"};
    std::string text = states[waiting ? 0 : works.state];
    if (works.state == Works::pattern)
        text += " " + std::to_string(works.id + 1) + " step " + std::to_string(works.step);
    return text + (works.switched ? " on" : " off") + (works.bulb ? " lit" : " dark");
}
