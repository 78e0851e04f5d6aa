#include "engine/keyring.h"

#include <libsecret/secret.h>

#include <condition_variable>
#include <deque>
#include <map>
#include <mutex>
#include <thread>

#include "engine/ability.h"
#include "engine/store.h"

namespace {

using Secrets = std::map<std::string, std::string, std::less<>>;

const SecretSchema schema{"pimo-pimo.Secret",
                          SECRET_SCHEMA_NONE,
                          {{"folder", SECRET_SCHEMA_ATTRIBUTE_STRING}, {"key", SECRET_SCHEMA_ATTRIBUTE_STRING}}};

bool succeeded(GError*& error) {
    const bool fine = !error;
    g_clear_error(&error);
    return fine;
}

// The desktop may ask the player to unlock it, but only if it holds something of ours.
std::optional<Secrets> read_all(const std::string& folder) {
    const auto how = SecretSearchFlags(SECRET_SEARCH_ALL | SECRET_SEARCH_UNLOCK | SECRET_SEARCH_LOAD_SECRETS);
    GError* error = nullptr;
    GList* items = secret_password_search_sync(&schema, how, nullptr, &error, "folder", folder.c_str(), nullptr);
    bool whole = succeeded(error);
    Secrets found;
    for (GList* at = items; at && whole; at = at->next) {
        auto* item = static_cast<SecretRetrievable*>(at->data);
        GHashTable* attributes = secret_retrievable_get_attributes(item);
        const auto* key = static_cast<const char*>(g_hash_table_lookup(attributes, "key"));
        SecretValue* value = secret_retrievable_retrieve_secret_sync(item, nullptr, nullptr);
        whole = value;
        if (key && value && secret_value_get_text(value)) found[key] = secret_value_get_text(value);
        if (value) secret_value_unref(value);
        g_hash_table_unref(attributes);
    }
    g_list_free_full(items, g_object_unref);
    return whole ? std::optional(found) : std::nullopt;
}

bool write_one(const std::string& folder, const std::string& key, const std::string& value) {
    GError* error = nullptr;
    if (value.empty())
        secret_password_clear_sync(&schema, nullptr, &error, "folder", folder.c_str(), "key", key.c_str(), nullptr);
    else
        secret_password_store_sync(&schema, SECRET_COLLECTION_DEFAULT, ("PIMO PIMO: " + key).c_str(), value.c_str(),
                                   nullptr, &error, "folder", folder.c_str(), "key", key.c_str(), nullptr);
    return succeeded(error);
}

// What the game and the thread share. The thread may outlast the game, in a call that never returns.
struct Keeper {
    std::mutex lock;
    std::condition_variable changed;
    std::optional<Secrets> found;
    std::deque<std::pair<std::string, std::string>> writes;  // the first stays until it is done
    bool refused = false;

    void run(const std::string& folder);
};

// After a refusal nothing more is written: secrets rely on their order, and the player is not asked again and again.
void Keeper::run(const std::string& folder) {
    std::optional<Secrets> held = read_all(folder);
    std::unique_lock guard(lock);
    found = held.value_or(Secrets{});
    refused = !held;
    changed.notify_all();
    while (!refused) {
        changed.wait(guard, [&] { return !writes.empty(); });
        const auto [key, value] = writes.front();
        guard.unlock();
        const bool kept = std::exchange((*held)[key], value) == value || write_one(folder, key, value);
        guard.lock();
        refused = !kept;
        writes.pop_front();
        changed.notify_all();
    }
}

Secrets secrets;
bool in_use = false, arrived = false;
std::shared_ptr<Keeper> keeper;
std::vector<std::function<void()>> waiting;

void start() {
    if (keeper) return;
    keeper = std::make_shared<Keeper>();
    std::thread(&Keeper::run, keeper, ability().data).detach();
}

}  // namespace

std::string secret_read(std::string_view key) {
    const auto found = secrets.find(key);
    return found == secrets.end() ? "" : found->second;
}

void secret_write(std::string_view key, std::string_view value) {
    secrets[std::string(key)] = value;
    if (!in_use) return;
    start();
    const std::lock_guard guard(keeper->lock);
    keeper->writes.emplace_back(key, value);
    keeper->changed.notify_all();
}

void keyring_use() { in_use = true; }

void keyring_then(std::function<void()> then) {
    if (!in_use || arrived) return then();
    start();
    waiting.push_back(std::move(then));
}

void keyring_poll() {
    if (!keeper || arrived) return;
    {
        const std::lock_guard guard(keeper->lock);
        if (!keeper->found) return;
        secrets.merge(*keeper->found);  // what this run has written meanwhile holds
    }
    arrived = true;
    for (const auto& then : std::exchange(waiting, {})) then();
}

void keyring_close() {
    if (!keeper) return;
    std::unique_lock guard(keeper->lock);
    keeper->changed.wait_for(guard, std::chrono::seconds(2), [] { return keeper->refused || keeper->writes.empty(); });
}
