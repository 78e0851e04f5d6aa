#include <ctime>

#include "engine/drawing.h"
#include "engine/passing_picture.h"
#include "engine/window.h"

namespace {

constexpr int page_size = 2048;

struct Texture {
    SDL_Texture* texture = nullptr;
    int width = 0, height = 0;
    int shelf_x = 0, shelf_y = 0, shelf_height = 0;  // of a page: where the next picture goes
};

// Labels give their textures back even while the process ends: these two outlive everything.
auto& textures = *new std::vector<Texture>(1);
auto& free_textures = *new std::vector<std::uint16_t>;
std::vector<Placed> places;
std::vector<bool> looked;
std::vector<std::uint16_t> pages;  // the last is being filled

std::uint16_t claim(int width, int height, bool smooth) {
    std::uint16_t index = static_cast<std::uint16_t>(textures.size());
    if (free_textures.empty()) textures.emplace_back();
    else {
        index = free_textures.back();
        free_textures.pop_back();
    }
    Texture made{nullptr, width, height};
    if (window.renderer) {
        made.texture =
            SDL_CreateTexture(window.renderer, SDL_PIXELFORMAT_ARGB8888, SDL_TEXTUREACCESS_STATIC, width, height);
        SDL_SetTextureBlendMode(made.texture, SDL_BLENDMODE_BLEND);
        SDL_SetTextureScaleMode(made.texture, smooth ? SDL_ScaleModeLinear : SDL_ScaleModeNearest);
    }
    textures[index] = made;
    return index;
}

void upload(const Texture& texture, const Picture& picture, int x, int y) {
    if (!texture.texture) return;
    const SDL_Rect area{x, y, picture.width, picture.height};
    SDL_UpdateTexture(texture.texture, &area, picture.pixels.data(), picture.width * 4);
}

// The picture with its own edge repeated around it, so that a rounded coordinate never shows a neighbour.
Picture padded(const Picture& picture) {
    Picture made(picture.width + 2, picture.height + 2);
    for (int y = 0; y < made.height; ++y)
        for (int x = 0; x < made.width; ++x)
            made.set(x, y,
                     picture.get(std::clamp(x - 1, 0, picture.width - 1), std::clamp(y - 1, 0, picture.height - 1)));
    return made;
}

Placed pack(const Picture& source) {
    if (source.width + 2 > page_size || source.height + 2 > page_size) return {};
    const Picture picture = padded(source);
    if (pages.empty()) pages.push_back(claim(page_size, page_size, false));
    for (;;) {
        Texture& at = textures[pages.back()];
        if (at.shelf_x + picture.width > page_size) {
            at.shelf_x = 0;
            at.shelf_y += at.shelf_height;
            at.shelf_height = 0;
        }
        if (at.shelf_y + picture.height <= page_size) break;
        pages.push_back(claim(page_size, page_size, false));
    }
    const std::uint16_t page = pages.back();
    Texture& at = textures[page];
    upload(at, picture, at.shelf_x, at.shelf_y);
    const Placed place{page, static_cast<std::uint16_t>(at.shelf_x + 1), static_cast<std::uint16_t>(at.shelf_y + 1),
                       static_cast<std::uint16_t>(source.width), static_cast<std::uint16_t>(source.height)};
    at.shelf_x += picture.width;
    at.shelf_height = std::max(at.shelf_height, picture.height);
    return place;
}

}  // namespace

Placed placed(Picture_Id id) {
    const auto index = static_cast<std::size_t>(id);
    if (index >= places.size()) {
        places.resize(index + 64);
        looked.resize(index + 64);
    }
    if (!looked[index]) {
        looked[index] = true;
        if (const Picture& made = picture(id)) places[index] = pack(made);
    }
    return places[index];
}

// Seconds that the computer has slept: of these clocks only one goes on meanwhile.
static std::time_t slept() {
    timespec all{}, awake{};
    clock_gettime(CLOCK_BOOTTIME, &all);
    clock_gettime(CLOCK_MONOTONIC, &awake);
    return all.tv_sec - awake.tv_sec;
}

static bool woken() {
    static std::time_t before = slept();
    const std::time_t now = slept();
    return now > std::exchange(before, now) + 1;
}

void pictures_tidy() {
    // More are allowed when what is in sight fills them again at once.
    static std::size_t pages_allowed = 3;
    static bool just_tidied = false;
    if (std::exchange(just_tidied, false)) pages_allowed = std::max(pages_allowed, pages.size() + 1);
    just_tidied = pages.size() > pages_allowed;
    // Some graphics drivers give back broken textures after a sleep.
    if (just_tidied || woken()) pictures_renew();
}

void pictures_renew() {
    for (std::size_t id = 0; id < places.size(); ++id) {
        const std::uint16_t texture = places[id].texture;
        if (std::ranges::find(pages, texture) != pages.end()) {
            places[id] = {};
            looked[id] = false;
        } else if (texture) {
            upload(textures[texture], picture(static_cast<Picture_Id>(id)), 0, 0);
        }
    }
    // What still has a place has a texture of its own, and no recipe could make it again.
    pictures_forget([](Picture_Id id) { return id < std::ssize(places) && places[id].texture; });
    for (const std::uint16_t page : std::exchange(pages, {})) texture_drop(page);
    for (std::uint32_t index = 1; index < drawings.size(); ++index) {
        if (drawings[index].words) drawings[index].words->drawn = false;
        drawing_stale(index);
    }
    drawings_changed = true;
}

std::uint16_t texture_make(const Picture& picture) {
    const auto index = claim(picture.width, picture.height, true);
    upload(textures[index], picture, 0, 0);
    return index;
}

void texture_drop(std::uint16_t index) {
    if (!index || index >= textures.size()) return;
    if (textures[index].texture) SDL_DestroyTexture(textures[index].texture);
    textures[index] = {};
    free_textures.push_back(index);
}

Picture_Id picture_replace(std::string_view name, Picture fresh) {
    const Picture_Id id = picture_id(name);
    picture_store(id, {});
    texture_drop(placed(id).texture);
    places[id] = {};
    if (fresh)
        places[id] = {texture_make(fresh), 0, 0, static_cast<std::uint16_t>(fresh.width),
                      static_cast<std::uint16_t>(fresh.height)};
    picture_store(id, std::move(fresh));
    return id;
}

Texture_Size texture_size(std::uint16_t index) {
    return {static_cast<float>(std::max(textures[index].width, 1)),
            static_cast<float>(std::max(textures[index].height, 1))};
}
SDL_Texture* texture_sdl(std::uint16_t index) { return textures[index].texture; }

void textures_close() {
    for (auto& texture : textures)
        if (texture.texture) SDL_DestroyTexture(texture.texture);
    textures.assign(1, {});
    free_textures.clear();
    places.clear();
    looked.clear();
    pages.clear();
}
