/*
 * Splits a list of pose patterns into single ones without braces, and tests a path against one of
 * these by recursion; a pattern has to go through pose_patterns first, as pose_matches takes a
 * brace or a space for a plain letter.
 */
#include "character/poses/paths.h"

namespace {

void expand(const std::string& pattern, std::vector<std::string>& found) {
    const auto close = pattern.find('}');
    if (close == pattern.npos) return found.push_back(pattern);
    // The first } and the last { before it bound an innermost group, so nested braces open from
    // the inside: {a,b.{c,d}} gives a, b.c, a again and b.d.
    const auto open = pattern.rfind('{', close);
    for (auto from = open + 1; from <= close;) {
        const auto to = pattern.find_first_of(",}", from);
        expand(pattern.substr(0, open) + pattern.substr(from, to - from) + pattern.substr(close + 1), found);
        from = to + 1;
    }
}

}  // namespace

std::vector<std::string> pose_patterns(std::string_view patterns) {
    std::vector<std::string> found;
    for (std::size_t from = 0; from < patterns.size();) {
        const auto to = std::min(patterns.find(' ', from), patterns.size());
        expand(std::string(patterns.substr(from, to - from)), found);
        from = to + 1;
    }
    return found;
}

bool pose_matches(std::string_view pattern, std::string_view path) {
    const auto star = pattern.find('*');
    const auto plain = pattern.substr(0, star);
    if (!path.starts_with(plain)) return false;
    path.remove_prefix(plain.size());
    // Keeps to whole words: run matches run.standard but not running.
    if (star == pattern.npos) return path.empty() || path[0] == '.';
    pattern.remove_prefix(star + 1);
    if (pattern.empty()) return true;
    for (auto at = path.find(pattern[0]); at != path.npos; at = path.find(pattern[0], at + 1))
        if (pose_matches(pattern, path.substr(at))) return true;
    return false;
}
