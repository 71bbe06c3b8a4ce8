#pragma once

#include "game/app/BaseView.h"

// The elite teams, eight to a page, unlocked one after another. Opens at the newest one, or at the one in
// SceneParameters::PVE_ELITE_TOLLGATE_ID.
class EliteTollgateView : public BaseView {
public:
	void clickPrePage() { scrollBy(-1); }
	void clickNextPage() { scrollBy(1); }
	void positionTo(int page); // without animation
	void refreshPageButtons();

protected:
	void onStart() override;

private:
	static constexpr int pageSize = 8;

	BIND(EliteTollgateView, scrollView, grid, empty, preButton, nextButton)
	HANDLERS(EliteTollgateView, clickPrePage, clickNextPage, refreshPageButtons)

	Routine fillPages();
	void scrollBy(int delta);
	int pageInView() const;

	int pages = 0;
	Ref<ScrollView> scrollView;
	Ref<Grid> grid;
	Ref<Node> empty; // says what opens the first team
	Ref<Button> preButton, nextButton;
};
