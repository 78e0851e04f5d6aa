// Where trunk, head, feet and tail are in each frame. The back follows the saddle, so a rider always sits on it.
#include "content/pictures/objects/herd/beast.h"

namespace herd {

namespace {

using enum Stance::Leg;
// Turns a pose and a frame number into a Stance by arithmetic, with nothing remembered between
// frames. stance() makes a Poser, whose carry() places the trunk and derives joints, feet and head
// from it; the case for the pose then moves these on. As carry() overwrites them, it has to come
// before whatever shifts a foot or the head, and hold() and paddle() read the joints it leaves.
// Cycles are counted in turns, angles of parts in degrees. icon_stance() builds its Stance
// directly, without a Poser.
constexpr float full_Turn = 6.2831853f;

// Takes turns, not radians: sine(0.25f) is 1. Whole turns repeat, so a negative phase will do.
float sine(float turns) { return std::sin(turns * full_Turn); }
float cosine(float turns) { return std::cos(turns * full_Turn); }
Vec2 between(Vec2 a, Vec2 b, float share) { return a + (b - a) * share; }
bool fore(int leg) { return leg == near_Fore || leg == far_Fore; }
// Leans on the order of Leg: both far legs must be numbered from far_Hind on.
bool far(int leg) { return leg >= far_Hind; }

struct Poser : Stance {
    const Beast& beast;
    bool turned = false;
    // Must stay declared after beast, which it reads. For the cow it is 27 - 13 = 14.
    float length = beast.back + beast.hip.y;  // of a leg

    // Sets the trunk, and with it joints and head; the feet stand where they do at rest.
    void carry(Vec2 shift, float pitch = 0) {
        // Seen turned, the trunk is foreshortened to 0.72 of its length and tilts half as much.
        trunk = {Vec2{0, beast.back} + shift, turned ? pitch / 2 : pitch, {turned ? 0.72f : 1, 1}};
        const float apart = beast.legs.shin + 1;
        for (int leg = 0; leg < 4; ++leg) {
            Vec2 joint = fore(leg) ? beast.shoulder : beast.hip;
            // From the side the far legs move towards the middle. With the cow's shin of 4 the far
            // fore joint goes from 11 to 6, the far hind one from -13 to -8.
            if (far(leg)) joint.x += turned ? apart * 1.3f : fore(leg) ? -apart : apart;
            else if (turned && fore(leg)) joint.x -= apart;
            joints[leg] = trunk(joint);
            // Leaves out shift and pitch, so the feet stay on the ground while the trunk moves
            // above them.
            feet[leg] = {joint.x * trunk.scale.x, 0};
        }
        const Vec2 eye = (turned ? beast.eye_Turned : beast.eye) - Vec2{0, beast.back};
        // The head follows part of the trunk's tilt: 0.35 of it on a neck, 0.8 without one. A new
        // Placing also clears any earlier angle of the head.
        head = {Placing{trunk.at, trunk.angle * (beast.neck.root ? 0.35f : 0.8f)}(eye)};
        facing = turned;
    }

    void step(int leg, float phase, float stride, float lift, float on_Ground) {
        // Wraps into 0 to 1, for negative phases too: -0.3 becomes 0.7.
        phase -= std::floor(phase);
        if (turned) stride /= 2;
        if (phase < on_Ground) {
            // On the ground the foot slides evenly from stride ahead to stride behind.
            feet[leg].x += stride * (1 - 2 * phase / on_Ground);
            return;
        }
        // Half a turn over the time in the air, so the foot leaves and lands where the slide ends
        // and begins. With on_Ground 0.6, phase 0.8 gives 0.25: the foot is below its rest point's
        // middle, at full lift.
        const float swing = (phase - on_Ground) / (1 - on_Ground) / 2;
        feet[leg] += {-stride * cosine(swing), lift * sine(swing)};
    }

    // The far legs run half a cycle off the near ones. A fore_Lag of 0.5 therefore pairs the
    // diagonals.
    void walk(float t, float fore_Lag, float stride, float lift, float on_Ground) {
        for (int leg = 0; leg < 4; ++leg)
            step(leg, t - (fore(leg) ? fore_Lag : 0) - (far(leg) ? 0.5f : 0), stride, lift, on_Ground);
    }

    // Stretched out at 0, on the fore legs, gathered, then off the hind legs.
    void gallop(Vec2 shift, float t) {
        carry(shift, -7 * sine(t));
        for (int leg = 0; leg < 4; ++leg) {
            const float own = t - (far(leg) ? 0.11f : 0), way = fore(leg) ? 1 : -1;
            // Fore and hind feet mirror each other: 0.75 of a leg outwards at 0, 0.45 inwards at
            // half a turn.
            feet[leg].x += way * length * (turned ? 0.25f : 0.6f) * (cosine(own) + 0.25f);
            // At a quarter turn the fore feet come to -0.06 of a leg and are held at the ground,
            // while the hind feet are at 0.54.
            feet[leg].y = std::max(0.f, length * (0.24f - 0.3f * way * sine(own) + 0.08f * cosine(own)));
        }
        head.at += {beast.neck.root ? 2.f : 0.f, sine(t - 0.1f)};
        tail = 62 + 14 * sine(t);
        tail_Wave = 35 * cosine(t + 0.3f);
        wind = 2 + sine(2 * t);
    }

