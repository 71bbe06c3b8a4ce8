#pragma once

#include "engine/layout/Binding.h"
#include "engine/skeleton/Figure.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/Sprite.h"
#include "game/match/pitch/Pitch.h"

#include <deque>
#include <memory>
#include <string>
#include <vector>

class PiantouView;

namespace zuqiu {

class Script;
class TJieshuo;
class TQiu;
class TQiuyuan;
class TShemendian;

// The great match of the opening story. Nothing in it is left to chance: players and ball move along keyframes, and the
// script says what happens on the way and when it is the user's turn.
class TQiuchang : public engine::Component {
public:
	static constexpr int striker = 9; // the user's

	TQiuchang();
	~TQiuchang() override;

	Ref<Pitch> pitch;
	Ref<engine::Node> saichangView; // scores, clock and controls; hidden until the kick-off
	Ref<engine::Node> readyView;    // what is shown before it
	Ref<engine::Label> myScoreLabel, opponentScoreLabel, timeLabel, myNameLabel, opponentNameLabel;
	Ref<engine::Sprite> myIconBgSprite, myIconSprite, opponentIconBgSprite, opponentIconSprite;
	Ref<engine::Node> jiasuButton;      // the sprint
	Ref<engine::Button> shemenButton;   // the shot
	Ref<engine::Figure> skillAnimation; // the skill that the user may release
	Ref<engine::Label> skillName, skillLevel;
	Ref<engine::Figure> goalSkeletonAnimation; // the banner after a goal
	Ref<TShemendian> shemendian;
	Ref<engine::Sprite> zhedang;    // darkens everything but the ball and the raised players
	Ref<engine::Node> colliderView; // blocks touches on the controls
	Ref<engine::Node> tipContainer; // holds commentary and finger
	Ref<engine::Sprite> blackPanel; // the darkness in which the match ends
	Ref<PiantouView> piantouView;

	Ref<TQiu> qiu;
	std::vector<Ref<TQiuyuan>> qiuyuan; // 22, the user's team first, each led by its goalkeeper
	int stepIndex = 0;                  // of the script
	bool stop = false;                  // keyframes and clock stand still
	double time = 0;                    // seconds played
	float nextTime = 0;                 // when the current keyframe is reached; 0 for none
	std::vector<Vec3> nextPs;           // where everybody is by then, the ball last

	// Puts the match together.
	void initQiumen();
	void initQiu();
	void initQiuyuan();
	void initSkill(const std::string& skinName); // prepares an icon of the skill panel

	// Moves everybody towards the current keyframe for one frame. True once it is reached; the next is current then.
	bool doMove();
	void nextStepData();
	void placeAll(); // puts everybody where the current keyframe has them

	// Shows what a commentator says, the first or the second (`mmNumber` 1). It stays until it is hidden; `closed` runs
	// after `showTime` seconds, unless it has gone by then.
	void showJieshuo(const std::string& msg, float showTime, int mmNumber, const engine::Handler<>& closed);
	void hideJieshuo();
	void showFinger(bool showBig, engine::Node& control, const Vec3& offset); // stays there in any shape of the window
	void hideFinger();

protected:
	void onStart() override;
	void onUpdate() override;
	void onDestroy() override;

private:
	struct Keyframe {
		float time = 0;
		std::vector<Vec3> places;
	};
	static Keyframe readKeyframe(const std::string& line);
	void showTeams();
	void showClock();
	void placeFinger();

	// The user's controls. Each does nothing unless the script waits for it.
	void answerKeys();
	void onPressJiasu();
	void onReleaseJiasu();
	void onClickShemen();
	void onClickSkill();
	void clickSkip();

	std::unique_ptr<Script> script;
	std::deque<Keyframe> steps; // still to come
	Ref<TJieshuo> currentJieshuo;
	Ref<engine::Node> currentFinger, pointedControl;
	Vec3 fingerOffset; // from the middle of the control

	BOUND(TQiuchang)
};

} // namespace zuqiu
