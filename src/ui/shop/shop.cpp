/*
 * Sets up the shop page of the option menu, with a row for getting candy and one for each of the
 * two stocks, on a List_Page that _Start opens.
 */
#include "ui/shop/shop.h"

#include "core/state_ids.h"
#include "ui/candy/get_candy.h"
#include "ui/kit/list_page.h"
#include "ui/kit/wording.h"
#include "ui/options/options.h"
#include "ui/shop/unlock_shop.h"

// The candy page is handed this shop's _Start as its way back, while the unlock shop is told only
// which stock to sell.
static std::vector<Row> rows() {
    constexpr auto& text = text_Row.menu._shop;
    return {
        {"UI_Menu_Icon_Candy", wording(text.get_Candys),
         [] { UI__Menu__Get_Candy::_Start(UI__Menu__Option__Shop::_Start); }},
        {tile_Stock.icon, wording(text.unlock_Tile), [] { UI__Menu__Unlock::_Start(tile_Stock); }},
        {dressing_Stock.icon, wording(text.unlock_Equip), [] { UI__Menu__Unlock::_Start(dressing_Stock); }},
    };
}

static const List_Page shop{{.state = _State.option.shop,
                             .title = text_Row.menu._shop.title,
                             .rows = rows,
                             .parent = UI__Menu__Option::Back,
                             .candy = true}};

void UI__Menu__Option__Shop::_Start() { shop.Open(); }
