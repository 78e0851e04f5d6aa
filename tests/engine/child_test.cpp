/*
 * Checks that a child outlives INT, TERM and HUP and ends once its input does.
 */
#include "engine/child.h"

#include <gtest/gtest.h>

TEST(Child, EndsWithItsInputNotWithTheSession) {
    Child child({"sh", "-c", "for ending in INT TERM HUP; do kill -$ending $$; done; exec cat"});
    ASSERT_TRUE(child.write("all of it"));
    EXPECT_TRUE(child.finish());
    EXPECT_EQ(child.read(), "all of it");
}
