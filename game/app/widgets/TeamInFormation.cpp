#include "game/app/widgets/TeamInFormation.h"

#include "game/data/rules/LineUp.h"
#include "game/data/squad/FormationDao.h"

#include <algorithm>
#include <cmath>

BOUND_MEMBERS(TeamInFormation, players)
BOUND_HANDLERS(TeamInFormation)

namespace {

constexpr int widthOfLines = 540, lineDistance = 110;

} // namespace

std::vector<Vec3> TeamInFormation::loadFormationPosition(const std::string& formation) {
	constexpr int firstLine = 165;
	std::vector<Vec3> places;
	int y = firstLine;
	for (const FormationLine& line : linesOf(formation)) {
		const int half = line.players > 0 ? widthOfLines / line.players / 2 : 0;
		for (int player = 1; player <= line.players; ++player)
			places.push_back({float(half * (2 * player - 1) - widthOfLines / 2), float(y), 0});
		y -= lineDistance;
	}
	return places;
}

void TeamInFormation::show(std::int32_t formationId, const std::vector<UserFootballer>& footballers) {
	const auto formation = DaoManager::formationDao->getFormationById(formationId);
	clear(loadFormationPosition(formation ? formation->name : ""));
	start("fill", fill(footballers));
}

Routine TeamInFormation::fill(std::vector<UserFootballer> footballers) {
	for (std::size_t i = 0; i < std::min(places.size(), footballers.size()); ++i) {
		auto& cell = *add("Prefabs/rankDetailCell").get<RankDetailCell>();
		cell.selectHandler = selectHandler;
		cell.init(footballers[i]);
		if (i == 0) selectHandler(cell);
		co_await nextFrame();
	}
}

void TeamInFormation::clear(std::vector<Vec3> formation) {
	players->destroyChildren();
	places = std::move(formation);
}

Node& TeamInFormation::add(const std::string& layout) {
	Node& footballer = Layout::create(layout, players.get());
	place(footballer, footballer.index());
	return footballer;
}

void TeamInFormation::followScreen() {
	for (Node* footballer : players->children()) place(*footballer, footballer->index());
}

// A full line is split into two ranks, so that names find room between the heads beside them.
void TeamInFormation::place(Node& footballer, std::size_t index) const {
	constexpr Vec2 smallest{470, 440}; // where everybody has his natural size
	constexpr float largest = 1.3f, edge = 8, above = 62, below = 64, rank = 13, gap = 4;
	const Vec2 area = get<Widget>()->size();
	const float scale = std::clamp(std::min(area.x / smallest.x, area.y / smallest.y), 1.f, largest);

	const Vec3& place = places[index];
	float count = 0, sum = 0;
	std::size_t before = 0;
	for (std::size_t i = 0; i < places.size(); ++i) {
		if (places[i].y != place.y) continue;
		++count;
		sum += places[i].x;
		before += i < index;
	}
	const float wide = (area.x - 2 * edge) / widthOfLines, neighbour = wide * widthOfLines / count / scale;
	const float top = area.y / 2 - above * scale, lineGap = (area.y - (above + below) * scale) / 3;
	Vec3 at{(place.x - sum / count) * wide, top - lineGap * (places.front().y - place.y) / lineDistance, 0};

	auto& cell = *footballer.getBelow<SimpleQiuyuanCell>();
	const bool isFull = neighbour < SimpleQiuyuanCell::headWidth * 1.7f;
	if (isFull) at.y += (before % 2 ? rank : -rank) * scale;
	const float beside = isFull ? 2 * neighbour - SimpleQiuyuanCell::headWidth : neighbour;
	cell.room = std::min(beside, (area.x - 2 * std::abs(at.x)) / scale) - gap;
	cell.fitName();
	footballer.setPosition(at);
	footballer.setScale(scale);
}
