// What a small character does with its body.
#include "kit/score.h"
#include "kit/things.h"

// Makes the sounds of a body that moves, hits and claps, from noise, plain tones and two
// recorded-style notes out of kit/score.h. smack and clap are the shared blocks: clap is built on
// smack, and the heavy landing, the slap and the sitting down reuse smack at other speeds. main
// fills a list of clips, adds four claps that differ only in pitch, and passes the list to family.
static Wave smack(float speed) {  // a flat hand
    // Static, so the note is made once, at the first call, and later calls only change its speed.
    static const Wave hand = one_note({126, 3, 0, 0}, 60, 0.8f) * 3.2f;
    return cut(faster(hand, speed), 0.3f);
}

static Wave clap(float pitch) {  // two hollow hands
    static const Wave hands = one_note({0, 128, 0, 0}, 39, 0.6f) * 3.9f;
    const Wave both = smack(pitch) + cut(faster(hands, 1.14f * pitch), 0.3f) * 0.56f;
    // The body of the clap is trimmed at both ends, and a short ring of noise near 1060 * pitch
    // stands for the hollow between the palms. It scales with pitch, so all parts of a clap move
    // together.
    return low(high(both, 180), 4400) * hit(0.0003f, 0.15f) +
           band(noise(0.08f), 1060 * pitch, 5) * hit(0.0008f, 0.056f) * 0.64f;
}

int main() {
    std::vector<Clip> clips{
        {"Se_Pick", once, plain - 2, 1,
         [] {
             // The closing curve brings the tone to zero at 0.08, where it ends; cut off while
             // still sounding, it would click.
             return tone(0.08f, {{0, 380}, {0.07f, 760}}) * hit(0.003f, 0.07f) * Curve{{0.06f, 1}, {0.08f, 0}} +
                    gust(0.08f, 900, 2000, 2400) * 0.4f;
         }},
        {"Se_Fart", once, plain, 1,
         [] {
             return toot(0.42f, {{0, 95}, {0.15f, 78}, {0.3f, 88}, {0.42f, 60}});
         }},
        {"Se_Climb", once, soft - 2, 0.2f,
         [] { return wood(330, 0.06f) + low(noise(0.1f), 2200) * hit(0.005f, 0.07f) * 1.4f; }},
        {"Se_Jump", once, soft, 0.1f,
         [] {
             return tone(0.16f, {{0, 260}, {0.1f, 560}, {0.16f, 640}}, triangle) * hit(0.008f, 0.14f) *
                        Curve{{0.12f, 1}, {0.16f, 0}} +
                    gust(0.14f, 700, 1600, 2200) * 0.35f;
         }},
        {"Se_Fly", once, soft - 4, 0.2f, [] { return gust(0.14f, 380, 1100, 500, 1.1f) + thud(95, 0.05f) * 0.4f; }},
        {"Se_Heavy", once, clear, 1,
         [] {
             return thud(62, 0.28f) + low(smack(0.6f), 700) * 1.5f +
                    low(noise(0.2f), {{0, 900}, {0.2f, 150}}) * hit(0.002f, 0.12f) +
                    crumbs(0.3f, 60, 400, 1800, 0.01f) * hit(0.01f, 0.25f) * 0.3f;
         }},
        {"Se_Slap_Brandish", once, soft - 4, 0.05f, [] { return gust(0.2f, 500, 1900, 900, 1.5f); }},
        {"Se_Slap_Hit", once, plain + 2, 0.5f, [] { return low(smack(1.05f), 6000); }},
        {"Se_Throw", once, plain - 2, 0.6f,
         [] {
             // Rise and fall fill the 0.34 seconds of noise, and the peak at 0.15 meets the
             // highest point of the band, 830.
             const Curve swing = swell(0.15f, 0, 0.19f);
             const Wave air =
                 band(noise(0.34f), {{0, 420}, {0.15f, 830}, {0.34f, 710}}, 5) + low(noise(0.34f), 130) * 0.9f;
             // Multiplying by the swing twice sharpens it: where it stands at half, a quarter is
             // left.
             return air * swing * swing;
         }},
        {"Se_Sit", once, soft, 1,
         [] {  // on something soft, in cloth
             return low(smack(0.7f), 900) + low(noise(0.2f), 1800) * swell(0.03f, 0.02f, 0.15f) * 0.3f;
         }},

    };
    static const char* const claps[] = {"Se_Clappings_0", "Se_Clappings_1", "Se_Clappings_2", "Se_Clappings_3"};
    // Static, so the recipes below can read it without capturing it.
    static constexpr float pitches[] = {1, 1.08f, 0.95f, 1.13f};
    // take is captured by value, since the recipe can run after the loop variable has changed or
    // gone.
    for (int take = 0; take < 4; ++take)
        clips.push_back({claps[take], once, plain, 1, [take] { return room(clap(pitches[take]), 0.6f, 0.05f); }});
    return family(clips);
}
