// Feet on every ground, and shoes that are heard on all of them. A step is a heel and, a moment later, a lighter toe.
#include "kit/things.h"

static Wave weight(float hz) { return low(noise(.13f), hz) * hit(.004f, .1f) * 4; }

static Wave sole(float hz, float fall = .02f) { return band(noise(fall * 1.5f), hz, .8f) * hit(.0015f, fall); }

static Wave dust() { return grind(.08f, 1800, .7f, 200) * .1f; }

// A hard floor rings with what meets it.
static Wave on(const Modes& floor, const Wave& foot) { return foot + excite(foot, floor) + dust(); }

static Wave leather(float up) {
    return on({{640 * up, .5f, .03f}, {1500 * up, .2f, .02f}}, weight(170 * up) * .5f + sole(1100 * up, .015f));
}

int main() {
    struct Step {
        const char* name;
        float volume;
        Wave (*foot)(float up);  // its pitch is `up` times the usual
    };
    static const Step steps[] = {
        {"Grass", .2f, [](float up) { return weight(110 * up) * 2.5f + grind(.11f, 1250 * up, .85f, 120); }},
        {"Leaf", .2f,
         [](float up) {
             return weight(130 * up) * 2 + grind(.12f, 1900 * up, 1.2f, 160) +
                    crumbs(.12f, 110, 1100, 4500) * swell(.04f, 0, .08f) * .5f;
         }},
        {"Stone", .3f,
         [](float up) {
             return on({{560 * up, 1, .035f}, {1290 * up, .7f, .025f}, {2180 * up, .5f, .018f}},
                       weight(200 * up) * .5f + sole(700 * up, .03f));
         }},
        {"Beach", .2f, [](float up) { return weight(110 * up) * .7f + grind(.15f, 850 * up, .9f, 160); }},
        {"Sand", 1, [](float up) { return weight(120 * up) * .9f + grind(.16f, 1200 * up, .9f, 130); }},
        {"Snow", .4f,
         [](float up) {
             return weight(85 * up) + grind(.16f, 1200 * up, 2.5f, 150) * .6f +
                    crumbs(.16f, 120, 1700, 4500) * swell(.05f, 0, .11f) * .2f;
         }},
        {"Plank", .5f,
         [](float up) { return weight(180 * up) * .6f + sole(930 * up) * .5f + wood(225 * up, .13f) * .15f + dust(); }},
        {"Iron", .4f,
         [](float up) {
             return weight(190 * up) * .6f + sole(780 * up) * .4f + metal(430 * up, .15f) * .06f + dust();
         }},
        {"Children", .2f,
         [](float up) {
             return on({{245 * up, .3f, .05f}}, weight(170 * up) * .75f + sole(800 * up));
         }},
        {"Leather_Linoleum", .9f, leather},
        {"Leather_Pave", .3f, [](float up) { return leather(up * 1.25f) + dust() * 1.5f; }},
        {"Leather_Underground", .4f, [](float up) { return room(leather(up), .8f, .12f); }},
        {"Slipper", 1,
         [](float up) { return weight(140 * up) * .5f + sole(600 * up, .03f) + grind(.1f, 1100 * up, .7f, 90) * .3f; }},
        {"Geta", .4f,
         [](float up) {  // koro, kara: two notes, further apart than other steps
             return wood(450 * up * up * up, .08f) * .5f + weight(200 * up) * .4f;
         }},
    };
    std::vector<Clip> clips;
    std::vector<std::string> names;
    names.reserve(64);
    for (const Step& step : steps)
        for (int take = 0; take < 2; take++) {
            names.push_back("Se_Footstep_" + std::string(step.name) + "_" + std::to_string(take + 1));
            clips.push_back({names.back().c_str(), once, soft, step.volume, [&step, take] {
                                 float up = take ? 1.07f : 1;
                                 Wave heel = step.foot(up), toe = step.foot(up * 1.15f) * .2f;
                                 return cut(room(low(heel + later(.09f, toe), 5000), .25f, .2f), .28f);
                             }});
        }
    return family(clips);
}
