#pragma once

// Tells the workshop about every picture of the game: a line for each family in pictures.cpp.
void pictures();
