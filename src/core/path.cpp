/*
 * Names the folders below the data root and works out the site's address for a language. Init
 * fills `_Path.local` from `ability().data`, deeper folders built on the ones above them, and then
 * removes the temporary folder.
 */
#include "core/path.h"

#include "engine/ability.h"
#include "engine/file.h"
#include "text/text_ids.h"

// `struct` is needed: the header has already declared a variable of the same name, and that hides
// the type.
struct _Path _Path;

std::string _Path::Homepage(int Language) const {
    if (url.site.empty()) return {};
    constexpr auto& id = language_Id;
    // clang-format off
    static constexpr struct { int language; const char* page; } pages[] = {
        {id.chinese_Simplified, "zh_hans"}, {id.chinese_Traditional__Hong_Kong, "zh_hant_hk"}, {id.chinese_Traditional, "zh_hant_tw"},
        {id.danish, "da"}, {id.dutch, "nl"}, {id.finnish, "fi"}, {id.french, "fr"}, {id.german, "de"}, {id.greek, "el"},
        {id.indonesian, "id"}, {id.italian, "it"}, {id.japanese__Kanji, "ja"}, {id.japanese__Hiragana, "ja"}, {id.korean, "ko"},
        {id.malaysian, "ms"}, {id.norwegian, "nb"}, {id.portuguese__Portugal, "pt"}, {id.portuguese__Brazil, "pt_br"},
        {id.russian, "ru"}, {id.spanish__Spain, "es"}, {id.spanish__Latin_America, "es_latn"}, {id.swedish, "sv"}, {id.thai, "th"},
        {id.turkish, "tr"}, {id.vietnamese, "vi"}, {id.mongolian, "zh_hans"}, {id.uyghur, "zh_hans"},
    };
    // clang-format on
    for (const auto& known : pages)
        if (known.language == Language) return url.site + "/" + known.page;
    // With a site S, German gives S/de; a language without a row gives S itself.
    return url.site;
}

void Init__Path::Init() {
    auto& at = _Path.local;
    at.root = ability().data;
    at.save = at.root + "/Save";
    at.dressing = at.save + "/Dressing";
    at.melody = at.save + "/Melody";
    at.creation = at.save + "/Creation";
    at._creation.world = at.creation + "/World";
    at._creation._world.auto_Save = at._creation.world + "/Auto_Save";
    const std::string unlock = at.unlock = at.creation + "/Unlock", dressing = unlock + "/Dressing";
    // Filled by position, in the order in which the struct declares its fields. They are all
    // strings, so two swapped lines still compile and just name the wrong folders.
    at._unlock = {
        unlock + "/Tile",
        dressing,
        unlock + "/Melody",
        {dressing + "/Face",
         dressing + "/Head",
         dressing + "/Hat",
         dressing + "/Body",
         dressing + "/Foot",
         dressing + "/Handheld",
         {dressing + "/Color_Head", dressing + "/Color_Body", dressing + "/Color_Hair", dressing + "/Color_Eyeball",
          dressing + "/Color_Eyelid", dressing + "/Color_Nose", dressing + "/Color_Mouth"}}};
    at.guide = at.creation + "/Guide";
    at._guide = {at.guide + "/Tile", at.guide + "/Object", at.guide + "/Handheld"};
    // Only a stem: the folder itself has no field.
    const std::string explore = at.creation + "/Explore";
    at._explore = {explore + "/Startup", explore + "/Tile", explore + "/Handheld", explore + "/Dressing",
                   explore + "/Date"};
    at.account = at.root + "/Account";
    at.temporary = at.root + "/Temporary";
    at._temporary = {at.temporary + "/Photo", at.temporary + "/World"};
    // Copied once: `google_Play` must be set before Init, and a later change of it does not reach
    // `download`.
    _Path.url.download = _Path.url.google_Play;
    folder_remove(at.temporary);
}
