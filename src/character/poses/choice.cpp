#include "character/poses/choice.h"

#include "character/dressing/body.h"
#include "character/dressing/handheld_term.h"
#include "character/dressing/head.h"
#include "character/figure/appearance.h"
#include "character/poses/layering.h"

using Step_ = Character__Image__Step;
using Poses = Step_::Poses;

namespace {

constexpr auto& kind = _Dressing::_body.idle;

int idle_of(int Body_Id) {
    const bool known = 0 <= Body_Id && Body_Id < std::ssize(_Dressing::bodys);
    return known ? _Dressing::bodys[Body_Id].body.idle : kind.standard;
}

// The member of a record that is drawn for a way of standing. One that has no drawing of its own borrows the nearest:
// the kimono that of slim clothes, they the one with closed feet, and that the drooping one.
template <class Record>
const auto& pick(int idle, const Record& record) {
    if constexpr (requires { record.pocket; })
        if (idle == kind.pocket) return record.pocket;
    if constexpr (requires { record.kimono; })
        if (idle == kind.kimono) return record.kimono;
    const bool narrow = idle == kind.slim || idle == kind.kimono;
    if constexpr (requires { record.slim; })
        if (narrow) return record.slim;
    if constexpr (requires { record.droop.close; })
        if (idle == kind.droop.close) return record.droop.close;
    if constexpr (requires { record.close; })
        if (narrow || idle == kind.droop.close) return record.close;
    if constexpr (requires { record.droop.standard; }) {
        if (narrow) return record.droop.close;
        if (idle == kind.droop.standard) return record.droop.standard;
    } else if constexpr (
        requires { record.droop; } && !requires { record.droop.close; }) {
        if (narrow || in(kind.droop, idle)) return record.droop;
    }
    return record.standard;
}

// The same pose in other clothes, if it is a standard pose of one of these records.
int dressed(int idle, int Img, const auto&... records) {
    int found = Img;
    const auto look_in = [&](const auto& record) {
        if (in(record.standard, Img)) found = Img - first_of(record.standard) + first_of(pick(idle, record));
    };
    (look_in(records), ...);
    return found;
}

int dressed(int idle, int Img) {
    // A kimono stands with closed feet in most things, but not in these.
    Img = dressed(idle == kind.kimono ? kind.standard : idle, Img, pose.hand_In_Hand.middle.idle,
                  pose.hand_In_Hand.back.greet, pose.together.fist, pose.together.palm, pose.fart, pose.trumpet);
    const auto& chain = pose.hand_In_Hand;
    const auto& gesture = pose.gesture;
    const auto& hit = pose.shoe.hit;
    const auto& tub = pose.bathtub.stand;
    // clang-format off
    return dressed(idle, Img,
        pose.idle.standard, pose.idle.carry, pose.idle.umberlla, pose.idle.gift_Box, pose.squat.pull.radish.end,
        pose.fly.carry, pose.fly.throw_Charge, pose.fly.umberlla, pose.plunge, pose.tread_Water,
        pose.swim.idle.side, pose.swim.idle.standard, pose.swim.move.side, pose.swim.move.standard,
        pose.swim.dash.side, pose.swim.dash.standard,
        pose.action.standard, pose.action.carry, pose.greet.standard, pose.greet.front,
        chain.greet, chain.front.idle, chain.front.fly, chain.back.idle, chain.back.fly,
        pose.air_Kiss.side, pose.air_Kiss.front, pose.slap.bear, pose.clapping, pose.rock_Paper_Scissors,
        gesture.victory, gesture.like, gesture.dislike, gesture.ok, gesture.heart, gesture.fist, gesture.horns,
        gesture.i_Love_You, gesture.revolution, gesture.vulcan_Salute, gesture.five_Demands_Not_One_Less,
        pose.posture.tilt_Head, pose.cover.mouth, pose.cover.ears, pose.cover.eyes, pose.cover.right_Eye,
        pose.smell_Flower, pose.torch, pose.radish,
        pose.eat__Handheld.hot_Cross_Bun, pose.eat__Handheld.gingerbread_Man,
        pose.drink.standard.ready, pose.drink.standard.action, pose.drink.clink.ready, pose.drink.clink.action,
        pose.umberlla.up, pose.umberlla.shelter, pose.umberlla.together.standard, pose.umberlla.together.down,
        pose.umberlla.together.kiss, pose.shoe.raise, hit.ground.ready, hit.ground.action,
        hit.back.up.ready, hit.back.up.action, hit.back.down.ready, hit.back.down.action,
        hit.side.up.ready, hit.side.up.action, hit.side.down.ready, hit.side.down.action,
        pose.plunger.hold, pose.plunger.up, pose.plunger.down, pose.plunger.front, pose.plunger.back,
        pose.plunger.closestool, pose.whistle, pose.lamp, pose.kendama.up, pose.kendama.front, pose.kendama.change,
        pose.japanese_Reign_Title.positive.up, pose.japanese_Reign_Title.positive.down,
        pose.japanese_Reign_Title.opposite.up, pose.japanese_Reign_Title.opposite.down,
        pose.recline.side.idle, pose.recline.front.idle, tub.idle, tub.switch_, tub.splash_Water.bear, tub.slap.bear,
        pose.shower.action, pose.shower.switch_, pose.shower.back.idle.standard, pose.shower.back.idle.gift_Box,
        pose.shower.back.action, pose.shower.back.switch_, pose.shower.back.slap.bear,
        pose.coffin.vertical, pose.coffin.horizontal, pose.tv_Remote);
    // clang-format on
}

// The standard pose of a state, where it isn't that of the state's appearance: for what is held, mostly.
int plain_pose(int S, int idle, int Hh_Id) {
    const bool umbrella = Held_Item::Umberlla__Open(Hh_Id), box = Held_Item::Gift_Box(Hh_Id);
    const bool lamp = Held_Item::Oil_Lamp(Hh_Id) || Held_Item::Pumpkin_Lantern(Hh_Id);
    const int Img = appearance(S).image_State;
    const auto holding = [&](const auto& record) { return umbrella ? record.umberlla : box ? record.gift_Box : Img; };
    const auto boxed = [&](const auto& record) { return box ? first_of(record.gift_Box) : first_of(record.standard); };
    const auto slapped = [&](const auto& states, const auto& poses) { return first_of(poses) + S - first_of(states); };

    if (in(_id.idle.standard, S) || in(_id.look_Up.standard, S) || in(_id.shower.standard.idle, S))
        return umbrella || lamp ? pose.idle.umberlla.standard : box ? pose.idle.gift_Box.standard : Img;
    if (in(_id.squat.idle, S)) return holding(pose.squat.idle);
    if (S == _id.run.standard) return umbrella ? pose.run.umberlla[0] : lamp ? pose.run.lamp[0] : boxed(pose.run);
    if (S == _id.dash.standard || S == _id.dash_Slide.standard) return boxed(pose.dash);
    if (S == _id.brake.standard) return boxed(pose.brake);
    if (S == _id.slide) return lamp ? pose.slide.umberlla : holding(pose.slide);
    if (in(_id.stair.up, S)) return boxed(pose.walk.back);
    if (in(_id.stair.down, S)) return boxed(pose.walk.front);
    if (S == _id.jump.standard) return boxed(pose.jump);
    if (S == _id.fly.standard && umbrella) return pose.fly.umberlla.standard;
    if (S == _id.fly.standard) return idle == kind.pocket && !box ? pose.fly.pocket : boxed(pose.fly);
    if (S == _id.press_Down.ready) return boxed(pose.press_Down.ready);
    if (in(_id.press_Down, S)) return boxed(pose.press_Down.down);
    if (S == _id.swim.move.side) return first_of(pose.swim.move.side);
    if (S == _id.swim.move.standard) return first_of(pose.swim.move.standard);
    if (S == _id.swim.dash.side) return first_of(pose.swim.dash.side);
    if (S == _id.swim.dash.standard) return first_of(pose.swim.dash.standard);
    if (in(_id.hand_In_Hand.middle.shake, S)) return pose.hand_In_Hand.back.idle.standard;

    if (in(_id.sit.side.idle, S) || in(_id.defecate.side.idle, S)) return holding(pose.sit.side.standard.idle);
    if (S == _id.sit.side.jump || S == _id.defecate.side.end) return boxed(pose.sit.side.standard.jump);
    if (in(_id.sit.front.idle, S) || in(_id.defecate.front.idle, S)) return holding(pose.sit.front.standard.idle);
    if (S == _id.sit.front.jump) return boxed(pose.sit.front.standard.jump);
    if (in(_id.kneel.idle, S)) return holding(pose.kneel.idle);
    if (S == _id.kneel.sleep) return boxed(pose.kneel.sleep);
    if (S == _id.shower.back.idle && box) return pose.shower.back.idle.gift_Box.standard;
    if (in(_id.bathtub.stand.slap.bear, S)) return slapped(_id.bathtub.stand.slap.bear, pose.bathtub.stand.slap.bear);
    if (in(_id.shower.standard.slap, S)) return slapped(_id.shower.standard.slap, pose.slap.bear);
    if (in(_id.shower.back.slap, S)) return slapped(_id.shower.back.slap, pose.shower.back.slap);
    return Img;
}

constexpr auto& shared = _id.umberlla.together;
constexpr States Same_In_All_Clothes =
    under(shared.standard.shy, shared.standard.helpless, shared.down.shy, shared.down.helpless,
          _id.hand_In_Hand.front.back.action, _id.bathtub.stand.look_Up);
constexpr States Arms_Sink = under(_id.idle.standard.helpless, _id.idle.carry.helpless, _id.look_Up.standard.helpless,
                                   _id.look_Up.carry.helpless);

int at(Poses steps, int Step) { return steps[std::clamp(Step, 0, static_cast<int>(steps.size()) - 1)]; }
int step_of(const auto& record, int Body_Id, int Step) { return at(pick(idle_of(Body_Id), record), Step); }

}  // namespace

