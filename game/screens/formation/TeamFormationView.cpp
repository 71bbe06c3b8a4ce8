#include "game/screens/formation/TeamFormationView.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/display/QualityUtil.h"
#include "game/app/roles/FootballerDetailScreen.h"
#include "game/app/roles/SkillDetailScreen.h"
#include "game/data/SceneParameters.h"
#include "game/data/bond/UserYuanfenStoneDao.h"
#include "game/data/database/OneStep.h"
#include "game/data/player/UserDao.h"
#include "game/data/rules/LineUp.h"
#include "game/data/squad/FootballerCardDao.h"
#include "game/data/squad/FormationDao.h"
#include "game/data/squad/UserFootballerDao.h"
#include "game/net/SyncUtil.h"
#include "game/net/Veil.h"

#include <algorithm>
#include <array>

namespace {

constexpr std::array positions{"GK", "DF", "MF", "FW"};
constexpr int frontTabDepth = 35;

void loadCard(UserFootballer& footballer) {
	footballer.footballerCard = DaoManager::footballerCardDao->getById(footballer.footballerCardId);
}

// False if the player no longer has him.
bool readAgain(UserFootballer& footballer) {
	const auto stored = DaoManager::userFootballerDao->getUserFootballerById(footballer.id);
	if (!stored) return false;
	footballer = *stored;
	loadCard(footballer);
	return true;
}

} // namespace

void TeamFormationView::onStart() {
	focusPanel->skillChosen().add({this, &TeamFormationView::toUpdateSkill});
	initUI();
}

void TeamFormationView::initUI() {
	const bool bonds = SceneParameters::FORMATION_YUANFEN;
	currentFocus.reset();
	focusPanel->clear();
	dragLayer->destroyChildren();
	modeLabel->setText(interfaceText(bonds ? "team.formation.normal" : "team.formation.yuanfen"));
	if (bonds) loadStones();
	commonObject->setActive(!bonds);
	yuanfenObject->setActive(bonds);
	initFormationData();
	start("refreshFormation", refreshFormation());
	doRefreshTable("GK");
	refreshRedPoint();
}

void TeamFormationView::leaving() {
	SceneParameters::FORMATION_YUANFEN = false;
	SyncUtil::syncTeamFormation();
}

void TeamFormationView::changeMode() {
	SceneParameters::FORMATION_YUANFEN = !SceneParameters::FORMATION_YUANFEN;
	initUI();
}

void TeamFormationView::loadStones() {
	stones = DaoManager::userYuanfenStoneDao->listAllActive();
	for (UserYuanfenStoneView& stone : stones) stone.attachBond();
}

const UserYuanfenStoneView* TeamFormationView::stoneOf(int activeIndex, std::int64_t cardId) const {
	const auto stone = std::ranges::find_if(stones, [&](const UserYuanfenStoneView& one) {
		return one.activeIndex == activeIndex && one.containsFootballer(cardId);
	});
	return stone == stones.end() ? nullptr : &*stone;
}

// The pitch

void TeamFormationView::initFormationData() {
	const auto user = DaoManager::userDao->currentUser();
	const auto formation = DaoManager::formationDao->getFormationById(user ? user->formationId : 0);
	const std::string name = formation ? formation->name : "";
	formationLabel->setText(name);
	teamPointLabel->setText("");
	pitch->initFormationData(name, {float(table->cellWidth), float(table->cellHeight)});
}

Routine TeamFormationView::refreshFormation() {
	pitch->clear();
	co_await nextFrame();
	std::vector<UserFootballer4Formation> starters = DaoManager::userFootballerDao->queryTeamFootballers4Formation();
	std::ranges::for_each(starters, loadCard);
	co_await nextFrame();
	// With a broken line-up the pitch stays empty; choosing a formation makes a new one.
	const bool complete = starters.size() == pitch->formationData.size() &&
		std::ranges::all_of(starters, [](const UserFootballer& starter) { return starter.footballerCard.has_value(); });
	for (FormationInfo& slot : pitch->formationData) {
		if (!complete) break;
		UserFootballer4Formation& starter = starters[std::size_t(slot.index)];
		TeamFormationCell& cell = pitch->addStarter(slot);
		prepare(cell, starter);
		cell.selectInTeam();
		if (!currentFocus) focusCell(cell);
		co_await nextFrame();
	}
	co_await refreshAllPoint();
}

Routine TeamFormationView::refreshAllPoint() {
	co_await nextFrame();
	teamPointLabel->setText(std::to_string(pitch->fightCapacity()));
}

void TeamFormationView::refreshRedPoint() {
	for (const char* position : positions) {
		auto best = DaoManager::userFootballerDao->getBestNormalUserFootballer(position);
		bestReserves[position] = QualityUtil::getFootballerQualityLevel(best ? &*best : nullptr);
	}
	for (TeamFormationCell* cell : pitch->cells()) cell->initCell();
}

int TeamFormationView::bestReserve(const std::string& position) const {
	const auto best = bestReserves.find(position);
	return best == bestReserves.end() ? 0 : best->second;
}

void TeamFormationView::focusCell(TeamFormationCell& cell) {
	const bool another = !currentFocus || currentFocus->id != cell.userFootballer.id;
	currentFocus = cell.userFootballer;
	for (const auto& cells : {pitch->cells(), reserves()})
		for (TeamFormationCell* one : cells) one->select(one->userFootballer.id == currentFocus->id);
	if (another) focusPanel->show(*currentFocus);
	if (cell.position() != currentTab) doRefreshTable(cell.position());
}

