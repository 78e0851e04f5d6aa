// Toys, table games, and the drums and temple things that are struck without a keyboard.
#include "kit/score.h"
#include "kit/things.h"

// Makes the sounds of toys, drums, temple instruments, coins and eggs from short struck tones,
// filtered noise and a few sampled notes. drum, servo and egg serve several clips each; the others
// are put together on the spot in main's table from blocks such as wood, thud, click and penny.
// Bounces and rattles are made by adding later copies that grow weaker and closer, and room is put
// around the finished sum, so that its parts share one space. family receives the whole table.
static Wave drum(int key, float seconds) { return one_note({0, 128, 0, 0.1f}, key, seconds); }

static Wave servo(float seconds, const Curve& hz) {
    // The whine of the gears follows the motor at 2.46 times its pitch. The two steady clips
    // wobble 8 and 12 times in their one second, whole numbers, so the pitch ends where it began.
    const auto teeth = [=](float t) { return hz(t) * 2.46f; };
    return low(band(tone(seconds, hz, saw), 2200, 2.5f) + band(tone(seconds, teeth, triangle), 3400, 1) * 0.8f +
                   band(noise(seconds), 1600, 1) * 0.65f,
               2000);
}

static Wave egg(float hz) {
    // The overtones and the crack of noise are multiples of hz, so one number makes a smaller or
    // larger egg; only the thud stays at 150.
    return strike(0.09f, {{hz, 1, 0.06f}, {hz * 1.43f, 0.2f, 0.04f}, {hz * 2.4f, 0.12f, 0.03f}}) +
           band(noise(0.03f), hz * 1.7f, 3) * hit(0.0005f, 0.015f) * 0.7f + thud(150, 0.03f);
}

