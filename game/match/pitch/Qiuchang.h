#pragma once

#include "game/match/pitch/Halt.h"
#include "game/match/pitch/MatchInput.h"
#include "game/match/pitch/Pitch.h"

#include <cstdint>
#include <memory>
#include <string>
#include <vector>

struct FootballerSkillView;

namespace zuqiu {

class MatchFinish;
class MatchPanel;
class Qiu;
class Qiudui;
class QiuchangView;
class Qiuyuan;
class SkillButton;
class SkillRobot;
class Yundongyuan;
class Zhenrong;
enum class MainType : std::uint8_t;

// The match: builds both teams, runs the frame's common steps, the clock, restarts, goals and the end.
class Qiuchang : public Pitch {
public:
	static constexpr int GAME_STATUS_INIT = 0;
	static constexpr int GAME_STATUS_FIRST_HALF = 1;
	static constexpr int GAME_STATUS_SECOND_HALF = 2;
	static constexpr int GAME_STATUS_OVER = 3;
	static constexpr const char* FLAG_SKIP_PRE = "qiuchangSkip_"; // with the user's id: they have skipped a match
	static constexpr const char* FLAG_TUOGUAN_PRE = "qiuchangTuoguan_";
	static constexpr const char* FLAG_TUOGUAN_ON = "qiuchangTuoguanOn";
	static constexpr const char* SEPERATE = "_"; // between the values that a result is signed with

	Qiuchang();
	~Qiuchang() override;

	// The screen that shows the match. A match that nobody watches has none of this: its creator fills in `input`, runs
	// initDataAndView() and then gameReady().
	Ref<QiuchangView> qiuchangView;
	Ref<MatchPanel> panel;
	Ref<MatchFinish> finish; // reports the result

	MatchInput input;
	Ref<Qiudui> leftQiudui, rightQiudui; // change places at half-time
	Ref<Qiudui> kongzhiQiudui;           // the user's
	Ref<Qiu> qiu;
	std::vector<Ref<SkillButton>> skillBtns; // the user's
	Ref<SkillRobot> skillRobot;              // releases the opponent's skills

	Halt stop;                                     // play is halted: no clock, no decisions, no ball rules
	bool wait = false;                             // a restart is being set up: the clock runs
	bool kaichang = false;                         // the ball was kicked off: only then does the clock run
	std::vector<Qiuyuan*> lastFocus, focusQiuyuan; // whose energy bars were, and will be, shown
	bool tuoguan = false;                          // auto-play; remembered for all accounts on this device
	float gameTime = 78;
	float timeScale = 69.230774f; // match seconds in one real second
	double time = 0;
	int gameStatus = GAME_STATUS_INIT;
	int myScore = 0, opponentScore = 0;
	bool canSkip = false; // the user leads by enough to skip the rest
	std::string lastFinishType;

	// From the line-ups to the kick-off.
	void initQiuchang();               // opens the line-up screen, which runs the next two
	engine::Routine initDataAndView(); // one step per frame
	void gameReady();
	bool isUnderWay() const { return gameStatus == GAME_STATUS_FIRST_HALF || gameStatus == GAME_STATUS_SECOND_HALF; }
	bool isInTutorial() const { return input.isInTutorial; }

	void setZhedang(bool shown); // darkens everything but the player who shouts a skill
	void playSound(const std::string& name, bool loop = false) const;
	void stopSound(const std::string& name) const;

	double getPassSeconds() const { return time; }
	void addFocus(Qiuyuan* qiuyuan);
	Qiudui& qiudui(int group) const { return group == GROUP_LEFT ? *leftQiudui : *rightQiudui; }
	Qiudui& myQiudui() const { return *kongzhiQiudui; }
	Qiudui& opponentQiudui() const;
	// The skill at the level that this team may use; null if there is no such skill.
	std::unique_ptr<FootballerSkillView> generateSkill(
		std::int64_t skillId, std::int64_t skillLevel, const Qiudui& qiudui) const;

	// The user's commands.
	void shemen();
	void jiasu(bool isJiasu);
	void pressJiasu(); // sprints until the button or the key is released
	void releaseJiasu();
	void clickTuoguan();
	void skip();
	void abandon(); // asks first

	// Skill slots.
	void addSkill(const FootballerSkillView* skill);
	void removeSkill(int index);
	bool removeAllSkill();
	void addRobotSkill(const FootballerSkillView* skill);
	void removeRobotSkill(int index);
	bool removeAllRobotSkill();

	// What ball and goalkeepers report.
	void jiewaiQiu();      // a throw-in
	void jiaoQiu();        // a corner
	void shoumenyuanQiu(); // a goal kick
	void reset();          // the goalkeeper holds the ball
	void goon();           // the ball is back in play
	void goal();

	void gameOver(const std::string& finishType);
	void clearQiuchang();

protected:
	void onStart() override;
	void onUpdate() override;
	void onDestroy() override;

private:
	engine::Routine readyToStart();
	engine::Routine halfTime();
	engine::Routine restartAfterGoal();
	void initQiu();
	void initQiudui(const Zhenrong& left, const Zhenrong& right);
	Qiudui& addQiudui(const SideInput& side, const Zhenrong& zhenrong, int group);
	void initQiuyuan(Qiudui& qiudui, const SideInput& side, Zhenrong& zhenrong);
	template <class Player>
	Player& addPlayer(Qiudui& qiudui, const YundongyuanProfile& profile);
	void initSkillSlots();

	void checkShemen();
	void countDown();
	void hanhua();
	void checkCanSkip();
	void checkFangshou();
	void checkZuiQiu();
	void zhengQiu(); // the duel for a ball in the air
	void checkFocus();
	void focus();
	void holdJiasu();
	void askBeforeClosing(bool& asks);
	void keyOper();

	void readySecondHalf();
	void startSecondHalf();
	bool checkIsJueSha() const;
	void goalShown();
	void toAbandon();
	void endQuestion(); // and go on
	void tellBoth(MainType event);

	double zhengQiuTime = 0; // how long the present duel in the air has lasted
	double hanhuaTime = 0;   // since the last shout
	bool isJiasuHeld = false;
	bool isAsking = false;  // whether to give up
	bool isClosing = false; // the window was told to close: the question comes as soon as play goes on
	double toldToClose = 0; // when that was, or when the question appeared, in real time

	BOUND(Qiuchang)
};

} // namespace zuqiu
