#include "engine/child.h"

#include <fcntl.h>
#include <signal.h>
#include <spawn.h>
#include <sys/socket.h>
#include <sys/wait.h>
#include <unistd.h>

// A socket, not a pipe: writing to one that nobody reads must not end the game.
Child::Child(std::vector<std::string> words) {
    success = false;
    int ends[2];
    if (socketpair(AF_UNIX, SOCK_STREAM | SOCK_CLOEXEC, 0, ends) != 0) return;
    line = ends[0];
    std::vector<char*> list;
    for (std::string& word : words) list.push_back(word.data());
    list.push_back(nullptr);

    posix_spawn_file_actions_t files;
    posix_spawn_file_actions_init(&files);
    for (const int own : {STDIN_FILENO, STDOUT_FILENO}) posix_spawn_file_actions_adddup2(&files, ends[1], own);
    // Ctrl+C, a closed terminal and a log-out reach it, too, but a film must become whole: its input tells the end.
    sigset_t unheard;
    sigemptyset(&unheard);
    for (const int ending : {SIGINT, SIGTERM, SIGHUP}) sigaddset(&unheard, ending);
    posix_spawnattr_t manner;
    posix_spawnattr_init(&manner);
    posix_spawnattr_setsigmask(&manner, &unheard);
    posix_spawnattr_setflags(&manner, POSIX_SPAWN_SETSIGMASK);
    if (posix_spawnp(&id, list[0], &files, &manner, list.data(), environ) == 0) success.reset();
    else id = 0;
    posix_spawnattr_destroy(&manner);
    posix_spawn_file_actions_destroy(&files);
    close(ends[1]);
}

Child::~Child() {
    if (!ended()) kill(id, SIGKILL);
    reap(0);
    if (line >= 0) close(line);
}

bool Child::write(std::string_view bytes) const {
    while (!bytes.empty()) {
        const ssize_t sent = send(line, bytes.data(), bytes.size(), MSG_NOSIGNAL);
        if (sent < 0 && errno != EINTR) return false;
        if (sent > 0) bytes.remove_prefix(sent);
    }
    return true;
}

bool Child::finish() {
    shutdown(line, SHUT_WR);
    reap(0);
    return *success;
}

std::string Child::read() const {
    char bytes[4096];
    return {bytes, static_cast<std::size_t>(std::max<ssize_t>(recv(line, bytes, sizeof bytes, MSG_DONTWAIT), 0))};
}

std::optional<bool> Child::ended() {
    reap(WNOHANG);
    return success;
}

void Child::reap(int how) {
    if (success) return;
    int status = 0, found = 0;
    do found = waitpid(id, &status, how);
    while (found < 0 && errno == EINTR);
    if (found != 0) success = found == id && WIFEXITED(status) && WEXITSTATUS(status) == 0;
}
