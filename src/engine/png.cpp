#include <arpa/inet.h>
#include <cairo.h>

#include <fstream>

#include "engine/file.h"
#include "engine/picture.h"

// Cairo keeps colours multiplied by their alpha.
static std::uint32_t scaled(std::uint32_t color, bool multiply) {
    const std::uint32_t alpha = color >> 24;
    if (alpha == 255) return color;
    if (alpha == 0) return 0;
    std::uint32_t made = alpha << 24;
    for (int shift = 0; shift < 24; shift += 8) {
        const std::uint32_t part = color >> shift & 255;
        made |= std::min(multiply ? (part * alpha + 127) / 255 : (part * 255 + alpha / 2) / alpha, 255u) << shift;
    }
    return made;
}

bool png_write(const std::string& path, const Picture& picture) {
    std::string bytes;
    auto* surface = cairo_image_surface_create(CAIRO_FORMAT_ARGB32, picture.width, picture.height);
    auto* pixels = reinterpret_cast<std::uint32_t*>(cairo_image_surface_get_data(surface));
    const int stride = cairo_image_surface_get_stride(surface) / 4;
    cairo_surface_flush(surface);
    for (int y = 0; pixels && y < picture.height; ++y)
        for (int x = 0; x < picture.width; ++x) pixels[y * stride + x] = scaled(picture.get(x, y), true);
    cairo_surface_mark_dirty(surface);
    const auto status = cairo_surface_write_to_png_stream(
        surface,
        [](void* out, const unsigned char* data, unsigned count) {
            static_cast<std::string*>(out)->append(reinterpret_cast<const char*>(data), count);
            return CAIRO_STATUS_SUCCESS;
        },
        &bytes);
    cairo_surface_destroy(surface);
    return status == CAIRO_STATUS_SUCCESS && file_write(path, bytes);
}

// A few kilobytes may unfold to gigabytes. Width and height stand near the beginning.
static bool is_sane(const std::string& path) {
    constexpr std::uint64_t most = 2048 * 2048;
    std::uint32_t sides[2]{};
    std::ifstream(path, std::ios::binary).seekg(16).read(reinterpret_cast<char*>(sides), sizeof sides);
    return std::uint64_t{ntohl(sides[0])} * ntohl(sides[1]) <= most;
}

std::optional<Picture> png_read(const std::string& path) {
    if (!is_sane(path)) return {};
    auto* surface = cairo_image_surface_create_from_png(path.c_str());
    std::optional<Picture> picture;
    if (cairo_surface_status(surface) == CAIRO_STATUS_SUCCESS) {
        const auto* pixels = reinterpret_cast<const std::uint32_t*>(cairo_image_surface_get_data(surface));
        const int stride = cairo_image_surface_get_stride(surface) / 4;
        const bool opaque = cairo_image_surface_get_format(surface) == CAIRO_FORMAT_RGB24;
        picture.emplace(cairo_image_surface_get_width(surface), cairo_image_surface_get_height(surface));
        for (int y = 0; y < picture->height; ++y)
            for (int x = 0; x < picture->width; ++x)
                picture->set(x, y, scaled(pixels[y * stride + x] | (opaque ? 0xFF000000u : 0), false));
    }
    cairo_surface_destroy(surface);
    return picture;
}
