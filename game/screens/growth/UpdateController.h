#pragma once

#include "game/app/BaseView.h"
#include "game/app/widgets/FootballerTitle.h"
#include "game/app/widgets/PaginationGrid.h"
#include "game/data/rules/FootballerGrowth.h"
#include "game/screens/growth/ExpCardPrefab.h"
#include "game/screens/growth/UpdateCardAttribute.h"

#include "engine/skeleton/Figure.h"

#include <cstdint>
#include <optional>
#include <vector>

// Raises a footballer's level by feeding other cards to him. It opens on SceneParameters::UPDATE_FOOTBALLER_ID; with 0
// the player chooses whom to raise.
class UpdateController : public BaseView {
public:
	void initView(); // reads footballer and cards anew; nothing is chosen then
	void refreshAfterReload() override { initView(); }

protected:
	void onStart() override;

private:
	BIND(UpdateController, table, peilianButton, peilianTip, checkObject, kapaiSprite, kapaiBgSprite, emptyObject,
		emptyMessage, footballerTitle, skeletonAnimation)
	HANDLERS(UpdateController, toSelectUpdateCard, clickDouzhiUpdate, peilian, onCheckBoxValueChange)

	Node* createCell(int index);
	void refreshCell(int index, Node& cell);
	void redrawCells();
	void changeUpdateFootballer();

	// The chosen cards and what they bring; none while nothing is chosen.
	std::int64_t calculateEatenExps() const;
	std::optional<FootballerGrowth> levelUpByCards() const;
	bool isAtTeamLimit() const;
	bool checkMaxLevel() const; // no further card would count
	bool mayChooseMore();       // tells the player why not
	void showLevelLimit();
	void refreshLevelup();

	void expCardClickHandle(ExpCardPrefab& cell) { choose(*cell.userFootballer); }
	void choose(UserFootballer4Update& card);
	void toggle(UserFootballer4Update& card);
	void expOverConfirm() { cardForCancel = nullptr; }
	void expOverCancel();
	void onCheckBoxValueChange();
	void chooseMany();

	void peilian();
	Routine toUpdate();
	void toSelectUpdateCard();
	void clickDouzhiUpdate();

	std::optional<UserFootballerWithCard> updateUserFootballerWithCard; // who is raised
	std::vector<UserFootballer4Update> footballers;                     // that can be fed to him
	UserFootballer4Update* cardForCancel = nullptr; // the last one, while the player is asked about it

	Ref<PaginationGrid> table;
	Ref<Button> peilianButton;
	Ref<UpdateCardAttribute> peilianTip;
	Ref<Node> checkObject; // the tick: white, green and blue cards are chosen
	Ref<Sprite> kapaiSprite;
	Ref<Sprite> kapaiBgSprite;
	Ref<Node> emptyObject;  // nobody is chosen
	Ref<Node> emptyMessage; // there are no cards to feed
	Ref<FootballerTitle> footballerTitle;
	Ref<engine::Figure> skeletonAnimation;
};
