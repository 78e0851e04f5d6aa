#include "character/term.h"

constinit const Character__State__Term term;
