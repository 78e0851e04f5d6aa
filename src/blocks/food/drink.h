#pragma once
#include "blocks/drawing/animation.h"
#include "blocks/kinds.h"
#include "world/tiles/ids.h"

// A drink, told by its id or by its place on a teapoy.
struct Drink {
    enum Vessel { mug, tea, eastern, glass_Long, beer, glass_Wine, glass_Juice, milk, lemon_Tea, bottle } vessel;
    int color = 0;        // of a glass or a bottle
    bool turned = false;  // not as in the menu, where cups face right and cartons left
    bool hot = false;
    int plant = -1;  // which one of a group of Flowers_ stands in it

    static constexpr int steam = Block__Animation::_id.step_4.time_0_15;
    static constexpr auto& shown = _Tile::id.drink;
    static constexpr auto& hidden = shown.hide;

    constexpr bool takes_Plant() const { return plant < 0 && vessel != milk && vessel != lemon_Tea; }
    constexpr int sprites() const { return hot || plant >= 0 ? 2 : 1; }
    void Draw(struct Block__Drawing& b, float lift = 0) const;  // in the first of the sprites that were set up

    static constexpr Drink of(int id) {
        const auto& cup = hidden.cup;
        if (id < first_of(hidden)) return in_Menu(id);
        if (in(cup.mug, id)) return with_Handle(mug, cup.mug.white, id);
        if (in(cup.tea, id)) return with_Handle(tea, cup.tea.white, id);
        if (in(cup.eastern, id)) return vase(eastern, place_in(cup.eastern, id));
        if (in(cup.glass_Long, id)) return vase(glass_Long, place_in(cup.glass_Long, id));
        if (in(cup.beer, id)) return with_Handle(beer, cup.beer, id);
        if (in(cup.glass_Wine, id)) return vase(glass_Wine, place_in(cup.glass_Wine, id));
        if (in(cup.glass_Juice, id)) return vase(glass_Juice, place_in(cup.glass_Juice, id));
        if (in(hidden.bottle, id)) return vase(bottle, place_in(hidden.bottle, id));
        return {.vessel = in(hidden.carton.rectangle.milk, id) ? milk : lemon_Tea, .turned = true};
    }

    static constexpr Drink on_Teapoy(int place) {
        constexpr auto cup = numbered<Teapoy_Cup_>();  // a beer glass has the first two
        const auto [vessel, form] = form_of(numbered<Teapoy_Combine_>(), place);
        switch (vessel) {
            case mug:
            case tea:
            case beer:
                return {.vessel = vessel, .turned = form == cup.left || form == cup.hot.left, .hot = in(cup.hot, form)};
            case eastern: return {.vessel = vessel, .hot = form == 1};
            case milk:
            case lemon_Tea: return {.vessel = vessel, .turned = form == 0};
            default: return {.vessel = vessel, .color = form};
        }
    }

private:
    // The menu and the teapoys have the same vessels, each in some forms: colours, or turned, or hot.
    struct Form {
        Vessel vessel;
        int number;
    };
    static constexpr Form form_of(const auto& all, int id) {
        Form found{};
        const auto look = [&](Vessel vessel, const auto& forms) {
            if (in(forms, id)) found = {vessel, place_in(forms, id)};
        };
        look(mug, all.cup.mug);
        look(tea, all.cup.tea);
        look(eastern, all.cup.eastern);
        look(glass_Long, all.cup.glass_Long);
        look(beer, all.cup.beer);
        look(glass_Wine, all.cup.glass_Wine);
        look(glass_Juice, all.cup.glass_Juice);
        look(milk, all.carton.rectangle.milk);
        look(lemon_Tea, all.carton.rectangle.lemon_Tea);
        look(bottle, all.bottle);
        return found;
    }
    static constexpr Drink in_Menu(int id) {
        const auto [vessel, form] = form_of(shown, id);
        const bool may_Steam = vessel == mug || vessel == tea || vessel == eastern;
        return may_Steam ? Drink{.vessel = vessel, .hot = form == 1} : Drink{.vessel = vessel, .color = form};
    }
    static constexpr Drink with_Handle(Vessel vessel, const auto& cup, int id) {
        if (id < first_of(cup._right)) return {.vessel = vessel, .turned = true, .hot = id != cup.left};
        const auto [left, plant] = digits<count_of<Flowers_>>(place_in(cup._right, id));
        return {.vessel = vessel, .turned = left == 1, .plant = plant};
    }
    static constexpr Drink vase(Vessel vessel, int place) {
        const auto [color, plant] = digits<count_of<Flowers_>>(place);
        return {.vessel = vessel, .color = color, .plant = plant};
    }
};
