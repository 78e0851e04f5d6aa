// A figure as it stands, written as the data columns of the pose tables: a section for each, to be pasted there.
#include "character/figure/image.h"
#include "drive/figure_commands.h"

namespace {

// A line of fields with tabs between them.
struct Line {
    std::string text;

    // The tab goes before a field, and only if the line has text, so none leads or trails. The
    // first field must therefore not be empty, or its column would vanish. A field may hold tabs
    // of its own and then fills several columns.
    Line& operator<<(std::string_view field) {
        if (!text.empty()) text += '\t';
        text += field;
        return *this;
    }
    Line& operator<<(float value) { return *this << number(value); }
    // Fills two columns, x and then y.
    Line& operator<<(Vec2 value) { return *this << value.x << value.y; }
};

// Nine columns for a piece: a mark, the name, width and height, place, scale and angle. A hidden
// one fills the same nine with blanks, zeros and a scale of 1, so that the columns after it do not
// shift.
std::string fields(const Rig_Piece& piece, std::string_view prefix) {
    if (!piece.shown()) return "_\t_\t0\t0\t0\t0\t1\t1\t0";
    std::string name(piece.sprite.name());
    // Takes out the prefix wherever it stands, so "Player_Arm_" turns "Player_Arm_X" into "X". The
    // prefix must not be empty, or the loop would never end.
    for (std::size_t at; (at = name.find(prefix)) != name.npos;) name.erase(at, prefix.size());
    const Vec2 size{static_cast<float>(piece.sprite.width()), static_cast<float>(piece.sprite.height())};
    Line line;
    // The size is that of the sprite after its own object's scale. The pivot's scale goes into its
    // own columns below.
    line << "#" << name << size * piece.sprite.obj.scale();
    line << piece.pivot.at() << piece.pivot.scale() << piece.pivot.angle();
    return line.text;
}

// Both limbs are written to one Line, in the order of the array, so the tab between them comes by
// itself.
template <class Limb>
std::string both(const std::array<Limb, 2>& limbs, void (*write)(Line&, const Limb&)) {
    Line line;
    for (const Limb& limb : limbs) write(line, limb);
    return line.text;
}

using Arm = Player__Image::Arm;
using Leg = Player__Image::Leg;

// Ten columns for an arm. Where the upper arm is rooted is missing here, because body_pivot writes
// it.
void arm_pivot(Line& line, const Arm& arm) {
    line << arm.upper.root.angle() << arm.upper.offset.at() << arm.lower.root.at() << arm.lower.root.angle();
    line << arm.sleeve.root.at() << arm.hand.root.at();
}
void arm_sprite(Line& line, const Arm& arm) {
    for (const Rig_Piece& piece :
         {arm.upper.pieces[0], arm.upper.pieces[1], arm.lower.pieces[0], arm.lower.pieces[1], arm.sleeve.piece})
        line << fields(piece, "Player_Arm_");
}
// The place of the plus piece stands here with the hand; its angle and its sprite are left to
// hand_plus.
void hand_sprite(Line& line, const Arm& arm) {
    const auto& hand = arm.hand;
    line << hand.root.angle() << hand.offset.at() << hand.offset.angle();
    for (const Rig_Piece& piece : hand.pieces) line << fields(piece, "Player_Hand_");
    line << hand.handheld_Root.at() << hand.plus.root.at();
}
void hand_plus(Line& line, const Arm& arm) {
    const auto& [root, piece] = arm.hand.plus;
    // A hidden piece gets angle 0, whatever its root still holds. The last three columns are fixed
    // text and not read from the figure.
    line << (piece.shown() ? root.angle() : 0) << fields(piece, "Player_Plus_") << "Back\t_\t_";
}
// Eleven columns for a leg; the root of the upper leg is in body_pivot, as with the arms.
void leg_pivot(Line& line, const Leg& leg) {
    line << leg.upper.root.angle() << leg.upper.offset.at();
    line << leg.lower.root.at() << leg.lower.root.angle() << leg.lower.offset.at();
    line << leg.foot.root.at() << leg.foot.root.angle();
}
void leg_sprite(Line& line, const Leg& leg) {
    line << fields(leg.upper.piece, "Player_Leg_") << fields(leg.lower.piece, "Player_Leg_");
}
void foot_pivot(Line& line, const Leg& leg) { line << leg.foot.lower.root.angle() << leg.foot.upper.root.angle(); }
void foot_sprite(Line& line, const Leg& leg) {
    line << fields(leg.foot.lower.piece, "Player_Foot_") << fields(leg.foot.upper.piece, "Player_Foot_");
}

// Numbers the blocks from 1, each with a heading line of its own. Two layers give "1 =====", a
// line of fields, "2 =====" and another line, with no line break after the last.
std::string layers(std::size_t count, auto line_of) {
    std::string text;
    for (std::size_t i = 0; i < count; ++i)
        text += (i ? "\r\n" : "") + std::to_string(i + 1) + " =====\r\n" + line_of(i);
    return text;
}

std::string body_pivot(const Player__Image& image) {
    Line line;
    // The copies keep only what a Joint has, though the segments carry pieces as well. The loop
    // below relies on a Joint having just two members, root and offset.
    const Player__Image::Joint segments[] = {image.body.upper, image.body.middle, image.body.lower};
    for (const auto& [root, offset] : segments) line << root.at() << root.angle() << offset.at();
    line << image.head.head_Root.at() << image.neck.root.at();
    for (const Arm& arm : image.arms) line << arm.upper.root.at();
    for (const Leg& leg : image.legs) line << leg.upper.root.at();
    return line.text;
}

std::string head_sprite(const Player__Image__Head& head) {
    const auto [back, front] = head.head_Pivots;
    Line line;
    // The place is put together from two pivots: x from the front one, y from the back one.
    line << head.head_Root.angle() << front.scale() << head.head_Angle.angle() << front.at().x << back.at().y;
    return line.text;
}

// A hidden neck gets zeros for its angle and offset, three columns as when it is shown. Its root's
// place is in body_pivot.
std::string neck_sprite(const Player__Image::Bone& neck) {
    Line line;
    if (neck.piece.shown()) line << neck.root.angle() << neck.offset.at();
    else line << "0\t0\t0";
    return (line << fields(neck.piece, "Player_Neck_")).text;
}

std::string plus_sprite(const Player__Image& image) {
    const auto& [root, piece] = image.body.plus;
    Line line;
    if (piece.shown()) line << root.at() << root.angle();
    else line << "0\t0\t0";
    // Two blank columns stand between the body's plus piece and those of the two hands.
    return (line << fields(piece, "Player_Plus_") << "_\t_" << both(image.arms, hand_plus)).text;
}

}  // namespace

