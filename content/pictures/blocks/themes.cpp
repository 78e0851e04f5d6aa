// Every file that draws tiles beyond nature, in the order of the catalogue.
// clang-format off
#define THEMES(X) \
    X(home_wallpaper) \
    X(home_window) \
    \
    X(home_bed) \
    X(home_sofa) \
    \
    X(home_lamp)

// clang-format on

#define DECLARE(NAME) void NAME();
#define CALL(NAME) NAME();
THEMES(DECLARE)
void theme_pictures() { THEMES(CALL) }
