// What a small character does with its body, in the air, in water and in lava.
#include "kit/things.h"

static Wave clap(float hz) {  // two hollow hands
    return band(noise(.06f), hz, 2.2f) * hit(.0008f, .035f) +
           band(noise(.03f), hz * 2.1f, 1.5f) * hit(.0005f, .012f) * .5f + thud(200, .03f) * .3f;
}

static Wave chew(float crisp, float wet) {
    return band(noise(.11f), 500, 1.2f) * swell(.02f, .02f, .07f) * wet +
           crumbs(.1f, 160, 900, 3600, .006f) * swell(.02f, .02f, .06f) * crisp + thud(160, .05f) * .3f;
}

static Wave puff(float seconds, float hz, float fall) {
    return low(noise(seconds), {{0, hz}, {seconds, fall}}) * swell(.01f, .02f, seconds - .03f);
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
        {"Se_Brake", once, soft, .15f,
         [] {  // soles that skid
             return band(tone(
                             .32f, [](float t) { return 1150 + 60 * chance(-1, 1) - 300 * t; }, saw),
                         1300, 4) *
                        swell(.03f, .12f, .15f) +
                    band(noise(.35f), {{0, 2600}, {.35f, 1500}}, 1) * swell(.02f, .1f, .22f);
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
        {"Se_Eat", once, plain - 2, 1,
         [] { return chew(.7f, 1) + later(.17f, chew(.6f, .9f)) + later(.36f, chew(.4f, .8f)); }},
        {"Se_Kiss", once, plain - 2, 1,
         [] {
             return band(tone(.1f, {{0, 900}, {.06f, 1900}, {.1f, 2600}}, triangle) * .5f + noise(.1f) * .35f,
                         {{0, 1200}, {.1f, 3000}}, 3) *
                        swell(.05f, .01f, .035f) +
                    later(.1f, click(2600, .014f) * 1.4f + drop(1500, .8f, .03f));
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
        {"Se_Defecate", once, plain, 1,
         [] {
             return toot(.28f, {{0, 70}, {.28f, 110}}) * .5f + later(.5f, drop(420, 1.4f, .09f) + splash(.15f) * .5f);
         }},
        {"Se_Piss", ring, soft, 1,
         [] { return drops(2, 260, 700, 2600) + band(noise(2), drift(2300, 500, 2, 5), 1) * .25f; }},
        {"Se_Splash_Water", once, plain, .5f, [] { return splash(.4f); }},
        {"Se_Tourist_Train", once, plain, .4f,
         [] {  // two calls of a small steam whistle, and a puff
             auto call = [](float seconds) {
                 Wave pipes;
                 for (float hz : {622, 784, 932}) pipes = pipes + tone(seconds, wobble(hz, 4, 6), triangle);
                 return (pipes + band(noise(seconds), 1600, 1) * .5f) * swell(.05f, seconds - .2f, .15f);
             };
             return room(call(.35f) + later(.42f, call(.75f)) + later(1.2f, puff(.18f, 1600, 500)) +
                             later(1.5f, puff(.18f, 1400, 500)) * .8f,
                         1, .15f);
         }},

        {"Se_Water_In", once, clear, 1, [] { return splash(.9f); }},
        {"Se_Water_Out", once, plain, 1,
         [] {
             return band(noise(.35f), {{0, 500}, {.35f, 2200}}, .8f) * swell(.16f, .02f, .15f) +
                    later(.12f, drops(.6f, 70, 600, 2400) * Curve{{0, 1}, {.6f, 0}});
         }},
        {"Se_Water_Inside", ring, soft, .8f,
         [] {  // all is dull down there, but for the bubbles
             return low(noise(6), drift(260, 110, 6, 7)) * 1.5f + low(drops(6, 9, 140, 520), 900) +
                    tone(6, wobble(74, 3, .5f)) * .1f;
         }},
        {"Se_Water_Ripple_1", once, soft, .6f,
         [] {
             return drop(520, .7f, .09f) + later(.07f, drop(760, .5f, .06f)) * .6f + gust(.25f, 700, 1500, 900) * .25f;
         }},
        {"Se_Water_Ripple_2", once, soft, .6f,
         [] {
             return drop(440, .8f, .1f) + later(.09f, drop(640, .6f, .07f)) * .7f + gust(.28f, 600, 1300, 800) * .25f;
         }},
        {"Se_Lava_In", once, clear - 2, .2f,
         [] {  // a heavy plop, then a long hiss
             return thud(58, .3f) * 1.3f + low(drops(.5f, 40, 110, 380), 900) +
                    band(noise(1.2f), {{0, 4200}, {1.2f, 2400}}, .7f) * hit(.06f, .9f) * .5f;
         }},
        {"Se_Lava_Inside", ring, soft, 1,
         [] {
             auto blop = [] { return drop(chance(70, 170), chance(.4f, 1.2f), chance(.12f, .25f)) * chance(.4f, 1); };
             return low(noise(6), drift(180, 70, 6, 6)) * 1.4f + scatter(6, 4, blop) + crumbs(6, 10, 900, 3000) * .15f;
         }},
    };
    static const char* const claps[] = {"Se_Clappings_0", "Se_Clappings_1", "Se_Clappings_2", "Se_Clappings_3"};
    for (int take = 0; take < 4; take++)
        clips.push_back({claps[take], once, plain, 1, [take] { return room(clap(930 + 90 * take), .4f, .08f); }});
    return family(clips);
}
