#pragma once
#include <functional>
#include <optional>

#include "engine/service.h"
#include "net/account/fields.h"
#include "net/cloudnest.h"

// One request to the service's accounts or documents, and its reply. docs/server.md lists them.
struct Account_Reply {
    int status = 0;  // 0: nobody answered, or not in a way that can be understood
    Trust trust = Trust::given;
    std::string token;
    Fields fields;
    Documents documents;  // of a list; "user" of a sign-in

    static Account_Reply Read(int Status, std::string_view Body);
    bool ok() const { return status == 200; }
    bool Term__Refused() const { return status >= 400 && status < 500 && status != 401 && status != 429; }  // for good
    Fields User_() const;  // "id" and "email", if they have the right form
    Outcome Means(std::initializer_list<std::pair<int, Outcome>> Statuses = {}) const;
};

struct Account_Post {
    using Then = std::function<void(const Account_Reply&)>;
    std::string route;
    Fields body;
    std::optional<Fields> data;

    static Account_Post Auth(const std::string& Route, Fields Body = {}) { return {"/api/auth/" + Route, Body}; }
    static Account_Post Get(const std::string& P) { return {"/doc/get", {{"path", P}}}; }
    static Account_Post List(const std::string& P) { return {"/doc/list", {{"path", P}}}; }
    static Account_Post Set(const std::string& P, Fields Data) { return {"/doc/set", {{"path", P}}, Data}; }
    static Account_Post Delete(const std::string& P) { return {"/doc/delete", {{"path", P}}}; }
    bool operator==(const Account_Post&) const = default;

    // Names the service that is chosen now, by what it has to prove: its certificate, or else its address.
    static std::string Server();
    // If another is chosen meanwhile, nothing leaves, and the reply is at once that nobody answered.
    void Send(const std::string& To_Server, const std::string& Token, Then) const;
};

std::string Path__User(std::string_view Uid, std::string_view Below);  // "profile/basic", say
std::string Path__Own(std::string_view Below);