bool Character__Image::Term__Body_Idle__Leg_Close(int Body_Id) {
    const int idle = idle_of(Body_Id);
    return idle == kind.droop.close || idle == kind.slim || idle == kind.kimono;
}

int Character__Image__State::Image(int S, int Head_Id, int Body_Id, int Hh_Id) {
    int idle = idle_of(Body_Id);
    if (Arms_Sink(S) && idle == kind.standard) idle = kind.droop.standard;
    const int plain = plain_pose(S, idle, Hh_Id);
    if (Same_In_All_Clothes(S)) return plain;

    // The ears of a slim head have a pose of their own, next to the standard one.
    const bool at_the_ears = S == _id.cover.ears.standard || S == _id.cover.ears.left;
    const bool slim_head = 0 <= Head_Id && Head_Id < std::ssize(_Dressing::heads) &&
                           _Dressing::heads[Head_Id].sprite.head.type != head_Kinds.type.standard;
    return dressed(idle, plain) + (at_the_ears && slim_head ? 1 : 0);
}

int Step_::Plunge(int Body_Id, int Step) { return step_of(pose.plunge, Body_Id, Step); }
int Step_::Swim__Idle__Side(int Body_Id, int Step) { return step_of(pose.swim.idle.side, Body_Id, Step); }
int Step_::Swim__Idle__Standard(int Body_Id, int Step) { return step_of(pose.swim.idle.standard, Body_Id, Step); }
int Step_::Swim__Move__Side(int Body_Id, int Step) { return step_of(pose.swim.move.side, Body_Id, Step); }
int Step_::Swim__Move__Standard(int Body_Id, int Step) { return step_of(pose.swim.move.standard, Body_Id, Step); }
int Step_::Tread_Water(int Body_Id, int Step) { return step_of(pose.tread_Water, Body_Id, Step); }

