#pragma once

#include "game/app/widgets/Price.h"
#include "game/data/squad/FootballerCard.h"
#include "game/screens/recruit/BaseRecruitView.h"
#include "game/screens/recruit/RecruitResultCell.h"

#include <vector>

// The footballers that a draw has brought: large cards to page through and, if there are several, all of them at once
// at the end. More can be recruited from here.
class RecruitResultView : public BaseRecruitView {
public:
	void gotoRecruitResult(const std::vector<std::string>& ids, const std::string& type) override;
	void leaving() override;

protected:
	void onStart() override;

private:
	static constexpr float cellWidth = 1364; // one card a page

	BIND(RecruitResultView, mainView, popView, popTabel, table, pageButtons, confirmLabel, preButton, nextButton,
		morePrimaryRecruitButton, moreMiddleRecruitButton, moreSeniorRecruitButton, confirmButton,
		morePrimaryTenRecruitButton, moreSeniorTenRecruitButton, primaryRecruitPrice, middleRecruitPrice,
		seniorRecruitPrice, seniorTenTimesRecruitPrice, primaryTenTimesRecruitPrice)
	HANDLERS(RecruitResultView, prePage, nextPage, confirmRecruit)

	Routine _initView(bool autoAnimation);
	void showPrices();
	void showMoreRecuriteButton(const std::string& type);
	void generateCell(int index);
	void prePage() { turnTo(currentIndex - 1); }
	void nextPage() { turnTo(currentIndex + 1); }
	void turnTo(int index);
	void pageStands();
	Routine refreshTable();
	void uncover();
	Routine offerMore();
	void confirmRecruit();
	void showSummary();

	Ref<Node> mainView; // the large cards
	Ref<Node> popView;  // the summary
	Ref<Grid> popTabel;
	Ref<Node> table; // the strip of large cards
	Ref<Node> pageButtons;
	Ref<Label> confirmLabel;
	Ref<Button> preButton, nextButton;
	Ref<Button> morePrimaryRecruitButton, moreMiddleRecruitButton, moreSeniorRecruitButton; // draw the same again
	Ref<Button> confirmButton;
	Ref<Button> morePrimaryTenRecruitButton, moreSeniorTenRecruitButton;
	Ref<Price> primaryRecruitPrice, middleRecruitPrice, seniorRecruitPrice, seniorTenTimesRecruitPrice,
		primaryTenTimesRecruitPrice;

	std::vector<FootballerCard> cards; // in the order in which they were drawn
	int currentIndex = 0;
	int lastUncovered = 0; // this card and all before it have been seen
	Ref<RecruitResultCell> currentCell;
	Ref<RecruitResultCell> cacheCell; // the one being scrolled away
	bool scrollState = false;         // a page is being turned
};
