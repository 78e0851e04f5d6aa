#include "engine/window.h"

#include "engine/ability.h"
#include "engine/drawing.h"
#include "engine/file.h"
#include "engine/frame.h"
#include "engine/outside.h"

Window window;

namespace {

Camera cameras[2];
SDL_Texture* photo_target;  // kept, since a video takes thirty photos a second
float hair;                 // a part of a pixel
std::vector<SDL_Vertex> vertices;
std::vector<int> indices;

// One view of one layer: from the world to the pixels of a target.
struct View {
    float scale, x, y;    // the centre of the view, in pixels from the target's corner
    Vec2 center, steady;  // steady: the place of the steady object that it moves with
    float sine = 0, cosine = 1;
    float width, height;  // of the target
    friend bool operator==(const View&, const View&) = default;
};

float round_pixel(float value) { return static_cast<float>(static_cast<int>(value + 65536.5f) - 65536); }

// World places are rounded before the view moves them, so that columns keep their widths while it scrolls. What moves
// with a steady object is rounded from there.
void place(const View& view, const Quad& quad, SDL_FPoint (&out)[4]) {
    if (view.sine == 0 && quad.straight) {
        const auto pixel = [&](float at, float steady) {
            return round_pixel(steady * view.scale) + round_pixel((at - steady) * view.scale);
        };
        const Matrix& steady = nodes[quad.steady].world;
        const float x = view.x - pixel(view.center.x, view.steady.x), y = view.y + pixel(view.center.y, view.steady.y);
        for (int i = 0; i < 4; ++i) out[i] = {pixel(quad.x[i], steady.x) + x, y - pixel(quad.y[i], steady.y)};
        return;
    }
    for (int i = 0; i < 4; ++i) {
        const float dx = quad.x[i] - view.center.x, dy = quad.y[i] - view.center.y;
        out[i] = {view.x + (dx * view.cosine + dy * view.sine) * view.scale,
                  view.y - (dy * view.cosine - dx * view.sine) * view.scale};
    }
}

bool outside(const View& view, const SDL_FPoint (&at)[4]) {
    const auto [left, right] = std::minmax({at[0].x, at[1].x, at[2].x, at[3].x});
    const auto [top, bottom] = std::minmax({at[0].y, at[1].y, at[2].y, at[3].y});
    return right <= 0 || bottom <= 0 || left >= view.width || top >= view.height;
}

std::uint16_t current;
float current_width = 1, current_height = 1;

void flush() {
    if (vertices.empty()) return;
    const auto quads_now = vertices.size() / 4;
    for (auto i = indices.size() / 6; i < quads_now; ++i) {
        const int first = static_cast<int>(i * 4);
        for (int corner : {0, 1, 2, 0, 2, 3}) indices.push_back(first + corner);
    }
    SDL_RenderGeometry(window.renderer, texture_sdl(current), vertices.data(), static_cast<int>(vertices.size()),
                       indices.data(), static_cast<int>(quads_now * 6));
    vertices.clear();
}

void emit(const SDL_FPoint (&at)[4], std::uint16_t texture, std::uint32_t color, float left, float top, float right,
          float bottom) {
    if (texture != current) {
        flush();
        current = texture;
        const Texture_Size size = texture_size(texture);
        current_width = 1 / size.width;
        current_height = 1 / size.height;
    }
    const SDL_Color tint{static_cast<Uint8>(color >> 16), static_cast<Uint8>(color >> 8), static_cast<Uint8>(color),
                         static_cast<Uint8>(color >> 24)};
    // SDL refuses a whole call for one coordinate above 1.
    const float u1 = std::min(left * current_width, 1.f), v1 = std::min(top * current_height, 1.f);
    const float u2 = std::min(right * current_width, 1.f), v2 = std::min(bottom * current_height, 1.f);
    vertices.push_back({at[0], tint, {u1, v1}});
    vertices.push_back({at[1], tint, {u2, v1}});
    vertices.push_back({at[2], tint, {u2, v2}});
    vertices.push_back({at[3], tint, {u1, v2}});
}

// Repeats the picture at its own size, from the top left; the last ones are cut.
void emit_tiles(const View& view, const Quad& quad) {
    const Drawing& drawing = drawings[quad.drawing];
    const float pixels_x = static_cast<float>(std::abs(quad.right - quad.left)),
                pixels_y = static_cast<float>(std::abs(quad.bottom - quad.top));
    const float width = drawing.width ? static_cast<float>(drawing.width) : pixels_x,
                height = drawing.height ? static_cast<float>(drawing.height) : pixels_y;
    const auto inner = [&](float x, float y) {
        const float a = x / width, b = y / height;
        return Vec2{quad.x[0] + (quad.x[1] - quad.x[0]) * a + (quad.x[3] - quad.x[0]) * b,
                    quad.y[0] + (quad.y[1] - quad.y[0]) * a + (quad.y[3] - quad.y[0]) * b};
    };
    for (float y = 0; y < height; y += pixels_y)
        for (float x = 0; x < width; x += pixels_x) {
            const float w = std::min(pixels_x, width - x), h = std::min(pixels_y, height - y);
            Quad part = quad;
            const Vec2 corners[4] = {inner(x, y), inner(x + w, y), inner(x + w, y + h), inner(x, y + h)};
            for (int i = 0; i < 4; ++i) {
                part.x[i] = corners[i].x;
                part.y[i] = corners[i].y;
            }
            SDL_FPoint at[4];
            place(view, part, at);
            if (outside(view, at)) continue;
            const float u = quad.left + (quad.right - quad.left) * w / pixels_x,
                        v = quad.top + (quad.bottom - quad.top) * h / pixels_y;
            emit(at, quad.texture, quad.color, quad.left, quad.top, u, v);
        }
}

void emit_words(const View& view, const Quad& quad) {
    const Matrix& world = nodes[drawings[quad.drawing].node].world;
    Quad letter = quad;
    letter.straight = world.b == 0 && world.c == 0;
    for (const Piece& piece : words_pieces(drawings[quad.drawing])) {
        const Vec2 corners[4] = {world({piece.left, piece.top}), world({piece.right, piece.top}),
                                 world({piece.right, piece.bottom}), world({piece.left, piece.bottom})};
        for (int i = 0; i < 4; ++i) {
            letter.x[i] = corners[i].x;
            letter.y[i] = corners[i].y;
        }
        SDL_FPoint at[4];
        place(view, letter, at);
        const std::uint32_t alpha = (piece.color >> 24) * (quad.color >> 24) / 255;
        if (!outside(view, at))
            emit(at, piece.texture, (piece.color & 0xFFFFFFu) | alpha << 24, piece.u1, piece.v1, piece.u2, piece.v2);
    }
}

void draw_layer(Layer layer, View view) {
    // The middle of a pixel may fall exactly between two of a picture, and each layer of a tile would show either by
    // chance. A hair further right and up, they all choose as edges are rounded.
    view.x += hair;
    view.y -= hair;
    current = 0;  // its number may belong to another texture by now
    const auto& list = drawings_visible();
    const auto first = std::partition_point(list.begin(), list.end(), [&](auto index) {
        return quads[index].key >> 63 < static_cast<std::uint64_t>(layer);
    });
    for (auto at = first; at != list.end(); ++at) {
        const Quad& quad = quads[*at];
        if (quad.key >> 63 != static_cast<std::uint64_t>(layer)) break;
        if (quad.kind == Quad::tiled) {
            emit_tiles(view, quad);
            continue;
        }
        if (quad.kind == Quad::text) {
            emit_words(view, quad);
            continue;
        }
        SDL_FPoint corners[4];
        place(view, quad, corners);
        if (!outside(view, corners))
            emit(corners, quad.texture, quad.color, quad.left, quad.top, quad.right, quad.bottom);
    }
    flush();
}

View view_of(Layer layer, float x, float y, float width, float height) {
    const Camera& seen = camera(layer);
    View view{height / (static_cast<float>(window.units.height) * seen.size),
              std::floor(x + width / 2),  // on whole pixels, as text is drawn for them
              std::ceil(y + height / 2),
              {},
              {},
              0,
              1,
              x + width,
              y + height};
    if (const Node* node = node_of(seen.obj)) {
        const Matrix world = matrix_of(seen.obj.slot);
        view.center = {world.x, world.y};
        view.steady = {nodes[node->steady].world.x, nodes[node->steady].world.y};
        if (const float length = std::hypot(world.a, world.b); node->angle != 0 && length > 0) {
            view.sine = world.b / length;
            view.cosine = world.a / length;
        }
    }
    return view;
}

View view_of(Layer layer) { return view_of(layer, window.view.x, window.view.y, window.view.w, window.view.h); }

}  // namespace

