#include "progress/unlock.h"

#include <set>

#include "character/dressing/catalogue.h"
#include "core/path.h"
#include "data/melodies.h"
#include "engine/file.h"
#include "progress/links.h"
#include "world/tiles/tile.h"

namespace {

static_assert(Ware::tile == _Dressing::_type.number);
constexpr std::string_view order_Mark = "\xEF\xBB\xBF";

const std::string& folder_of(int kind) {
    const auto& in = _Path.local._unlock;
    const auto& [face, head, hat, body, foot, handheld, color] = in._dressing;
    const std::string* folders[Ware::kinds] = {&face,         &head,       &hat,         &body,       &foot,
                                               &handheld,     &color.head, &color.body,  &color.hair, &color.eyeball,
                                               &color.eyelid, &color.nose, &color.mouth, &in.tile,    &in.melody};
    return *folders[kind];
}

int number_of(int kind) {
    if (kind == Ware::melody) return _Melody::melodys.size();
    return kind == Ware::tile ? _Tile.tiles.size() : _Dressing::_commons[kind].size();
}

// A ware's entry in its catalogue, as far as its mark is concerned.
struct Listing {
    std::string_view data_Name;
    int price;
    bool* unlocked;
};

Listing listing_of(Ware ware) {
    const auto of = [](auto& entry) { return Listing{entry.data_Name, entry.price, &entry.unlock.unlocked}; };
    if (ware.kind == Ware::melody) return of(_Melody::melodys[ware.id]);
    return ware.kind == Ware::tile ? of(_Tile.tiles[ware.id]) : of(_Dressing::_commons[ware.kind][ware.id]);
}

std::string mark_name(Ware ware) { return std::string(listing_of(ware).data_Name) + ".txt"; }
std::string mark_path(Ware ware) { return folder_of(ware.kind) + "/" + mark_name(ware); }

bool marked(Ware ware) {
    const auto text = file_read(mark_path(ware));
    if (!text) return file_exists(mark_path(ware));  // it has been paid, whether it can be read or not
    return *text != "0" && *text != std::string(order_Mark) + "0";
}

void read_marks(int kind) {
    const auto names = folder_list(folder_of(kind));
    for (int id = 0, number = number_of(kind); id < number; ++id) {
        const Listing listing = listing_of({kind, id});
        *listing.unlocked =
            listing.price < 1 || (std::ranges::binary_search(names, mark_name({kind, id})) && marked({kind, id}));
    }
}

// Even an empty mark counts, so it is enough that its name is safe: the folders are synced once, after all marks.
bool write_mark(Ware ware, std::set<Ware>& written) {
    if (_Unlock::Term__Owned(ware) || written.contains(ware)) return true;
    constexpr bool safe_At_Once = false;
    if (!file_write(mark_path(ware), std::string(order_Mark) + "1", safe_At_Once)) return false;
    written.insert(ware);
    return true;
}

void remove_marks(const std::set<Ware>& written) {
    for (const Ware ware : written) file_remove(mark_path(ware));
}

// Either all marks are written or none stays: then it is still for sale, with all that belongs to it.
bool write_with_links(Ware ware, std::set<Ware>& written) {
    if (_Unlock::Term__Owned(ware)) return true;
    std::set<Ware> fresh;
    const auto write = [&](Ware one) { return written.contains(one) || write_mark(one, fresh); };
    if (!std::ranges::all_of(linked_to(ware), write) || !write(ware)) {
        remove_marks(fresh);
        return false;
    }
    written.merge(fresh);
    return true;
}

}  // namespace

void Init__Unlock::Init() {
    const auto& guide = _Path.local._guide;
    const auto& explore = _Path.local._explore;
    for (const std::string& folder : {guide.tile, guide.objects, guide.handheld, explore.startup, explore.tile,
                                      explore.handheld, explore.dressing, explore.date})
        folder_make(folder);
    for (int kind = 0; kind < Ware::kinds; ++kind) {
        folder_make(folder_of(kind));
        read_marks(kind);
    }
}

bool _Unlock::Term__Owned(Ware ware) { return *listing_of(ware).unlocked; }
int _Unlock::Price(Ware ware) { return Term__Owned(ware) ? 0 : listing_of(ware).price; }

int _Unlock::Unlock(std::span<const Ware> wares) {
    std::set<Ware> written;
    int done = 0;
    while (done < std::ssize(wares) && write_with_links(wares[done], written)) ++done;

    std::set<int> kinds;
    for (const Ware ware : written) kinds.insert(ware.kind);
    if (!std::ranges::all_of(kinds, [](int kind) { return file_sync(folder_of(kind)); })) {
        remove_marks(written);
        return 0;
    }
    for (const Ware ware : written) *listing_of(ware).unlocked = true;
    return done;
}
