// What a small character does with its body.
#include "kit/score.h"
#include "kit/things.h"

static Wave smack(float speed) {  // a flat hand
    static const Wave hand = one_note({126, 3, 0, 0}, 60, .8f) * 3.2f;
    return cut(faster(hand, speed), .3f);
}

static Wave clap(float pitch) {  // two hollow hands
    static const Wave hands = one_note({0, 128, 0, 0}, 39, .6f) * 3.9f;
    Wave both = smack(pitch) + cut(faster(hands, 1.14f * pitch), .3f) * .56f;
    return low(high(both, 180), 4400) * hit(.0003f, .15f) +
           band(noise(.08f), 1060 * pitch, 5) * hit(.0008f, .056f) * .64f;
}

int main() {
    std::vector<Clip> clips{
        {"Se_Pick", once, plain - 2, 1,
         [] {
             return tone(.08f, {{0, 380}, {.07f, 760}}) * hit(.003f, .07f) * Curve{{.06f, 1}, {.08f, 0}} +
                    gust(.08f, 900, 2000, 2400) * .4f;
         }},
        {"Se_Fart", once, plain, 1,
         [] {
             return toot(.42f, {{0, 95}, {.15f, 78}, {.3f, 88}, {.42f, 60}});
         }},
        {"Se_Climb", once, soft - 2, .2f,
         [] { return wood(330, .06f) + low(noise(.1f), 2200) * hit(.005f, .07f) * 1.4f; }},
        {"Se_Jump", once, soft, .1f,
         [] {
             return tone(.16f, {{0, 260}, {.1f, 560}, {.16f, 640}}, triangle) * hit(.008f, .14f) *
                        Curve{{.12f, 1}, {.16f, 0}} +
                    gust(.14f, 700, 1600, 2200) * .35f;
         }},
        {"Se_Fly", once, soft - 4, .2f, [] { return gust(.14f, 380, 1100, 500, 1.1f) + thud(95, .05f) * .4f; }},
        {"Se_Heavy", once, clear, 1,
         [] {
             return thud(62, .28f) + low(smack(.6f), 700) * 1.5f +
                    low(noise(.2f), {{0, 900}, {.2f, 150}}) * hit(.002f, .12f) +
                    crumbs(.3f, 60, 400, 1800, .01f) * hit(.01f, .25f) * .3f;
         }},
        {"Se_Slap_Brandish", once, soft - 4, .05f, [] { return gust(.2f, 500, 1900, 900, 1.5f); }},
        {"Se_Slap_Hit", once, plain + 2, .5f, [] { return low(smack(1.05f), 6000); }},
        {"Se_Throw", once, plain - 2, .6f,
         [] {
             const Curve swing = swell(.15f, 0, .19f);
             Wave air = band(noise(.34f), {{0, 420}, {.15f, 830}, {.34f, 710}}, 5) + low(noise(.34f), 130) * .9f;
             return air * swing * swing;
         }},
        {"Se_Sit", once, soft, 1,
         [] {  // on something soft, in cloth
             return low(smack(.7f), 900) + low(noise(.2f), 1800) * swell(.03f, .02f, .15f) * .3f;
         }},

    };
    static const char* const claps[] = {"Se_Clappings_0", "Se_Clappings_1", "Se_Clappings_2", "Se_Clappings_3"};
    static constexpr float pitches[] = {1, 1.08f, .95f, 1.13f};
    for (int take = 0; take < 4; take++)
        clips.push_back({claps[take], once, plain, 1, [take] { return room(clap(pitches[take]), .6f, .05f); }});
    return family(clips);
}
