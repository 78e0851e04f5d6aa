#include "net/account/pending.h"

#include "core/base_constants.h"
#include "core/base_files.h"
#include "core/base_strings.h"
#include "core/global.h"
#include "net/account/cache.h"
#include "net/account/session.h"

namespace {

struct Write {
    std::string path;
    bool deletes = false;
    Fields fields;
    bool operator==(const Write&) const = default;
};

struct {
    std::string file;
    std::vector<Write> writes;
    int sending = -1;  // the session in which one is on its way
    std::function<void()> then;
} pending;

std::vector<Write>& Writes() {
    const std::string file = Account_Cache::Path_("/Pending/" + Account_Session::Server() + ".txt");
    if (file == pending.file) return pending.writes;
    pending.file = file;
    pending.writes.clear();
    const std::string text = Files::File_Read_Text(file);
    for (const std::string_view record : split(text, Constants::str_Star)) {
        Fields fields = Fields__Read(record);
        const Write write{fields("Path"), fields("Delete") == "1"};
        fields.erase("Path");
        fields.erase("Delete");
        if (!write.path.empty()) pending.writes.push_back({write.path, write.deletes, fields});
    }
    return pending.writes;
}

void Store() {
    std::vector<std::string> records;
    for (const Write& write : pending.writes) {
        std::string& record = records.emplace_back();
        Fields__Append(record, "Path", write.path);
        Fields__Append(record, "Delete", Strings::Bool__To__String(write.deletes));
        for (const auto& [name, value] : write.fields) Fields__Append(record, name, value);
    }
    Account_Cache::File__Write_(pending.file, Strings::String_Merge(records, Constants::str_Star));
}

// Also while the sign-in at the start has not succeeded: the account is still this device's.
void Add(Write write) {
    if (!Term__User_Id(Global.account.user_Id)) return;
    std::erase_if(Writes(), [&](const Write& earlier) { return earlier.path == write.path; });
    pending.writes.push_back(std::move(write));
    Store();
    Account_Pending::Send();
}

}  // namespace

void Account_Pending::Set(const std::string& P, Fields fields) { Add({.path = P, .fields = std::move(fields)}); }
void Account_Pending::Delete(const std::string& P) { Add({.path = P, .deletes = true}); }

void Account_Pending::Profile__Set(std::string_view Id) {
    Fields fields = User::Own().Document(Id);
    fields.erase("email");  // the service writes that itself
    Set(Path__Own("profile/").append(Id), std::move(fields));
}

void Account_Pending::Forget(const std::string& P) {
    if (std::erase_if(Writes(), [&](const Write& write) { return write.path == P; })) Store();
}

bool Account_Pending::Term__Waiting(const std::string& P) { return std::ranges::count(Writes(), P, &Write::path); }
int Account_Pending::Count() { return Writes().size(); }

void Account_Pending::Overlay(const std::string& Collection, Documents& Docs) {
    for (const Write& write : Writes()) {
        if (!write.path.starts_with(Collection + "/")) continue;
        const std::string id = write.path.substr(Collection.size() + 1);
        if (write.deletes) Docs.erase(id);
        else if (Docs.contains(id) || !write.fields.contains("reject"))  // a mute makes no friend
            for (const auto& [name, value] : write.fields) Docs[id][name] = value;
    }
}

void Account_Pending::Send() {
    if (!Global.account.logined || pending.sending == Account_Session::number || Writes().empty()) return;
    pending.sending = Account_Session::number;
    const Write write = pending.writes.front();
    const auto post = write.deletes ? Account_Post::Delete(write.path) : Account_Post::Set(write.path, write.fields);
    Account_Session::Call(post, [write](const Account_Reply& reply) {
        pending.sending = -1;
        if (reply.ok() || reply.Term__Refused()) {
            refused |= !reply.ok() && reply.status != 404;  // who is gone needs no answer
            if (std::erase(Writes(), write)) Store();
            Send();
        }
        if (pending.then && pending.sending < 0) std::exchange(pending.then, nullptr)();
    });
}

void Account_Pending::Sent(std::function<void()> Then) {
    Send();
    if (pending.sending != Account_Session::number) return Then();
    pending.then = [Then, session = Account_Session::number] {
        if (session == Account_Session::number) Then();
    };
}

void _Cloudnest::Database__User__Basic__Set() { Account_Pending::Profile__Set("basic"); }
void _Cloudnest::Database__User__Portrait__Set() { Account_Pending::Profile__Set("portrait"); }
void _Cloudnest::Database__User__Introduce__Set() { Account_Pending::Profile__Set("intro"); }
void _Cloudnest::Database__User__Privacy__Set() { Account_Pending::Profile__Set("privacy"); }
