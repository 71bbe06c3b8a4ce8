#pragma once

#include "game/app/BaseView.h"
#include "game/app/roles/TrainListScreen.h"
#include "game/app/widgets/PaginationGrid.h"
#include "game/data/squad/UserFootballer.h"

#include <vector>

// Chooses who is to be trained.
class TrainListView : public BaseView, public TrainListScreen {
protected:
	void onStart() override;

private:
	BIND(TrainListView, table, emptyMessage)

	void selectFootballer(const UserFootballer& footballer);

	std::vector<UserFootballer> footballers;
	Ref<PaginationGrid> table;
	Ref<Node> emptyMessage;
};
