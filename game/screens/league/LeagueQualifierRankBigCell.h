#pragma once

#include "game/data/competition/LeaguePhaseRankView.h"
#include "game/screens/league/LeagueQualifierRankCell.h"

#include <vector>

// A page of the qualifier's table.
class LeagueQualifierRankBigCell : public Component {
public:
	static constexpr std::int32_t rows = 5;

	void init(const std::vector<LeaguePhaseRankView>& leaguePhaseRanks, std::int32_t fromIndex) {
		const auto toIndex = std::min(fromIndex + rows, std::int32_t(leaguePhaseRanks.size()));
		for (std::int32_t index = fromIndex; index < toIndex; ++index)
			Layout::create<LeagueQualifierRankCell>("Prefabs/qualifierRankCell", &grid->node())
				.init(leaguePhaseRanks[std::size_t(index)], index);
		grid->arrange();
	}

private:
	BIND(LeagueQualifierRankBigCell, grid)

	Ref<Grid> grid;
};
