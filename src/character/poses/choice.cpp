#include "character/poses/choice.h"

#include <unordered_map>

#include "character/dressing/body.h"
#include "character/dressing/handheld_term.h"
#include "character/dressing/head.h"
#include "character/figure/appearance.h"
#include "character/poses/ids.h"
#include "pose_names.h"

namespace {

constexpr auto& kind = _Dressing::_body.idle;

int idle_of(int Body_Id) {
    const bool known = 0 <= Body_Id && Body_Id < std::ssize(_Dressing::bodys);
    return known ? _Dressing::bodys[Body_Id].body.idle : kind.standard;
}

// Poses are named after the clothes they are drawn in: in a kimono, greet.standard.standard is greet.standard.kimono.
// Clothes that have no drawing of a pose borrow the nearest one: the first of these words, for each way of standing.
const std::vector<std::string_view> words_For[] = {
    {},                                                   // standard
    {"droop.standard", "droop"},                          // droop.standard
    {"droop.close", "droop", "close"},                    // droop.close
    {"pocket"},                                           // pocket
    {"slim", "close", "droop.close", "droop"},            // slim
    {"kimono", "slim", "close", "droop.close", "droop"},  // kimono
};
static_assert(std::size(words_For) == count_of<_Dressing::_Body::Idle>);

int drawn_In(const std::vector<std::string_view>& clothes, int Img) {
    static const auto ids = [] {
        std::unordered_map<std::string_view, int> found;
        for (int id = 0; id < pose.number; ++id) found[pose_names[id]] = id;
        return found;
    }();
    constexpr std::string_view standard = "standard";
    const std::string path = pose_names[Img];
    for (auto at = path.find(standard); at != path.npos; at = path.find(standard, at + 1))
        for (const std::string_view word : clothes)
            if (const auto id = ids.find(std::string(path).replace(at, standard.size(), word)); id != ids.end())
                return id->second;
    return Img;
}

// A kimono stands with closed feet in most things, but not in these.
bool wide_In_Kimono(int Img) {
    constexpr auto& chain = pose.hand_In_Hand;
    return in(chain.middle.idle, Img) || in(chain.back.greet, Img) || in(pose.together, Img) || in(pose.fart, Img) ||
           in(pose.trumpet, Img);
}

// A standard pose, as it is drawn for a way of standing.
int dressed(int idle, int Img) {
    static const auto drawn = [] {
        std::array<std::array<int, std::size(words_For)>, pose.number> by_Pose;
        for (int id = 0; id < pose.number; ++id)
            for (std::size_t i = 0; i < std::size(words_For); ++i) by_Pose[id][i] = drawn_In(words_For[i], id);
        return by_Pose;
    }();
    return drawn[Img][idle == kind.kimono && wide_In_Kimono(Img) ? kind.standard : idle];
}

// The standard pose of a state, where it isn't that of the state's appearance: for what is held, mostly.
int plain_pose(int S, int idle, int Hh_Id) {
    const bool umbrella = Held_Item::Umberlla__Open(Hh_Id), box = Held_Item::Gift_Box(Hh_Id);
    const bool lamp = Held_Item::Oil_Lamp(Hh_Id) || Held_Item::Pumpkin_Lantern(Hh_Id);
    const int Img = appearance(S).image_State;
    const auto holding = [&](const auto& record) { return umbrella ? record.umberlla : box ? record.gift_Box : Img; };
    const auto boxed = [&](const auto& record) { return box ? first_of(record.gift_Box) : first_of(record.standard); };
    const auto slapped = [&]<class Group, class Drawn>(const Group& states, const Drawn& poses) {
        static_assert(count_of<Group> == count_of<Drawn>);
        return first_of(poses) + S - first_of(states);
    };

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
    if (in(_id.bathtub.stand.slap.bear, S))
        return slapped(_id.bathtub.stand.slap.bear, pose.bathtub.stand.slap.bear.standard);
    if (in(_id.shower.standard.slap, S)) return slapped(_id.shower.standard.slap, pose.slap.bear.standard);
    if (in(_id.shower.back.slap, S)) return slapped(_id.shower.back.slap, pose.shower.back.slap.bear.standard);
    return Img;
}

constexpr auto& shared = _id.umberlla.together;
constexpr States Same_In_All_Clothes =
    under(shared.standard.shy, shared.standard.helpless, shared.down.shy, shared.down.helpless,
          _id.hand_In_Hand.front.back.action, _id.bathtub.stand.look_Up);
constexpr States Arms_Sink = under(_id.idle.standard.helpless, _id.idle.carry.helpless, _id.look_Up.standard.helpless,
                                   _id.look_Up.carry.helpless);

}  // namespace

int Character__Image__State::Image(int S, int Head_Id, int Body_Id, int Hh_Id) {
    int idle = idle_of(Body_Id);
    if (Arms_Sink(S) && idle == kind.standard) idle = kind.droop.standard;
    const int plain = plain_pose(S, idle, Hh_Id);
    if (Same_In_All_Clothes(S)) return plain;

    // The ears of a slim head have a pose of their own, next to the standard one.
    const bool at_the_ears = S == _id.cover.ears.standard || S == _id.cover.ears.left;
    const bool slim_head = 0 <= Head_Id && Head_Id < std::ssize(_Dressing::heads) &&
                           _Dressing::heads[Head_Id].sprite.head.type != head_Kinds.type.standard;
    constexpr auto& ears = pose.cover.ears.standard.standard;
    static_assert(ears.slim == ears.standard + 1);
    return dressed(idle, plain) + (at_the_ears && slim_head ? 1 : 0);
}

int Character__Image__Step::Image(std::span<const int> Standard, int Body_Id, int Step) {
    return dressed(idle_of(Body_Id), Standard[std::clamp(Step, 0, static_cast<int>(Standard.size()) - 1)]);
}
