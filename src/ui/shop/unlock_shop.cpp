/*
 * Runs one visit to the shop for a single stock. _Start settles the stock, its shelves and the
 * pager and opens Menu, which offers all that is still locked or leads to Type, where shelves are
 * sold one at a time. Both ways take their wares from locked and put the question through Ask.
 * Stock, shelves and pager are shared by these functions and outlive the screens, so Type comes
 * back on the same page when it is opened again.
 */
#include "ui/shop/unlock_shop.h"

#include "audio/sound_manager.h"
#include "core/manager.h"
#include "core/sprite_depth.h"
#include "ui/candy/buy.h"
#include "ui/candy/get_candy.h"
#include "ui/kit/list_view.h"
#include "ui/kit/look.h"
#include "ui/kit/menu.h"
#include "ui/kit/menu_frame.h"
#include "ui/kit/side.h"
#include "ui/kit/wording.h"
#include "ui/shop/shop.h"

namespace {

using Frame = UI__Menu__Common__Object;

// This visit to the shop.
const Stock* stock;
std::vector<Stock::Shelf> shelves;
Pager pager{.per_Page = 7};

void Menu();
void Type();

// The last id belongs to the shelf too. Ownership is asked anew at each call, so no list of what
// was bought has to be kept here.
std::vector<Ware> locked(std::span<const Stock::Shelf> on) {
    std::vector<Ware> wares;
    for (const auto& shelf : on)
        for (int id = shelf.first; id <= shelf.last; ++id)
            if (!_Unlock::Term__Owned({shelf.kind, id})) wares.push_back({shelf.kind, id});
    return wares;
}
std::vector<Ware> locked(int Shelf) { return locked({&shelves[Shelf], 1}); }

// Adds what the offers have in common; the caller brings the wares, the picture and the ways on.
void Ask(State_Ids::Unlock states, int Text, Offer offer) {
    offer.question = states.confirm;
    offer.not_Enough = states.candy_Not_Enough;
    offer.progress = states.progress;
    offer.text = wording(Text);
    offer.counted = true;
    offer.outside = offer.outside_Not_Enough = closes;
    Buy::Ask(std::move(offer));
    mag->sound->Tap();
}

// ---- All, or one kind?

void Buy_All() {
    // Counts all shelves, also those without a picture, which Type does not show.
    Ask(stock->state._all, stock->text.buy_All_Question,
        {.page = stock->state.menu, .wares = locked(shelves), .icon = stock->icon, .reopen = Menu, .bought = Menu});
}

// An empty list of rows is the sign by which Menu knows that the stock is sold out.
std::vector<Row> Menu__Rows() {
    if (locked(shelves).empty()) return {};
    return {{stock->icon, wording(stock->text.buy_All), Buy_All},
            {"UI_Menu_Icon_Shelf", wording(stock->text.buy_Type), Type}};
}

List_Page menu_of(const Stock& of) {
    return List_Page({.state = of.state.menu,
                      .title = of.text.title,
                      .rows = Menu__Rows,
                      .parent = UI__Menu__Option__Shop::_Start,
                      .candy = true});
}

void Menu() {
    // Both pages are made on the first call and kept; the address in stock picks between them.
    static const List_Page tiles = menu_of(tile_Stock), clothes = menu_of(dressing_Stock);
    (stock == &tile_Stock ? tiles : clothes).Open();
    if (!live<List_View>->rows.empty()) return;
    const Obj page = live<List_View>.obj;
    const Obj shine = sprite(page, "UI_Message_Buy_Shine", {.y = 9, .depth = 3}).obj;
    sprite(shine, stock->icon, {.scale = {2, 2}, .depth = 4});
    Language_Layout::Language_Set(label(page, "", {.y = -28, .depth = 5, .color = look::ink, .width = 170}),
                                  wording(stock->text.sold_Out));
}

// ---- The kinds, a row at a time

struct Kinds : MyBehaviour {
    Obj row, arrows[2];
    std::vector<Obj> slots;

    void Refresh();
    void Input__Slot(int Slot);
    void Input__Page(int Arrow);
};

void Kinds::Refresh() {
    live<Frame>->Item_Page_Set(pager.current, pager.Max());
    Frame::Page__Button__Check(pager.current, pager.Max(), arrows);
    row.destroy();
    row = object(obj);
    slots.clear();
    const int depth = _Sprite.depth.menu.tile.start;
    for (int slot = 0; slot < pager.per_Page && pager.Term__Filled(slot); ++slot) {
        const float alpha = locked(pager.Index(slot)).empty() ? 0.35f : 1;
        // The middle slot, 3, stands at 0, so seven slots run from -51 to 51.
        const Obj one = sprite(row, "UI_Menu_Slot", {.x = sided(17 * (slot - 3)), .depth = depth, .alpha = alpha}).obj;
        collider(one, {17, 26});
        shelves[pager.Index(slot)].draw(one, depth, alpha);
        slots.push_back(one);
    }
}

void Kinds::Input__Slot(int Slot) {
    const int shelf = pager.Index(Slot);
    // A shelf with nothing left, which Refresh draws faded, starts no offer.
    if (locked(shelf).empty()) return;
    // Refresh makes the slots anew, so the sparkle looks its slot up afterwards, by number and on
    // the page that is live by then.
    const auto bought = [Slot] {
        live<Kinds>->Refresh();
        Buy::Sparkle(live<Kinds>->slots[Slot]);
    };
    Ask(stock->state._type, stock->text.buy_Type_Question,
        {.page = stock->state.type,
         .wares = locked(shelf),
         .draw = [shelf](Obj parent, int Depth) { shelves[shelf].draw(parent, Depth, 1); },
         .reopen = Type,
         .bought = bought});
}

void Kinds::Input__Page(int Arrow) {
    pager.Input(Arrow);
    Refresh();
}

void Type() {
    // One screen serves both stocks. It therefore names no state and is lent to that of the
    // current stock below.
    static const Screen screen = menu_screen({
        .taps = {{&Kinds::slots, &Kinds::Input__Slot}, {&Kinds::arrows, &Kinds::Input__Page}, candy_tap(Type)},
        .outside = closes,
        .back = Menu,
    });
    const Obj root =
        UI__Menu::Open(stock->state.type, {.title = wording(stock->text.title), .back = true, .candy = true});
    auto& kinds = page<Kinds>(root, {.y = -10});
    screen_lend(stock->state.type, screen, kinds.obj);
    kinds.Language_Set(label(root, "", {.y = 17, .depth = 5, .color = look::ink, .width = 170}),
                       wording(stock->text.select_Type));
    sprite(kinds.obj, "UI_Fill_130x28", {.y = -0.5f, .depth = 3, .color = look::strip});
    Obj signs[2];
    Frame::Page__Buttons(kinds.obj, kinds.arrows, signs);
    live<Frame>->Item_Page_Setup(0, false);
    kinds.Refresh();
}

}  // namespace

void UI__Menu__Unlock::_Start(const Stock& Of) {
    stock = &Of;
    shelves = Of.shelves();
    // Only shelves with a picture are paged, and the pager's indices go straight into shelves, so
    // these have to come first: of 9 shelves, 2 without a picture, indices 0 to 6 are shown.
    // Calling an empty draw would throw.
    pager.count = std::ranges::count_if(shelves, [](const Stock::Shelf& shelf) { return !!shelf.draw; });
    pager.current = 1;
    Menu();
}
