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
enum { sender, time, content, prompt, state, connect_Id, width };
}
constexpr std::string_view senders[] = {"Self", "Other", "System"}, states[] = {"Ready", "Sent", "Fail"};
constexpr std::size_t time_Length = 14;

Records History(Uid_ uid) { return Read(Cache::Path__Uid_("/Message", uid), line::width); }
bool History__Write(Uid_ uid, const Records& history) { return Write(Cache::Path__Uid_("/Message", uid), history); }

Record Written(const Chat_Record& said) {
    return {std::string(senders[said.sender]),
            said.time + said.ending,
            Text__Clean(said.content, User::message_Limit),
            Strings::Bool__To__String(said.prompt),
            std::string(states[said.state]),
            said.connect_Id};
}

Chat_Record Understood(const Record& record) {
    const std::string& time = record[line::time];
    Chat_Record said{.time = Time__Clean(time.substr(0, time_Length)),
                     .content = Text__Clean(record[line::content], User::message_Limit),
                     .prompt = record[line::prompt] != "0",
                     .state = Chat_Record::fail,
                     .connect_Id = record[line::connect_Id],
                     .ending = time.substr(std::min(time.size(), time_Length))};
    for (const auto sender : {Chat_Record::other, Chat_Record::system})
        if (record[line::sender] == senders[sender]) said.sender = sender;
    if (record[line::state] == states[Chat_Record::sent]) said.state = Chat_Record::sent;
    else if (Cache::on_Their_Way.contains(said.connect_Id)) said.state = Chat_Record::ready;
    return said;
}

// What tells a repeat. It stands in the record itself, so that no crash can part the two. A notice bears the time of
// its arrival, which is no part of that.
std::string Mark(const Record& record) {
    const std::string& time = record[line::time];
    if (record[line::sender] == senders[Chat_Record::other]) return time;
    return time.substr(std::min(time.size(), time_Length));
}

// The marks of all that has arrived, also in a history that was cleared since: its sender may still try again.
Records Marks(Uid_ uid, const Records& history) {
    Records marks;
    for (const Record& record : history)
        if (std::string mark = Mark(record); !mark.empty()) marks.push_back({std::move(mark)});
    std::ranges::move(Read(Cache::Path__Uid_("/Cleared", uid), 1), std::back_inserter(marks));
    return marks;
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
    const Records marks = Marks(Uid, history);
    std::erase_if(Said,
                  [&](const Chat_Record& said) { return std::ranges::count(marks, Record{Mark(Written(said))}); });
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
    Records marks = Marks(Uid, History(Uid));
    marks.resize(std::min<std::size_t>(marks.size(), store_Limit));
    Write(Path__Uid_("/Cleared", Uid), marks);
    History__Write(Uid, {});
    Message__Prompt__Remove(Uid);
}

void Cache::Message__Limit(Uid_ Uid) {
    Records history = History(Uid);
    if (std::ssize(history) <= store_Limit) return;
    history.resize(store_Limit);
    History__Write(Uid, history);
}