Camera& camera(Layer layer) { return cameras[static_cast<int>(layer)]; }
const Units& units() { return window.units; }

void measure(Units units) {
    window.units = units;
    const Vec2 size = window_size();
    window.shape = size.x / size.y;
    window_fit();
}

Vec2 window_size() {
    int width = 1280, height = 720;
    if (window.renderer) SDL_GetRendererOutputSize(window.renderer, &width, &height);
    return {static_cast<float>(std::max(width, 1)), static_cast<float>(std::max(height, 1))};
}

Vec2 window_points() {
    int width = 1, height = 1;
    SDL_GetWindowSize(window.window, &width, &height);
    return {static_cast<float>(width), static_cast<float>(height)};
}

void window_fit() {
    window.spoilt = true;
    const Vec2 size = window_size();
    const float width = std::min(size.x, std::round(size.y * window.shape)),
                height = std::min(size.y, std::round(size.x / window.shape));
    window.view = {std::floor((size.x - width) / 2), std::floor((size.y - height) / 2), width, height};
}

// The window opens before the settings do.
static std::string full_mark() { return ability().data + "/full_screen"; }

// A title bar must fit on the screen as well.
static void shrink_to_screen(int& width, int& height) {
    SDL_Rect room;
    if (SDL_GetDisplayUsableBounds(0, &room) != 0) return;
    const float fit = std::min({1.f, static_cast<float>(room.w) / width, static_cast<float>(room.h) * 0.9f / height});
    width = static_cast<int>(width * fit);
    height = static_cast<int>(height * fit);
}

