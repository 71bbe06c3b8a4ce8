#pragma once

#include "game/app/BaseView.h"
#include "game/app/roles/FootballerPicker.h"
#include "game/app/widgets/PaginationGrid.h"
#include "game/screens/growth/SelectUpdatePrefab.h"

#include <cstdint>
#include <string>
#include <vector>

// A list of large cards from which the player chooses one footballer; the first tap decides and closes it. Derived
// classes say who is offered, and what the choice does.
class SelectFootballerBaseView : public BaseView, public FootballerPicker {
protected:
	void onStart() override;

	virtual std::vector<UserFootballerWithCard> getFootballers();
	virtual void selectFootballerHandler(std::int64_t id);
	virtual void customInitCell(SelectUpdatePrefab& /*cell*/) {} // called once, before the cell shows anybody

	std::string cellLayout = "Prefabs/selectUpdateCard";

private:
	BIND(SelectFootballerBaseView, table, emptyMessage)

	Routine fill();

	Ref<PaginationGrid> table;
	Ref<Node> emptyMessage;
};
