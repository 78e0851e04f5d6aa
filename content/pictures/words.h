#pragma once
#include "engine/picture.h"

// A recipe that says which words may follow its prefix, so that a misspelt name has no picture and is noticed.
// Among the words, "#" stands for any number and "@" for the names of the colours.
void recipe(const char* prefix, Recipe, const char* words, Where = Where::current());
