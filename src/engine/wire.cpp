// The only source that reads Boost, which takes long to compile.
#include "engine/wire.h"

#include <fcntl.h>

#include <atomic>
#include <boost/asio.hpp>
#include <boost/asio/ssl.hpp>
#include <boost/beast.hpp>
#include <boost/beast/ssl.hpp>
#include <deque>
#include <thread>

namespace {

namespace asio = boost::asio;
namespace beast = boost::beast;
namespace http = beast::http;
namespace websocket = beast::websocket;
using namespace std::chrono_literals;
using Task = asio::awaitable<void>;
using Tcp = asio::ip::tcp;
using Tls = beast::ssl_stream<beast::tcp_stream>;
constexpr auto then = asio::use_awaitable;

// What a line has lost in a pause of 10 s may be sent again only 10 s later.
constexpr auto connect_time = 6s, answer_time = 20s, silence_time = 20s, sign_of_life = 2s;
constexpr auto head_start = 250ms, farewell_time = 150ms;
constexpr std::size_t largest_arrival = 8 << 20, most_waiting = 64 << 20;
constexpr std::size_t frame_cost = 300;  // what a frame that waits takes besides its own bytes

struct Errand_Out {
    Service_Address address;
    Service_Request request;
    std::function<void(const Service_Reply&)> done;
};

// Never destroyed: that would wait for a name that is being looked up.
struct Network_Thread {
    asio::io_context io{1};
    asio::ssl::context tls{asio::ssl::context::tls_client};
    bool knows_authorities = false;
    std::deque<Errand_Out> requests;
    std::atomic<int> closing = 0;          // sockets whose last frames are on their way
    std::atomic<std::size_t> waiting = 0;  // bytes that have arrived and were not yet taken
    std::thread thread;
};
Network_Thread* running;

// A player's last words get a moment to leave.
void stop() {
    const auto limit = std::chrono::steady_clock::now() + farewell_time;
    while (running->closing > 0 && std::chrono::steady_clock::now() < limit) std::this_thread::sleep_for(1ms);
    running->io.stop();
    running->thread.join();
}

Network_Thread& network() {
    if (running) return *running;
    running = new Network_Thread;
    SSL_CTX_set_min_proto_version(running->tls.native_handle(), TLS1_2_VERSION);
    running->thread = std::thread([] {
        const auto idle = asio::make_work_guard(running->io);
        running->io.run();
    });
    std::atexit(stop);
    return *running;
}

std::string fingerprint_of(const X509* certificate) {
    unsigned char digest[EVP_MAX_MD_SIZE];
    unsigned size = 0;
    if (!certificate || !X509_digest(certificate, EVP_sha256(), digest, &size)) return "";
    std::string text;
    for (const unsigned char byte : std::span(digest, size)) {
        text += "0123456789abcdef"[byte >> 4];
        text += "0123456789abcdef"[byte & 15];
    }
    return text;
}

// Makes the handshake fail for any certificate but the one that the address asks for.
void demand_certificate(Tls& stream, const Service_Address& address, Trust& trust) {
    beast::error_code no_number;
    asio::ip::make_address(address.host, no_number);
    SSL* ssl = stream.native_handle();
    if (no_number) SSL_set_tlsext_host_name(ssl, address.host.c_str());
    if (address.fingerprint.empty()) {
        if (!std::exchange(running->knows_authorities, true)) running->tls.set_default_verify_paths();
        const bool named = no_number ? SSL_set1_host(ssl, address.host.c_str())
                                     : X509_VERIFY_PARAM_set1_ip_asc(SSL_get0_param(ssl), address.host.c_str());
        if (!named) throw std::runtime_error("no name to check");
    }
    stream.set_verify_mode(asio::ssl::verify_peer);
    stream.set_verify_callback([wanted = address.fingerprint, &trust](bool vouched, asio::ssl::verify_context& chain) {
        const X509* shown = X509_STORE_CTX_get0_cert(chain.native_handle());
        const bool right = wanted.empty() ? vouched : fingerprint_of(shown) == wanted;
        const int error = X509_STORE_CTX_get_error(chain.native_handle());
        const bool late = wanted.empty() && error == X509_V_ERR_CERT_HAS_EXPIRED;
        trust = right ? Trust::given : late ? Trust::expired : Trust::refused;
        return right;
    });
}

// All the addresses of a name. Some may never answer, as where a router drops IPv6.
struct Race {
    beast::tcp_stream::socket_type winner{running->io};
    int runners = 0;
    asio::steady_timer news{running->io};  // cancelled when there are some
};

Task run(std::shared_ptr<Race> race, Tcp::endpoint place) {
    beast::tcp_stream tcp(running->io);
    tcp.expires_after(connect_time);
    beast::error_code lost;
    co_await tcp.async_connect(place, asio::redirect_error(then, lost));
    if (!lost && !race->winner.is_open()) race->winner = tcp.release_socket();
    --race->runners;
    race->news.cancel();
}

Task connect(beast::tcp_stream& tcp, const Tcp::resolver::results_type places) {
    const auto race = std::make_shared<Race>();
    for (auto next = places.begin(); !race->winner.is_open();) {
        const bool more = next != places.end();
        if (!more && !race->runners) throw std::runtime_error("nobody answers");
        if (more) {
            ++race->runners;
            asio::co_spawn(running->io, run(race, *next++), asio::detached);
        }
        beast::error_code woken;
        race->news.expires_after(more ? head_start : connect_time);
        co_await race->news.async_wait(asio::redirect_error(then, woken));
    }
    tcp.socket() = std::move(race->winner);
}

Task reach(Tls& stream, const Service_Address& address, Trust& trust) {
    Tcp::resolver resolver(running->io);
    const std::string port = std::to_string(address.port);
    const auto places = co_await resolver.async_resolve(address.host, port, then);
    beast::tcp_stream& tcp = stream.next_layer();
    co_await connect(tcp, places);
    tcp.expires_after(connect_time);
    tcp.socket().set_option(Tcp::no_delay(true));
    fcntl(tcp.socket().native_handle(), F_SETFD, FD_CLOEXEC);  // a child of the game must not keep a seat
    demand_certificate(stream, address, trust);
    co_await stream.async_handshake(asio::ssl::stream_base::client, then);
}

std::string host_header(const Service_Address& address) {
    const bool colons = address.host.find(':') != std::string::npos;
    return (colons ? "[" + address.host + "]" : address.host) + ":" + std::to_string(address.port);
}

Task ask(const Errand_Out& errand, Service_Reply& reply) {
    Tls stream(running->io, running->tls);
    co_await reach(stream, errand.address, reply.trust);
    http::request<http::string_body> request;
    request.method_string(errand.request.method);
    request.target(errand.request.path);
    request.set(http::field::host, host_header(errand.address));
    request.keep_alive(false);
    if (!errand.request.json.empty()) request.set(http::field::content_type, "application/json");
    if (!errand.request.bearer.empty()) request.set(http::field::authorization, "Bearer " + errand.request.bearer);
    request.body() = errand.request.json;
    request.prepare_payload();
    stream.next_layer().expires_after(answer_time);
    co_await http::async_write(stream, request, then);

    beast::flat_buffer buffer;
    http::response_parser<http::string_body> answer;
    answer.body_limit(largest_arrival);
    // Read in one go, this Beast overlooks a length beyond the limit.
    co_await http::async_read_header(stream, buffer, answer, then);
    co_await http::async_read(stream, buffer, answer, then);
    reply.status = static_cast<int>(answer.get().result_int());
    reply.token = std::string(answer.get()["set-auth-token"]);
    reply.body = std::move(answer.get().body());
}

Task ask_all() {
    for (auto& requests = running->requests; !requests.empty(); requests.pop_front()) {
        Service_Reply reply;
        try {
            co_await ask(requests.front(), reply);
        } catch (const std::exception&) {
            reply.status = 0;
        }
        // Swapped out, so that what it holds ends on the main thread.
        wire_arrived([done = std::exchange(requests.front().done, {}), reply = std::move(reply)] { done(reply); });
    }
}

}  // namespace

