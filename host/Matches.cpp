#include "host/Matches.h"

#include "engine/core/Numbers.h"
#include "engine/core/Text.h"
#include "game/data/cipher/EncodeUtil.h"
#include "game/data/club/FanLevelDao.h"
#include "game/data/database/DaoManager.h"
#include "game/data/player/UserBuffDao.h"
#include "game/data/rules/Stars.h"
#include "host/RandomEvents.h"
#include "host/Rewards.h"

#include <algorithm>

namespace {

std::int32_t goalsIn(const Form& form, const std::string& field) {
	constexpr std::int64_t most = 99;
	const std::int64_t goals = form.number(field);
	demand(goals >= 0 && goals <= most, "That can't have been the score.");
	return std::int32_t(goals);
}

} // namespace

MatchReport::MatchReport(const Form& form, const std::vector<std::string>& fields)
	: recordField(*std::ranges::find_if(fields, [](const std::string& field) { return field.ends_with("RecordId"); })),
	  record(form.number(recordField)), goals(goalsIn(form, fields[1])), conceded(goalsIn(form, fields[2])),
	  finishType(form.text(fields.back())) {
	std::vector<std::string> signedValues;
	for (const std::string& field : fields) signedValues.push_back(form.text(field));
	demand(form.text("code") == EncodeUtil::encode(engine::join(signedValues, "_")), "That result can't be counted.");
	demand(finishType == "NORMAL" || finishType == "SKIP" || abandoned(), "That result can't be counted.");
}

std::int32_t MatchReport::points() const {
	if (abandoned() || goals < conceded) return 0;
	return goals > conceded ? 3 : 1;
}

std::int32_t MatchReport::stars() const {
	return abandoned() ? 0 : starsOf(goals, conceded);
}

StartedMatch StartedMatch::begin(Player& player, const std::string& recordField, std::int64_t opponent) {
	const StartedMatch match{player.newId(), opponent, ""};
	match.keep(player, recordField);
	return match;
}

StartedMatch StartedMatch::of(const Player& player, const MatchReport& report) {
	return of(player, report.recordField, report.record);
}

StartedMatch StartedMatch::of(const Player& player, const std::string& recordField, std::int64_t id) {
	const std::string known = player.note("match " + recordField);
	StartedMatch match;
	if (!known.empty()) match = engine::fromJson<StartedMatch>(known);
	demand(match.id != 0 && match.id == id, "That match doesn't count any more.");
	return match;
}

void StartedMatch::keep(Player& player, const std::string& recordField) const {
	player.setNote("match " + recordField, engine::toJson(*this));
}

RewardResult grantForMatch(Player& player, const std::vector<RewardDetail>& items, bool played) {
	double moreCoins = 0, moreExperience = 0;
	if (const auto fans = DaoManager::fanLevelDao->getFanLevelById(player.user.fanLevel)) {
		moreCoins = fans->extraGoldRate;
		moreExperience = fans->extraExpRate;
	}
	for (UserBuff& buff : DaoManager::userBuffDao->listActiveBuff()) {
		const bool coins = buff.type == UserBuff::TYPE_COIN, experience = buff.type == UserBuff::TYPE_EXP;
		if (coins) moreCoins += buff.effect;
		if (experience) moreExperience += buff.effect;
		if (buff.buffCount < 0 || buff.useCount < 0 || !(played || coins || experience)) continue;
		++buff.useCount;
		player.update(buff);
		if (buff.source == UserBuff::SOURCE_EVENT) useMood(player, buff);
	}
	RewardResult result = grant(player, items);
	result.extraCoin = engine::roundNearest<std::int64_t>(double(result.coin) * moreCoins);
	result.extraExp = engine::roundNearest<std::int64_t>(double(result.exp) * moreExperience);
	player.user.gameCoin += result.extraCoin;
	addExperience(player, result.extraExp);
	return result;
}
