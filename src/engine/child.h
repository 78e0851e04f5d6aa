#pragma once
#include <optional>
#include <string>
#include <string_view>
#include <vector>

// Another program, started without a shell. Its input and output lead here.
class Child {
public:
    explicit Child(std::vector<std::string> words);  // its name, which is looked for in PATH, and what it is told
    Child(const Child&) = delete;
    ~Child();  // ends it, if it still runs
    explicit operator bool() const { return id > 0; }

    bool write(std::string_view bytes) const;  // waits until all is taken; false: it listens no more
    bool finish();                             // no more input; waits for its end. Did it succeed?

    std::string read() const;     // some of what it has written since; never waits
    std::optional<bool> ended();  // did it succeed? Nothing while it runs

private:
    int id = 0, line = -1;
    std::optional<bool> success;
    void reap(int how);
};
