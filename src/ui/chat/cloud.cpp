#include "ui/chat/cloud.h"

#include "core/base_language.h"
#include "core/palette.h"
#include "engine/camera.h"
#include "net/guest/profile.h"
#include "ui/kit/side.h"
#include "ui/kit/typed.h"
#include "ui/kit/wording.h"

namespace {

constexpr float root_X = 91, margin = 6, bottom_Height = 9;
constexpr float voice_Width = 15, retry_Width = 6, mark_Gap = 4, mark_Width = 2.5f;
constexpr float text_Size = 6.25f, small_Size = 4.75f;

using Voice = Chat_Line::Voice;
using Failure = Chat_Line::Failure;

float text_top(const Chat_Line& line) { return line.user_Name.empty() ? 3 : 10; }
bool marked(const Chat_Line& line) { return line.is_Logined && line.sender == Chat_Line::other; }

Color name_color(const Chat_Line& line) {
    if (line.sender == Chat_Line::self) return _Palette._green.a._4;
    if (line.gender == Profile::male) return _Palette._blue.a._2;
    return line.gender == Profile::female ? _Palette._pink.a._2 : _Palette._orange.b._3;
}

// The three texts of a line, each with its top in the place of its parent.
struct Cloud_Words {
    Label name, text, date;

    Cloud_Words(Obj parent, const Chat_Line& line) {
        const auto words = [&](std::string_view content, float size, Color color) {
            const Label made =
                label(parent, content.empty() ? "" : isolated(plain(content)),
                      {.font = Font::dynamic, .size = size, .depth = chat_Depth.words, .pivot = Pivot::top});
            made.color(color);
            Language_Layout::Language_Font_(made, Language_Layout::current());
            return made;
        };
        const bool faint = line.voice == Voice::obsolete || line.sender == Chat_Line::system;
        name = words(line.user_Name, small_Size, name_color(line));
        text = words(line.content, text_Size, faint ? _Palette._grey._60 : _Palette.black);
        date = words("", small_Size, line.sender == Chat_Line::self ? _Palette._green.a._4 : _Palette._grey._45);
        date.text(line.date);  // its parts stand in the order in which they are seen
        if (line.failure != Failure::none) {
            const std::string mark = "[e60012]" + wording(text_Row.network.account.message.chat.send_Fail) + "[-]";
            date.text(Strings::String_Combine_Layout_Direction(date.text(), "  ", isolated(mark)));
        }
        name.width(Chat_Cloud::text_Width_Max - mark_Gap - mark_Width);
        if (line.sender == Chat_Line::system) text.align(Align::center);
        else text.align(Term__Leftwards(line.content) ? Align::right : Align::left);
        if (text.extent().x > Chat_Cloud::text_Width_Max) text.wrap(Chat_Cloud::text_Width_Max);
    }

    float Name__Width() const { return std::min(name.extent().x, name.type().width); }
};

// Way: from the pointer to the far end.
void Background(Obj root, const Chat_Line& line, float way) {
    const bool own = line.sender == Chat_Line::self;
    const Color edge = own ? _Palette._green.a._3 : _Palette._grey._35;
    const Color fill = own ? _Palette._green.a._1 : _Palette.white;
    const int width = static_cast<int>(line.width), height = static_cast<int>(line.height);
    const Vec2 middle{way * line.width / 2, -line.height / 2};
    chat_box(root, middle, width, height, edge, chat_Depth.cloud);
    chat_box(root, middle, width - 2, height - 2, fill, chat_Depth.cloud + 1);
    Look pointer{.x = way, .y = -8, .scale = {way, 1}, .depth = chat_Depth.cloud, .pivot = Pivot::top_right};
    pointer.color = edge;
    sprite(root, "UI_Chat_Cloud_Pointer_Edge", pointer);
    pointer.color = fill;
    ++pointer.depth;
    sprite(root, "UI_Chat_Cloud_Pointer", pointer);
}

}  // namespace

