#include "game/screens/tasks/AchievementView.h"

#include "game/app/MainController.h"
#include "game/app/services/RedPointUtil.h"
#include "game/data/task/AchievementDao.h"
#include "game/data/task/AchievementTypeDao.h"
#include "game/data/task/UserAchievementDao.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/responses/Rewards.h"
#include "game/screens/tasks/AchievementCell.h"

void AchievementView::onStart() {
	TaskBookView::onStart();
	types = DaoManager::achievementTypeDao->listAll();
	std::vector<std::string> names;
	for (const AchievementType& type : types) names.push_back(type.localizedName());
	typeTable->setTabs(names);
	typeTable->change.add({this, &AchievementView::clickTypeHandler});
	refreshAfterReload();
}

void AchievementView::refreshAfterReload() {
	refreshTable();
	refreshRedPoint();
}

void AchievementView::refreshTable() {
	if (types.empty()) return;
	const std::int64_t type = types[std::size_t(typeTable->chosen())].id;
	achievementTable->fill<AchievementCell>("Prefabs/achievementCell",
		DaoManager::userAchievementDao->listByTypeId(type),
		[this](AchievementCell& cell, const UserAchievement& achievement, int) {
			cell.rewardHandler.clear();
			cell.rewardHandler.add({this, &AchievementView::rewardHandler});
			cell.initCell(achievement);
		});
}

void AchievementView::refreshRedPoint() {
	refreshRedPoints();
	for (std::size_t i = 0; i < types.size(); ++i)
		typeTable->mark(int(i), RedPointUtil::showUserAchievementMainTypeRedPoint(types[i].id));
}

Routine AchievementView::receive(UserAchievement achievement) {
	Answer<ReceiveAchievementRewardResponse> received(
		Net::URL_ACHIEVEMENT_REWARD_RECEIVE, {{"id", engine::toText(achievement.id)}});
	co_await received;
	if (!received->success) co_return;
	refreshAfterReload();
	if (const auto reached = DaoManager::achievementDao->getById(achievement.achievementId))
		MainController::instance().showRewardAnimation(reached->rewardId, 0);
}