struct Wire_Socket {
    Service_Address address;
    std::string path;
    Wire_Listener listener;
    websocket::stream<Tls, false> stream{running->io, running->tls};
    asio::steady_timer pause{running->io};  // the writer's; cancelled when there is something to do
    std::deque<std::string> unsent;
    Wire_End end;
    bool closing = false, ended = false;
};

namespace {

using Socket = std::shared_ptr<Wire_Socket>;

Task write_all(Socket socket) {
    try {
        auto next_sign = std::chrono::steady_clock::now() + sign_of_life;
        while (!socket->ended) {
            if (!socket->unsent.empty()) {
                co_await socket->stream.async_write(asio::buffer(socket->unsent.front()), then);
                socket->unsent.pop_front();
            } else if (socket->closing) {
                const websocket::close_reason reason(websocket::close_code::normal);
                co_await socket->stream.async_close(reason, then);
                break;
            } else if (std::chrono::steady_clock::now() >= next_sign) {
                // Unasked, since the service's ping may be waiting behind a long download.
                const websocket::ping_data nothing;
                co_await socket->stream.async_pong(nothing, then);
                next_sign = std::chrono::steady_clock::now() + sign_of_life;
            } else {
                beast::error_code woken;
                socket->pause.expires_at(next_sign);
                co_await socket->pause.async_wait(asio::redirect_error(then, woken));
            }
        }
    } catch (const std::exception&) {
        // The reader meets the same end, after all that arrived before it, and tells it.
    }
}

Task read_all(Socket socket) {
    auto& stream = socket->stream;
    co_await reach(stream.next_layer(), socket->address, socket->end.trust);
    beast::get_lowest_layer(stream).expires_never();
    stream.set_option(websocket::stream_base::timeout{connect_time, silence_time, /*keep_alive_pings=*/true});
    stream.binary(true);
    stream.auto_fragment(false);
    stream.read_message_max(largest_arrival);
    const std::string host = host_header(socket->address);
    co_await stream.async_handshake(host, socket->path, then);
    asio::co_spawn(running->io, write_all(socket), asio::detached);
    for (beast::flat_buffer buffer;; buffer.clear()) {
        co_await stream.async_read(buffer, then);
        running->waiting += buffer.size() + frame_cost;
        wire_arrived([socket, frame = beast::buffers_to_string(buffer.data())]() mutable {
            running->waiting -= frame.size() + frame_cost;
            socket->listener.frame(frame);
        });
        // A game that can't keep up lets the service wait, or a hostile one would fill its memory.
        for (asio::steady_timer soon(running->io); running->waiting > most_waiting;) {
            soon.expires_after(10ms);
            co_await soon.async_wait(then);
        }
    }
}

void finish(const Socket& socket) {
    socket->ended = true;
    socket->end.code = socket->stream.reason().code;
    socket->pause.cancel();
    beast::get_lowest_layer(socket->stream).close();
    if (socket->closing) --running->closing;
    wire_arrived([socket] { socket->listener.ended(socket->end); });
}

}  // namespace

void wire_request(Service_Address address, Service_Request request, std::function<void(const Service_Reply&)> done) {
    asio::post(network().io, [errand = Errand_Out{std::move(address), std::move(request), std::move(done)}]() mutable {
        running->requests.push_back(std::move(errand));
        if (running->requests.size() == 1) asio::co_spawn(running->io, ask_all(), asio::detached);
    });
}

Socket wire_open(Service_Address address, std::string path, Wire_Listener listener) {
    asio::io_context& io = network().io;
    const Socket socket(new Wire_Socket{std::move(address), std::move(path), std::move(listener)});
    asio::co_spawn(io, read_all(socket), [socket](const std::exception_ptr&) { finish(socket); });
    return socket;
}

void wire_send(const Socket& socket, std::string frame) {
    asio::post(running->io, [socket, frame = std::move(frame)]() mutable {
        if (socket->ended || socket->closing) return;
        socket->unsent.push_back(std::move(frame));
        socket->pause.cancel();
    });
}

void wire_close(const Socket& socket) {
    ++running->closing;
    asio::post(running->io, [socket] {
        if (std::exchange(socket->closing, true) || socket->ended) --running->closing;
        socket->pause.cancel();
    });
}
