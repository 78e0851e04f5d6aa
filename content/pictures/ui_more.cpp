#include "content/pictures/ui.h"

// The shape of the clouds below the title, without their light: the scene gives it the colour of the sky, so that no star shines
// through them.
void ui_more() {
    recipe("Title_Cloud_Shape", [](std::string_view) {
        Picture made = picture(picture_id("Title_Cloud_Bottom"));
        for (auto& pixel : made.pixels) if (pixel >> 24) pixel = 0xFFFFFFFF;
        return made;
    });
}
