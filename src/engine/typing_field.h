#pragma once
#include <string_view>

#include "engine/object.h"

// For the pages that have a field to type into.

// An input method opens its list of candidates below this object's collider.
void type_place(Obj);

// Like `type_start`, for a field among others. A secret can't be copied out.
void type_start_in_form(std::string_view text, int limit, bool secret = false);
bool type_tabbed();  // he is on his way to the next field: this one takes no more letters

// All of the text, as Ctrl+A does it: what is typed next takes its place.
void type_select(bool all = true);
bool type_selected();
