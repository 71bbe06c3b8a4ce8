#pragma once

#include "game/app/BaseView.h"
#include "game/app/widgets/PaginationGrid.h"
#include "game/screens/growth/FootballerItemPrefab.h"

#include <cstdint>
#include <string>
#include <vector>

// All the club's footballers in one list, with the ways to develop each of them.
class FootballerListController : public BaseView {
public:
	void initView(); // reads the list again; whatever is opened from here calls it on closing
	void refreshAfterReload() override { initView(); }

protected:
	void onStart() override;

private:
	BIND(FootballerListController, table, cardsAmountLabel)
	HANDLERS(FootballerListController, gotoSell)

	void connect(FootballerItemPrefab& cell);
	void selectItem(std::int64_t id);
	Routine lock(std::int64_t id, bool lockStatus);
	void showDetail(std::int64_t id);
	void gotoEquipment(std::int64_t id);
	void gotoUpdate(std::int64_t id);
	void gotoAwake(std::int64_t id);
	void gotoTrain(std::int64_t id);
	bool openFor(const std::string& viewName, std::int64_t& parameter, std::int64_t id);
	void gotoSell();

	std::vector<UserFootballer4List> footballers;
	Ref<PaginationGrid> table;
	Ref<Label> cardsAmountLabel; // footballers and room for them
};
