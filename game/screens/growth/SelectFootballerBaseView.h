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
	virtual void customInitCell(SelectUpdatePrefab& /*cell*/) {} // after it was made, before it shows anybody

	std::string cellLayout = "Prefabs/selectUpdateCard";

private:
	BIND(SelectFootballerBaseView, table, emptyMessage)

	Routine fill();

	Ref<PaginationGrid> table;
	Ref<Node> emptyMessage;
};
