#include "game/screens/formation/TeamFormationView.h"

#include "game/app/MainController.h"
#include "game/data/SceneParameters.h"
#include "game/data/database/OneStep.h"
#include "game/data/squad/UserFootballerDao.h"
#include "game/net/SyncUtil.h"

// Dropping a footballer on the formation screen: on a slot he takes the place of whoever stands there, and a starter
// dropped on a reserve changes places with him. Anywhere else he goes back.

namespace {

const UserFootballerDao& dao() {
	return *DaoManager::userFootballerDao;
}

} // namespace

void TeamFormationView::dragMoved(Node& dragged) {
	auto& cell = *dragged.get<TeamFormationCell>();
	blocker->setActive(true);
	if (!pitch->isFull()) return;
	pitch->lightUp(cell);
	benchGlow->setActive(pitch->slotOf(cell));
}

void TeamFormationView::dragCell(Node& dragged) {
	dragEnded();
	inOneStep([&] {
		if (pitch->isFull()) land(*dragged.get<TeamFormationCell>());
		SyncUtil::teamFormationChanged();
	});
	if (SceneParameters::FORMATION_YUANFEN) loadStones();
	start("refreshAllPoint", refreshAllPoint());
	refreshRedPoint();
}

void TeamFormationView::land(TeamFormationCell& cell) {
	FormationInfo* const source = pitch->slotOf(cell);
	auto [target, message] = pitch->landingOf(cell);
	if (target)
		putOnSlot(cell, source, *target);
	else if (TeamFormationCell* reserve = source ? findReserve(cell, *source, message) : nullptr)
		swapWithReserve(cell, *source, *reserve);
	else
		MainController::instance().showToastMessage(message);
}

void TeamFormationView::dragEnded() {
	blocker->setActive(false);
	benchGlow->setActive(false);
	pitch->lightDown();
	pitch->putInOrder();
}

// The reserve under a dragged starter. If he can't take the starter's place, it is null and the message says why.
TeamFormationCell* TeamFormationView::findReserve(
	const TeamFormationCell& starter, const FormationInfo& source, std::string& message) {
	TeamFormationCell* found = nullptr;
	for (TeamFormationCell* reserve : reserves()) {
		if (!starter.covers(reserve->node())) continue;
		if (reserve->position() != starter.position()) message = interfaceText("team.formation.position.error");
		if (pitch->startsBeside(reserve->userFootballer, source))
			message = interfaceText("team.formation.fb.duplicate");
		if (!message.empty()) return nullptr;
		found = reserve;
	}
	return found;
}

void TeamFormationView::putOnSlot(TeamFormationCell& cell, FormationInfo* source, FormationInfo& target) {
	const Ref<TeamFormationCell> occupant = target.cell;
	if (source)
		dao().putInTeam(occupant->userFootballer, source->index);
	else
		dao().putOnBench(occupant->userFootballer);
	dao().putInTeam(cell.userFootballer, target.index);
	if (source)
		pitch->moveTo(*source, *occupant);
	else
		occupant->destroy();
	pitch->moveTo(target, cell);
	if (!source) doRefreshTable(cell.position());
}

void TeamFormationView::swapWithReserve(TeamFormationCell& starter, FormationInfo& source, TeamFormationCell& reserve) {
	dao().putInTeam(reserve.userFootballer, source.index);
	dao().putOnBench(starter.userFootballer);
	pitch->moveTo(source, reserve);
	start("refreshCell", refreshCell(&reserve.node()));
	focusCell(reserve);
	starter.destroy();
	doRefreshTable(reserve.position());
}

// Redraws a cell that has left the list.
Routine TeamFormationView::refreshCell(Ref<Node> cell) {
	cell->setActive(false);
	co_await nextFrame();
	if (cell) cell->setActive(true);
	co_await nextFrame();
}
