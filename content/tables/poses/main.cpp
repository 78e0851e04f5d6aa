// Matches the rules to every pose, and writes the tables of the body. A pose without a rule, a rule without a pose and
// a limb that is too long end the build.
#include <cctype>
#include <cstdio>

#include "character/poses/ids.h"
#include "character/poses/paths.h"
#include "content/tables/poses/joints.h"
#include "pose_names.h"

using namespace poses;

namespace {

// Takes the words for clothes out of a path, and tells the figure of them.
std::string undress(std::string_view path, Figure& figure) {
    // "run.kimono.2" comes back as "run.2.$", with the kimono and step 2 noted in the figure.
    // Digits stay in the path, so that a pattern can still ask for one step.
    std::string rest;
    for (std::size_t from = 0; from < path.size();) {
        const auto to = std::min(path.find('.', from), path.size());
        const auto word = path.substr(from, to - from);
        from = to + 1;
        if (std::isdigit(word[0])) figure.step = word[0] - '0';
        if (word == "close" || word == "slim" || word == "kimono") figure.close = true;
        if (word == "droop" || word == "close") figure.idle = Idle::droop;
        else if (word == "pocket") figure.idle = Idle::pocket;
        else if (word == "slim") figure.idle = Idle::slim;
        else if (word == "kimono") figure.idle = Idle::kimono;
        else if (word != "standard") rest += (rest.empty() ? "" : ".") + std::string(word);
    }
    // The end mark lets a pattern such as "*fly.$" ask for the end of a path.
    return rest + ".$";
}

// Lays one rule over what earlier rules left. A stance replaces the whole base, moves of the waist
// and head add up, and other values replace the old ones only where the rule gives them.
void apply(const Rule& rule, Figure& figure) {
    if (rule.stance) static_cast<Stance&>(figure) = *rule.stance;
    figure.view = rule.view.value_or(figure.view);
    figure.waist += rule.move;
    figure.lunge = rule.lunge.value_or(figure.lunge);
    figure.lean = rule.lean.value_or(figure.lean);
    figure.nod = rule.nod.value_or(figure.nod);
    figure.head += rule.head;
    figure.looks_back |= rule.looks_back;
    // A resting hand in a rule means "not told", so a rule can bring a hand back to rest only
    // through its stance or `then`.
    if (rule.right.reach != Reach::resting) figure.right = rule.right;
    if (rule.left.reach != Reach::resting) figure.left = rule.left;
    if (rule.feet) figure.feet = rule.feet;
    figure.skirt = rule.skirt.value_or(figure.skirt);
    figure.cape = rule.cape.value_or(figure.cape);
    // Runs last, so it sees the view, step and feet as this rule leaves them, and may overwrite
    // them.
    if (rule.then) rule.then(figure);
}

// Faults are counted rather than ending the run at once, so that one build reports them all.
int faults = 0;
void fault(std::string_view of, std::string_view what) {
    std::fprintf(stderr, "%s:%s\n", std::string(of).c_str(), std::string(what).c_str());
    ++faults;
}

}  // namespace

int main() {
    std::vector<Figure> figures(pose.number);
    std::vector<std::string> paths;
    for (int id = 0; id < pose.number; ++id) paths.push_back(undress(pose_names[id], figures[id]));

    std::vector<bool> ruled(pose.number);
    // The order counts: a later family or rule is laid over the earlier ones.
    for (const auto family : {stances, moving, hand_acts, item_acts, on_tiles, on_mounts})
        for (const Rule& rule : family()) {
            // Collected first, so that a pose matched by two patterns of one rule gets it once;
            // otherwise its moves would be added twice.
            std::vector<bool> named(pose.number);
            for (const auto& pattern : pose_patterns(rule.of)) {
                bool found = false;
                for (int id = 0; id < pose.number; ++id)
                    if (pose_matches(pattern, paths[id])) found = named[id] = true;
                if (!found) fault(pattern, " no pose has this name");
            }
            for (int id = 0; id < pose.number; ++id) {
                if (!named[id]) continue;
                apply(rule, figures[id]);
                if (family != stances) ruled[id] = true;  // a stance alone is no pose
            }
        }

    std::vector<Joints> solved;
    for (int id = 0; id < pose.number; ++id) {
        solved.push_back(solve(figures[id]));
        if (!ruled[id] && id != pose.hide) fault(pose_names[id], " no rule tells this pose");
        if (!solved.back().fault.empty()) fault(pose_names[id], solved.back().fault);
    }
    // Leaves before anything is written, so a faulty pose never reaches the tables.
    if (faults > 0) return 1;
    write_tables(solved);
}
