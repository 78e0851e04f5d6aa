// drive [FILE]: plays the real game without a window, by the commands of a script; `help` lists them.
#include <fcntl.h>
#include <unistd.h>

#include <iostream>

#include "drive/own_commands.h"

namespace {

template <class Row>
std::vector<Row> all(std::initializer_list<std::vector<Row>> lists) {
    std::vector<Row> rows;
    for (const auto& list : lists) rows.insert(rows.end(), list.begin(), list.end());
    return rows;
}

// Declared early because commands() lists it and it calls commands() itself.
void help(const Words&);

void print(const Words& words) {
    if (const std::string lines = answer(words); !lines.empty()) std::cout << lines << std::endl;
}

std::vector<Command> commands() {
    const std::vector<Command> own = {
        {"print WHAT", print},      {"expect WHAT =|has|lacks TEXT", expect},
        {"monkey SECONDS", monkey}, {"way-out", way_out},
        {"proofread", proofread},   {"help", help},
    };
    return all({run_commands(), hand_commands(), together_commands(), own, game_commands()});
}
std::vector<Report> reports() { return all({run_reports(), sight_reports(), game_reports()}); }

void help(const Words&) {
    for (const Command& command : commands()) std::cout << command.form << '\n';
    for (const Report& report : reports()) std::cout << "print " << report.what << '\n';
    std::cout << std::flush;
}

// "$version" stands for the answer of `print version`.
Words filled_in(const Words& words) {
    Words filled;
    for (const std::string& word : words) {
        if (word[0] != '$') {
            filled.push_back(word);
            continue;
        }
        // The first word, where a report that is not bare puts its name, is dropped. Each further
        // word becomes a word of the command, so an answer of three words adds two.
        const Words said = words_of(answer({"print", word.substr(1)}));
        filled.insert(filled.end(), said.begin() + 1, said.end());
    }
    return filled;
}

// A word may have several forms: the first that fits is taken.
void run(const Words& words) {
    // Collects the forms that share the first word but ask for more words than were given, for the
    // message. Extra words are no hindrance, as many commands take options at their end.
    std::string forms;
    for (const Command& command : commands()) {
        const Words form = words_of(command.form);
        if (words[0] != form[0]) continue;
        if (words.size() >= form.size()) return command.run(words);
        forms += std::string(forms.empty() ? "it reads: " : ", or ") + command.form;
    }
    throw Failure{forms.empty() ? "no such command" : forms};
}

// Nothing is read ahead: after `restart` a new process goes on with the next line.
bool read_line(std::string& line) {
    line.clear();
    // One byte at a time straight from the descriptor, since a buffer would swallow lines that the
    // next process needs. A last line without a line break still counts.
    for (char letter; read(STDIN_FILENO, &letter, 1) == 1; line += letter)
        if (letter == '\n') return true;
    return !line.empty();
}

}  // namespace

// Needs at least two words, which the form `print WHAT` ensures for a script. The report gets all
// the words and reads its own arguments from the third on.
std::string answer(const Words& words) {
    started();
    for (const Report& report : reports())
        if (words[1] == report.what) return (report.bare ? "" : words[1] + ' ') + report.line(words);
    throw Failure{"nothing to print called " + words[1]};
}

int main(int count, char** arguments) {
    // On a resume standard input is left alone and the script goes on where it stood. Otherwise
    // the file takes its place: if open() fails, dup2() fails on -1 too, so one test covers both.
    // The copy that dup2() makes does not inherit O_CLOEXEC and so outlives an exec.
    if (count > 1 && std::string_view(arguments[1]) == "--resume") {
        run_resume({arguments + 2, arguments + count});
    } else if (count > 1 && dup2(open(arguments[1], O_RDONLY | O_CLOEXEC), STDIN_FILENO) < 0) {
        std::cerr << "drive: cannot read " << arguments[1] << "\n";
        return 1;
    }
    setenv("LANG", "en_US.UTF-8", 1);  // a script that names no language speaks English on any machine
    // Gettext would prefer LANGUAGE to LANG.
    unsetenv("LANGUAGE");
    together_begin();
    int result = 0;
    std::string line;
    try {
        while (read_line(line)) {
            // Empty lines and remarks count too, so that a message names the line as an editor
            // shows it.
            ++line_number;
            const Words words = words_of(line);
            if (words.empty() || words[0][0] == '#') continue;
            const Words meant = filled_in(words);
            // A failure then shows the line with its values filled in.
            line = joined(meant, 0);
            run(meant);
        }
        // The pictures are checked after the last command, so a failure there must not name that
        // line.
        line = "the end";
        check_pictures();
    } catch (const Failure& failure) {
        std::cerr << "drive: line " << line_number << ": " << line << ": " << failure.why << std::endl;
        result = 1;
    }
    // Reached after a failure as well, since the catch only notes the result.
    run_end();
    return result;
}
