#pragma once
#include "engine/picture.h"

// A picture that comes while the game runs, such as a photo: of any size, drawn smoothly, and freed when another (or
// an empty one) takes its name. Sprites that showed the old one must be gone by then.
Picture_Id picture_replace(std::string_view name, Picture);

// Inside the engine: the workshop's half of it.
void picture_store(Picture_Id, Picture);
void pictures_forget(bool (*kept)(Picture_Id));
