// Feet on every ground, and shoes that are heard on all of them. A step is a heel and, a moment later, a lighter toe.
#include "kit/things.h"

// Makes footsteps out of short noises, one recipe for each ground or shoe, and each in two takes.
// The small functions give the parts of a foot: its weight, the slap of the sole, the dust, and
// the floor that answers. A recipe in main's table turns a pitch factor into one foot, and the
// clip built from it calls the recipe twice, for heel and toe. The clips borrow their names and
// recipes from tables in main, which must last until family returns.
static Wave weight(float hz) { return low(noise(0.13f), hz) * hit(0.004f, 0.1f) * 4; }

static Wave sole(float hz, float fall = 0.02f) { return band(noise(fall * 1.5f), hz, 0.8f) * hit(0.0015f, fall); }

static Wave dust() { return grind(0.08f, 1800, 0.7f, 200) * 0.1f; }

// A hard floor rings with what meets it.
static Wave on(const Modes& floor, const Wave& foot) { return foot + excite(foot, floor) + dust(); }

static Wave leather(float up) {
    return on({{640 * up, 0.5f, 0.03f}, {1500 * up, 0.2f, 0.02f}}, weight(170 * up) * 0.5f + sole(1100 * up, 0.015f));
}

int main() {
    struct Step {
        const char* name;
        float volume;
        // A plain function pointer, so a recipe in the table can't capture anything; leather fits
        // in by its bare name.
        Wave (*foot)(float up);  // its pitch is `up` times the usual
    };
    static const Step steps[] = {
        {"Grass", 0.2f, [](float up) { return weight(110 * up) * 2.5f + grind(0.11f, 1250 * up, 0.85f, 120); }},
        {"Leaf", 0.2f,
         [](float up) {
             return weight(130 * up) * 2 + grind(0.12f, 1900 * up, 1.2f, 160) +
                    crumbs(0.12f, 110, 1100, 4500) * swell(0.04f, 0, 0.08f) * 0.5f;
         }},
        {"Stone", 0.3f,
         [](float up) {
             return on({{560 * up, 1, 0.035f}, {1290 * up, 0.7f, 0.025f}, {2180 * up, 0.5f, 0.018f}},
                       weight(200 * up) * 0.5f + sole(700 * up, 0.03f));
         }},
        {"Beach", 0.2f, [](float up) { return weight(110 * up) * 0.7f + grind(0.15f, 850 * up, 0.9f, 160); }},
        {"Sand", 1, [](float up) { return weight(120 * up) * 0.9f + grind(0.16f, 1200 * up, 0.9f, 130); }},
        {"Snow", 0.4f,
         [](float up) {
             // The parts of the swell, 0.05, 0 and 0.11, add up to the 0.16 seconds of the crumbs.
             // Change them together.
             return weight(85 * up) + grind(0.16f, 1200 * up, 2.5f, 150) * 0.6f +
                    crumbs(0.16f, 120, 1700, 4500) * swell(0.05f, 0, 0.11f) * 0.2f;
         }},
        {"Plank", 0.5f,
         [](float up) {
             return weight(180 * up) * 0.6f + sole(930 * up) * 0.5f + wood(225 * up, 0.13f) * 0.15f + dust();
         }},
        {"Iron", 0.4f,
         [](float up) {
             return weight(190 * up) * 0.6f + sole(780 * up) * 0.4f + metal(430 * up, 0.15f) * 0.06f + dust();
         }},
        {"Children", 0.2f,
         [](float up) {
             return on({{245 * up, 0.3f, 0.05f}}, weight(170 * up) * 0.75f + sole(800 * up));
         }},
        {"Leather_Linoleum", 0.9f, leather},
        {"Leather_Pave", 0.3f, [](float up) { return leather(up * 1.25f) + dust() * 1.5f; }},
        {"Leather_Underground", 0.4f, [](float up) { return room(leather(up), 0.8f, 0.12f); }},
        {"Slipper", 1,
         [](float up) {
             return weight(140 * up) * 0.5f + sole(600 * up, 0.03f) + grind(0.1f, 1100 * up, 0.7f, 90) * 0.3f;
         }},
        {"Geta", 0.4f,
         [](float up) {  // koro, kara: two notes, further apart than other steps
             // The cube spreads the notes: in the first take the heel knocks at 450 and the toe,
             // with `up` at 1.15, at about 684 instead of 518.
             return wood(450 * up * up * up, 0.08f) * 0.5f + weight(200 * up) * 0.4f;
         }},
    };
    std::vector<Clip> clips;
    std::vector<std::string> names;
    // Each clip gets a pointer into its name. Were the vector to grow and move its strings, such
    // pointers could dangle, so there must be room for every name beforehand: two for each entry
    // in the table.
    names.reserve(64);
    for (const Step& step : steps)
        for (int take = 0; take < 2; ++take) {
            names.push_back("Se_Footstep_" + std::string(step.name) + "_" + std::to_string(take + 1));
            // `take` is copied because the loop goes on changing it; `step` refers to an entry of
            // the static table, which stays.
            clips.push_back({names.back().c_str(), once, soft, step.volume, [&step, take] {
                                 const float up = take ? 1.07f : 1;
                                 const Wave heel = step.foot(up), toe = step.foot(up * 1.15f) * 0.2f;
                                 // The cut comes last, so that the room's echo too ends by 0.28
                                 // seconds.
                                 return cut(room(low(heel + later(0.09f, toe), 5000), 0.25f, 0.2f), 0.28f);
                             }});
        }
    return family(clips);
}
