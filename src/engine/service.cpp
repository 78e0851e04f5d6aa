/*
 * Finds the address that requests go to and brings answers back to the main thread. wire_arrived()
 * puts a closure with a due time into a queue behind a lock; service_poll() first runs what
 * service_later() planned, then takes closures from that queue in the order of their arrival. The
 * closures run outside the lock. While service_set() has chosen nothing, the address is read from
 * disk again for each request.
 */
#include "engine/service.h"

#include <chrono>
#include <deque>
#include <map>
#include <mutex>
#include <random>

#include "engine/file.h"
#include "engine/outside.h"
#include "engine/rooms.h"
#include "engine/text.h"
#include "engine/wire.h"

namespace {

using Steady = std::chrono::steady_clock;

struct Arrival {
    Steady::time_point due;
    std::function<void()> act;
};
struct Arrivals {
    std::mutex lock;
    std::deque<Arrival> waiting;
    int lag = 0, jitter = 0;
    std::minstd_rand chance;  // not the game's, whose runs must repeat
} arrivals;

std::multimap<Steady::time_point, std::function<void()>> planned;  // only the main thread knows of it

// Goes before both files until the run ends or service_remember("local") clears it.
std::optional<Service_Address> chosen;

std::string remembered_path() { return data_folder() + "/server.txt"; }

// Only the first line counts. A missing file and a line that does not parse both give nothing, so
// service_address() goes on to its next source.
std::optional<Service_Address> address_in(const std::string& path) {
    const auto text = file_read(path);
    return text ? service_parse(split(*text, "\n").front()) : std::nullopt;
}

bool only(std::string_view text, std::string_view letters) { return text.find_first_not_of(letters) == text.npos; }

// Only the front is looked at, so a late arrival holds back those behind it and jitter cannot
// change the order. If the first is due at 140 ms and the second at 60, both wait for 140. The
// closure is moved out before the lock is released, and may itself call wire_arrived().
std::function<void()> next_arrival(Steady::time_point now) {
    const std::lock_guard held(arrivals.lock);
    if (arrivals.waiting.empty() || arrivals.waiting.front().due > now) return {};
    auto act = std::move(arrivals.waiting.front().act);
    arrivals.waiting.pop_front();
    return act;
}

}  // namespace

std::optional<Service_Address> service_parse(std::string_view given) {
    std::string small(given);
    for (char& letter : small)
        if (letter >= 'A' && letter <= 'Z') letter += 'a' - 'A';
    std::string_view text = small;
    Service_Address address;
    if (const auto slash = text.find('/'); slash != text.npos) {
        address.fingerprint = text.substr(slash + 1);
        if (address.fingerprint.size() != 64 || !only(address.fingerprint, "0123456789abcdef")) return {};
        text = text.substr(0, slash);
    }
    // The colons inside brackets are no port: "[::1]" stays whole, while "[::1]:80" is cut at its
    // last colon.
    if (const auto colon = text.rfind(':'); colon != text.npos && !text.ends_with(']')) {
        const auto [end, error] = std::from_chars(text.data() + colon + 1, text.data() + text.size(), address.port);
        // The number must reach the end of the text, so "host:80x" and "host:" are refused.
        if (error != std::errc{} || end != text.data() + text.size() || address.port < 1 || address.port > 65535)
            return {};
        text = text.substr(0, colon);
    }
    const bool bracketed = text.starts_with('[') && text.ends_with(']');
    address.host = bracketed ? text.substr(1, text.size() - 2) : text;
    const char* letters = bracketed ? "0123456789abcdef:." : "0123456789abcdefghijklmnopqrstuvwxyz.-_";
    if (address.host.empty() || address.host.size() > 253 || !only(address.host, letters)) return {};
    if (address.host[0] == '.' || address.host[0] == '-') return {};
    return address;
}

Service_Address service_address() {
    if (chosen) return *chosen;
    if (const auto remembered = address_in(remembered_path())) return *remembered;
    return address_in(data_folder() + "/service/address").value_or(Service_Address{"127.0.0.1"});
}

bool service_set(std::string_view text) {
    const auto address = service_parse(text);
    if (address) chosen = address;
    return address.has_value();
}

// The choice for this run is made first and stays even if the folder or the file cannot be
// written; false then means only that later runs will not know it.
bool service_remember(std::string_view text) {
    if (text == "local") {
        chosen.reset();
        return file_remove(remembered_path());
    }
    return service_set(text) && folder_make(data_folder()) && file_write(remembered_path(), std::string(text) + "\n");
}

void service_request(Service_Request request, std::function<void(const Service_Reply&)> done) {
    // A line break would let a part of the request speak for the rest.
    const auto plain = [](const std::string& text) {
        return std::ranges::all_of(text, [](char letter) { return letter > ' ' && letter < 127; });
    };
    // A request that is turned down is answered through the queue as well, with status 0, so
    // `done` does not run inside this call.
    if (plain(request.method + request.path + request.bearer))
        wire_request(service_address(), std::move(request), std::move(done));
    else wire_arrived([done = std::move(done)] { done({}); });
}

void wire_arrived(std::function<void()> act) {
    const std::lock_guard held(arrivals.lock);
    // A lag of 100 with a jitter of 30 gives 70 to 130 ms. A negative sum is a time already past,
    // and is due at once.
    const int late = arrivals.lag + std::uniform_int_distribution(-arrivals.jitter, arrivals.jitter)(arrivals.chance);
    arrivals.waiting.push_back({Steady::now() + std::chrono::milliseconds(late), std::move(act)});
}

void service_later(int seconds, std::function<void()> act) {
    planned.emplace(Steady::now() + std::chrono::seconds(seconds), std::move(act));
}

void service_poll() {
    // Taken once, so the limit of 8 ms below also covers the time that the planned closures used.
    // It is tested after an arrival has run: a slow frame still takes one, unless rooms_behind()
    // holds them all back.
    const auto now = Steady::now();
    while (!planned.empty() && planned.begin()->first <= now) planned.extract(planned.begin()).mapped()();
    // A flood is taken over several frames, and no faster than the game deals with it.
    while (!rooms_behind()) {
        const auto act = next_arrival(now);
        if (!act) break;
        act();
        if (Steady::now() - now > std::chrono::milliseconds(8)) break;
    }
}

void service_lag(int milliseconds, int jitter) {
    const std::lock_guard held(arrivals.lock);
    arrivals.lag = milliseconds;
    // The distribution in wire_arrived() needs a lower bound that is not above the upper one.
    arrivals.jitter = std::abs(jitter);
}
