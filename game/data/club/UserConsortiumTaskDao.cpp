#include "game/data/club/UserConsortiumTaskDao.h"

TABLE(UserConsortiumTask, .group = TableGroup::User, .key = "id", .updates = "taskFinished, status",
	.indexes = {"status"}, .changes = {Add, Update})

std::int32_t UserConsortiumTaskDao::countReceivedTask() const {
	return scalar("select count(*) from UserConsortiumTask where status in ('DOING', 'COMPLETED', 'RECEIVED')");
}

std::vector<UserConsortiumTask> UserConsortiumTaskDao::listCurrentTasks() const {
	return queryCachObject<UserConsortiumTask>(
		"select * from UserConsortiumTask where status in ('REFRESH', 'DOING', 'COMPLETED') order by \"index\" asc");
}

bool UserConsortiumTaskDao::hasFinishedTask() const {
	return !queryCachObject<UserConsortiumTask>("select * from UserConsortiumTask where status=? limit 1", "COMPLETED")
				.empty();
}
