// What a small character does with its body.
#include "kit/things.h"

static Wave clap(float hz) {  // two hollow hands
    return band(noise(.06f), hz, 2.2f) * hit(.0008f, .035f) +
           band(noise(.03f), hz * 2.1f, 1.5f) * hit(.0005f, .012f) * .5f + thud(200, .03f) * .3f;
}

static Wave toot(float seconds, const Curve& hz) {  // air that escapes between soft things
    Wave flap = tone(
        seconds, [=](float t) { return hz(t) * chance(.86f, 1.14f); }, saw);
    return low(band(flap, 420, 1.2f) + band(flap, 900, 2) * .5f, 1500) * swell(.02f, seconds - .12f, .1f);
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
        {"Se_Climb", once, -50, .02f, [] { return wood(330, .06f) + low(noise(.1f), 2200) * hit(.005f, .07f) * 1.4f; }},
        {"Se_Jump", once, soft, .1f,
         [] {
             return tone(.16f, {{0, 260}, {.1f, 560}, {.16f, 640}}, triangle) * hit(.008f, .14f) *
                        Curve{{.12f, 1}, {.16f, 0}} +
                    gust(.14f, 700, 1600, 2200) * .35f;
         }},
        {"Se_Fly", once, soft, .2f, [] { return gust(.14f, 380, 1100, 500, 1.1f) + thud(95, .05f) * .4f; }},
        {"Se_Heavy", once, clear, 1,
         [] {
             return thud(62, .28f) * 1.2f + low(noise(.2f), {{0, 900}, {.2f, 150}}) * hit(.002f, .12f) +
                    crumbs(.3f, 60, 400, 1800, .01f) * hit(.01f, .25f) * .3f;
         }},
        {"Se_Slap_Brandish", once, soft - 5, .05f, [] { return gust(.2f, 500, 1900, 900, 1.5f); }},
        {"Se_Slap_Hit", once, plain + 2, .5f,
         [] { return clap(1100) * 1.2f + click(2800, .01f) + thud(170, .05f) * .6f; }},
        {"Se_Throw", once, plain - 2, .6f,
         [] {
             return gust(.26f, 450, 1500, 2300, 1.6f) +
                    tone(.24f, {{0, 300}, {.24f, 640}}) * swell(.05f, .04f, .15f) * .12f;
         }},
        {"Se_Sit", once, soft + 2, 1,
         [] {
             return thud(115, .09f) + low(noise(.16f), 700) * swell(.01f, .02f, .13f) * .7f + wood(260, .05f) * .15f;
         }},

    };
    static const char* const claps[] = {"Se_Clappings_0", "Se_Clappings_1", "Se_Clappings_2", "Se_Clappings_3"};
    for (int take = 0; take < 4; take++)
        clips.push_back({claps[take], once, plain, 1, [take] { return room(clap(930 + 90 * take), .4f, .08f); }});
    return family(clips);
}
