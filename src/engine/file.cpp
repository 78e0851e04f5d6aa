#include "engine/file.h"

#include <fcntl.h>
#include <unistd.h>

#include <cerrno>
#include <filesystem>

namespace fs = std::filesystem;

namespace {

struct File {
    int handle;
    explicit File(int handle) : handle(handle) {}
    ~File() {
        if (handle >= 0) ::close(handle);
    }
};

bool written(int handle, std::string_view bytes) {
    while (!bytes.empty()) {
        const auto count = ::write(handle, bytes.data(), bytes.size());
        if (count < 0 && errno == EINTR) continue;
        if (count <= 0) return false;
        bytes.remove_prefix(static_cast<std::size_t>(count));
    }
    return true;
}

}  // namespace

std::optional<std::string> file_read(const std::string& path) {
    File file(::open(path.c_str(), O_RDONLY | O_CLOEXEC));
    if (file.handle < 0) return {};
    std::string text;
    char part[1 << 16];
    for (;;) {
        const auto count = ::read(file.handle, part, sizeof part);
        if (count < 0 && errno == EINTR) continue;
        if (count < 0) return {};
        if (count == 0) return text;
        text.append(part, static_cast<std::size_t>(count));
    }
}

bool file_write(const std::string& path, std::string_view bytes, bool safe) {
    const std::string aside = path + ".~new";  // nobody calls his own so
    {
        File file(::open(aside.c_str(), O_WRONLY | O_CREAT | O_TRUNC | O_CLOEXEC, 0644));
        if (file.handle < 0) return false;
        if (!written(file.handle, bytes) || (safe && ::fdatasync(file.handle) != 0)) {
            ::unlink(aside.c_str());
            return false;
        }
    }
    return file_rename(aside, path);
}

bool file_sync(const std::string& path) {
    File file(::open(path.c_str(), O_RDONLY | O_CLOEXEC));
    return file.handle >= 0 && ::fsync(file.handle) == 0;
}

// Many files are safe sooner if the disk is waited for only once, though for all that any program has written.
bool files_sync(const std::string& folder, const std::vector<std::string>& names) {
    constexpr std::size_t few = 8;
    if (names.size() > few) {
        File file(::open(folder.c_str(), O_RDONLY | O_CLOEXEC));
        return file.handle >= 0 && ::syncfs(file.handle) == 0;
    }
    return std::ranges::all_of(names, [&](const std::string& name) { return file_sync(folder + "/" + name); });
}

bool file_exists(const std::string& path) {
    std::error_code error;
    return fs::is_regular_file(path, error);
}
bool file_remove(const std::string& path) {
    std::error_code error;
    fs::remove(path, error);
    return !error;
}
bool file_rename(const std::string& from, const std::string& to) {
    std::error_code error;
    fs::rename(from, to, error);
    return !error;
}
bool folder_exists(const std::string& path) {
    std::error_code error;
    return fs::is_directory(path, error);
}
bool folder_make(const std::string& path) {
    std::error_code error;
    fs::create_directories(path, error);
    return folder_exists(path);
}
bool folder_remove(const std::string& path) {
    std::error_code error;
    fs::remove_all(path, error);
    return !error;
}
std::vector<std::string> folder_list(const std::string& path) {
    std::vector<std::string> names;
    std::error_code error;
    for (fs::directory_iterator at(path, error), end; !error && at != end; at.increment(error))
        names.push_back(at->path().filename());
    std::sort(names.begin(), names.end());
    return names;
}
