#include "engine/frame.h"

#include <SDL.h>
#include <fcntl.h>
#include <sys/file.h>
#include <unistd.h>

#include <cerrno>
#include <csignal>
#include <ctime>

#include "engine/ability.h"
#include "engine/audio.h"
#include "engine/clock.h"
#include "engine/drawing.h"
#include "engine/events.h"
#include "engine/file.h"
#include "engine/keyring.h"
#include "engine/microphone.h"
#include "engine/outside.h"
#include "engine/random.h"
#include "engine/service.h"
#include "engine/store.h"
#include "engine/tree.h"
#include "engine/window.h"

namespace {

Start start;
const Scene* live;
std::string wanted;
float delta = 1.f / 60;
long frames;
bool ended, hasty, kept_in;
float unread;    // seconds in which the window isn't closed once more: nobody has read yet what the game asks or says
int claim = -1;  // a lock on the folder; it ends with the process, however that ends
Cost cost;
std::vector<Share> shares{{"input", 0}};
struct {
    std::size_t share = 0;
    float began = 0;
} part;  // of the frame that runs
Uint64 last_time, last_drawn;

float processor_time() {
    timespec time{};
    clock_gettime(CLOCK_THREAD_CPUTIME_ID, &time);
    return static_cast<float>(time.tv_sec % 100000) * 1000 + static_cast<float>(time.tv_nsec) / 1e6f;
}

// Milliseconds by the wall's clock, which is far cheaper to ask.
float since_frame_began() {
    return static_cast<float>(SDL_GetPerformanceCounter() - last_time) * 1000 /
           static_cast<float>(SDL_GetPerformanceFrequency());
}

// Says how long the frame has run.
float end_part() {
    const float now = since_frame_began();
    shares[part.share].time += now - std::exchange(part.began, now);
    return now;
}

void leave() {
    if (game.stays && game.stays()) unread = 1;
    else ended = true;
}

void abilities() {
    Abilities& able = ability();
    able.adverts = true;  // the game brings its own film
    able.data = data_folder();
    if (char* base = SDL_GetBasePath()) {
        able.content = std::string(base) + "content/";
        SDL_free(base);
    }
    if (SDL_Locale* locale = SDL_GetPreferredLocales()) {
        if (locale->language) able.language = locale->language;
        if (locale->country) able.country = locale->country;
        SDL_free(locale);
    }
}

// Only a lock that somebody holds is a refusal: not every file system has them.
bool claim_folder() {
    claim = ::open((ability().data + "/lock").c_str(), O_RDWR | O_CREAT | O_CLOEXEC, 0644);
    return claim < 0 || flock(claim, LOCK_EX | LOCK_NB) == 0 || errno != EWOULDBLOCK;
}

// The display of a covered window may take one frame a second. Nothing waits for it there: others play in the room.
void choose_wait() {
    if (!window.renderer || !start.window) return;
    const bool focused = SDL_GetWindowFlags(window.window) & SDL_WINDOW_INPUT_FOCUS;
    SDL_RenderSetVSync(window.renderer, focused && !hasty);
}

void events() {
    SDL_Event event;
    while (SDL_PollEvent(&event)) {
        if (event.type == SDL_QUIT && unread <= 0) leave();  // from outside: also when confined
        window.spoilt |= event.type == SDL_WINDOWEVENT || event.type == SDL_RENDER_TARGETS_RESET;
        if (event.type == SDL_WINDOWEVENT) {
            const auto change = event.window.event;
            if (change == SDL_WINDOWEVENT_SIZE_CHANGED) window_fit();
            if (change == SDL_WINDOWEVENT_FOCUS_GAINED || change == SDL_WINDOWEVENT_FOCUS_LOST) choose_wait();
        }
        if (event.type == SDL_KEYDOWN && event.key.keysym.sym == SDLK_F11 && !event.key.repeat) window_full_switch();
        audio_event(event);
        input_event(event);
    }
}

void change_scene() {
    if (wanted.empty()) return;
    const std::string name = std::exchange(wanted, "");
    const Scene* found = nullptr;
    for (const Scene& scene : game.scenes)
        if (scene.name == name) found = &scene;
    if (!found) return;
    scene_clear();
    camera(Layer::world) = {root()};
    const Obj ui = object(root());
    layer(ui, Layer::ui);
    camera(Layer::ui) = {ui};
    live = found;
    if (live->build) live->build();
    if (live->start) live->start();
}

}  // namespace

#ifdef __SANITIZE_ADDRESS__
// Memory that is not ours to free: the system's list of fonts, and the graphics driver's, once that is unloaded.
extern "C" const char* __lsan_default_suppressions() { return "leak:libfontconfig\n"; }
extern "C" int dlclose(void*) noexcept { return 0; }
#endif

Abilities& ability() {
    static Abilities one;
    return one;
}

void load(std::string_view name) { wanted = name; }
std::string_view scene() { return live ? live->name : ""; }

float frame_time() { return delta; }
long frame_count() { return frames; }
Cost frame_cost() { return cost; }
std::span<const Share> frame_shares() { return shares; }
void frame_part(const char* name) {
    end_part();
    const auto known = std::ranges::find(shares, name, &Share::part);
    part.share = static_cast<std::size_t>(known - shares.begin());
    if (known == shares.end()) shares.push_back({name, 0});
}
bool over() { return ended; }
void quit() {
    if (!kept_in) leave();
}
void confine(bool on) { kept_in = on; }
bool confined() { return kept_in; }

bool minimise() {
    const std::string_view display = SDL_GetCurrentVideoDriver();
    if (display != "x11" && display != "wayland") return false;
    SDL_MinimizeWindow(window.window);
    return true;
}

