// Turns joints into the rows of the tables: which picture each piece shows, and where.
#include <cmath>
#include <span>

#include "character/poses/kinds.h"
#include "content/tables/poses/joints.h"
#include "content/tables/sheet.h"

namespace poses {

namespace {

using std::string;
using Kind = std::string_view;

// These four arrays are indexed by the enums View, Shape, Skirt and Cape, so their order must
// match the declarations there. A new enumerator needs its word at the same place; lap, for one,
// is fourth and gives "_Sit".
const string views[] = {"_Front", "_Standard", "_Side", "_Back"};
const string shapes[] = {"Round", "Open", "Flat",  "Point", "Victory", "Like",  "Ok",
                         "Heart", "Fist", "Horns", "Love",  "Three",   "Vulcan"};
const string skirts[] = {"", "_Stride", "_Flare", "_Sit", "_Squat"};
const string capes[] = {"", "_Wind_1", "_Wind_2", "_Wind_3", "_Wind_4", "_Lift", "_Short"};

struct Piece {
    string name;
    Vec2 size, at, scale{1, 1};
    float angle = 0;
};

struct Cells {
    Sheet& sheet;

    void number(float value) {
        char text[16];
        // Rounds to hundredths. Adding 0.0 turns a negative zero into a plain one: -0.001 rounds
        // to -0, which would be printed as "-0".
        std::snprintf(text, sizeof text, "%g", std::round(value * 100) / 100 + 0.0);
        sheet.cell(text);
    }
    // Brings the angle into -180 to 180 before rounding to tenths, so 270 is written as -90.
    void angle(float value) { number(std::round(std::remainder(value, 360.f) * 10) / 10); }
    void point(Vec2 at) {
        number(at.x);
        number(at.y);
    }
    void blank(int count) {
        while (count-- > 0) sheet.cell("");
    }
    // Takes nine cells whether shown or not: a mark, the name, three points of two cells each and
    // the angle. A hidden piece must still fill them, or the columns after it would shift.
    void piece(bool shown, const Piece& piece) {
        if (!shown) return blank(9);
        sheet.cell("#");
        sheet.cell(piece.name);
        point(piece.size);
        point(piece.at);
        point(piece.scale);
        angle(piece.angle);
    }
};

string shade(const Limb& limb) { return limb.far ? "_Far" : ""; }
Vec2 along(float heading, float length) { return Vec2{cosine(heading), sine(heading)} * length; }
bool has_torso(const Joints& joints) { return joints.figure.seen != head_only; }
bool has_legs(const Joints& joints) { return joints.figure.seen == whole; }
// Of a head alone, an arm shows only when it does something.
bool has_arm(const Joints& joints, int side) {
    // Side 0 is the right arm. In the bath, where the stance shows the head alone, splashing hands
    // are placed and so bring their arms into view, while resting ones stay hidden.
    return has_torso(joints) || (side == 0 ? joints.figure.right : joints.figure.left).reach != Reach::resting;
}

void head(Cells& row, const Joints& joints, Kind) {
    row.angle(joints.figure.nod - joints.figure.lean);
    row.point({joints.figure.looks_back ? -1.f : 1.f, 1});
    row.blank(3);
}

void neck(Cells& row, const Joints& joints, Kind kind) {
    row.blank(3);
    row.piece(has_torso(joints), {string(kind), {4, 2}});
}

// The middle root is the game's to turn, for swimming and flying: all else hangs on it.
void body_pivot(Cells& row, const Joints& joints, Kind) {
    const Figure& figure = joints.figure;
    const auto segment = [&](Vec2 at, float angle) {
        row.point(at);
        row.angle(angle);
        row.blank(2);
    };
    // Torso and legs are written as separate segments, so a lean bends the torso without moving
    // the legs, while the turn of the whole figure goes into both.
    segment({}, figure.turn + figure.lean);
    segment(figure.waist, 0);
    segment({}, figure.turn + joints.hips);
    // The shift of the head goes into its own root only; the next point stays at (0, 3).
    row.point(Vec2{0, 3} + figure.head);
    row.point({0, 3});
    for (const Limb& arm : joints.arms) row.point(arm.root);
    for (const Limb& leg : joints.legs) row.point(leg.root);
}

void body_upper(Cells& row, const Joints& joints, Kind kind) {
    row.piece(has_torso(joints), {string(kind) + views[joints.figure.view], {12, 8}, {0, 1.5f}});
    row.blank(9);
    row.sheet.cell("Front");
}

void body_lower(Cells& row, const Joints& joints, Kind kind) {
    row.piece(has_legs(joints), {string(kind) + views[joints.figure.view] + skirts[joints.figure.skirt], {16, 12}});
    // A lifted shoe is seen in front of the seat of trousers, and goes under a skirt.
    const bool seat = kind == "Standard" || kind == "Pantie" || kind == "Skeleton";
    row.sheet.cell(seat && joints.figure.view != back ? "Middle_Front" : "Front");
}

void body_back(Cells& row, const Joints& joints, Kind kind) {
    const Figure& figure = joints.figure;
    const bool cloth = kind == "Cape" || kind == "Neckerchief";
    const string name = string(kind) + views[figure.view] + (cloth ? capes[figure.cape] : "");
    // A figure lying on its back has a turn of 90, and what it wears there would be beneath it.
    const bool lain_on = figure.turn > 60;
    row.piece(has_torso(joints) && !lain_on, {name, {24, 16}, {0, 1.5f}});
    row.sheet.cell(figure.view == back ? "Front_Front" : "Back");
}

void arm_pivot(Cells& row, const Joints& joints, Kind) {
    for (const Limb& arm : joints.arms) {
        row.angle(arm.upper_angle);
        row.blank(2);
        row.point({arm.out * arm.upper, 0});
        row.angle(arm.lower_angle);
        row.blank(2);
        row.point({arm.out * arm.lower, 0});
    }
}

// Every picture of an arm has the elbow in its middle.
void arm_sprite(Cells& row, const Joints& joints, Kind) {
    for (int side : {0, 1}) {
        const Limb& arm = joints.arms[side];
        const bool shown = has_arm(joints, side), links = joints.hands[side].reach == Reach::linked;
        const auto piece = [&](const char* name, float x, float scale) {
            return Piece{name + shade(arm), {8, 4}, {arm.out * x, 0}, {arm.out * scale, 1}};
        };
        // A linked arm is laid out with a full bone whatever its solved length. The stretch adds
        // the sunk part, so an upper arm of exactly one bone with nothing sunk keeps the scale 1.
        const float elbow = links ? arm_bone : arm.upper, stretch = (elbow + arm.sunk) / arm_bone;
        row.piece(shown, piece("Upper_Back", elbow, stretch));
        row.piece(shown, piece("Upper_Front", elbow, stretch));
        row.piece(shown, links ? Piece{"Whole" + shade(arm), {4, 4}} : piece("Lower_Back", 0, arm.lower / arm_bone));
        // Drawn for a linked arm alone; for others it leaves nine blank cells, so both kinds of
        // arm fill the same columns.
        row.piece(shown && links, piece("Upper_Front", arm_bone - arm.upper, 1));
        row.piece(shown, piece("Sleeve", arm.lower - arm_bone, 1));
    }
}

// The root of a hand is upright, and so is what it holds; only on an arm that the game moves does it go along.
void hand_sprite(Cells& row, const Joints& joints, Kind kind) {
    for (int side : {0, 1}) {
        const Limb& arm = joints.arms[side];
        const Hand& hand = joints.hands[side];
        const bool shown = has_arm(joints, side), upright = hand.reach == Reach::placed;
        const float at_rest = arm.out > 0 ? 0 : 180;
        const float forearm = upright ? arm.heading : at_rest;
        const Vec2 palm = along(forearm, hand.reach == Reach::linked ? 0 : wrist_to_palm);
        const bool fingers = hand.shape != round;  // they stand clear of a wide sleeve
        // With fingers showing, the cuff is drawn back by 1 toward the elbow.
        const Vec2 cuff = along(forearm, fingers ? -1 : 0);
        // A hand with a tool gets no turn here, because its angle belongs to the tool and is
        // written by plus.
        const float turn = hand.tool.empty() ? hand.turn + joints.figure.turn : 0;
        // Cancels the heading of a placed forearm: on an arm with positive out and a heading of 30
        // it writes -30, which leaves the hand upright. For other arms 0 lets the hand follow the
        // arm.
        row.angle(upright ? at_rest - arm.heading : 0);
        row.point(palm);
        row.blank(1);
        row.piece(shown && kind == "Kimono", {"Kimono_Hang", {6, 6}, along(forearm, -1.25f), {arm.out, 1}});
        row.piece(shown, {shapes[hand.shape], {6, 6}, {}, {arm.out, 1}, turn});
        // The sleeve is turned to the forearm's heading, so one that points left, at 180, would
        // come out upside down. Flipping its height whenever the cosine is negative keeps the
        // upper edge on top.
        row.piece(shown && kind != "Standard",
                  {string(kind), {6, 6}, cuff, {1, cosine(forearm) < 0 ? -1.f : 1.f}, forearm});
        row.point(palm);
        row.point(palm);
    }
}

void leg_pivot(Cells& row, const Joints& joints, Kind) {
    row.blank(2);
    for (int side : {0, 1}) {
        const Limb& leg = joints.legs[side];
        row.angle(leg.upper_angle);
        row.blank(2);
        row.point({0, -leg.upper});
        row.angle(leg.lower_angle);
        row.blank(2);
        row.point({0, -leg.lower});
        row.angle(0);
    }
}

// Both pictures of a leg have the knee in their middle.
void leg_sprite(Cells& row, const Joints& joints, Kind kind) {
    constexpr float overhang = 0.6f;
    const bool shown = has_legs(joints) && kind != "Empty";
    for (const Limb& leg : joints.legs) {
        // Longer or shorter, a picture reaches as far over the knee; the shin ends at the ankle, clear of the shoe.
        const float thigh = std::max((leg.upper + 2 * overhang) / (leg_bone + 2 * overhang), 0.6f);
        const float shin = std::max((leg.lower + overhang + 0.2f) / (leg_bone + 2 * overhang), 0.6f);
        // Scaling about the knee would also stretch the part that reaches over it, and the shift
        // takes that back. At a scale of 1.5 the thigh's overhang of 0.6 grows to 0.9, and moving
        // the picture up by 0.3 leaves 0.6 again.
        const Vec2 thigh_at{0, -leg.upper + (thigh - 1) * overhang}, shin_at{0, (1 - shin) * overhang};
        // A thigh of almost no length is left out, since the minimum scale of 0.6 would still draw
        // it.
        row.piece(shown && leg.upper > 0.1f, {string(kind) + "_Upper" + shade(leg), {4, 8}, thigh_at, {1, thigh}});
        row.piece(shown, {string(kind) + "_Lower" + shade(leg), {4, 8}, shin_at, {1, shin}});
    }
}

// The shoe turns against the shin; the shaft of a boot stays with it.
void foot_pivot(Cells& row, const Joints& joints, Kind) {
    for (int side : {0, 1}) {
        // A shin that hangs straight down has a heading of -90, so the toe angle is written as it
        // is. With the shin at -60 and the toe at 25, the shoe gets 25 - 30 = -5 against the shin
        // and still ends at 25.
        row.angle(joints.toes[side] - (joints.legs[side].heading + 90));
        row.angle(0);
    }
}

void foot_sprite(Cells& row, const Joints& joints, Kind kind) {
    const View view = joints.figure.view == standard ? side : joints.figure.view;
    for (const Limb& leg : joints.legs) {
        // Side pictures are used unmirrored for both feet; from the front or back, out mirrors one
        // foot against the other.
        const Vec2 scale{view == side ? 1 : leg.out, 1};
        row.piece(has_legs(joints), {string(kind) + views[view] + shade(leg), {8, 6}, {}, scale});
        row.piece(has_legs(joints) && kind == "Boots", {"Boots_Shaft" + shade(leg), {4, 6}});
    }
}

void plus(Cells& row, const Joints& joints, Kind) {
    const auto uncoloured = [&] {
        row.sheet.cell("_");
        row.sheet.cell("_");
    };
    row.blank(3 + 9);
    uncoloured();
    for (const Hand& hand : joints.hands) {
        row.angle(hand.tool.empty() ? 0 : hand.turn);
        row.piece(!hand.tool.empty(), {string(hand.tool), {4, 10}, {0, 3}});
        row.sheet.cell("Back");
        uncoloured();
    }
}

// The column count includes the ten cells that write_tables puts before each row, so a fill must
// write exactly ten fewer. Head_Sprite has 16, and head writes one angle, one point and three
// blanks, which makes 6.
struct Part {
    string name;
    int columns;
    void (*fill)(Cells&, const Joints&, Kind);
    std::span<const Kind> kinds;
};

}  // namespace

// Writes one table for each part and kind, with one row for each pose. An empty list of poses ends
// the build, since a Sheet refuses to be written without rows.
void write_tables(const std::vector<Joints>& solved) {
    const Part parts[] = {
        {"Head_Sprite", 16, head},
        {"Neck_Sprite", 22, neck, body_kinds::necks},
        {"Body_Pivot", 37, body_pivot},
        {"Body_Upper_Sprite", 29, body_upper, body_kinds::uppers},
        {"Body_Lower_Sprite", 20, body_lower, body_kinds::lowers},
        {"Body_Back_Sprite", 20, body_back, body_kinds::backs},
        {"Arm_Pivot", 30, arm_pivot},
        {"Arm_Sprite", 100, arm_sprite},
        {"Hand_Sprite", 80, hand_sprite, body_kinds::hands},
        {"Leg_Pivot", 34, leg_pivot},
        {"Leg_Sprite", 46, leg_sprite, body_kinds::legs},
        {"Foot_Pivot", 14, foot_pivot},
        {"Foot_Sprite", 46, foot_sprite, body_kinds::feet},
        {"Plus_Sprite", 50, plus},
    };
    // Parts without kinds still need one pass of the loop; the empty kind gives it and adds
    // nothing to the file name.
    static constexpr Kind only[] = {""};
    for (const Part& part : parts)
        for (const Kind kind : part.kinds.empty() ? only : part.kinds) {
            Sheet sheet("Image/Database__Image__" + part.name + (kind.empty() ? "" : "__") + string(kind), 6,
                        part.columns);
            Cells row{sheet};
            for (const Joints& joints : solved) {
                // The row number is the count of rows ended so far, so it starts at 0. All tables
                // walk the poses in the same order, so one number means the same pose in each of
                // them.
                sheet.cell(std::to_string(sheet.size()));
                row.blank(9);
                part.fill(row, joints, kind);
                sheet.end();
            }
        }
}

}  // namespace poses
