// What achievements bring. They are counted in host/progress.

#include "game/data/task/AchievementDao.h"
#include "game/data/task/UserAchievementDao.h"
#include "game/net/responses/Rewards.h"
#include "host/Rewards.h"
#include "host/Route.h"

namespace {

ReceiveAchievementRewardResponse receiveReward(Player& player, const Form& form) {
	auto achievement = DaoManager::userAchievementDao->getById(form.number("id"));
	demand(achievement && achievement->status != "DOING", "You haven't got that far yet.");
	demand(achievement->status == "COMPLETED", "You have had that already.");
	ReceiveAchievementRewardResponse response;
	response.data.rewardResult =
		grantWithRoom(player, DaoManager::achievementDao->getById(achievement->achievementId).value().rewardId);
	achievement->status = "RECEIVED";
	player.update(*achievement);
	response.data.changeResult = player.change();
	return response;
}
ROUTE("/achievement/receiveReward.html", receiveReward)

} // namespace
