#include "game/screens/formation/TeamLineupView.h"

#include "game/data/SceneParameters.h"
#include "game/data/player/UserDao.h"
#include "game/data/player/VipConfigDao.h"
#include "game/data/rules/LineUp.h"
#include "game/data/squad/FormationDao.h"
#include "game/data/squad/UserFormationDao.h"
#include "game/screens/formation/FormationColumn.h"

#include <algorithm>

namespace {

constexpr float lineGap = 94;
constexpr FormationColumn column{52, 42};
constexpr const char* dots[] = {"p_blue", "p_green", "p_red"}; // by line, without the goalkeeper

constexpr struct {
	std::int32_t Formation::*percent;
	const char* name;
} bonuses[] = {
	{&Formation::bodyAdd, "common.physicalPower"},
	{&Formation::skillAdd, "common.technique"},
	{&Formation::powerAdd, "common.strength"},
	{&Formation::speedAdd, "common.agility"},
	{&Formation::defenseAdd, "common.defense"},
	{&Formation::saveAdd, "common.fighting"},
};

} // namespace

void TeamLineupView::initUI() {
	const auto user = DaoManager::userDao->currentUser();
	if (!user) return;
	allOpen = areAllFormationsOpen(*user);
	SceneParameters::TEAM_FORMATION_ID = selectFormationId = user->formationId;
	TeamLineupCell* used = nullptr;
	bool anyLocked = false;
	for (const UserFormationView& formation : DaoManager::userFormationDao->listAllFormation(user->id)) {
		auto& cell = Layout::create<TeamLineupCell>("Prefabs/teamLineupCell", &table->node());
		cell.userFormationView = formation;
		cell.teamLineupView = this;
		anyLocked = anyLocked || formation.locked;
		if (formation.locked && !allOpen) {
			cell.changeLockState();
			continue;
		}
		cell.changeCommonState();
		if (formation.id == user->formationId) used = &cell;
	}
	table->arrange();
	tipLabel->setActive(false);
	if (anyLocked && !allOpen) showTip();
	if (used) selectLineup(*used);
}

// Says which VIP level opens them all, and from which team level on.
void TeamLineupView::showTip() {
	const auto second = DaoManager::formationDao->limitVipUnlockAll();
	const auto vip = DaoManager::vipConfigDao->limitByOpenAllFormations();
	if (!second || !vip) return;
	tipLabel->setActive(true);
	tipLabel->setText(interfaceText("team.formation.unlock.vip", second->unlockLevel, vip->level));
}

void TeamLineupView::selectLineup(TeamLineupCell& cell) {
	const UserFormationView& formation = cell.userFormationView;
	const bool usable = allOpen || !formation.locked;
	confirmButton->setUsable(usable);
	if (usable) selectFormationId = formation.id;
	for (TeamLineupCell* one : table->node().getAllBelow<TeamLineupCell>()) one->changeHighlineState(one == &cell);
	showLineup(formation.name);
	showInfo(formation);
}

void TeamLineupView::showLineup(const std::string& lineup) {
	const auto lines = linesOf(lineup);
	std::size_t dot = 0;
	for (std::size_t line = 1; line < lines.size(); ++line)
		for (int player = lines[line].players; player-- > 0; ++dot) {
			Node& shown = *viewContainer->child(dot);
			shown.setPosition({(float(line) - 2) * lineGap, column.height(player, lines[line].players)});
			shown.get<Sprite>()->setSprite(dots[line - 1]);
		}
}

void TeamLineupView::showInfo(const UserFormationView& formation) {
	nameLabel->setText(formation.name);
	lockLabel->setText(interfaceText("team.formation.unlock", formation.unlockLevel));
	lockLabel->setActive(formation.locked && !allOpen);
	for (const auto& labels : {preLabels, valLabels})
		for (const auto& label : labels) label->setActive(false);
	std::size_t row = 0;
	for (const auto& [percent, name] : bonuses)
		if (formation.*percent >= 1 && row < preLabels.size())
			showAttribute(row++, interfaceText(name), formation.*percent);
}

void TeamLineupView::showAttribute(std::size_t index, const std::string& pre, std::int32_t val) {
	preLabels[index]->setText(pre);
	valLabels[index]->setText("+" + std::to_string(val) + "%");
	preLabels[index]->setActive(true);
	valLabels[index]->setActive(true);
}

void TeamLineupView::confirmLineup() {
	SceneParameters::TEAM_FORMATION_ID = selectFormationId;
	_clickClose();
}
