#include "scenes/startup/init_database.h"

#include "core/path.h"
#include "core/screen.h"
#include "data/init_content.h"
#include "data/tile_loader.h"
#include "engine/file.h"
#include "scenes/startup/initialization.h"
#include "text/language.h"
#include "text/names.h"

namespace {

constexpr auto& text = text_Row.init.initialize;

// A catalogue is worked on in each frame until it says that it is full. Long ones show their own percentages.
struct Catalogue {
    bool (*work)();
    int text = -1;  // shown when its turn comes
};

bool Dressing() {
    live<Initialization>->Loading__Text(text.dressing, Init__Db__Dressing::Percent());
    if (!Init__Db__Dressing::_Update()) return false;
    folder_make(_Path.local.dressing);  // for saved outfits
    return true;
}

// clang-format off
constexpr Catalogue catalogues[] = {
    {[] { live<Initialization>->Loading__Setup(); return true; }},
    {[] { Init__Db__Tile::Init(); return true; }, text.block},
    {[] { return Init__Db__Tile::Progress(); }},
    {[] {
        const bool full = Init__Db__Image::_Update();
        live<Initialization>->Loading__Text(text.image, Init__Db__Image::Percent());
        return full;
    }},
    {Dressing},
    {Init__Db__Portrait::_Update},
    {Init__Db__Objects::_Update},
    {Init__Db__Guide::_Update},
    {Init__Db__Explore::_Update},
    {Init__Db__Multiplayer__Server::_Update},
    {Init__Db__Melody::_Update},
    {[] { Init__Db__Other::Name(); return true; }},
};
// clang-format on

}  // namespace

bool Init__Database::_Update() {
    static std::size_t at = 0;
    if (at == std::size(catalogues)) return true;
    if (!catalogues[at].work()) return false;
    if (catalogues[at].text >= 0) live<Initialization>->Loading__Text(catalogues[at].text, 0);
    return ++at == std::size(catalogues);
}
