#pragma once

#include "game/app/BaseView.h"
#include "game/app/widgets/CardPortrait.h"
#include "game/app/widgets/PaginationGrid.h"
#include "game/data/squad/UserSpall.h"

#include "engine/skeleton/Figure.h"

#include <cstdint>
#include <vector>

// Assembles footballers from their fragments. Common fragments can replace some that are missing.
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
	const UserSpall* current() const; // null if there are no fragments
	void initModel();
	void showEmpty();

	Routine clickSynthetize();
	void _playSynthetizeAnimation();
	void _synthetizeAnimationEnd();
	Routine offerFirst();
	void gotoExchangeSpall();
	void showFootballerInfo();

	std::vector<UserSpall> spalls;
	std::int64_t currentId = 0; // the card whose fragments are chosen
	std::int64_t madeId = 0;    // the one that was made last
	Ref<PaginationGrid> table;
	Ref<Node> emptyLabel;
	Ref<CardPortrait> portrait;
	Ref<Node> searchButton; // says that a tap shows more about him
	Ref<Node> emptyCard;    // in place of the portrait
	Ref<FootballerHead> spallHead;
	Ref<Label> spallCount;       // owned, out of those that make him
	Ref<Label> commonSpallCount; // the same for common fragments
	Ref<Node> synthetizeButton;
	Ref<Node> missingLabel; // in place of the button
	Ref<engine::Figure> sythetizeAnimation;
};