int main() {
    return family({
        {"Se_Drum_Kit_Crash", once, clear, 0.5f, [] { return drum(49, 2.6f); }},
        {"Se_Drum_Kit_Hi_Hats", once, plain, 0.7f, [] { return drum(42, 0.5f); }},
        {"Se_Drum_Kit_Kick", once, clear, 1, [] { return drum(36, 0.6f); }},
        {"Se_Drum_Kit_Ride", once, plain, 1, [] { return drum(51, 2); }},
        {"Se_Drum_Kit_Snare", once, clear, 1, [] { return drum(38, 0.7f); }},
        {"Se_Drum_Kit_Tom_Floor", once, clear, 1, [] { return drum(41, 1); }},
        {"Se_Drum_Kit_Tom_Medium", once, clear, 1, [] { return drum(47, 0.9f); }},
        {"Se_Drum_Kit_Tom_Small", once, clear, 1, [] { return drum(50, 0.8f); }},
        {"Se_Temple_Bell", once, clear, 0.5f,
         [] {  // two close tones that beat, for a long time
             // Close pairs beat at their difference: 196 and 197.3 about 1.3 times a second, 392
             // and 394.5 about 2.5 times. Higher tones die sooner, which leaves the hum at the
             // end.
             return thud(110, 0.1f) * 0.5f + strike(5, {{196, 0.7f, 5},
                                                        {197.3f, 0.5f, 5},
                                                        {392, 1, 4},
                                                        {394.5f, 0.5f, 3.6f},
                                                        {572, 0.5f, 2.4f},
                                                        {930, 0.35f, 1.4f},
                                                        {1390, 0.2f, 0.8f},
                                                        {2050, 0.1f, 0.4f}});
         }},
        {"Se_Temple_Block_", once, plain, 0.5f,
         [] { return room(wood(430, 0.16f) + thud(210, 0.08f) * 0.5f, 0.5f, 0.1f); }},
        {"Se_Taiko_Dong", once, clear, 0.5f,
         [] {
             return room(thud(78, 0.8f) * 0.5f + one_note({116, 8, 0, 0}, 60, 1.2f) * 3, 1, 0.12f);
         }},
        {"Se_Taiko_Ka", once, plain, 0.5f,
         [] { return room(wood(820, 0.07f) + wood(1240, 0.05f) * 0.6f + click(3000), 0.6f, 0.1f); }},

        {"Se_Dice", once, plain, 1,
         [] {
             Wave wave;
             // Two dice, the second 0.03 seconds behind, each with its own chances.
             for (float start : {0.f, 0.03f}) {
                 float at = start, force = 1;
                 // Knocks come closer and weaker until 0.65 seconds. The loop surely ends:
                 // shrinking by 0.94, the gaps would add up to about 1.58 seconds, and even if
                 // chance always gave 0.6 that is 0.95. A faster shrink could leave them short of
                 // 0.65 for ever.
                 for (float gap = 0.095f; at < 0.65f; gap *= 0.94f, force *= 0.93f) {
                     // Drawn once for a knock, so that its edge and its click agree.
                     const float hz = chance(1400, 2600);
                     const Wave edge =
                         strike(0.033f, {{hz, 1, 0.022f}, {hz * 1.42f, 0.6f, 0.018f}, {hz * 2.1f, 0.4f, 0.013f}});
                     wave = wave + later(at, (edge + click(hz * 1.5f, 0.005f) * 1.9f + wood(800, 0.036f) * 0.6f) *
                                                 (force * chance(0.5f, 1)));
                     // Only the step is shaken, not gap itself, so the knocks still quicken
                     // evenly.
                     at += gap * chance(0.6f, 1.3f);
                 }
             }
             return room(wave, 0.25f, 0.1f);
         }},
        {"Se_Pop_Up_Pirate_Sword_Insert", once, plain, 0.4f,
         [] {
             const Wave slot = strike(0.12f, {{376, 1, 0.08f}, {635, 1, 0.064f}, {1015, 1, 0.04f}}) + thud(153, 0.05f);
             // The scrape lasts 0.065 seconds, and the blade strikes home just as it stops.
             return room(crumbs(0.065f, 100, 1200, 3000) * 0.4f + later(0.065f, slot + click(2100, 0.008f) * 0.7f),
                         0.25f, 0.25f);
         }},
        {"Se_Pop_Up_Pirate_Character_Grounded", once, plain, 0.7f,
         [] {
             // Two bounces after the landing: the waits shrink from 0.13 to 0.08 and the loudness
             // halves each time.
             return wood(370, 0.06f) + thud(150, 0.06f) + later(0.13f, wood(390, 0.05f)) * 0.5f +
                    later(0.21f, wood(400, 0.04f)) * 0.25f;
         }},

        {"Se_Useless_Box_Running", ring, soft - 4, 0.1f, [] { return servo(1, wobble(150, 3, 8)); }},
        {"Se_Useless_Box_Arm_Ready", ring, soft, 0.4f, [] { return servo(1, wobble(230, 8, 12)); }},
        {"Se_Useless_Box_Arm_Action", once, plain, 0.5f,
         [] {
             // The motor's swell fills its 0.12 seconds, and the switch clicks at 0.1, while the
             // motor is still fading.
             return servo(0.12f, {{0, 240}, {0.12f, 420}}) * swell(0.02f, 0.06f, 0.04f) * 0.5f +
                    later(0.1f, click(2000, 0.01f) + wood(540, 0.05f));
         }},
        {"Se_Useless_Box_Cover_Open", once, plain - 2, 1,
         [] {
             return wood(360, 0.05f) * 0.5f +
                    servo(0.14f, {{0, 120}, {0.14f, 190}}) * swell(0.04f, 0.04f, 0.06f) * 0.4f;
         }},
        {"Se_Useless_Box_Cover_Close", once, plain, 0.5f, [] { return wood(300, 0.08f) + thud(140, 0.07f) * 0.7f; }},
        {"Se_Useless_Box_Cover_Collide", once, plain, 0.9f,
         [] { return wood(330, 0.07f) + later(0.05f, wood(350, 0.05f)) * 0.6f + thud(150, 0.06f) * 0.5f; }},

        {"Se_Coin_Place", once, plain, 0.7f,
         [] {
             return room(penny(4300) + wood(500, 0.04f) + later(0.07f, penny(4300)) * 0.5f +
                             later(0.12f, penny(4300)) * 0.25f,
                         0.3f, 0.15f);
         }},
        {"Se_Coin_Box", once, plain, 0.8f,
         [] {
             Wave wave = penny(4000) * 0.6f + later(0.12f, wood(300, 0.05f) * 0.3f);
             // The first penny lands together with the wooden knock at 0.12.
             float at = 0.12f, force = 1;
             // at moves on before gap shrinks, so the order of these steps matters. Five pennies
             // fall, at 0.12, 0.2, 0.26, 0.305 and about 0.339; the next gap, 0.019, is under the
             // limit.
             for (float gap = 0.08f; gap > 0.025f; at += gap, gap *= 0.75f, force *= 0.7f)
                 wave = wave + later(at, penny(4300) * force);
             return room(wave, 0.3f, 0.2f);
         }},
        {"Se_Egg_Hit", once, plain, 1,
         [] { return room(egg(910) + crumbs(0.08f, 80, 1200, 3000, 0.002f) * 0.3f, 0.25f, 0.25f); }},
        {"Se_Egg_Open", once, plain, 1,
         [] {
             // Two cracks, the second lower and 0.063 seconds later, and the shards run on beneath
             // them.
             return room(egg(1330) + later(0.063f, egg(1130)) + shards(0.36f, 140, 2000, 6000, 0.014f) * 0.6f, 0.25f,
                         0.2f);
         }},
        {"Se_Clap_Plural", once, plain, 1,
         [] {  // a small crowd is pleased
             // The curve spans the note's 2.4 seconds and ends at zero, so the clapping dies down
             // instead of being cut.
             return one_note({126, 0, 0, 0}, 60, 2.4f) * Curve{{0, 0.5f}, {0.3f, 1}, {1.4f, 0.9f}, {2.4f, 0}};
         }},
    });
}
