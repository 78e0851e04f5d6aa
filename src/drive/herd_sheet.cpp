// sheet herd ANIMAL FILE.png: every frame of pig, sheep, horse, cow, deer or alpaca; "." is all six.
// Further words: coat:N; coats: every coat, in place of every frame; pose:NAME,NAME…; ridden: with the player on its
// back; eyes:N; tail:N; scale:N pixels a unit.
#include "character/figure/composer.h"
#include "character/poses/ids.h"
#include "core/manager.h"
#include "drive/sheet_page.h"
#include "drive/sheets.h"
#include "engine/letter_case.h"
#include "objects/herd/look.h"
#include "player/manager.h"

namespace {

using herd::Animal;
using enum herd::Pose;

// Indexed by the pose's number, so the order must be that of herd::Pose.
constexpr const char* pose_words[herd::poses] = {
    "idle",       "idle_Front", "look",       "look_Front", "eat_Ready",   "eat",        "eat_Rest", "walk",
    "walk_Front", "run",        "run_Front",  "jump_Up",    "jump_Middle", "jump_Down",  "carried",  "swim",
    "swim_Front", "dive",       "trot",       "trot_Front", "paw",         "rear_Start", "rear",     "rear_End",
    "itch_Ready", "itch",       "lick_Ready", "lick",       "bound"};

// Leans on the order of the poses: from itch_Ready on they are the deer's, as is look_Front; from
// trot to rear_End they are the horse's; the rest belong to every animal.
bool shows(Animal animal, herd::Pose shown) {
    if (shown >= itch_Ready || shown == look_Front) return animal == Animal::deer;
    return shown < trot || animal == Animal::horse;
}

// The rider's pose on it; -1 if it is never ridden so.
int astride(Animal animal, herd::Pose shown, int frame) {
    // Horse, cow and deer share one set of riding poses; pig, sheep and alpaca share the other.
    const bool high = animal == Animal::horse || animal == Animal::cow || animal == Animal::deer;
    const auto& seat = high ? pose.animal._2 : pose.animal._1;
    const auto& way = herd::turned(shown) ? seat.standard : seat.side;
    // Frames count from 1, the tables from 0.
    if (shown == run || shown == run_Front) return way.run[frame - 1];
    if (shown >= jump_Up && shown <= jump_Down)
        return first_of(seat.jump) + static_cast<int>(shown) - static_cast<int>(jump_Up);
    // Rearing up plays the images forwards from 0, the pose itself holds image 3, and coming down
    // runs backwards: frames 1, 2 and 3 give images 2, 1 and 0.
    if (shown >= rear_Start && shown <= rear_End)
        return pose.horse.roar[shown == rear ? 3 : shown == rear_End ? 3 - frame : frame - 1];
    // Nobody rides it while it eats, is carried or dives, nor in the deer's last poses. What is
    // left, such as walking or swimming, takes the idle seat.
    const bool free = (shown >= eat_Ready && shown <= eat_Rest) || shown == carried || shown == dive;
    return free || shown >= itch_Ready ? -1 : way.idle;
}

}  // namespace

void herd_sheet(const Words& words) {
    // The first word that fits wins. A bare word has no colon: npos + 1 is 0, so the whole word
    // comes back, and `ridden` counts as set because it is not empty. `coat` does not catch
    // `coats`, as a colon must follow the key.
    const auto option = [&](const std::string& key, const char* otherwise = "") -> std::string {
        for (const std::string& word : std::span(words).subspan(4))
            if (word == key || word.starts_with(key + ':')) return word.substr(word.find(':') + 1);
        return otherwise;
    };
    const bool ridden = !option("ridden").empty(), every_Coat = !option("coats").empty();
    // Empty means every pose; with `coats` alone, one standing picture for each coat is enough.
    const std::string asked = option("pose", every_Coat ? "idle" : "");
    const herd::Eyes eyes{std::clamp(whole_of(option("eyes", "0")), 0, 2)};
    const int tail = std::clamp(whole_of(option("tail", "0")), 0, herd::tail_Frames - 1);
    const auto wanted = split(asked, ",");

    Sheet_Page page(words[3], std::clamp(whole_of(option("scale", "4")), 1, 24));
    sprite(page.stage, "UI_White", {.y = -10, .width = 2000, .height = 20, .depth = -1, .color = rgb(0x9CCB45)});
    const Obj seat = object(page.stage, {.hidden = !ridden});
    Player__Image rider = Image_Body(seat);
    const auto depths = Figure_Depths::World(Character__State._depth.standard, 1);

    const auto add = [&](herd::Image& image, herd::Pose shown, int frame, const std::string& caption) {
        if (ridden) {
            const int img = astride(image.animal, shown, frame);
            // A pose that cannot be ridden gets no picture at all on a ridden sheet.
            if (img < 0) return;
            // The rider's state is one of the horse's whatever the animal; the pose itself comes
            // from .Img.
            const int state = herd::turned(shown) ? first_of(_id.horse.standard.hold) : first_of(_id.horse.side.hold);
            Character__Sprite::_Set(rider, mag->player->dressing_Id, state, depths,
                                    {.Img = img, .Dressing_Change = true});
            seat.at(herd::saddle(image.animal, shown, frame) + Vec2{0, herd::rider_Lift});
        }
        image.Show({.pose = shown, .frame = frame, .eyes = eyes, .tail = tail, .rider = ridden ? depths.own : nullptr});
        // With a rider the picture is 5 units taller and its middle 2.5 higher, so the lower edge
        // stays at -1.5: 16.5 - 18 and 14 - 15.5.
        page.add(caption, {41, ridden ? 36.f : 31.f}, {0.5f, ridden ? 16.5f : 14});
    };

    for (int kind = 0; kind < herd::animals; ++kind) {
        if (words[2] != "." && case_folded(words[2]) != case_folded(herd::names[kind])) continue;
        const Animal animal{kind};
        for (int coat = 0; coat < herd::coats[kind]; ++coat) {
            // A coat past the last wraps around: coat:7 of an animal with five coats shows coat 2.
            if (!every_Coat && coat != whole_of(option("coat", "0")) % herd::coats[kind]) continue;
            auto image = herd::Image::Build(page.stage, animal, coat);
            for (int at = 0; at < herd::poses; ++at) {
                const herd::Pose shown{at};
                if (!shows(animal, shown) || (!asked.empty() && !std::ranges::count(wanted, pose_words[at]))) continue;
                // For `coats` the first frame stands for the whole pose, and the caption counts
                // coats instead of frames.
                for (int frame = 1; frame <= (every_Coat ? 1 : herd::cycle(animal, shown).frames); ++frame)
                    add(image, shown, frame, pose_words[at] + (' ' + std::to_string(every_Coat ? coat : frame)));
            }
            // All animals stand at the same place on one stage, so each must go before the next is
            // built.
            image.obj.destroy();
        }
    }
    page.finish();
}
