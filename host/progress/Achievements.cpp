#include "game/data/database/BaseDao.h"
#include "game/data/task/Achievement.h"
#include "game/data/task/UserAchievement.h"
#include "host/progress/Tally.h"

namespace {

const Tally achievements([](Player& player, const Step& step) {
	for (const Achievement& goal : BaseDao::queryCachObjectWithoutValidate<Achievement>(
			 "select * from Achievement where achievementType = ?", step.type))
		for (UserAchievement& row : BaseDao::queryCachObjectWithoutValidate<UserAchievement>(
				 "select * from UserAchievement where achievementId = ? and status = 'DOING'", goal.id)) {
			if (!step.advance(row.finished)) continue;
			if (step.completes(row.finished, goal.achievementTarget)) row.status = "COMPLETED";
			player.update(row);
		}
});

} // namespace
