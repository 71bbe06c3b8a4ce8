#include "game/screens/growth/SkillDetailView.h"

#include "game/data/squad/FootballerCardDao.h"
#include "game/data/squad/FootballerSkillDao.h"
#include "game/data/squad/UserFootballerDao.h"
#include "game/net/ListField.h"
#include "game/net/Outbox.h"

#include <algorithm>

void SkillDetailView::preInit(
	const UserFootballer* footballer, std::int64_t cardId, int skillIndex, bool canUpgradeSkill) {
	std::optional<UserFootballer> uf;
	if (footballer) uf = *footballer;
	if (footballer && canUpgradeSkill) uf = DaoManager::userFootballerDao->getUserFootballerById(footballer->id);
	userFootballerId = uf ? uf->id : 0;
	canUpdateSkill = canUpgradeSkill && uf;

	// A skill that he hasn't learned has no page.
	const auto card = DaoManager::footballerCardDao->getById(uf ? uf->footballerCardId : cardId);
	for (int index = 0; card && index < 2; ++index) {
		const Page page{card->getSkillIdByIndex(index), uf ? uf->getSkillLevelByIndex(index) : 1, index};
		if (DaoManager::footballerSkillDao->getFootballerSkillById(page.skillId, std::int32_t(page.level)))
			pages.push_back(page);
	}
	pageView->init(int(pages.size()), 1);
	pageView->setActive(pages.size() > 1);
	start("fill", fill(skillIndex - 1));
}

Routine SkillDetailView::fill(int firstIndex) {
	resetGrid(*grid);
	co_await nextFrame();
	for (const Page& page : pages) {
		auto& cell = Layout::create<SkillDetailCell>("Prefabs/skillDetailCell", &grid->node());
		cell.updateSkillHandler.add({this, &SkillDetailView::refreshGoldAndSkillBookCount});
		cell.preInit(page.skillId, page.level, userFootballerId, page.index, canUpdateSkill);
		detailCells.push_back(&cell);
	}
	grid->arrange();
	co_await nextFrame();
	const auto first = std::ranges::find(pages, firstIndex, &Page::index);
	const std::size_t shown = first == pages.end() ? 0 : std::size_t(first - pages.begin());
	if (!pages.empty()) grid->get<engine::PageSettler>()->settleOn(detailCells[shown]->node(), true);
}

void SkillDetailView::changeBottomGridSprite() {
	const Node* page = grid->get<engine::PageSettler>()->centred();
	const auto cell = std::ranges::find_if(detailCells, [&](const auto& one) { return &one->node() == page; });
	pageView->changeBottomGridSprite(int(cell - detailCells.begin()));
}

// What was paid for one skill is missing for the other.
void SkillDetailView::refreshGoldAndSkillBookCount() {
	engine::FormFields form{{"userFootballerId", std::to_string(userFootballerId)}};
	for (std::size_t i = 0; i < detailCells.size(); ++i) {
		SkillDetailCell& cell = *detailCells[i];
		form.emplace_back(listField("skills", i, "skillId"), std::to_string(cell.currentSkillId));
		form.emplace_back(listField("skills", i, "skillLevel"), std::to_string(cell.currentSkillLevel));
		cell.init();
	}
	needSyncSkillData = true;
	Outbox::put("skills " + std::to_string(userFootballerId), Net::URL_UPGRADE_SKILL, form);
}

void SkillDetailView::leaving() {
	if (needSyncSkillData) Outbox::send();
}
