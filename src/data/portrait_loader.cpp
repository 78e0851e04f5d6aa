/*
 * Fills the background colours of portraits and the menu that lists them, then takes the portrait
 * in use from the account.
 */
#include "core/global.h"
#include "data/init_content.h"
#include "data/row.h"
#include "net/portrait.h"

using namespace _Portrait;

bool Init__Db__Portrait::_Update() {
    // Emptied first, or a second load would list the ids twice.
    slot_Type.id.clear();
    Expand_Rows groups;
    constexpr Table_Form form{
        .path = "Network/Portrait/Database__Portrait__Color_Background", .headers = 2, .columns = 8, .names = 2};
    read_rows(form, _color_Backgrounds.size(), [&](Table_Row& row) {
        Background& one = _color_Backgrounds[row.id];
        // Declarators run from left to right, which matches the order of the three cells.
        const bool opens = row.flag(), inside = row.flag(), icon = row.flag();
        if (groups.add(row.id, one.expand, opens, inside, icon)) slot_Type.id.push_back(row.id);
        one.data_Name = row.text();
        one.color = row.colour();
    });

    id = String_To_Id(Global.account.portrait);
    // Saves the portrait again if its text changes on the way to an id and back.
    if (const std::string mended = Id_To_String(id); mended != Global.account.portrait)
        Global::Save(Global.account.portrait, mended);
    return true;
}
