#pragma once

#include "engine/core/DateTime.h"
#include "game/data/competition/AttackRecordDao.h"
#include "game/net/responses/PvpUser.h"
#include "host/Matches.h"
#include "host/Player.h"

#include <cstdint>
#include <string>
#include <vector>

// Other managers attack the player's team while the player is away, and the player can take revenge. Ranking and arena
// work alike; what an attack changes there is up to each of them.
struct Attack {
	PvpUser attacker;
	std::int32_t goals = 0; // the attacker's
	std::int32_t conceded = 0;
	engine::DateTime moment;
	bool isRevenge = false; // the player had beaten the attacker
};

// The attacks since the mode last asked: three a day, but at most the last ten. The first call only starts the count.
std::vector<Attack> newAttacks(Player& player, const std::string& mode, const std::vector<PvpUser>& rivals);
// A rival whom the player has beaten in that mode comes back.
void provoke(Player& player, const std::string& mode, std::int64_t rival);

// Keeps only the records of the latest attacks.
void forgetOldAttacks();

// Fills in what the records of both modes have in common.
template <class Record>
Record recordOf(Player& player, const Attack& attack, const char* usualType) {
	Record record;
	record.id = player.newId();
	record.challengeUserId = attack.attacker.userId;
	record.opponentUserId = player.id;
	record.challengeName = attack.attacker.teamName;
	record.challengeLevel = attack.attacker.level;
	record.challengeScore = attack.goals;
	record.opponentScore = attack.conceded;
	record.newRecord = true;
	record.createTimeFormate = attack.moment.toText();
	record.type = attack.isRevenge ? Record::TYPE_REVENGE : usualType;
	record.status = Record::STATUS_FIGHT;
	return record;
}

// The same for a match that the player has played.
template <class Record>
Record recordOf(const Player& player, const StartedMatch& match, const MatchReport& report, const char* type) {
	Record record;
	record.id = match.id;
	record.challengeUserId = player.id;
	record.opponentUserId = match.opponent;
	record.challengeName = player.user.teamName;
	record.challengeLevel = player.user.level;
	record.challengeScore = report.goals;
	record.opponentScore = report.conceded;
	record.createTimeFormate = engine::DateTime::now().toText();
	record.type = type;
	return record;
}

// Sends the game the records that it doesn't have yet.
template <class Record>
void tellRecords(Player& player, std::int64_t newestKnown) {
	for (const Record& record : AttackRecordDao<Record>().rows())
		if (record.id > newestKnown) player.tellAgain(record);
}

// The match against the attacker that follows is the revenge, unless another one begins first.
template <class Record>
Record beginRevenge(Player& player, std::int64_t recordId) {
	auto record = AttackRecordDao<Record>().getById(recordId);
	demand(record && record->canRevenge(), "There is nothing left to take revenge for.");
	record->status = Record::STATUS_REVENGING;
	player.update(*record);
	return *record;
}

// Called when a match ends, and when one begins before the last has ended: the last one is then lost.
template <class Record>
void endRevenge(Player& player, bool won) {
	for (Record& record : AttackRecordDao<Record>().rows()) {
		if (record.status != Record::STATUS_REVENGING) continue;
		record.status = won ? Record::STATUS_REVENGE_SUCCESS : Record::STATUS_REVENGE_FAILD;
		player.update(record);
	}
}