void frame_haste(bool on) {
    if (hasty == on) return;
    hasty = on;
    choose_wait();
}

void fatal(std::string_view words) {
    const std::string text(words);
    std::fprintf(stderr, "%s\n", text.c_str());
    // SDL holds these for its events, which the box doesn't read.
    for (const int ending : {SIGTERM, SIGINT}) std::signal(ending, SIG_DFL);
    if (start.window && SDL_WasInit(SDL_INIT_VIDEO))
        SDL_ShowSimpleMessageBox(SDL_MESSAGEBOX_ERROR, game.title, text.c_str(), window.window);
    store_close();
    std::exit(1);
}

void open(const Start& how) {
    start = how;
    ended = false;
    unread = 0;
    if (!how.window) {
        SDL_setenv("SDL_VIDEODRIVER", "offscreen", 1);
        SDL_setenv("SDL_AUDIODRIVER", "dummy", 1);
    }
    SDL_setenv("PULSE_LATENCY_MSEC", "45", 0);  // else a sound server keeps one block, and a busy machine crackles
    SDL_SetHint(SDL_HINT_RENDER_BATCHING, "1");
    SDL_SetHint(SDL_HINT_VIDEO_X11_NET_WM_BYPASS_COMPOSITOR, "0");
    SDL_SetHint(SDL_HINT_VIDEO_ALLOW_SCREENSAVER, "1");  // who plays keeps the screen awake with his hands
    SDL_SetHint(SDL_HINT_IME_SUPPORT_EXTENDED_TEXT, "1");
    SDL_SetHint(SDL_HINT_APP_NAME, game.title);
    const bool started = SDL_Init(SDL_INIT_VIDEO | SDL_INIT_EVENTS) == 0;
    const std::string_view display = started ? SDL_GetCurrentVideoDriver() : "";
    // Without a desktop SDL would draw where nobody can see it.
    if (!started || (how.window && (display == "offscreen" || display == "dummy" || display == "evdev")))
        fatal("The game finds no display to open its window on. Start it from a desktop session.");
    abilities();
    if (!folder_make(ability().data)) fatal("The game cannot make its folder: " + ability().data);
    if (!claim_folder())  // two would write into one world
        fatal(std::string(game.title) + " is open already. Perhaps its window is put away, or on another desktop.");
    window_open(game.title, how.width, how.height, how.window);
    SDL_StopTextInput();  // on from the start; an input method would take the letters that steer
    random_seed(how.seed ? how.seed : static_cast<unsigned>(SDL_GetPerformanceCounter()));
    last_time = SDL_GetPerformanceCounter();
    if (game.begin) game.begin();
    load(game.scenes[0].name);
    change_scene();
}

void frame_length(float seconds) { start.step = seconds; }

// In a long step who is quick would be past a wall before he meets it. So a slow display shows fewer pictures, and the
// game goes on in steps as short as ever. Only the first one hears the hands: nobody has seen yet what they would
// answer in the next.
static void play_on(float seconds) {
    // Some rules advance once a step: never more than 60 a second. While loading, work passes instead of time.
    const int steps = hasty ? 1 : std::max(static_cast<int>(seconds * 60 + 0.1f), 1);
    delta = seconds / static_cast<float>(steps);
    for (int left = steps;; input_still()) {
        frame_part("scene");
        if (live && live->update) live->update();
        frame_part("objects and pictures that go");
        nodes_sweep();
        if (--left == 0 || !wanted.empty() || ended) return;
    }
}

void frame() {
    // What a longer frame took is lost. So there are three steps at most, also where the steps themselves take long.
    constexpr float stall = 1.f / 16;
    const Uint64 time = SDL_GetPerformanceCounter();
    const float passed = static_cast<float>(time - last_time) / static_cast<float>(SDL_GetPerformanceFrequency());
    delta = std::min(start.step > 0 ? start.step : passed, stall);
    last_time = time;
    const float begun = processor_time();
    shares.assign({{"input", 0}});
    part = {};
    clock_frame(delta);
    unread -= delta;
    events();
    input_frame();
    microphone_frame();
    frame_part("network");
    service_poll();
    keyring_poll();
    play_on(delta);
    change_scene();
    pictures_tidy();
    const float played = processor_time();
    const float processor = (played - begun) / std::max(end_part(), 1e-6f);
    for (Share& share : shares) share.time *= processor;
    // What nobody would see is not drawn: frames in haste faster than a display, and most of a run without a window.
    const bool due = start.window ? !hasty || time - last_drawn > SDL_GetPerformanceFrequency() / 60 : frames % 10 == 0;
    const bool seen = due && window_draw();
    if (seen) last_drawn = time;
    if (!due && !start.window) nodes_refresh();  // a picture that is missing for a single frame is noticed
    cost = {played - begun, seen ? processor_time() - played : 0, seen};
    ++frames;
}

void close() {
    if (game.quit) game.quit();
    scene_clear();
    store_close();
    keyring_close();
    audio_close();
    window_close();
    if (claim >= 0) ::close(std::exchange(claim, -1));
    SDL_Quit();
}

int play() {
    open({});
    const auto second = static_cast<double>(SDL_GetPerformanceFrequency());
    auto next = static_cast<double>(SDL_GetPerformanceCounter());
    while (!over()) {
        frame();
        if (hasty) continue;
        // Some rules advance once a frame: never more than 60 a second, whatever the display does.
        const auto now = static_cast<double>(SDL_GetPerformanceCounter());
        next = std::max(next + second / 60, now - second / 60);
        if (next > now) SDL_Delay(static_cast<Uint32>((next - now) * 1000 / second));
    }
    close();
    return 0;
}
