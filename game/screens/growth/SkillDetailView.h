#pragma once

#include "game/app/DialogView.h"
#include "game/app/roles/SkillDetailScreen.h"
#include "game/app/widgets/PageView.h"
#include "game/screens/growth/SkillDetailCell.h"

#include <cstdint>
#include <vector>

// The skills of a footballer or a card, a page each. Those of an owned footballer are improved here, in the local data
// first; the server is told when the screen is left, whichever way.
class SkillDetailView : public DialogView, public SkillDetailScreen {
public:
	void preInit(const UserFootballer* footballer, std::int64_t cardId, int skillIndex, bool canUpgradeSkill) override;
	void leaving() override;

private:
	BIND(SkillDetailView, grid, pageView)
	HANDLERS(SkillDetailView, changeBottomGridSprite)

	Routine fill(int firstIndex);
	void refreshGoldAndSkillBookCount();
	void changeBottomGridSprite();

	struct Page {
		std::int64_t skillId;
		std::int64_t level;
		int index; // 0 for the card's first skill, 1 for its second
	};
	std::vector<Page> pages;
	std::int64_t userFootballerId = 0; // 0: the skills of a card
	bool canUpdateSkill = false;
	bool needSyncSkillData = false;
	std::vector<Ref<SkillDetailCell>> detailCells;

	Ref<Grid> grid;
	Ref<PageView> pageView; // dots for the pages
};
