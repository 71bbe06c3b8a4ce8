#pragma once

#include "game/app/BaseView.h"
#include "game/data/campaign/LegendTollgate.h"

#include <optional>
#include <vector>

// One of five tollgates side by side. It stays chained until the player reaches it.
class FixedTollgateCell : public Component {
public:
	int index = 0; // from 1
	bool unlock = false;

	virtual std::optional<LegendTollgate> tollgate() const = 0;
	void changeColors(Color color);
	void show();

protected:
	void onStart() override { show(); }

private:
	BIND(FixedTollgateCell, index, chain, nameLabel, levelLabel, tinted)

	static constexpr Color normalColor{1, 1, 1};
	static constexpr Color lockedColor{204 / 255.f, 195 / 255.f, 178 / 255.f};

	Ref<Node> chain;
	Ref<Label> nameLabel, levelLabel;
	std::vector<Ref<Widget>> tinted; // what else looks pale while it is locked
};

// Five tollgates of one kind, and the way to the details of each.
class FixedTollgatesView : public BaseView {
public:
	void clickTollgate_1() { click(*tollgateOne); }
	void clickTollgate_2() { click(*tollgateTwo); }
	void clickTollgate_3() { click(*tollgateThree); }
	void clickTollgate_4() { click(*tollgateFour); }
	void clickTollgate_5() { click(*tollgateFive); }
	void _autoRefreshWalletInfoController() override; // a sweep may lift the team to the level of the next one

protected:
	void onStart() override;

private:
	BIND(FixedTollgatesView, tollgateOne, tollgateTwo, tollgateThree, tollgateFour, tollgateFive)
	HANDLERS(FixedTollgatesView, clickTollgate_1, clickTollgate_2, clickTollgate_3, clickTollgate_4, clickTollgate_5)

	static void click(const FixedTollgateCell& cell);

	Ref<FixedTollgateCell> tollgateOne, tollgateTwo, tollgateThree, tollgateFour, tollgateFive;
};