    // Feet by their joints, in lengths of a leg.
    void hold(Vec2 hind, Vec2 front) {
        // The pig's leg of 9 gives about 1.28; from 11.5 upwards it stays 1.
        reach = std::max(1.f, 11.5f / length);  // stubs would vanish under the belly
        for (int leg = 0; leg < 4; ++leg) {
            feet[leg] = joints[leg] + (fore(leg) ? front : hind) * (length * reach);
            if (far(leg)) feet[leg].x += fore(leg) ? 1 : -1;
            feet[leg].y = std::max(feet[leg].y, 0.f);
        }
    }

    void paddle(int leg, float t, float ahead = 0) {
        // An ellipse that keeps the foot 0.58 to 0.94 of a leg below its joint.
        feet[leg] = joints[leg] + Vec2{ahead + 0.35f * cosine(t), -0.76f - 0.18f * sine(t)} * length;
    }

    void graze(float share) {
        head.at = between(beast.eye, beast.eye_Grazing, share);
        // Bows the path forwards by 3 at half share and by nothing at either end.
        head.at.x += 3 * sine(share / 2);
        head.angle = -beast.grazing * share;
        if (beast.animal == Animal::horse && share > 0.5f) eyes = Eyes::shut;
    }

    void rear(Vec2 shift, float share, float t) {
        carry({shift.x * 0.85f, shift.y}, 46 * share);
        // Replaces the head set by carry(), to follow more of the tilt.
        head.at = Placing{trunk.at, trunk.angle * 0.6f}(beast.eye - Vec2{0, beast.back});
        head.angle = 20 * share;
        for (const int leg : {near_Fore, far_Fore}) {
            const float own = t + (far(leg) ? 0.5f : 0);
            const Vec2 beating{0.62f + 0.2f * cosine(own), -0.2f + 0.3f * sine(own)};
            feet[leg] = joints[leg] + between({0.1f, -0.8f}, beating, share) * length;
        }
        tail = 35 * share;
        tail_Wave = 15 * sine(t);
        wind = share;
    }

