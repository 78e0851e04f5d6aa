#pragma once
#include <memory>

#include "engine/service.h"

// The network's own thread, for service.cpp and rooms.cpp. It starts with the first call. All functions are called on
// the main thread, and all callbacks run there, in service_poll().

void wire_request(Service_Address, Service_Request, std::function<void(const Service_Reply&)> done);

struct Wire_End {
    Trust trust = Trust::given;
    int code = 0;  // the other side's reason for closing; 0: it gave none
};
struct Wire_Listener {
    std::function<void(std::string&)> frame;
    std::function<void(Wire_End)> ended;  // once, also if it never opened
};

// A binary WebSocket. Frames may be sent before it is open.
struct Wire_Socket;
std::shared_ptr<Wire_Socket> wire_open(Service_Address, std::string path, Wire_Listener);
void wire_send(const std::shared_ptr<Wire_Socket>&, std::string frame);
void wire_close(const std::shared_ptr<Wire_Socket>&);  // behind what was sent

void wire_arrived(std::function<void()>);  // the way back, from the network's thread to service_poll()
