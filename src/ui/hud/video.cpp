/*
 * Runs the video mode: a button that starts and stops recording, a timer, and the filming of the
 * world into files. Init makes the one Video page that the static methods work on. Update_ first
 * deals with recorders that have come to an end, then advances the time and films. Stopping merely
 * ends a Recorder; it stays in the list until it is no longer running, and then the player is told
 * of the result.
 */
#include <list>

#include "audio/sound_manager.h"
#include "core/global.h"
#include "core/manager.h"
#include "core/screen.h"
#include "core/screen_fit.h"
#include "engine/outside.h"
#include "engine/recorder.h"
#include "progress/hints/hint.h"
#include "progress/task.h"
#include "ui/building/keepsake.h"
#include "ui/hud/gameplay_parts.h"
#include "ui/hud/hud.h"
#include "ui/kit/note.h"
#include "ui/kit/wording.h"
#include "ui/manager.h"

namespace {

using Self = UI__Gameplay__Video;

constexpr int pixels = 4;  // of the video, to a unit of the screen

struct Video : MyBehaviour {
    bool mode = false;
    Sprite button;
    Label timer;
    std::list<Recorder> recorders;  // those that were stopped stay until their files are whole
    // Points into recorders; a list keeps the address valid while others are added or removed.
    // Null while nothing is being recorded.
    Recorder* recording = nullptr;
    double seconds = 0;
    int pictures = 0;
    long filmed = -1;  // the frame of the last one

    void Record__Start();
    void Record__End();
    void Film();
    void Refresh() const;
    void Timer__Refresh() const;
    bool Try_Tell(Recorder&);
};

void Fail() { UI__Note::_Start(wording(text_Row.photo.record_Fail), 2 * UI__Note::_time.standard); }

void Video::Record__Start() {
    if (confined()) return;
    const std::string path = Keepsake::Path(User_Folder::videos, ".mp4");
    if (path.empty()) return Fail();
    Recorder& started = recorders.emplace_back(path, pixels * units().width, pixels * units().height);
    // No message here: the failed recorder stays in the list, and the next Update_ reports and
    // removes it through Try_Tell.
    if (started.state() == Recorder::failed) return;
    recording = &started;
    seconds = 0;
    pictures = 0;
    Refresh();
    Film();
    if (UI__Gameplay__Storage::enable) UI__Gameplay__Storage::Enable(false);
}

void Video::Record__End() {
    if (!recording) return;
    std::exchange(recording, nullptr)->end();
    Refresh();
}

void Video::Film() {
    // The number of pictures the video should hold by now. At a rate of 30, 0.25 seconds make 8;
    // if 6 are there, the new picture is added with a count of 2, so a slow game does not shorten
    // the video.
    const int due = static_cast<int>(seconds * Recorder::rate) + 1;
    // Takes at most one photo in a frame, even when Record__Start and Update_ both get here in the
    // same one.
    if (due == pictures || std::exchange(filmed, frame_count()) == frame_count()) return;
    Hints::Filmed(false);
    recording->add(photo(Layer::world, recording->width, recording->height), due - pictures);
    Hints::Filmed(true);
    Timer__Refresh();
    pictures = due;
}

void Video::Refresh() const {
    button.name(recording ? "UI_Gameplay_Video_Record_Stop" : "UI_Gameplay_Video_Record_Record");
    timer.obj.active(recording);
}

void Video::Timer__Refresh() const {
    // 65 seconds read "1:05" and 3725 read "1:02:05"; the hour is left out while it is zero.
    const int whole = static_cast<int>(seconds), hour = whole / 3600, minute = whole / 60 % 60, second = whole % 60;
    const auto two = [](int part) { return (part < 10 ? ":0" : ":") + std::to_string(part); };
    timer.text((hour ? std::to_string(hour) + two(minute) : std::to_string(minute)) + two(second));
}

// The player hears how it went, once it is over.
bool Video::Try_Tell(Recorder& recorder) {
    const Recorder::State state = recorder.state();
    if (state == Recorder::running) return false;
    // A recorder may stop without the button. The pointer has to be cleared before the true
    // returned below lets remove_if destroy its target.
    if (&recorder == recording) Record__End();
    if (state == Recorder::failed) {
        Fail();
        return true;
    }
    _Task::Kept(_Task::replay);
    Keepsake::Tell(recorder.path);
    return true;
}

void Mode(bool On) {
    live<Video>->Record__End();
    live<Video>->mode = On;
    UI__Gameplay__Storage::Refresh();
}

}  // namespace

void Self::Init() {
    auto& video = page<Video>(UI__Gameplay::main_Root, {.y = 26, .hidden = true});
    UI__Gameplay::video_Button_Root = video.obj;
    collider(video.obj, {25, 25}, {0, -3});
    video.button = sprite(video.obj, "", {.depth = HUD::depth.button, .alpha = UI__Manager::button_Alpha.on});
    video.timer = HUD::Read_Out(video.obj, -11.5f);
    // The button was made without a picture; this gives it one and hides the timer.
    video.Refresh();
    Button__Strong_Hand();
}

void Self::Update_() {
    Video& video = *live<Video>;
    video.recorders.remove_if([&](Recorder& recorder) { return video.Try_Tell(recorder); });
    if (!video.recording) return;
    video.seconds += frame_time();
    video.Film();
}

bool Self::Term__Mode() { return live<Video> && live<Video>->mode; }
void Self::Button__On() { Mode(true); }
void Self::Button__Off() { Mode(false); }

void Self::Check__Record__Close() {
    if (Term__Mode()) Button__Off();
}

void Self::Button__Strong_Hand() {
    const float hand = Global.setting.player.strong_Hand ? 1 : -1;
    // With a half width of 100 the button stands at 85 or -85. Its area, 25 wide and moved 2.5
    // outwards, then ends exactly at the screen's edge.
    Setters::PosSetX(live<Video>.obj, (_Screen._anchor.width_Half - 15) * hand);
    Collider{live<Video>.obj}.center({2.5f * hand, -3});
}

bool Self::Term__Recording() { return live<Video> && live<Video>->recording; }

void Self::Record__Input() {
    mag->sound->Tap();
    if (Term__Recording()) live<Video>->Record__End();
    else live<Video>->Record__Start();
}