// The bench

void TeamFormationView::clickTab(Node& tab) {
	for (std::size_t i = 0; i < tabs.size(); ++i)
		if (&tabs[i]->node() == &tab) doRefreshTable(positions[i]);
}

void TeamFormationView::doRefreshTable(const std::string& teamPosition) {
	const bool isSame = teamPosition == currentTab;
	currentTab = teamPosition;
	const int chosen = int(std::ranges::find(positions, teamPosition) - positions.begin());
	for (int i = 0; i < int(tabs.size()); ++i) {
		Sprite& tab = *tabs[std::size_t(i)];
		tab.node().setPosition({i == chosen ? 6.f : 0.f, 0});
		tab.depth = frontTabDepth - (i <= chosen ? chosen - i : i);
		tab.setAlpha(i == chosen ? 1 : 0.7f);
	}
	const auto footballers = DaoManager::userFootballerDao->queryNormalFootballersByType(teamPosition);
	emptyLabel->setActive(footballers.empty());
	table->fill<TeamFormationCell>("Prefabs/TeamFormationCell", footballers,
		[this](TeamFormationCell& cell, const UserFootballer4Formation& footballer, int) {
			prepare(cell, footballer);
			cell.unSelectInTeam();
		});
	if (isSame) table->stay();
}

std::vector<TeamFormationCell*> TeamFormationView::reserves() const {
	return table->cellsInSight<TeamFormationCell>();
}

// Gives a new or reused cell its footballer.
void TeamFormationView::prepare(TeamFormationCell& cell, const UserFootballer4Formation& footballer) {
	if (!cell.teamFormationView) {
		cell.teamFormationView = this;
		cell.layer = dragLayer;
		cell.moved.add({this, &TeamFormationView::dragMoved});
		cell.dropped.add({this, &TeamFormationView::dragCell});
		cell.settled.add({this, &TeamFormationView::dragEnded});
	}
	cell.userFootballer = footballer;
	cell.userFootballer.selected = currentFocus && currentFocus->id == footballer.id;
	if (!footballer.footballerCard) loadCard(cell.userFootballer);
	cell.initCell();
}

// Another formation

void TeamFormationView::changeLineup() {
	MainController::instance().popView(VHConstanString::VIEW_TEAM_LINE_UP, {this, &TeamFormationView::refreshView});
}

void TeamFormationView::refreshView() {
	const auto user = DaoManager::userDao->currentUser();
	if (!user || user->formationId == SceneParameters::TEAM_FORMATION_ID) return;
	start("changeFomationData", changeFomationData());
}

Routine TeamFormationView::changeFomationData() {
	const Veil veil;
	co_await nextFrame();
	auto user = DaoManager::userDao->currentUser();
	const auto formation = DaoManager::formationDao->getFormationById(SceneParameters::TEAM_FORMATION_ID);
	if (!user || !formation) co_return;
	std::vector<UserFootballer> eleven = bestLineUp(formation->name);
	if (eleven.empty()) {
		MainController::instance().showToastMessage(
			interfaceText("team.formation.position.not.enough") + formation->name + interfaceText("team.formation"));
		co_return;
	}
	co_await nextFrame();
	// In one step, so that nobody is ever left without a team.
	inOneStep([&] {
		const UserFootballerDao& dao = *DaoManager::userFootballerDao;
		for (UserFootballer& starter : dao.queryTeamFootballers()) dao.putOnBench(starter);
		for (std::size_t i = 0; i < eleven.size(); ++i) dao.putInTeam(eleven[i], std::int32_t(i));
		user->formationId = formation->id;
		DaoManager::userDao->update(*user);
		SyncUtil::teamFormationChanged();
	});
	co_await nextFrame();
	initUI();
	co_await nextFrame();
}

// The screens of the footballer in focus

void TeamFormationView::showDetail() {
	SyncUtil::syncTeamFormation({this, &TeamFormationView::doShowDetail});
}

void TeamFormationView::toUpdateSkill(int skillIndex) {
	SyncUtil::syncTeamFormation({this, "skill", [this, skillIndex] { showSkill(skillIndex); }});
}

void TeamFormationView::doShowDetail() {
	if (!currentFocus) return;
	MainController& main = MainController::instance();
	if (auto* detail = main.popViewAs<FootballerDetailScreen>(
			VHConstanString::VIEW_CHARACTOR_DETAIL, {this, &TeamFormationView::refreshFootballers}))
		detail->preInit(currentFocus->id, 0, true, true);
}

void TeamFormationView::showSkill(int skillIndex) {
	if (!currentFocus || currentFocus->getSkillLevelByIndex(skillIndex - 1) == 0) return;
	MainController& main = MainController::instance();
	if (auto* detail = main.popViewAs<SkillDetailScreen>(
			VHConstanString::VIEW_SKILL_DETAIL, {this, &TeamFormationView::refreshFootballers}))
		detail->preInit(&*currentFocus, 0, skillIndex, true);
}

// Another screen may have trained them, or used up reserves.
void TeamFormationView::refreshFootballers() {
	for (TeamFormationCell* cell : pitch->cells()) readAgain(cell->userFootballer);
	refreshRedPoint();
	doRefreshTable(currentTab);
	start("refreshAllPoint", refreshAllPoint());
	if (currentFocus && readAgain(*currentFocus))
		focusPanel->show(*currentFocus);
	else
		focusPanel->clear();
}
