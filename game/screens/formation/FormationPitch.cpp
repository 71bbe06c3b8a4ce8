#include "game/screens/formation/FormationPitch.h"

#include "game/data/rules/FightCapacity.h"
#include "game/data/rules/LineUp.h"
#include "game/data/squad/FightCapacityAmendDao.h"
#include "game/data/squad/UserFootballer.h"
#include "game/screens/formation/FormationColumn.h"

#include <algorithm>

namespace {

constexpr Vec2 middle{-122, 42};
constexpr float lineGap = 176, narrowPitch = 740; // the lines stand further apart on a longer pitch
constexpr FormationColumn column{104, 80};

const Color restingMark{1, 1, 1, 0.2f};
const Color possibleMark = Color::hex(0xFFC93C);
const Color chosenMark = Color::hex(0x4CB86A);

bool isTwin(const FormationInfo& slot, const UserFootballer& footballer) {
	const UserFootballer& starter = slot.cell->userFootballer;
	return starter.id != footballer.id && starter.footballerCardId == footballer.footballerCardId;
}

} // namespace

void FormationPitch::initFormationData(const std::string& name, Vec2 size) {
	formation = name;
	cellSize = size;
	marks->destroyChildren();
	formationData.clear();
	for (const auto& [position, players] : linesOf(formation))
		for (int player = 0; player < players; ++player) {
			FormationInfo slot{position, {}, std::int32_t(formationData.size())};
			slot.mark = &Layout::create<Sprite>("Prefabs/mainView/teamFormationView#mark", marks.get());
			formationData.push_back(slot);
		}
	followScreen();
	lightDown();
}

std::vector<Vec3> FormationPitch::places() const {
	std::vector<Vec3> all;
	const float gap = lineGap * get<Widget>()->width() / narrowPitch;
	// A cell's place is its upper left corner.
	float x = middle.x - 1.5f * gap - cellSize.x / 2;
	for (const auto& [position, players] : linesOf(formation)) {
		for (int player = 0; player < players; ++player)
			all.emplace_back(x, middle.y + column.height(player, players) + cellSize.y / 2);
		x += gap;
	}
	return all;
}

void FormationPitch::followScreen() {
	const std::vector<Vec3> all = places();
	for (FormationInfo& slot : formationData) {
		slot.position = all[std::size_t(slot.index)];
		slot.mark->node().setPosition(slot.position);
		if (!slot.cell || slot.cell->node().parent() != formationContainer.get()) continue;
		if (auto* arriving = slot.cell->get<engine::Spring>())
			arriving->target = slot.position;
		else
			slot.cell->node().setPosition(slot.position);
	}
}

void FormationPitch::clear() {
	formationContainer->destroyChildren();
}

TeamFormationCell& FormationPitch::addStarter(FormationInfo& slot) {
	auto& cell = Layout::create<TeamFormationCell>("Prefabs/TeamFormationCell", formationContainer.get());
	cell.node().setPosition(slot.position);
	slot.cell = &cell;
	return cell;
}

void FormationPitch::moveTo(FormationInfo& slot, TeamFormationCell& cell) {
	slot.cell = &cell;
	cell.selectInTeam();
	cell.goTo(*formationContainer, slot.position);
}

// Restores line-up order: a footballer who was dragged comes back behind the others.
void FormationPitch::putInOrder() {
	for (const TeamFormationCell* cell : cells())
		if (cell->node().parent() == formationContainer.get())
			cell->node().setIndex(formationContainer->childCount() - 1);
}

bool FormationPitch::isFull() const {
	return std::ranges::all_of(formationData, [](const FormationInfo& slot) { return bool(slot.cell); });
}

FormationInfo* FormationPitch::slotOf(const TeamFormationCell& cell) {
	const auto slot = std::ranges::find(formationData, &cell, [](const FormationInfo& one) { return one.cell.get(); });
	return slot == formationData.end() ? nullptr : &*slot;
}

std::vector<TeamFormationCell*> FormationPitch::cells() const {
	std::vector<TeamFormationCell*> standing;
	for (const FormationInfo& slot : formationData)
		if (slot.cell) standing.push_back(slot.cell.get());
	return standing;
}

std::int64_t FormationPitch::fightCapacity() const {
	float total = 0;
	for (const TeamFormationCell* cell : cells()) {
		const UserFootballer& starter = cell->userFootballer;
		const auto amend =
			DaoManager::fightCapacityAmendDao->getRecordByQualityType(starter.footballerCard->qualityType);
		total += float(teamShare(cell->position(), starter.fightCapacity, amend ? amend->k : 1));
	}
	return std::int64_t(total);
}

FormationPitch::Landing FormationPitch::landingOf(const TeamFormationCell& dragged) {
	Landing landing;
	for (FormationInfo& slot : formationData) {
		if (dragged.covers(Vec2(formationContainer->toWorld(slot.position)))) {
			if (slot.teamPosition == dragged.position())
				landing.slot = &slot;
			else
				landing.message = interfaceText("team.formation.position.error");
		} else if (isTwin(slot, dragged.userFootballer))
			return {nullptr, interfaceText("team.formation.fb.duplicate")};
	}
	return landing;
}

bool FormationPitch::startsBeside(const UserFootballer& footballer, const FormationInfo& slot) const {
	return std::ranges::any_of(
		formationData, [&](const FormationInfo& other) { return &other != &slot && isTwin(other, footballer); });
}

void FormationPitch::lightUp(const TeamFormationCell& dragged) {
	const FormationInfo* const under = landingOf(dragged).slot;
	for (const FormationInfo& slot : formationData) {
		const bool takes = slot.teamPosition == dragged.position() && !startsBeside(dragged.userFootballer, slot);
		slot.mark->color = &slot == under ? chosenMark : takes ? possibleMark : restingMark;
	}
}

void FormationPitch::lightDown() {
	for (const FormationInfo& slot : formationData) slot.mark->color = restingMark;
}
