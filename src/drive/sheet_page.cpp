#include "drive/sheet_page.h"

#include <iostream>

#include "drive/driver.h"
#include "engine/engine.h"
#include "tools/caption.h"

namespace {

constexpr int page_Width = 1500, page_Height = 1100, gap = 4;

Picture blank() {
    Picture made(page_Width, page_Height);
    made.box(0, 0, page_Width, page_Height, grey(255));
    return made;
}

Picture snap(Obj at, int width, int height, int scale) {
    const float high = static_cast<float>(height) / static_cast<float>(scale);
    const Camera before = std::exchange(camera(Layer::world), {at, high / static_cast<float>(units().height)});
    Picture made = photo(Layer::world, width, height);
    camera(Layer::world) = before;
    return made;
}

}  // namespace

Sheet_Page::Sheet_Page(std::string file, int pixels_a_unit, Color sky)
    : stage(object(root(), {.y = -4096})), file(std::move(file)), scale(pixels_a_unit), page(blank()) {
    sprite(stage, "UI_White", {.width = 2000, .height = 2000, .depth = -100000, .color = sky});
}

void Sheet_Page::add(std::string_view caption, Vec2 size, Vec2 center) {
    const int width = static_cast<int>(size.x) * scale, height = static_cast<int>(size.y) * scale;
    const Obj eye = object(stage, {.x = center.x, .y = center.y});
    const Picture view = snap(eye, width, height, scale);
    eye.destroy();
    const std::string number = std::to_string(++views);
    if (names.is_open()) names << number << ' ' << caption << '\n';
    const Picture words = caption_picture(names.is_open() ? number : caption, std::max(width, 110));

    if (x + words.width > page_Width) {
        x = 0;
        y += std::exchange(tall, 0) + gap;
    }
    if (y > 0 && y + height + words.height > page_Height) turn();
    page.draw(view, x, y);
    page.draw(words, x, y + height);
    tall = std::max(tall, height + words.height);
    x += words.width + gap;
}

void Sheet_Page::turn() {
    const std::string stem = file.substr(0, file.rfind(".png"));
    const std::string name = ++pages == 1 ? file : stem + "-" + std::to_string(pages) + ".png";
    if (!png_write(name, page.part(0, 0, page_Width, std::min(y + tall, page_Height))))
        throw Failure{"cannot write " + name};
    std::cout << "sheet " << name << std::endl;
    page = blank();
    x = y = tall = 0;
}

void Sheet_Page::finish() {
    if (!tall) throw Failure{"there is nothing to show"};
    turn();
}
