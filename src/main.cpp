#include <cstdio>

#include "engine/frame.h"
#include "engine/keyring.h"
#include "engine/service.h"

int main(int count, char** arguments) {
    using namespace std::string_view_literals;
    keyring_use();
    if (count == 1) return play();
    const std::string_view address = count == 3 && arguments[1] == "--server"sv ? arguments[2] : "";
    if (!service_parse(address)) {
        const bool asked = count == 2 && (arguments[1] == "--help"sv || arguments[1] == "-h"sv);
        std::fputs("./play                   starts the game\n"
                   "./play --server ADDRESS  also remembers where to meet friends; ./serve prints the whole line\n"
                   "./play --server local    goes back to the service on this machine\n",
                   asked ? stdout : stderr);
        return asked ? 0 : 1;
    }
    if (!service_remember(address))
        std::fputs("The game could not write down that choice for its next start.\n", stderr);
    return play();
}
