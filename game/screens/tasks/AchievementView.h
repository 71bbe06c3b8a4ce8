#pragma once

#include "game/app/widgets/PaginationGrid.h"
#include "game/data/task/AchievementType.h"
#include "game/data/task/UserAchievement.h"
#include "game/screens/tasks/TaskBookView.h"

#include <vector>

// The achievements, one group at a time.
class AchievementView : public TaskBookView {
public:
	void refreshAfterReload() override;

protected:
	void onStart() override;

private:
	BIND(AchievementView, typeTable, achievementTable)

	void refreshTable();
	void refreshRedPoint();
	void clickTypeHandler(int) { refreshTable(); }
	void rewardHandler(const UserAchievement& achievement) { start(receive(achievement)); }
	Routine receive(UserAchievement achievement);

	std::vector<AchievementType> types;
	Ref<TabBar> typeTable;
	Ref<PaginationGrid> achievementTable;
};
