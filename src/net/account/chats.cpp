// The cache's conversations: a history for each partner, and the list of them all.
#include "core/base_constants.h"
#include "core/base_files.h"
#include "core/base_strings.h"
#include "net/account/cache.h"

namespace {

using Cache = Account_Cache;
using Uid_ = std::string_view;

// A file of records, the newest first.
using Record = std::vector<std::string>;
using Records = std::vector<Record>;

Records Read(const std::string& path, std::size_t width) {
    const std::string text = Files::File_Read_Text(path);
    Records records;
    for (const std::string_view record : split(text, Constants::str_Star))
        if (const auto fields = split(record, Constants::str_Partition); fields.size() >= width && !record.empty())
            records.emplace_back(fields.begin(), fields.end());
    return records;
}

// Only what differs is written, or a page that marks its chat as read would hear of a change for ever.
bool Write(const std::string& path, const Records& records) {
    std::vector<std::string> lines;
    for (const Record& record : records) lines.push_back(Strings::String_Merge(record, Constants::str_Partition));
    const std::string text = Strings::String_Merge(lines, Constants::str_Star);
    return text == Files::File_Read_Text(path) || Cache::File__Write_(path, text);
}

// ---- the list

namespace entry {
enum { uid, time, content, prompt, width };
}

Records List() {
    Records list = Read(Cache::Path_("/Messages.txt"), entry::width);
    std::erase_if(list, [](const Record& one) { return !Term__User_Id(one[entry::uid]); });
    return list;
}
Records List__Without(Uid_ uid) {
    Records list = List();
    std::erase_if(list, [&](const Record& one) { return one[entry::uid] == uid; });
    return list;
}
bool List__Write(const Records& list) { return Write(Cache::Path_("/Messages.txt"), list); }
int Unread(const Record& one) { return std::clamp(Strings::String__To__Int(one[entry::prompt]), 0, 99999); }

// ---- a history

namespace line {
enum { sender, time, content, prompt, state, connect_Id, id, width };
}
constexpr std::string_view senders[] = {"Self", "Other", "System"}, states[] = {"Ready", "Sent", "Fail"};

// In the file the id has no cell of its own: a message's begins with its time, a notice's stands behind its time.
bool Id__Whole(const Record& record) { return record[line::sender] == senders[Chat_Record::other]; }

Records History(Uid_ uid) {
    Records history = Read(Cache::Path__Uid_("/Message", uid), line::id);
    for (Record& record : history) {
        record.resize(line::width);
        std::string& time = record[line::time];
        const std::size_t length = std::min<std::size_t>(time.size(), 14);
        record[line::id] = Id__Whole(record) ? time : time.substr(length);
        time.resize(length);
    }
    return history;
}
bool History__Write(Uid_ uid, Records history) {
    for (Record& record : history) {
        std::string& time = record[line::time];
        time = Id__Whole(record) ? record[line::id] : time + record[line::id];
        record.pop_back();
    }
    return Write(Cache::Path__Uid_("/Message", uid), history);
}

Record Written(const Chat_Record& said) {
    return {std::string(senders[said.sender]),
            said.time,
            Text__Clean(said.content, User::message_Limit),
            Strings::Bool__To__String(said.prompt),
            std::string(states[said.state]),
            said.connect_Id,
            said.id};
}

Chat_Record Understood(const Record& record) {
    Chat_Record said{.time = Time__Clean(record[line::time]),
                     .content = Text__Clean(record[line::content], User::message_Limit),
                     .prompt = record[line::prompt] != "0",
                     .state = Chat_Record::fail,
                     .connect_Id = record[line::connect_Id],
                     .id = record[line::id]};
    for (const auto sender : {Chat_Record::other, Chat_Record::system})
        if (record[line::sender] == senders[sender]) said.sender = sender;
    if (record[line::state] == states[Chat_Record::sent]) said.state = Chat_Record::sent;
    else if (Cache::on_Their_Way.contains(said.connect_Id)) said.state = Chat_Record::ready;
    return said;
}

// Of all that has arrived, also in a history that was cleared since: its sender may still try again.
Records Ids(Uid_ uid, const Records& history) {
    Records ids;
    for (const Record& record : history)
        if (!record[line::id].empty()) ids.push_back({record[line::id]});
    std::ranges::move(Read(Cache::Path__Uid_("/Cleared", uid), 1), std::back_inserter(ids));
    return ids;
}

}  // namespace

std::vector<Conversation> Cache::Conversations() {
    std::vector<Conversation> all;
    for (const Record& one : List())
        all.push_back({User__Shown(one[entry::uid]), Time__Clean(one[entry::time]),
                       Text__Clean(one[entry::content], User::message_Limit), Unread(one)});
    return all;
}

int Cache::Message__Prompts() {
    int sum = 0;
    for (const Record& one : List()) sum += Unread(one);
    return sum;
}

std::vector<Chat_Record> Cache::Messages(Uid_ Uid) {
    std::vector<Chat_Record> all;
    for (const Record& record : History(Uid)) all.push_back(Understood(record));
    std::ranges::reverse(all);
    return all;
}

std::optional<int> Cache::Message__Add(Uid_ Uid, std::vector<Chat_Record> Said) {
    if (Path__Uid_("", Uid).empty()) return {};
    Records history = History(Uid);
    const Records known = Ids(Uid, history);
    std::erase_if(Said, [&](const Chat_Record& said) { return std::ranges::count(known, Record{said.id}); });
    if (Said.empty()) return 0;
    for (const Chat_Record& said : Said) history.insert(history.begin(), Written(said));

    // The history comes last: until it is written the messages count as new, and all of this is done again.
    const int unread = std::ranges::count_if(history, [](const Record& one) { return one[line::prompt] != "0"; });
    Records list = List__Without(Uid);
    list.insert(list.begin(),
                {std::string(Uid), Said.back().time, history.front()[line::content], std::to_string(unread)});
    if (Said.back().sender != Chat_Record::system) Friend__Update__Date_Last_Contact(Uid);
    if (!List__Write(list) || !History__Write(Uid, history)) return {};
    return Said.size();
}

void Cache::Message__State(Uid_ Uid, std::string_view Connect_Id, Chat_Record::State State) {
    Records history = History(Uid);
    for (Record& record : history) {
        if (record[line::connect_Id] != Connect_Id) continue;
        record[line::state] = states[State];
        if (State == Chat_Record::sent) record[line::connect_Id] = "0";
    }
    History__Write(Uid, history);
    ++changes;  // whether it is on its way stands in no file
}

void Cache::Message__Prompt__Remove(Uid_ Uid) {
    Records history = History(Uid), list = List();
    for (Record& record : history) record[line::prompt] = "0";
    for (Record& one : list)
        if (one[entry::uid] == Uid) one[entry::prompt] = "0";
    History__Write(Uid, history);
    List__Write(list);
}

void Cache::Message_List__Remove(Uid_ Uid) {
    Message__Prompt__Remove(Uid);
    List__Write(List__Without(Uid));
}

void Cache::Message__Clear(Uid_ Uid) {
    Records ids = Ids(Uid, History(Uid));
    ids.resize(std::min<std::size_t>(ids.size(), store_Limit));
    Write(Path__Uid_("/Cleared", Uid), ids);
    History__Write(Uid, {});
    Message__Prompt__Remove(Uid);
}

void Cache::Message__Limit(Uid_ Uid) {
    Records history = History(Uid);
    if (std::ssize(history) <= store_Limit) return;
    history.resize(store_Limit);
    History__Write(Uid, history);
}
