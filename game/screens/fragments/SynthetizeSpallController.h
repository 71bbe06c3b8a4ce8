#pragma once

#include "game/app/BaseView.h"
#include "game/app/widgets/CardPortrait.h"
#include "game/app/widgets/PaginationGrid.h"
#include "game/data/squad/UserSpall.h"

#include "engine/skeleton/Figure.h"

#include <cstdint>
#include <vector>

// Assembles footballers from their fragments. Common fragments take the place of some that are missing.
class SynthetizeSpallController : public BaseView {
public:
	void refreshAfterReload() override;

protected:
	void onStart() override;

private:
	BIND(SynthetizeSpallController, table, emptyLabel, portrait, searchButton, emptyCard, spallHead, spallCount,
		commonSpallCount, synthetizeButton, missingLabel, sythetizeAnimation)
	HANDLERS(SynthetizeSpallController, clickSynthetize, gotoExchangeSpall, showFootballerInfo)

	void refreshTable();
	void selectHandler(std::int64_t footballerId);
	const UserSpall* current() const; // null where there are no fragments
	void initModel();
	void showEmpty();

	Routine clickSynthetize();
	void _playSynthetizeAnimation();
	void _synthetizeAnimationEnd();
	void gotoExchangeSpall();
	void showFootballerInfo();

	std::vector<UserSpall> spalls;
	std::int64_t currentId = 0; // the card whose fragments are chosen
	Ref<PaginationGrid> table;
	Ref<Node> emptyLabel;
	Ref<CardPortrait> portrait;
	Ref<Node> searchButton; // tells that a tap shows more of him
	Ref<Node> emptyCard;    // in place of the portrait
	Ref<FootballerHead> spallHead;
	Ref<Label> spallCount;       // how many there are of how many that make him
	Ref<Label> commonSpallCount; // the same of common fragments
	Ref<Node> synthetizeButton;
	Ref<Node> missingLabel; // in place of the button
	Ref<engine::Figure> sythetizeAnimation;
};
