/*
 * Checks what the engine reports about the scene, missing pictures and shrunken texts, and that
 * its clock accepts only real dates.
 */
#include <gtest/gtest.h>

#include "engine/clock.h"
#include "engine/describe.h"
#include "engine/engine.h"

// Scripts trust an empty list, so it must not stay empty by mistake.
TEST(Describe, OnlyWhatShouldBeSeenIsMissed) {
    const Obj page = object({});
    sprite(page, "Undrawn_Shown");
    sprite(page, "Undrawn_Hidden", {.hidden = true});
    const auto missing = missing_pictures();
    // Looks for these two names alone, so other missing pictures do not matter.
    EXPECT_EQ(std::ranges::count(missing, "Undrawn_Shown"), 1);
    EXPECT_EQ(std::ranges::count(missing, "Undrawn_Hidden"), 0);
    page.destroy();
}

TEST(Describe, TellsWhichTextsHadToShrink) {
    const Obj page = object({});
    label(page, "[ff0000]Cramped[-]\ntext", {.font = Font::dynamic, .width = 10});
    label(page, "Roomy", {.font = Font::dynamic, .width = 200});
    std::unordered_map<std::string, float> shrink;
    // Texts are listed without colour codes and with a space for the line end. A shrink of 1 means
    // that the text fits.
    for (const Shown_Text& one : shown_texts()) shrink[one.text] = one.shrink;
    EXPECT_LT(shrink.at("Cramped text"), 0.5f);
    EXPECT_EQ(shrink.at("Roomy"), 1);
    page.destroy();
}

TEST(Clock, RefusesDatesThatDoNotExist) {
    EXPECT_FALSE(clock_set({.year = 2026, .month = 2, .day = 30}));
    EXPECT_FALSE(clock_set({.year = 2026, .month = 2, .day = 3, .hour = 24}));
}
