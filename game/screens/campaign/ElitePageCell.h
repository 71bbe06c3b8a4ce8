#pragma once

#include "game/app/Toolkit.h"
#include "game/data/campaign/LegendTollgate.h"

#include <vector>

// A page of elite teams. Its creator sets the list.
class ElitePageCell : public Component {
public:
	std::vector<LegendTollgate> list;

	void initCell();

protected:
	void onStart() override { initCell(); }

private:
	BIND(ElitePageCell, grid)

	Ref<Grid> grid;
};
