/*
 * Shows the page with the truck and a card that starts a film. _Start opens the menu, hands the
 * page its way back and builds it; Update then drives the truck and, after a film, the wait. The
 * page's wait decides both whether a tap counts and what the card says, so whoever changes it has
 * to call Refresh. Close either reopens the page before or shuts the menu.
 */
#include "ui/candy/get_candy.h"

#include "audio/sound_manager.h"
#include "core/manager.h"
#include "core/palette.h"
#include "core/state_ids.h"
#include "net/multiplayer.h"
#include "progress/tutorial.h"
#include "ui/candy/ads.h"
#include "ui/candy/currency.h"
#include "ui/candy/truck.h"
#include "ui/kit/look.h"
#include "ui/kit/menu.h"
#include "ui/kit/menu_frame.h"
#include "ui/kit/note.h"
#include "ui/kit/side.h"
#include "ui/kit/wording.h"

namespace {

struct Page : MyBehaviour {
    std::function<void()> reopen;
    Obj button;
    Sprite card, heap;
    Label caption;  // "Free", or how long it is to wait
    Candy_Truck truck;
    float wait = 0;

    void Build();
    void Refresh() const;
};

void Page::Build() {
    constexpr auto& text = text_Row.menu._get_Candys;
    // The view is mirrored as a whole, so the truck is placed without sided(). The card hangs on
    // the page itself, which keeps its words readable.
    const Obj view = object(obj, {.x = sided(33), .scale = {sided(1), 1}});
    sprite(view, "UI_Menu_Get_Candys_View", {.depth = 3});
    truck = Candy_Truck::Build(view, {5, -28}, 4);

    button = object(obj, {.x = sided(-62)});
    collider(button, {62, 74});
    card = sprite(button, "UI_Fill_58x72", {.depth = 3});
    sprite(button, "UI_Rim_58x72", {.depth = 4, .color = _Palette._brown.b._3});
    heap = sprite(button, "UI_Menu_Get_Candys_Image_Free", {.y = 20, .depth = 5});
    label(button, std::to_string(Ads::reward), {.y = 1.5f, .size = look::large, .depth = 5, .color = look::ink});
    Language_Set(label(button, "", {.y = -8, .depth = 5, .color = look::ink, .width = 50}), wording(text.candy));
    sprite(button, "UI_Fill_50x16", {.y = -23, .depth = 5, .color = _Palette._brown.b._4});
    sprite(button, "UI_Rim_50x16", {.y = -23, .depth = 6, .color = _Palette._brown.b._1});
    caption = label(button, "", {.y = -22.5f, .depth = 7, .color = _Palette._orange.b._1, .width = 42});
    Refresh();
}

void Page::Refresh() const {
    // In a multiplayer world the card is grey even without a wait; its caption still says "Free",
    // and a tap brings the note.
    const bool ready = wait <= 0 && !mag->multi->Term__Type__World();
    card.color(ready ? _Palette._orange.b._1 : _Palette._grey._30);
    heap.color(ready ? _Palette.white : _Palette._grey._50);
    // Cut down to whole seconds after a fixed "0:0", so the wait must stay below 10: 4.7 gives
    // "0:04", and the last second reads "0:00".
    if (wait > 0) Language_Set(caption, "0:0" + std::to_string(static_cast<int>(wait)), bitmap);
    else Language_Set(caption, wording(text_Row.menu._get_Candys.free));
}

void Update() {
    Page& page = *live<Page>;
    page.truck._Update();
    if (page.wait <= 0) return;
    page.wait -= frame_time();
    // Comes after the subtraction, so that the frame in which the wait runs out also brings back
    // colours and caption; later frames return above.
    page.Refresh();
}

void Finished() {
    // The page must still be live when the film ends, as it is used unchecked.
    live<Page>->wait = Ads::pause;
    live<Page>->Refresh();
}

void Watch(Page& page) {
    // Asked before the wait, so that the player is told the lasting reason; a tap during the wait
    // is passed over in silence.
    if (mag->multi->Term__Type__World())
        return UI__Note::_Start(wording(text_Row.network.multiplayer.common._common.single_Mode_Only),
                                UI__Note::_time._short);
    if (page.wait > 0) return;
    mag->sound->Tap();
    // Without a failed callback, a film that fails leaves the card ready for another tap.
    mag->ads->Show({.finished = Finished});
}

void Close() {
    // Moved into a local first: it opens another page, and the function must outlive this one
    // while it runs.
    if (const auto reopen = std::move(live<Page>->reopen)) reopen();
    else UI__Menu::Close();
}

}  // namespace

void UI__Menu__Get_Candy::_Start(std::function<void()> Reopen) {
    // Reopen is asked here whether it is empty, which has to happen before it is moved into the
    // page below.
    const Obj root = UI__Menu::Open(
        _State.option.get_Candys, {.title = wording(text_Row.menu._get_Candys.title), .back = !!Reopen, .candy = true});
    auto& made = page<Page>(root, {.y = -7});
    made.reopen = std::move(Reopen);
    made.Build();
}

Tap candy_tap(std::function<void()> Reopen) {
    // The row holds the address of the handle and not its value, so it can be made before Init has
    // built the counter. Reopen is captured by copy and serves any number of taps.
    return {&UI__Currency::button_Obj, [Reopen] { UI__Menu__Get_Candy::_Start(Reopen); }, no_tutorial};
}

// A touch beside it does nothing: the page before may hold a choice that only it can keep.
const Listed_Screen get_candy{{
    .state = _State.option.get_Candys,
    .update = Update,
    .taps = {{&Page::button, Watch}, {&UI__Menu__Common__Object::close__Root, Close}},
    .outside = stays,
    .back = Close,
}};
