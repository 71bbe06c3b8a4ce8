#pragma once

#include "game/app/DialogView.h"
#include "game/app/rewards/NormalReward.h"

#include <functional>

// A list of rewards to look at before they are earned. Whoever opens it chooses the items and their cells.
class NormalRewardPreView : public DialogView {
public:
	template <class Item>
	void init(std::vector<Item> items, const std::string& cellName) {
		const int count = int(items.size());
		show(count, cellName, [items = std::move(items)](Node& cell, int index) {
			cell.get<NormalRewardBaseCell<Item>>()->init(items[std::size_t(index)], index);
		});
	}

private:
	using Fill = std::function<void(Node& cell, int index)>;

	BIND(NormalRewardPreView, grid)

	void show(int count, const std::string& cellName, Fill fill);
	Routine build(int count, std::string cellName, Fill fill);

	Ref<engine::Arrangement> grid;
};
