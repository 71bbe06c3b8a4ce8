#pragma once

#include "engine/core/DateTime.h"
#include "game/data/competition/AttackRecordDao.h"
#include "game/net/responses/PvpUser.h"
#include "host/Matches.h"
#include "host/Player.h"

#include <cstdint>
#include <string>
#include <vector>

// Other managers attack the player's team while he is away, and he can take revenge. Ranking and arena work alike; what an
// attack changes there is up to them.
struct Attack {
	PvpUser attacker;
	std::int32_t goals = 0; // the attacker's
	std::int32_t conceded = 0;
	engine::DateTime moment;
	bool isRevenge = false; // the player had beaten him
};

// Those since the last time that the mode asked: three a day, and the last ten after a long time. The first question only
// begins the count.
std::vector<Attack> newAttacks(Player& player, const std::string& mode, const std::vector<PvpUser>& rivals);
// Who has been beaten there comes back.
void provoke(Player& player, const std::string& mode, std::int64_t rival);

// Of all records, those of the last attacks stay.
void forgetOldAttacks();

// What the records of both modes are filled with alike.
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

// The game gets those that it doesn't have yet.
template <class Record>
void tellRecords(Player& player, std::int64_t newestKnown) {
	for (const Record& record : AttackRecordDao<Record>().rows())
		if (record.id > newestKnown) player.tellAgain(record);
}

// The match against the attacker that follows is the revenge, as long as no other one begins.
template <class Record>
Record beginRevenge(Player& player, std::int64_t recordId) {
	auto record = AttackRecordDao<Record>().getById(recordId);
	demand(record && record->canRevenge(), "There is nothing left to take revenge for.");
	record->status = Record::STATUS_REVENGING;
	player.update(*record);
	return *record;
}

// Each match that ends says so, and each that begins in place of one that hasn't ended: that one is lost.
template <class Record>
void endRevenge(Player& player, bool won) {
	for (Record& record : AttackRecordDao<Record>().rows()) {
		if (record.status != Record::STATUS_REVENGING) continue;
		record.status = won ? Record::STATUS_REVENGE_SUCCESS : Record::STATUS_REVENGE_FAILD;
		player.update(record);
	}
}