    // Steeply upwards, holding its breath.
    void dive(float t) {
        carry({0, 3 + sine(t)}, 24);
        // The test holds for near hind and far fore, so diagonal legs paddle together.
        for (int leg = 0; leg < 4; ++leg) paddle(leg, t + (fore(leg) == far(leg) ? 0.5f : 0), fore(leg) ? 0.4f : -0.1f);
        tail = 20;
        tail_Wave = 25 * sine(t);
        facing = true;
        eyes = Eyes::shut;
        legs_Before = beast.animal == Animal::sheep;
    }
};

}  // namespace

Vec2 Placing::operator()(Vec2 point) const {
    // Degrees become turns here. Scaling comes first, then the rotation, then the shift; a
    // positive angle lifts the front.
    const float c = cosine(angle / 360), s = sine(angle / 360);
    point = point * scale;
    return at + Vec2{c * point.x - s * point.y, s * point.x + c * point.y};
}

Stance stance(const Beast& beast, Cel cel) {
    using enum Pose;
    const int frame = cel.frame;
    const float count = static_cast<float>(cycle(beast.animal, cel.pose).frames), at = static_cast<float>(frame);
    const float t = at / count, flutter = frame % 2 ? 22 : -22;
    // Measured against the saddle at idle. Saddle frames count from 1, hence frame + 1.
    const Vec2 shift = (saddle(beast.animal, cel.pose, frame + 1) - saddle(beast.animal, idle, 1)) * 2;
    const Vec2 lifted{0, shift.y};

    Poser s{{}, beast, turned(cel.pose)};
    s.eyes = cel.eyes;
    s.carry(lifted);
    // Here the frame picks a tail position, and the pose's own movements are skipped.
    if (cel.part == Cel::tail) {
        s.tail = tails[frame % tail_Frames].lift;
        s.tail_Wave = tails[frame % tail_Frames].wave;
        return s;
    }
    switch (cel.pose) {
        case idle:
        case idle_Front: break;
        case look: s.facing = true; break;
        case look_Front:
            s.facing = false;
            s.head.at.x += 3;
            break;
        // Leaves out 0 and 1, which belong to the poses before and after: three frames would give
        // 1/4, 1/2 and 3/4.
        case eat_Ready: s.graze((at + 1) / (count + 1)); break;
        case eat:
            s.graze(1);
            s.head.at += {-at, at};
            break;
        case eat_Rest:
            s.graze(1);
            s.head.at.y += 3;
            break;
        case walk:
        case walk_Front:
            s.walk(t, beast.legs.fore_Lag, beast.legs.stride, beast.legs.lift, 0.6f);
            s.head.at.y -= frame % 5 < 2 ? 1 : 0;
            s.tail = 8 + 8 * sine(t);
            break;
        case trot:
        case trot_Front:
            // At 0.45 on the ground, all four feet are in the air for a twentieth of the cycle,
            // twice.
            s.walk(t - 0.1f, 0.5f, 6, 7, 0.45f);
            s.tail = 32 + 8 * sine(2 * t);
            s.wind = 1;
            break;
        case run:
        // flight is the frame that shows the stretched gallop: 6 for the pig.
        case run_Front: s.gallop(lifted, (at - beast.flight) / count); break;
        case jump_Up:
            // Tilts the trunk again before hold(), which hangs the feet from the new joints.
            s.carry({shift.x / 2, shift.y}, 16);
            s.hold({-0.6f, -0.8f}, {0.45f, -0.5f});
            s.tail = 25;
            s.tail_Wave = flutter;
            break;
        case jump_Middle:
            s.hold({-0.75f, -0.62f}, {0.7f, -0.6f});
            s.tail = 70;
            s.tail_Wave = flutter;
            s.wind = 2 + at;
            break;
        case jump_Down:
            s.carry({shift.x / 2, shift.y}, -12);
            s.hold({-0.5f, -0.62f}, {0.45f, -0.9f});
            s.tail = 110;
            s.tail_Wave = flutter;
            s.wind = 2 + at;
            break;
        case carried:
            s.carry({0, 2});
            s.hold({-0.4f, -0.9f}, {0.4f, -0.9f});
            break;
        case swim:
        case swim_Front:
            for (int leg = 0; leg < 4; ++leg) s.paddle(leg, t + (fore(leg) == far(leg) ? 0.5f : 0));
            s.head.at.y += 1;
            s.tail = 65;
            s.tail_Wave = 25 * sine(t);
            break;
        case dive: s.dive(t); break;
        case paw: {
            constexpr Vec2 hoof[] = {{0, 3}, {4, 8}, {8, 3}, {-2, 0}};
            s.feet[near_Fore] += hoof[frame % 4];
            s.head.at.y -= frame >= 2 ? 2 : 1;
            break;
        }
        case rear_Start: s.rear(shift, (at + 1) / 4, 0); break;
        case rear: s.rear(shift, 1, t); break;
        case rear_End: s.rear(shift, (3 - at) / 4, 0); break;
        case itch_Ready:
            s.facing = true;
            s.head.at += {-4, -6};
            s.feet[near_Hind] += {5, 4};
            break;
        case itch:
            s.facing = s.head_Behind = true;
            s.head = {beast.eye + Vec2{-6, -12}};
            // Reads the head set just above, so the hoof stays at it.
            s.feet[near_Hind] = s.head.at + Vec2{-7, -8 + 3 * at};
            s.eyes = Eyes::shut;
            break;
        case lick_Ready:
            s.facing = true;
            s.head.at += {-8, -3};
            break;
        case lick:
            // The scale of -1 mirrors the head, to look backwards.
            s.head = {beast.eye + Vec2{-15, -5 + at}, 15, {-1, 1}};
            s.tongue = frame == 0;
            s.eyes = Eyes::shut;
            break;
        case bound: {
            // All four feet leave the ground together.
            constexpr float heights[] = {-2, -3, 3, 8, 10, 8, 4, 0}, pitches[] = {0, 4, 14, 9, 0, -8, -12, -5};
            constexpr Vec2 hind[] = {{},        {}, {-0.45f, -0.9f}, {-0.7f, -0.7f}, {-0.7f, -0.55f}, {-0.4f, -0.7f},
                                     {0, -0.8f}};
            constexpr Vec2 front[] = {{},        {}, {0.2f, -0.6f}, {0.4f, -0.5f}, {0.65f, -0.55f}, {0.55f, -0.8f},
                                      {0.3f, -1}};
            s.carry({0, heights[frame % 8]}, pitches[frame % 8]);
            // The feet tables have entries for frames 2 to 6; on the others the feet stay on the
            // ground.
            if (frame >= 2 && frame < 7) s.hold(hind[frame], front[frame]);
            s.tail = 60;
            break;
        }
    }
    // Returns the Stance part alone; the reference to the beast stays behind.
    return s;
}

// Short and stocky, to fit a slot with all that tells one coat from another.
Stance icon_stance(const Beast& beast) {
    const Beast::Icon& icon = beast.icon;
    const Picture& trunk = beast.trunk.drawing;
    // The trunk is fitted to the icon's length but is not stretched in height.
    const Vec2 squeeze{icon.length / static_cast<float>(trunk.width),
                       std::min(1.f, (icon.back - icon.belly) / static_cast<float>(trunk.height))};
    const float joint = std::min(9.f, icon.back - 4);
    Stance s{.trunk = {{-2, icon.back}, 0, squeeze}, .head = {icon.eye}, .facing = icon.facing};
    for (int leg = 0; leg < 4; ++leg) {
        const float x = fore(leg) ? 2 : 1 - std::floor(icon.length / 2);
        s.joints[leg] = {far(leg) ? x + (fore(leg) ? 3 : -1) : x, joint};
        s.feet[leg] = {s.joints[leg].x, 0};
    }
    // The deer's joint at 9 over its leg of 16 gives about 0.56.
    s.reach = joint / (beast.back + beast.hip.y);
    s.tail = -8;
    return s;
}

}  // namespace herd
