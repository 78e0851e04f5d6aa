/*
 * Shows a film over the asking screen and gives candy when it has run to its end. Show lends the
 * film's screen to the present state, and _Update drives it on to Finished. Skipping, missing
 * adverts and a reward that can't be stored all lead to Failed.
 */
#include "ui/candy/ads.h"

#include "audio/sound_manager.h"
#include "core/main.h"
#include "core/manager.h"
#include "core/screen.h"
#include "engine/ability.h"
#include "ui/candy/currency.h"
#include "ui/candy/film.h"
#include "ui/kit/note.h"
#include "ui/kit/wording.h"

void Ads::Show(Asker Who) {
    // Kept before anything can fail, because Failed calls back through it.
    asker = Who;
    if (!ability().adverts) return Failed(text_Row.candys.failed);
    static constexpr auto skip = [] {
        mag->sound->Tap();
        mag->ads->Failed(text_Row.candys.skipped);
    };
    static const Screen film{.taps = {{&Candy_Film::close, skip}}, .outside = stays, .back = skip};
    state = Main.state;
    screen_lend(state, film, Candy_Film::Build().obj);
}

void Ads::_Update() {
    if (!live<Candy_Film>) return;
    if (Main.state != state) return live<Candy_Film>.obj.destroy();  // a room had something to say
    live<Candy_Film>->_Update();
    if (live<Candy_Film>->Term__Ended()) Finished();
}

void Ads::Finished() {
    live<Candy_Film>.obj.destroy();
    if (!Currency::Change(reward)) return Failed(text_Row.trade.not_Saved);
    std::string text = wording(text_Row.candys.get);
    Strings::String_Replace(text, "[Number]", std::to_string(reward));
    UI__Note::_Start(text);
    // Called unchecked, so an asker must set finished; failed may be left null.
    asker.finished();
}

void Ads::Failed(int Text) {
    live<Candy_Film>.obj.destroy();
    UI__Note::_Start(wording(Text));
    if (asker.failed) asker.failed();
}
