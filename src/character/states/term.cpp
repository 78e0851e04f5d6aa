/*
 * Defines the one shared term; constinit rejects any initializer that would have to run at
 * start-up.
 */
#include "character/states/term.h"

constinit const Character__State__Term term;
