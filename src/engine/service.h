#pragma once
#include <functional>
#include <optional>
#include <string>
#include <string_view>

// The service that ./serve starts: where it is, and requests to it. Nothing here waits for the network, and nothing
// runs before the first request.

// Written "HOST", "HOST:PORT" or "HOST:PORT/FINGERPRINT". With a fingerprint that one certificate is trusted; without,
// one that an authority has given to the host's name.
struct Service_Address {
    static constexpr int usual_port = 2567;
    std::string host;
    int port = usual_port;
    std::string fingerprint;  // the certificate's SHA-256, 64 small hexadecimal digits
};
std::optional<Service_Address> service_parse(std::string_view);

// The one that was set, else the one remembered, else the service that this user runs on this machine.
Service_Address service_address();
bool service_set(std::string_view address);       // for this run; false: that is no address
bool service_remember(std::string_view address);  // for later runs too; "local" forgets it

struct Service_Request {
    std::string method = "POST";
    std::string path;  // "/matchmake/…"
    std::string json;
    std::string bearer;
};
// Whether the certificate was the right one. If not, nothing was sent.
enum class Trust { given, refused, expired };  // expired: one that an authority gave, and whose time is over

struct Service_Reply {
    int status = 0;  // 0: nobody answered, or without trust
    Trust trust = Trust::given;
    std::string body;
    std::string token;  // the header set-auth-token
};
// Requests go out one after the other. `done` runs once, in a later service_poll(), perhaps in another scene.
void service_request(Service_Request, std::function<void(const Service_Reply&)> done);

void service_later(int seconds, std::function<void()>);  // runs it once, in a service_poll() after that time
void service_poll();  // takes what has arrived; the engine's frame calls it before the scene's update
void service_lag(int milliseconds, int jitter);  // for scripts: all arrives that much later, in its order
