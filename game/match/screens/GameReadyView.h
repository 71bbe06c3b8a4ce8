#pragma once

#include "game/app/BaseView.h"
#include "game/app/widgets/EvolveStars.h"
#include "game/app/widgets/FootballerHead.h"

#include <cstdint>
#include <string>
#include <vector>

struct UserFootballer;

namespace zuqiu {

class Qiuchang;

// A player on the line-up's small pitch.
class SimpleQiuyuanCell : public Component {
public:
	float room = 124; // for his name, beside his neighbours: a wider one gets narrow letters

	void show(const std::string& name, std::int64_t cardId, const std::string& quality, int awakenings, int most,
		FootballerHead::Shirt shirt = FootballerHead::Shirt::Own);

private:
	Ref<FootballerHead> head;
	Ref<EvolveStars> stars;
	Ref<Label> nameLabel;

	BIND(SimpleQiuyuanCell, head, stars, nameLabel)
};

// Asks whether to begin, before the match to which the tutorial leads. Its layout is "Prefabs/tutorial/tutorial_foreign_confirm".
class StartQuestion : public Component {
public:
	Handlers<> _tostartGame;
};

// The line-ups before the kick-off, the user's on the left. Meanwhile the match is built; then there is time to read them,
// unless the player taps, and the screen closes itself.
class GameReadyView : public BaseView {
public:
	Ref<Qiuchang> qiuchang; // set by whoever opens the screen

	bool canShowScrollMessage() const override { return false; }
	void initGameReadyView();

	// Where the players of a formation stand: the goalkeeper above, the lines below him.
	static std::vector<Vec3> loadFormationPosition(const std::string& formation);

protected:
	void onStart() override;
	void onUpdate() override {} // stays until the match is ready, whatever key is pressed

private:
	Routine showMyTeam();
	Routine showOpponents();
	SimpleQiuyuanCell& addCell(Node& team, const std::vector<Vec3>& places, std::size_t index) const;
	void showOwned(SimpleQiuyuanCell& cell, UserFootballer& footballer, FootballerHead::Shirt shirt) const;
	void showTeamFinished();
	Routine close();
	void goOn() { isRead = true; }

	bool leftLoaded = false, rightLoaded = false;
	bool isRead = false;

	Ref<Node> leftQiuDui, rightQiudui; // hold the players
	Ref<Label> leftNameLabel, rightNameLabel;
	Ref<Sprite> leftIconBgSprite, rightIconBgSprite, leftIconSprite, rightIconSprite;
	Ref<Label> leftPointLabel, rightPointLabel; // the teams' strength
	Ref<Node> content;                          // for the guide who asks first whether to begin

	BIND(GameReadyView, leftQiuDui, rightQiudui, leftNameLabel, rightNameLabel, leftIconBgSprite, rightIconBgSprite,
		leftIconSprite, rightIconSprite, leftPointLabel, rightPointLabel, content)
	HANDLERS(GameReadyView, goOn)
};

} // namespace zuqiu
