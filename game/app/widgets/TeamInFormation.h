#pragma once

#include "engine/layout/Placement.h"
#include "game/app/widgets/RankDetailCell.h"

#include <cstddef>
#include <cstdint>
#include <string>
#include <vector>

// A team on its half of the pitch, in the lines of its formation, the goalkeeper on top. Everybody fits, names
// included, whatever size the layout gives.
//
//	<include id="formationContainer" file="Prefabs/common/teamInFormation" at="-187 -92" size="620 500"/>
class TeamInFormation : public Component, public engine::FollowsScreen {
public:
	Handlers<RankDetailCell&> selectHandler; // of every footballer

	// Adds footballers who can be chosen, one a frame, the goalkeeper first; maybe fewer than the formation takes.
	void show(std::int32_t formationId, const std::vector<UserFootballer>& footballers);

	// The same for callers with cells of their own: first the places, then each footballer.
	void clear(std::vector<Vec3> formation);
	std::size_t size() const { return places.size(); }
	Node& add(const std::string& layout);

	static std::vector<Vec3> loadFormationPosition(const std::string& formation);
	void followScreen() override;

private:
	BOUND(TeamInFormation)

	Routine fill(std::vector<UserFootballer> footballers);
	void place(Node& footballer, std::size_t index) const;

	std::vector<Vec3> places;
	Ref<Node> players;
};