int Step_::Together__Ready(int Body_Id, Poses Imgs_Std, Poses Imgs_Close, int Step) {
    return at(Character__Image::Term__Body_Idle__Leg_Close(Body_Id) ? Imgs_Close : Imgs_Std, Step);
}
int Step_::Radish__Feed(int Body_Id, int S, int Step) {
    const auto& feed = pick(idle_of(Body_Id), pose.radish);
    return at(in(_id.radish.feed.down, S) ? feed.down : feed.up, Step);
}
int Step_::Shoe__Hit__Ground(int Body_Id, int Step) { return step_of(pose.shoe.hit.ground.action, Body_Id, Step); }
int Step_::Shoe__Hit__Back__Up(int Body_Id, int Step) { return step_of(pose.shoe.hit.back.up.action, Body_Id, Step); }
int Step_::Shoe__Hit__Back__Down(int Body_Id, int Step) {
    return step_of(pose.shoe.hit.back.down.action, Body_Id, Step);
}
int Step_::Shoe__Hit__Side__Up(int Body_Id, int Step) { return step_of(pose.shoe.hit.side.up.action, Body_Id, Step); }
int Step_::Shoe__Hit__Side__Down(int Body_Id, int Step) {
    return step_of(pose.shoe.hit.side.down.action, Body_Id, Step);
}
int Step_::Kendama(int Body_Id, Poses Imgs_Std, Poses Imgs_Close, Poses Imgs_Pocket, Poses Imgs_Slim, Poses Imgs_Kimono,
                   int Step) {
    struct Lists {
        Poses standard, close, pocket, slim, kimono;
    };
    return step_of(Lists{Imgs_Std, Imgs_Close, Imgs_Pocket, Imgs_Slim, Imgs_Kimono}, Body_Id, Step);
}

int Step_::Bathtub__Stand__Splash_Water__Bear(int Body_Id, int Step) {
    return step_of(pose.bathtub.stand.splash_Water.bear, Body_Id, Step);
}
int Step_::Shower__Action(int Body_Id, Poses Imgs_Std, Poses Imgs_Close, int Step) {
    return Together__Ready(Body_Id, Imgs_Std, Imgs_Close, Step);
}
int Step_::Shower__Switch(int Body_Id, int Step) { return step_of(pose.shower.switch_, Body_Id, Step); }
int Step_::Shower__Back__Switch(int Body_Id, int Step) { return step_of(pose.shower.back.switch_, Body_Id, Step); }
