#pragma once

#include "engine/skeleton/Figure.h"
#include "game/app/BaseView.h"
#include "game/app/widgets/Price.h"
#include "game/app/widgets/ValueBar.h"

#include <vector>

// What the club does for its fans. The more it has, the more every match brings.
class FansView : public BaseView {
public:
	void refreshAfterReload() override { _initView(); }

protected:
	void onStart() override;

private:
	BIND(FansView, leftLabel, businessLevelLabel, businessDescLabel, gains, costs, buttons, fanLevelLabel, fanExp,
		levelDescLabel, nextLevelDescLabel, vipHint, spokesman, skeletonAnimation)
	HANDLERS(FansView, clickAddFans1, clickAddFans2, clickAddFans3, clickBook)

	void _initView();
	void showCosts(); // and what they bring
	void showFans();
	void showEvents(); // those that can still be held today
	Routine clickAddFans1() { return _doAddFans(1); }
	Routine clickAddFans2() { return _doAddFans(2); }
	Routine clickAddFans3() { return _doAddFans(3); }
	Routine _doAddFans(int id);
	Routine _refreshFanActivity();
	void clickBook();

	Ref<Label> leftLabel; // events left today
	Ref<Label> businessLevelLabel, businessDescLabel;
	std::vector<Ref<Label>> gains; // how many fans each of the three events wins
	std::vector<Ref<Price>> costs;
	std::vector<Ref<Button>> buttons;
	Ref<Label> fanLevelLabel, levelDescLabel, nextLevelDescLabel;
	Ref<ValueBar> fanExp;
	Ref<Label> vipHint; // when festivals open
	Ref<Sprite> spokesman;
	Ref<engine::Figure> skeletonAnimation; // the fans celebrating
};
