#pragma once

#include "engine/graphics/Camera.h"
#include "engine/layout/Binding.h"
#include "engine/skeleton/Figure.h"
#include "engine/widgets/Arrange.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/Sprite.h"
#include "game/match/MatchObject.h"

#include <cstdint>
#include <memory>
#include <string>
#include <vector>

struct FootballerSkillView;
struct User;
struct UserFootballer4Yuanfen;

namespace zuqiu {

class DanderView;
class Qiu;
class Qiudui;
class Qiumen;
class QiuchangView;
class Qiuyuan;
class Shoumenyuan;
class SkillButton;
class SkillRobot;
class VHSmoothFollow;
class YuanfenMsg;
class Yundongyuan;
class Zhenrong;

// The match: builds both teams, runs the frame's common steps, the clock, restarts, goals and the end.
class Qiuchang : public MatchObject {
public:
	static constexpr int GROUP_LEFT = 0;
	static constexpr int GROUP_RIGHT = 1;
	static constexpr int GAME_STATUS_INIT = 0;
	static constexpr int GAME_STATUS_FIRST_HALF = 1;
	static constexpr int GAME_STATUS_SECOND_HALF = 2;
	static constexpr int GAME_STATUS_OVER = 3;
	static constexpr const char* FLAG_SKIP_PRE = "qiuchangSkip_";
	static constexpr const char* FLAG_TUOGUAN_PRE = "qiuchangTuoguan_";
	static constexpr const char* FLAG_TUOGUAN_ON = "qiuchangTuoguanOn";
	static constexpr const char* SEPERATE = "_";

	Qiuchang();
	~Qiuchang() override;

	// The screen around the pitch.
	Ref<QiuchangView> qiuchangView;
	Ref<engine::Camera> worldCamera;
	Ref<engine::Node> screen; // the pictures of players, ball and goals stand below it
	Ref<engine::Node> saichangView;
	Ref<engine::Label> myScoreLabel, opponentScoreLabel, timeLabel, myNameLabel, opponentNameLabel;
	Ref<engine::Sprite> myIconBgSprite, opponentIconBgSprite, myIconSprite, opponentIconSprite;
	Ref<DanderView> danderView;
	Ref<engine::Button> shemenButton;
	Ref<engine::Sprite> zhedang; // the shade behind a skill
	Ref<engine::Grid> skillButtons;
	std::vector<Ref<SkillButton>> skillBtns;
	Ref<SkillRobot> skillRobot;
	Ref<engine::Button> skipButton;
	Ref<engine::Figure> goalSkeletonAnimation, jueShaSkeletonAnimation;
	Ref<engine::Button> abandonButton;
	Ref<engine::Sprite> halfSprite;
	Ref<engine::Grid> leftYuanfenGrid, rightYuanfenGrid;
	Ref<YuanfenMsg> yuanfenMsg;
	Ref<engine::Node> skipTip, tuoguanTip;
	Ref<engine::Sprite> tuoguanSprite;

	Ref<Qiumen> leftQiumen, rightQiumen;
	Ref<Qiudui> leftQiudui, rightQiudui; // change places at half-time
	Ref<Qiu> qiu;
	Ref<Qiudui> kongzhiQiudui;                     // the user's
	bool stop = true;                              // play is halted: no clock, no decisions, no ball rules
	bool wait = false;                             // a restart is being set up: the clock runs
	bool kaichang = false;                         // kicked off: only then does the clock run
	std::vector<Qiuyuan*> lastFocus, focusQiuyuan; // whose energy bars were, and will be, shown
	bool tuoguan = false;                          // auto-play
	float gameTime = 78;
	float timeScale = 69.230774f; // match seconds in one real second
	double time = 0;
	int gameStatus = GAME_STATUS_INIT;
	std::unique_ptr<User> currentUser;
	std::string lastFinishType;
	int myScore = 0, opponentScore = 0;

	void initQiuchang();
	engine::Routine initDataAndView();
	void gameReady();
	// The skill at the level that this team may use; none where there is no such skill.
	std::unique_ptr<FootballerSkillView> generateSkill(
		std::int64_t skillId, std::int64_t skillLevel, const Qiudui& qiudui);
	std::vector<UserFootballer4Yuanfen> loadYuanfenFootballers(std::int64_t yuanfenStoneId);
	bool isInTutorial() const;
	double getPassSeconds() const { return time; }
	void addFocus(Qiuyuan* qiuyuan);
	Qiudui& myQiudui() const; // the user's
	Qiudui& opponentQiudui() const;

	// The user's commands.
	void shemen();
	void jiasu(bool isJiasu);
	void pressJiasu() { jiasu(true); }
	void releaseJiasu() { jiasu(false); }
	void clickTuoguan();
	void skip();
	void abandon();

	// Skill slots.
	void addSkill(const FootballerSkillView* skill);
	void removeSkill(int index);
	bool removeAllSkill();
	void addRobotSkill(const FootballerSkillView* skill);
	void removeRobotSkill(int index);
	bool removeAllRobotSkill();

	// What ball and goalkeepers report.
	void jiewaiQiu();
	void jiaoQiu();
	void shoumenyuanQiu();
	void reset();
	void goon();
	void goal();

	void gameOver(const std::string& finishType);
	void toFinishMatch();
	void replay();
	void destoryQiuchang();
	void clearQiuchang();

protected:
	void onStart() override;
	void onUpdate() override;

private:
	struct Build; // how a match is put together

	engine::Routine readyToStart();
	engine::Routine halfTime();
	engine::Routine restartAfterGoal();
	void readySecondHalf();
	void startSecondHalf();
	void countDown();
	void checkCanSkip();
	bool checkIsJueSha() const;
	void checkShemen();
	void calculateDist();
	void checkFangshou();
	void checkZuiQiu();
	void checkFocus();
	void focus();
	void hanhua();
	void keyOper();
	void refreshTuoguanState();
	void toAbandon();
	void goalShown(engine::Figure& banner, int track);
	void clearQiuchangCache();

	double zhengQiuTime = 0; // of the present duel in the air
	double hanhuaTime = 0;

	BOUND(Qiuchang)
};

} // namespace zuqiu
