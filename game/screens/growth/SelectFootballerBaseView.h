#pragma once

#include "game/app/BaseView.h"
#include "game/app/roles/FootballerPicker.h"
#include "game/app/widgets/PaginationGrid.h"
#include "game/screens/growth/SelectUpdatePrefab.h"

#include <cstdint>
#include <string>
#include <vector>

// A list of large cards from which the player chooses one footballer; the first tap decides and closes it. What derives
// from it says who is offered, and what the choice does.
class SelectFootballerBaseView : public BaseView, public FootballerPicker {
protected:
	void onStart() override;

	virtual std::vector<UserFootballerWithCard> getFootballers();
	virtual void selectFootballerHandler(std::int64_t id);
	// After a cell was made, before it is drawn; and after it was given another footballer.
	virtual void customInitCell(SelectUpdatePrefab& /*cell*/, int /*index*/) {}
	virtual void customRefreshCell(SelectUpdatePrefab& /*cell*/, int /*index*/) {}

	std::string cellLayout = "Prefabs/selectUpdateCard";

private:
	BIND(SelectFootballerBaseView, table, emptyMessage)

	Routine fill();
	Node* createCell(int index);
	void refreshCell(int index, Node& cell);

	std::vector<UserFootballerWithCard> footballers;
	Ref<PaginationGrid> table;
	Ref<Node> emptyMessage;
};
