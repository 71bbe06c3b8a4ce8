#include "game/app/widgets/TeamInFormation.h"

#include "game/data/rules/LineUp.h"
#include "game/data/squad/FormationDao.h"

#include <algorithm>

std::vector<Vec3> TeamInFormation::loadFormationPosition(const std::string& formation) {
	constexpr int width = 540, lineDistance = 110, firstLine = 165;
	std::vector<Vec3> places;
	int y = firstLine;
	for (const FormationLine& line : linesOf(formation)) {
		const int half = line.players > 0 ? width / line.players / 2 : 0;
		for (int player = 1; player <= line.players; ++player)
			places.push_back({float(half * (2 * player - 1) - width / 2), float(y), 0});
		y -= lineDistance;
	}
	return places;
}

void TeamInFormation::show(std::int32_t formationId, const std::vector<UserFootballer>& footballers) {
	const auto formation = DaoManager::formationDao->getFormationById(formationId);
	start("fill", fill(loadFormationPosition(formation ? formation->name : ""), footballers));
}

Routine TeamInFormation::fill(std::vector<Vec3> places, std::vector<UserFootballer> footballers) {
	node().destroyChildren();
	for (std::size_t i = 0; i < std::min(places.size(), footballers.size()); ++i) {
		auto& cell = Layout::create<RankDetailCell>("Prefabs/rankDetailCell", &node());
		cell.node().setPosition(places[i]);
		cell.selectHandler = selectHandler;
		cell.init(footballers[i]);
		if (i == 0) selectHandler(cell);
		co_await nextFrame();
	}
}
