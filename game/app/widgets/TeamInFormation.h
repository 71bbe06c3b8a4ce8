#pragma once

#include "game/app/widgets/RankDetailCell.h"

#include <string>
#include <vector>

// A team that is looked at, in the lines of its formation, the goalkeeper on top. It is 640 wide and 440 high.
//
//	<node id="formationContainer" class="TeamInFormation" at="-187 -92"/>
class TeamInFormation : public Component {
public:
	Handlers<RankDetailCell&> selectHandler; // of every footballer

	// One footballer a frame, the goalkeeper first. There may be fewer than the formation has room for.
	void show(std::int32_t formationId, const std::vector<UserFootballer>& footballers);

	static std::vector<Vec3> loadFormationPosition(const std::string& formation);

private:
	COMPONENT(TeamInFormation)

	Routine fill(std::vector<Vec3> places, std::vector<UserFootballer> footballers);
};