Obj chat_box(Obj Parent, Vec2 At, int Width, int Height, Color color, int Depth) {
    const Obj box = object(Parent, {.x = At.x, .y = At.y});
    const int radius = std::min(Width, Height) > 6 ? 2 : 1;
    for (int in = 0; in <= radius; ++in)
        sprite(box, "UI_White",
               {.width = Width - 2 * in, .height = Height - 2 * (radius - in), .depth = Depth, .color = color});
    return box;
}

void Chat_Cloud::Measure(Obj Parent, Chat_Line& line) {
    const Obj scratch = object(Parent, {.hidden = true});
    const Cloud_Words words(scratch, line);
    line.text_Size.x = words.text.type().wrap > 0 ? text_Width_Max : words.text.extent().x;
    if (line.height == 0) {
        line.text_Size.y = words.text.extent().y;
        line.height = std::floor(text_top(line) + line.text_Size.y + bottom_Height);
    }
    const float widest = std::max({line.text_Size.x + (line.voice == Voice::none ? 0 : voice_Width),
                                   words.Name__Width() + (marked(line) ? mark_Gap + mark_Width / 2 : 0),
                                   words.date.extent().x + (line.failure == Failure::none ? 0 : retry_Width)});
    line.width = std::max(line.width, std::ceil(widest + 2 * margin));
    scratch.destroy();
}

Chat_Cloud Chat_Cloud::Build(Obj Parent, const Chat_Line& line) {
    const float way = line.sender == Chat_Line::system ? 0 : sided(line.sender == Chat_Line::self ? -1 : 1);
    Chat_Cloud cloud{object(Parent, {.x = -root_X * way, .y = -line.y})};
    const Cloud_Words words(cloud.root, line);
    const auto at = [&](float inwards, float down) { return Vec2{way * (margin + inwards), -down}; };
    const auto sign = [&](const char* name, Vec2 place) {
        return sprite(cloud.root, name, {.x = place.x, .y = place.y, .depth = chat_Depth.words});
    };
    const float top = text_top(line), date_Top = top + line.text_Size.y + 1;
    // Whoever has spoken, the speaker stands before its words.
    const bool voice = line.voice != Voice::none, speaker_Near = voice && line.sender == Chat_Line::other;
    const float retry = line.failure == Failure::none ? 0 : retry_Width;

    words.name.obj.at(at(words.Name__Width() / 2, 3));
    // A text of several lines begins at the edge from which it is read.
    const float spare = line.text_Size.x - words.text.extent().x;
    const float aside = way == 0 ? 0 : words.text.type().align == Align::right ? spare / 2 : -spare / 2;
    words.text.obj.at(at(line.text_Size.x / 2 + (speaker_Near ? voice_Width : 0), top) + Vec2{aside, 0});
    words.date.obj.at(at(words.date.extent().x / 2 + retry, date_Top));
    if (line.sender == Chat_Line::system) return cloud;

    Background(cloud.root, line, way);
    if (marked(line)) sign("UI_Chat_Logined", at(words.Name__Width() + mark_Gap, 6));
    if (voice) {
        const Sprite speaker =
            sign(line.voice == Voice::playing ? "UI_Chat_Voice_Message_Playing" : "UI_Chat_Voice_Message_Idle",
                 at(speaker_Near ? 5 : line.text_Size.x + 10, top + line.text_Size.y / 2));
        speaker.obj.scale({sided(1), 1});
        speaker.color(line.voice == Voice::obsolete ? _Palette._grey._45 : _Palette.black);
        if (line.voice != Voice::obsolete) {
            cloud.obj = speaker.obj;
            collider(cloud.obj, {line.width, line.height},
                     {sided(way * line.width / 2 - speaker.obj.at().x), -line.height / 2 - speaker.obj.at().y});
        }
    } else if (line.failure == Failure::failed) {
        cloud.obj = sign("UI_Chat_Retry", at(1.5f, date_Top + 3)).obj;
        collider(cloud.obj, {16, 14});
    }
    return cloud;
}
