#include "game/data/competition/UserArenaRecordDao.h"

FIELDS_OF(UserArenaRecord, id, challengeUserId, opponentUserId, challengeName, challengeLevel, challengeScore,
	opponentScore, challengeBeforeIntegral, challengeAfterIntegral, opponentBeforeIntegral, opponentAfterIntegral,
	status, newRecord, createTimeFormate, challengeBeforeRank, challengeAfterRank, type)

TABLE(UserArenaRecord, .group = TableGroup::User, .key = "id", .updates = "status", .changes = {Add, Update},
	.receive = &UserArenaRecordDao::receive)