std::string pose_export(const Player__Image& image) {
    const auto& body = image.body;
    const auto lower = [&](std::size_t i) { return fields(body.lower.pieces[i], "Player_Body_Lower_"); };
    // An upper and a middle piece of the same index share a line. The number of lines is taken
    // from the upper pieces, so there must be at least as many middle ones.
    const auto upper = [&](std::size_t i) {
        return fields(body.upper.pieces[i], "Player_Body_Upper_") + '\t' +
               fields(body.middle.pieces[i], "Player_Body_Middle_");
    };
    // Each section is a table's name and its content. The order of columns within them is the
    // tables' own, so a field moved in a helper above would land in the wrong column when pasted.
    const std::pair<const char*, std::string> sections[] = {
        {"Arm_Pivot", both(image.arms, arm_pivot)},
        {"Arm_Sprite", both(image.arms, arm_sprite)},
        {"Body_Back_Sprite", fields(body.back.piece, "Player_Body_Back_")},
        {"Body_Lower_Sprite", layers(body.lower.pieces.size(), lower)},
        {"Body_Pivot", body_pivot(image)},
        {"Body_Upper_Sprite", layers(body.upper.pieces.size(), upper)},
        {"Foot_Pivot", both(image.legs, foot_pivot)},
        {"Foot_Sprite", both(image.legs, foot_sprite)},
        {"Hand_Sprite", both(image.arms, hand_sprite)},
        {"Head_Sprite", head_sprite(image.head)},
        {"Leg_Pivot", (Line{} << image.pivot.at() << both(image.legs, leg_pivot)).text},
        {"Leg_Sprite", both(image.legs, leg_sprite)},
        {"Neck_Sprite", neck_sprite(image.neck)},
        {"Plus_Sprite", plus_sprite(image)},
    };
    std::string text;
    for (const auto& [name, content] : sections)
        text.append(text.empty() ? "" : "\r\n\r\n\r\n").append(name).append("\r\n").append(content);
    return text;
}
