/*
 * Keeps the settings in one SQLite table, over one connection that all functions share. Each read
 * or write makes an Ask, which prepares, binds and steps one statement and finalizes it when it
 * goes. A write on its own is its own transaction; store_batch() puts those of its callback into
 * one, and `batch` carries the first failure to the writes after it. While no store is open, reads
 * find nothing and writes return false.
 */
#include "engine/store.h"

#include <sqlite3.h>

#include "engine/store_batch.h"

namespace {

sqlite3* store;
// `none` outside store_batch(), `sound` while each write in it has worked, `failed` from the first
// that did not.
enum class Batch { none, sound, failed } batch;

// One statement, from its text to its result.
struct Ask {
    sqlite3_stmt* statement = nullptr;
    // If the text cannot be prepared, the statement stays null, and row() and done() return false.
    // SQLite copies the key, so it need not outlive the call.
    Ask(const char* sql, std::string_view key) {
        if (store) sqlite3_prepare_v2(store, sql, -1, &statement, nullptr);
        if (statement) sqlite3_bind_text(statement, 1, key.data(), static_cast<int>(key.size()), SQLITE_TRANSIENT);
    }
    ~Ask() { sqlite3_finalize(statement); }
    bool row() { return statement && sqlite3_step(statement) == SQLITE_ROW; }
    bool done() {
        // A full disk may end the transaction, and what came after would be kept on its own.
        if (batch == Batch::failed) return false;
        const bool worked = statement && sqlite3_step(statement) == SQLITE_DONE;
        if (!worked && batch == Batch::sound) batch = Batch::failed;
        return worked;
    }
};

constexpr const char* put = "INSERT INTO kv VALUES(?1, ?2) ON CONFLICT(k) DO UPDATE SET v = excluded.v";
constexpr const char* get = "SELECT v FROM kv WHERE k = ?1";

bool run(const char* sql) { return store && sqlite3_exec(store, sql, nullptr, nullptr, nullptr) == SQLITE_OK; }

// The text must be asked for before its length: the first call may convert a number, and the
// second then counts the bytes of that text.
std::string text_of(sqlite3_stmt* statement) {
    const auto* text = reinterpret_cast<const char*>(sqlite3_column_text(statement, 0));
    return {text ? text : "", static_cast<std::size_t>(sqlite3_column_bytes(statement, 0))};
}

}  // namespace

static bool sound() {
    Ask check("PRAGMA quick_check", {});
    return check.row() && text_of(check.statement) == "ok";
}

// What may only be read opens, too.
static bool writable() { return !sqlite3_db_readonly(store, "main") && run("BEGIN IMMEDIATE; COMMIT"); }

bool store_open(const std::string& path) {
    store_close();
    if (sqlite3_open(path.c_str(), &store) == SQLITE_OK && run("PRAGMA journal_mode=WAL") &&
        run("PRAGMA synchronous=FULL") &&
        run("CREATE TABLE IF NOT EXISTS kv(k TEXT PRIMARY KEY NOT NULL, v ANY) STRICT, WITHOUT ROWID") && writable() &&
        sound())
        return true;
    // A failed sqlite3_open() usually leaves a handle as well, which has to be closed.
    store_close();
    return false;
}

void store_close() {
    // Does nothing for null. An open statement would keep the connection from closing; each Ask
    // has finalized its own by then.
    sqlite3_close(store);
    store = nullptr;
}

bool store_has(std::string_view key) { return Ask(get, key).row(); }
// Also true if there was no such key, since a DELETE that finds nothing still completes.
bool store_remove(std::string_view key) { return Ask("DELETE FROM kv WHERE k = ?1", key).done(); }

bool store_set(std::string_view key, std::string_view value) {
    Ask ask(put, key);
    if (ask.statement)
        sqlite3_bind_text(ask.statement, 2, value.data(), static_cast<int>(value.size()), SQLITE_TRANSIENT);
    return ask.done();
}
bool store_set(std::string_view key, int value) {
    Ask ask(put, key);
    if (ask.statement) sqlite3_bind_int(ask.statement, 2, value);
    return ask.done();
}
bool store_set(std::string_view key, float value) {
    Ask ask(put, key);
    if (ask.statement) sqlite3_bind_double(ask.statement, 2, value);
    return ask.done();
}

std::optional<std::string> store_text(std::string_view key) {
    Ask ask(get, key);
    // The column keeps the kind that was written, and nothing is converted: "5" set as text is not
    // found by store_int(), nor an int 5 by store_float().
    if (!ask.row() || sqlite3_column_type(ask.statement, 0) != SQLITE_TEXT) return {};
    return text_of(ask.statement);
}
std::optional<int> store_int(std::string_view key) {
    Ask ask(get, key);
    if (!ask.row() || sqlite3_column_type(ask.statement, 0) != SQLITE_INTEGER) return {};
    return sqlite3_column_int(ask.statement, 0);
}
std::optional<float> store_float(std::string_view key) {
    Ask ask(get, key);
    if (!ask.row() || sqlite3_column_type(ask.statement, 0) != SQLITE_FLOAT) return {};
    return static_cast<float>(sqlite3_column_double(ask.statement, 0));
}
std::optional<std::string> store_print(std::string_view key) {
    Ask ask(get, key);
    if (!ask.row()) return {};
    // SQLite writes numbers out as text here.
    return text_of(ask.statement);
}

bool store_batch(const std::function<bool()>& changes) {
    // Fails inside another batch, too, since SQLite does not nest BEGIN; `changes` is then not
    // called and the outer batch goes on.
    if (!run("BEGIN")) return false;
    batch = Batch::sound;
    // In this order: COMMIT is reached only if the callback agreed and no write failed, even one
    // whose result the callback ignored.
    const bool kept = changes() && batch == Batch::sound && run("COMMIT");
    batch = Batch::none;
    if (!kept) run("ROLLBACK");
    return kept;
}