// Without a window manager SDL would only believe that the window fills the screen: there its size has to do it.
static void fill_screen(int& width, int& height) {
    SDL_Rect screen;
    if (SDL_GetDisplayBounds(0, &screen) != 0) return;
    width = screen.w;
    height = screen.h;
}

void window_open(const char* title, int width, int height, bool visible) {
    unsigned flags = SDL_WINDOW_RESIZABLE | SDL_WINDOW_ALLOW_HIGHDPI;
    if (!visible) flags |= SDL_WINDOW_HIDDEN;
    else shrink_to_screen(width, height);
    if (visible && file_exists(full_mark())) {
        if (window_manager()) flags |= SDL_WINDOW_FULLSCREEN_DESKTOP;
        else fill_screen(width, height);
    }
    window.window = SDL_CreateWindow(title, SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED, width, height, flags);
    if (!window.window)
        fatal(std::string("The game finds no display to open its window on.\n(") + SDL_GetError() + ")");
    SDL_SetWindowMinimumSize(window.window, 320, 180);
    window.renderer = SDL_CreateRenderer(window.window, -1,
                                         SDL_RENDERER_ACCELERATED |
                                             (visible ? static_cast<unsigned>(SDL_RENDERER_PRESENTVSYNC) : 0u));
    if (!window.renderer) window.renderer = SDL_CreateRenderer(window.window, -1, SDL_RENDERER_SOFTWARE);
    if (!window.renderer) fatal(std::string("The game cannot draw in its window.\n(") + SDL_GetError() + ")");
    SDL_RendererInfo info{};
    SDL_GetRendererInfo(window.renderer, &info);
    hair = info.flags & SDL_RENDERER_SOFTWARE ? 0 : 1 / 64.f;  // the software renderer would cut a whole pixel off
    SDL_SetRenderDrawBlendMode(window.renderer, SDL_BLENDMODE_BLEND);
    measure(window.units);
}

static void resize_unmanaged(bool full) {
    int width = 1280, height = 720;
    if (full) fill_screen(width, height);
    else shrink_to_screen(width, height);
    SDL_SetWindowSize(window.window, width, height);
    SDL_SetWindowPosition(window.window, SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED);
}

void window_full_switch() {
    const bool managed = window_manager();
    const bool on =
        managed ? !(SDL_GetWindowFlags(window.window) & SDL_WINDOW_FULLSCREEN_DESKTOP) : !file_exists(full_mark());
    if (!managed) resize_unmanaged(on);
    else SDL_SetWindowFullscreen(window.window, on ? static_cast<Uint32>(SDL_WINDOW_FULLSCREEN_DESKTOP) : 0);
    if (on) file_write(full_mark(), "");
    else file_remove(full_mark());
}

