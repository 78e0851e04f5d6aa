/*
 * Holds what the vehicles share: drawing on a canvas measured from the middle of the ground line,
 * and the flame, lamp and sound waves. Sketch turns its places into columns and rows and gives
 * itself back, so that calls can be chained. vehicle_pictures registers the three vehicles and the
 * beam of light.
 */
#include "content/pictures/objects/vehicles/garage.h"

#include <cmath>
#include <numbers>

namespace garage {

namespace {

// The canvas runs from x -48 to 47 and from y 0 to 35. The point (0, 0) is column 48 in the lowest
// row, 35.
int column(int X) { return X + Sketch::width / 2; }
int row(int Y) { return Sketch::height - 1 - Y; }

// White, for the game to tint: it widens and fades in four steps, like the light of a miner's hat.
Picture beam(std::string_view) {
    constexpr int length = 64, width = 24;
    constexpr std::uint32_t rings[] = {0xF0, 0xB0, 0x70, 0x30};
    Picture made(length, width);
    for (int y = 0; y < width; ++y)
        for (int x = 0; x < length; ++x) {
            // The distance aside counts double, which makes the rings long and narrow. At x 20, y
            // 12 out is about 0.32, so the second ring, 0xB0, is taken; out below 1 also keeps the
            // index within the four.
            const float aside = std::abs(y + 0.5f - width / 2), out = std::hypot(x + 0.5f, 2 * aside) / length;
            if (out < 1 && aside < 3 + 10.f * x / length)
                made.set(x, y, rings[static_cast<int>(out * std::size(rings))] << 24 | 0xFFFFFF);
        }
    return made;
}

}  // namespace

Sketch& Sketch::put(const Picture& Drawing, int X, int Y) {
    // Pictures are placed by their top row: a drawing 2 high at Y 13 ends in row 22 and so starts
    // in row 21.
    marks.draw(Drawing, column(X), row(Y) - Drawing.height + 1);
    return *this;
}

Sketch& Sketch::line(int X1, int Y1, int X2, int Y2, char Ink) {
    marks.line(column(X1), row(Y1), column(X2), row(Y2), inks::mark(Ink));
    return *this;
}

Sketch& Sketch::oval(Vec2 Middle, Vec2 Radius, char Ink) {
    for (int y = 0; y < height; ++y)
        for (int x = -width / 2; x < width / 2; ++x)
            if (std::hypot((x + 0.5f - Middle.x) / Radius.x, (y + 0.5f - Middle.y) / Radius.y) <= 1)
                marks.set(column(x), row(y), Ink ? inks::mark(Ink) : 0);
    return *this;
}

// They turn with the clock.
Sketch& Sketch::spokes(Vec2 Middle, Vec2 Radius, int Number, float Degrees, char Ink) {
    for (int i = 0; i < Number; ++i) {
        const float angle = (360.f * i / Number - Degrees) * std::numbers::pi_v<float> / 180;
        for (float out = 0.1f; out < 1; out += 0.1f) {
            // Rounding down, not towards zero, keeps places left of the middle right: -0.3 belongs
            // to pixel -1.
            const int x = std::floor(Middle.x + std::cos(angle) * Radius.x * out);
            const int y = std::floor(Middle.y + std::sin(angle) * Radius.y * out);
            marks.set(column(x), row(y), inks::mark(Ink));
        }
    }
    return *this;
}

Picture stacked(std::initializer_list<Picture> Back_To_Front) {
    // The first layer sets the size, so the list must not be empty.
    Picture made(Back_To_Front.begin()->width, Back_To_Front.begin()->height);
    for (const Picture& layer : Back_To_Front) made.draw(layer, 0, 0);
    return made;
}

Picture fire(const Flame& flame, int Step, int X, int Y) {
    const Picture tongue = drawing(Step == 0 ? R"(
        .......bbbbb....
        ...bbbbbffffbb..
        .....bbfffffffb.
        bbbbbfffff####fb
        ....bbbffffff#b.
        ..bbbbbbffffbb..
        ........bbbb....)"
                                             : R"(
        ..........bbb...
        .....bbbbbfffb..
        .b.....bbfffffb.
        ...bbbbffff###fb
        ......bbffffffb.
        b...b..bbbfffb..
        .........bbbb...)");
    // The tongue ends just left of X, and its seven rows have their middle at Y.
    const Picture marks = Sketch().put(tongue, X - tongue.width, Y - 3).marks;
    return inks::dyed(marks, {{'b', flame.back}, {'f', flame.front[Step % 2]}}).edged(0);
}

Coat lamp(int Light) {
    if (Light == vehicles::off) return {{'h', P::_grey._60}, {'y', P::_grey._30}};
    if (Light == vehicles::yellow) return {{'h', P::_orange.b._3}, {'y', P::_yellow._3}};
    return {{'h', P::_grey._50}, {'y', P::white}};
}

// Three waves leave one after the other.
Picture sign(int Step) {
    const Picture waves[] = {drawing("#.\n.#\n.#\n#."), drawing("#..\n.#.\n..#\n..#\n..#\n..#\n.#.\n#.."),
                             drawing("#...\n.#..\n..#.\n..#.\n...#\n...#\n...#\n...#\n..#.\n..#.\n.#..\n#...")};
    Picture made(12, 12);
    // Step 0 shows the first wave, step 2 all three, step 4 only the last, and later steps none.
    // The waves are 4, 8 and 12 high and start at 4, 2 and 0, so they share one middle.
    for (int i = std::max(Step - 2, 0); i <= std::min(Step, 2); ++i) made.draw(waves[i], 4 * i - i / 2, 4 - 2 * i);
    return inks::dressed(made, {});
}

}  // namespace garage

void vehicle_pictures() {
    garage::bicycles();
    garage::motorcycles();
    garage::cars();
    recipe("Objects_Beam", garage::beam);
}
