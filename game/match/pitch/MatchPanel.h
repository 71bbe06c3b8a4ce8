#pragma once

#include "engine/layout/Binding.h"
#include "engine/skeleton/Figure.h"
#include "engine/widgets/Arrange.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/Sprite.h"
#include "game/match/bond/YuanfenMsg.h"
#include "game/match/screens/DanderView.h"

#include <string>

namespace zuqiu {

class Qiuchang;
class Qiudui;
struct MatchInput;

// What the screen shows around the pitch: scores, clock, buttons, banners. A match that nobody watches has none.
class MatchPanel : public engine::Component {
public:
	engine::Ref<Qiuchang> qiuchang;

	void prepare(const MatchInput& input); // hides everything that a match shows only later
	void showTeams(const MatchInput& input);
	void hideBanners();
	void clear(); // removes what the match has put on it
	void showScore(int myScore, int opponentScore);
	void showTime(const std::string& time);
	void setShemenEnabled(bool enabled);
	void setLeavable(bool leavable); // by "Skip" and "Give up"
	// The rim of the shot button: gold when a shot is promising, white from the tap until the shot.
	void showShemen(bool isPromising, bool isOrdered);
	void showNuqi(const Qiudui& qiudui);
	void showSkip(bool shown);
	void showTuoguan(bool on);
	// "rest" or "second_half", with a whistle; an empty name takes the banner away.
	void showHalf(const std::string& sprite);
	// `shown` runs once the banner has played through.
	void showGoal(bool isMine, bool isJueSha, const engine::Handler<>& shown);

	engine::Ref<engine::Node> saichangView; // everything that is shown from the line-ups to the end
	engine::Ref<engine::Node> scoreboard;
	engine::Ref<engine::Label> myScoreLabel, opponentScoreLabel, timeLabel, myNameLabel, opponentNameLabel;
	engine::Ref<engine::Sprite> myIconBgSprite, opponentIconBgSprite, myIconSprite, opponentIconSprite;
	engine::Ref<engine::Button> shemenButton, skipButton, abandonButton;
	engine::Ref<engine::Sprite> tuoguanSprite;
	engine::Ref<engine::Node> skipTip, tuoguanTip; // beside the buttons until they have been pressed once
	engine::Ref<engine::Sprite> zhedang;           // the shade behind a skill
	engine::Ref<engine::Grid> skillButtons;
	engine::Ref<engine::Grid> leftYuanfenGrid, rightYuanfenGrid; // badges of the bonds, the user's on the left
	engine::Ref<YuanfenMsg> yuanfenMsg;
	engine::Ref<DanderView> danderView; // the rage of the user's team

private:
	void shemen();
	void pressJiasu();
	void releaseJiasu();
	void clickTuoguan();
	void skip();
	void abandon();
	void bannerEnded(engine::Figure& banner, int track);

	engine::Ref<engine::Sprite> shemenRim;
	engine::Ref<engine::Sprite> halfSprite;
	engine::Ref<engine::Figure> goalSkeletonAnimation, jueShaSkeletonAnimation; // a goal; a late winner
	engine::Handler<> bannerShown;

	BOUND(MatchPanel)
};

} // namespace zuqiu
