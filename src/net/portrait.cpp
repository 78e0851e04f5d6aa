#include "net/portrait.h"

namespace _Portrait {

static constexpr std::string_view background_Key = "Color__Background:";

int Type__To__Dressing(int Type) {
    constexpr auto& type = _Dressing::_type;
    constexpr int types[] = {type.face,          type.head,        type.hat,
                             type._color.head,   type._color.hair, type._color.eyeball,
                             type._color.eyelid, type._color.nose, type._color.mouth};
    return types[Type];
}

static int background_of(std::string_view Data) {
    for (const std::string_view item : split(Data, ",")) {
        if (!item.starts_with(background_Key)) continue;
        const auto found =
            std::ranges::find(_color_Backgrounds, item.substr(background_Key.size()), &Background::data_Name);
        if (found != _color_Backgrounds.end()) return found - _color_Backgrounds.begin();
    }
    return background.blue.a._2;
}

Ids String_To_Id(std::string_view Data) {
    Ids ids;
    for (int type = 0; type < _type._color.background; ++type)
        ids[type] = _Dressing::String_To_Id_(Type__To__Dressing(type), Data);
    ids[_type._color.background] = background_of(Data);
    return ids;
}

std::string Id_To_String(const Ids& ids) {
    std::string text;
    for (int type = 0; type < _type._color.background; ++type) {
        const int worn = Type__To__Dressing(type);
        text.append(_Dressing::data_Keys[worn]).append(":" + _Dressing::_commons[worn][ids[type]].data_Name + ",");
    }
    return text.append(background_Key).append(_color_Backgrounds[ids[_type._color.background]].data_Name);
}

}  // namespace _Portrait