void window_close() {
    textures_close();
    if (photo_target) SDL_DestroyTexture(std::exchange(photo_target, nullptr));
    if (window.renderer) SDL_DestroyRenderer(window.renderer);
    if (window.window) SDL_DestroyWindow(window.window);
    window.renderer = nullptr;
    window.window = nullptr;
}

static void draw_all() {
    nodes_refresh();
    SDL_SetRenderDrawColor(window.renderer, 0, 0, 0, 255);
    SDL_RenderClear(window.renderer);
    for (const Layer layer : {Layer::world, Layer::ui})
        if (camera(layer).active) draw_layer(layer, view_of(layer));
    const Vec2 size = window_size();
    const auto& view = window.view;
    const SDL_FRect bars[4] = {{0, 0, view.x, size.y},
                               {view.x + view.w, 0, size.x - view.x - view.w, size.y},
                               {0, 0, size.x, view.y},
                               {0, view.y + view.h, size.x, size.y - view.y - view.h}};
    for (const auto& bar : bars)
        if (bar.w > 0 && bar.h > 0) SDL_RenderFillRectF(window.renderer, &bar);
}

bool window_draw() {
    nodes_refresh();
    if (!window.renderer || SDL_GetWindowFlags(window.window) & SDL_WINDOW_MINIMIZED) return false;
    const auto seen = [](Layer layer) { return camera(layer).active ? std::optional(view_of(layer)) : std::nullopt; };
    const std::array views{seen(Layer::world), seen(Layer::ui)};
    static std::array<std::optional<View>, 2> drawn_views;
    if (!window.spoilt && !drawings_changed && views == drawn_views) return false;
    draw_all();
    SDL_RenderPresent(window.renderer);
    window.spoilt = drawings_changed = false;
    drawn_views = views;
    return true;
}

Vec2 to_view(Layer layer, Vec2 pixel) {
    const View view = view_of(layer);
    return {(pixel.x - view.x) / view.scale, (view.y - pixel.y) / view.scale};
}
Vec2 to_world(Layer layer, Vec2 pixel) {
    const View view = view_of(layer);
    const Vec2 at = to_view(layer, pixel);
    return view.center + Vec2{at.x * view.cosine - at.y * view.sine, at.x * view.sine + at.y * view.cosine};
}
Vec2 to_pixel(Layer layer, Vec2 world) {
    const View view = view_of(layer);
    const Vec2 from = world - view.center;
    return {view.x + (from.x * view.cosine + from.y * view.sine) * view.scale,
            view.y - (from.y * view.cosine - from.x * view.sine) * view.scale};
}

// Reads back what a target shows.
static Picture read_back(int width, int height) {
    Picture picture(width, height);
    SDL_RenderReadPixels(window.renderer, nullptr, SDL_PIXELFORMAT_ARGB8888, picture.pixels.data(), width * 4);
    for (auto& pixel : picture.pixels) pixel |= 0xFF000000u;
    return picture;
}

static bool photo_target_fits(int width, int height) {
    int has_width = 0, has_height = 0;
    if (photo_target) SDL_QueryTexture(photo_target, nullptr, nullptr, &has_width, &has_height);
    return has_width == width && has_height == height;
}

Picture photo(Layer layer, int width, int height) {
    nodes_refresh();
    if (!window.renderer) return {};
    if (!photo_target_fits(width, height)) {
        if (photo_target) SDL_DestroyTexture(photo_target);
        photo_target =
            SDL_CreateTexture(window.renderer, SDL_PIXELFORMAT_ARGB8888, SDL_TEXTUREACCESS_TARGET, width, height);
    }
    if (!photo_target) return {};
    SDL_SetRenderTarget(window.renderer, photo_target);
    SDL_SetRenderDrawColor(window.renderer, 0, 0, 0, 255);
    SDL_RenderClear(window.renderer);
    draw_layer(layer, view_of(layer, 0, 0, static_cast<float>(width), static_cast<float>(height)));
    Picture picture = read_back(width, height);
    SDL_SetRenderTarget(window.renderer, nullptr);
    return picture;
}

Picture screenshot() {
    if (!window.renderer) return {};
    draw_all();
    const Vec2 size = window_size();
    Picture picture = read_back(static_cast<int>(size.x), static_cast<int>(size.y));
    SDL_RenderPresent(window.renderer);
    return picture;
}
