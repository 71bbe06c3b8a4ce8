#pragma once

#include "engine/layout/Placement.h"
#include "game/app/BaseView.h"
#include "game/app/widgets/TeamInFormation.h"

#include <string>
#include <vector>

struct UserFootballer;

namespace zuqiu {

class Qiuchang;

// Asks whether to begin, before the match that the tutorial leads to. Its layout is
// "Prefabs/tutorial/tutorial_foreign_confirm".
class StartQuestion : public Component {
public:
	Handlers<> _tostartGame;
};

// The line-ups before the kick-off, the user's on the left, and what the match is about. Meanwhile the match is built.
// Then the screen closes itself, after some time to read or at a tap.
class GameReadyView : public BaseView, public engine::FollowsScreen {
public:
	Ref<Qiuchang> qiuchang; // set by whoever opens the screen

	bool canShowScrollMessage() const override { return false; }
	void initGameReadyView();
	void followScreen() override;

	// Where the players of a formation stand: the goalkeeper above, the lines below him.
	static std::vector<Vec3> loadFormationPosition(const std::string& formation);

protected:
	void onStart() override;
	void onUpdate() override {} // stays until the match is ready, whatever key is pressed

private:
	void showStakes();
	Routine showMyTeam();
	Routine showOpponents();
	static SimpleQiuyuanCell& addCell(TeamInFormation& team);
	static void addOwned(TeamInFormation& team, UserFootballer& footballer, FootballerHead::Shirt shirt);
	void showTeamFinished();
	Routine close();
	void goOn() { isRead = true; }

	bool leftLoaded = false, rightLoaded = false;
	bool isRead = false;

	Ref<Node> teams; // hidden until the guide has been answered
	Ref<TeamInFormation> leftQiuDui, rightQiudui;
	Ref<Label> leftNameLabel, rightNameLabel;
	Ref<Sprite> leftIconBgSprite, rightIconBgSprite, leftIconSprite, rightIconSprite;
	Ref<Label> leftPointLabel, rightPointLabel; // the teams' strength
	Ref<Label> stakesLabel;
	Ref<Node> stakesRow;
	Ref<Node> content; // where the guide first asks whether to begin

	BIND(GameReadyView, teams, leftQiuDui, rightQiudui, leftNameLabel, rightNameLabel, leftIconBgSprite,
		rightIconBgSprite, leftIconSprite, rightIconSprite, leftPointLabel, rightPointLabel, stakesLabel, stakesRow,
		content)
	HANDLERS(GameReadyView, goOn)
};

} // namespace zuqiu
