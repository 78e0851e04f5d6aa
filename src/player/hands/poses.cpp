// Poses that last while the key is held, and are steered by the directions. `left` is the side behind him.
#include "audio/sound_manager.h"
#include "player/effect.h"
#include "player/hands/posture.h"
#include "ui/hud/gameplay.h"

namespace {

using Id = Character__State__Id;
constexpr auto& hands = Player__Part::hands;

struct Pose {
    int action;  // of the hand that makes it
    int middle, up = -1, down = -1, left = -1, right = -1, ready = -1;

    bool has(int S) const { return S == middle || S == up || S == down || S == left || S == right || S == ready; }
};
constexpr Pose Sign(int Action, const Id::Gesture_& S) { return {Action, S.front, S.up, S.down, S.left, S.right}; }
constexpr Pose Joined(int Action, const auto& S, int Left = -1, int Right = -1) {
    return {Action, S.middle, S.up, S.down, Left, Right, S.ready};
}
constexpr Pose Cover(int Action, int Middle, const auto& S) { return {Action, Middle, -1, -1, S.left, S.right}; }

constexpr auto& signs = _id.gesture;
constexpr auto& palm = _id.together.palm;
constexpr auto& cover = _id.cover;

constexpr Pose standing[] = {
    Sign(hands.gesture.victory, signs.victory),
    Sign(hands.gesture.like, signs.like),
    Sign(hands.gesture.dislike, signs.dislike),
    Sign(hands.gesture.ok, signs.ok),
    Sign(hands.gesture.heart, signs.heart),
    Sign(hands.gesture.fist, signs.fist),
    Sign(hands.gesture.horns, signs.horns),
    Sign(hands.gesture.i_Love_You, signs.i_Love_You),
    Sign(hands.gesture.revolution, signs.revolution),
    Sign(hands.gesture.vulcan_Salute, signs.vulcan_Salute),
    Sign(hands.gesture.five_Demands_Not_One_Less, signs.five_Demands_Not_One_Less),
    {.action = hands.posture.tilt_Head, .middle = _id.posture.tilt_Head.right, .left = _id.posture.tilt_Head.left},
    Joined(hands.together.fist, _id.together.fist),
    Joined(hands.together.palm, palm, palm.left, palm.right),
    Cover(hands.cover.mouth, cover.mouth.front, cover.mouth),
    Cover(hands.cover.ears, cover.ears.standard, cover.ears),
    Cover(hands.cover.eyes, cover.eyes.front, cover.eyes),
    Cover(hands.cover.right_Eye, cover.right_Eye.front, cover.right_Eye),
};
constexpr Pose kneeling[] = {
    Joined(hands.together.fist, _id.kneel.together.fist),
    Joined(hands.together.palm, _id.kneel.together.palm),
};

std::span<const Pose> poses(Place_ At) {
    return At == Posture::kneel ? std::span<const Pose>(kneeling) : std::span<const Pose>(standing);
}
const Pose* offered(Place_ At) {
    const auto all = poses(At);
    const auto pose = std::ranges::find_if(all, offers, &Pose::action);
    return pose == all.end() ? nullptr : &*pose;
}
const Pose& shown() {
    return *std::ranges::find_if(poses(here().place()), [](const Pose& pose) { return pose.has(ply().state); });
}

// A direction keeps its pose for as long as it is held, whatever else is pressed.
int Asked(const Pose& Pose_) {
    const bool faces_Right = phy().direction == Constants::right;
    const std::pair<bool, int> ways[] = {{keys()._up.keep, Pose_.up},
                                         {keys()._down.keep, Pose_.down},
                                         {keys()._left.keep, faces_Right ? Pose_.left : Pose_.right},
                                         {keys()._right.keep, faces_Right ? Pose_.right : Pose_.left}};
    for (const auto& [held, S] : ways)
        if (held && S == ply().state) return S;
    for (const auto& [held, S] : ways)
        if (held && S >= 0) return S;
    return Pose_.middle;
}

// What can point up and down ends only from the middle.
bool Keys__Posing() {
    const Pose& pose = shown();
    const int S = ply().state;
    const bool may_End = S == pose.middle || pose.up < 0;
    if (may_End ? Rest__If_Released(pose.action) : Rest__If_Lost(pose.action)) return true;
    if (S == pose.ready || S == Asked(pose)) return false;
    State::_Set(Asked(pose));
    return true;
}
void Ready__Update() {
    if (State::Term__Shown()) State::_Set(shown().middle);
}

}  // namespace

void Gesture::Hear(bool Enable_) {
    mag->sound->Bgm__Gameplay__Fade(Enable_);
    UI__Gameplay::Instrument__Sound__Check(Enable_);
}

bool Gesture::Term__Pose(Place_ At) { return offered(At); }

void Gesture::Pose(Place_ At) {
    const auto* const pose = offered(At);
    Begin(At, pose->ready >= 0 ? pose->ready : pose->middle);
    if (in(signs, pose->middle)) Player__Sound::Play__Send(_Sound::_id.se.sit);
}

void Pose__Handlers(Player__Handlers& on) {
    on.input(under(signs, _id.posture, _id.together, cover, _id.kneel.together), Keys__Posing);
    on(under(_id.together.fist.ready, palm.ready, _id.kneel.together.fist.ready, _id.kneel.together.palm.ready),
       Ready__Update);
}
