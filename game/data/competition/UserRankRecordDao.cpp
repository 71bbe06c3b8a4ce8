#include "game/data/competition/UserRankRecordDao.h"

FIELDS_OF(UserRankRecord, id, challengeUserId, opponentUserId, challengeName, challengeLevel, challengeScore,
	opponentScore, challengeBeforeGrade, challengeAfterGrade, opponentBeforeGrade, opponentAfterGrade, newRecord,
	createTimeFormate, challengeBeforeIntegral, challengeAfterIntegral, type, status)

TABLE(UserRankRecord, .group = TableGroup::User, .key = "id", .updates = "status", .changes = {Add, Update},
	.receive = &UserRankRecordDao::receive)
