#include "game/data/club/ConsortiumTask.h"
#include "game/data/club/UserConsortiumTask.h"
#include "game/data/database/BaseDao.h"
#include "host/progress/Tally.h"

namespace {

// Accepted tasks count; one that names a tollgate looks only at matches there.
const Tally sponsorTasks([](Player& player, const Step& step) {
	for (UserConsortiumTask& row : BaseDao::queryCachObjectWithoutValidate<UserConsortiumTask>(
			 "select * from UserConsortiumTask where status = 'DOING' and linkId in (0, ?)", step.object)) {
		const auto task = BaseDao::getCachObjectWithoutValidate<ConsortiumTask>(
			"select * from ConsortiumTask where id = ? and taskType = ?", row.consortiumTaskId, step.type);
		if (!task || !step.advance(row.taskFinished)) continue;
		if (step.completes(row.taskFinished, task->taskTarget)) row.status = UserConsortiumTask::FINISHED_STATUS;
		player.update(row);
	}
});

} // namespace
