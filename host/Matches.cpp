#include "host/Matches.h"

#include "engine/core/Numbers.h"
#include "engine/core/Text.h"
#include "game/data/cipher/EncodeUtil.h"
#include "game/data/club/FanLevelDao.h"
#include "game/data/player/UserBuffDao.h"
#include "game/data/rules/Stars.h"
#include "host/Mail.h"
#include "host/Managers.h"
#include "host/RandomEvents.h"
#include "host/Rewards.h"

#include <algorithm>
#include <utility>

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

MatchReport MatchReport::givenUp(const std::string& recordField, std::int64_t record) {
	MatchReport report;
	report.recordField = recordField;
	report.record = record;
	report.finishType = "ABANDON";
	return report;
}

std::int32_t MatchReport::points() const {
	if (abandoned() || goals < conceded) return 0;
	return goals > conceded ? 3 : 1;
}

std::int32_t MatchReport::stars() const {
	return abandoned() ? 0 : starsOf(goals, conceded);
}

StartedMatch StartedMatch::last(const Player& player, const std::string& recordField) {
	return player.record<StartedMatch>("match " + recordField);
}

StartedMatch StartedMatch::of(const Player& player, const MatchReport& report) {
	return of(player, report.recordField, report.record);
}

StartedMatch StartedMatch::of(const Player& player, const std::string& recordField, std::int64_t id) {
	const StartedMatch match = last(player, recordField);
	demand(match.id != 0 && match.id == id, "That match doesn't count any more.");
	return match;
}

void StartedMatch::keep(Player& player, const std::string& recordField) const {
	player.setRecord("match " + recordField, *this);
}

// The deciding matches of all modes
static std::vector<const DecidingMatches*>& decidingMatches() {
	static std::vector<const DecidingMatches*> all;
	return all;
}
static const Returning settleBrokenOff([](Player& player) {
	for (const DecidingMatches* matches : decidingMatches()) matches->comeBack(player);
});

DecidingMatches::DecidingMatches(Rules rules_) : rules(std::move(rules_)) {
	decidingMatches().push_back(this);
}

StartedMatch DecidingMatches::begin(Player& player, std::int64_t opponent) const {
	const StartedMatch match{.id = player.newId(), .opponent = opponent, .isSecond = waiting(player).has_value()};
	match.keep(player, rules.recordField);
	return match;
}

void DecidingMatches::giveUp(Player& player, StartedMatch match) const {
	if (!match.end.empty()) return;
	match.end = rules.settle(player, match, MatchReport::givenUp(rules.recordField, match.id));
	match.keep(player, rules.recordField);
}

std::optional<StartedMatch> DecidingMatches::waiting(Player& player) const {
	const StartedMatch match = StartedMatch::last(player, rules.recordField);
	const bool waits = match.waits && match.end.empty() && (!rules.counts || rules.counts(player, match));
	return waits ? std::optional(match) : std::nullopt;
}

void DecidingMatches::demandNoneBefore(Player& player, std::int64_t opponent) const {
	const auto first = waiting(player);
	if (first && first->opponent != opponent)
		throw Refusal(
			"First play the match that was broken off, against " + someone(player, first->opponent).teamName + ".");
}

void DecidingMatches::comeBack(Player& player) const {
	StartedMatch match = StartedMatch::last(player, rules.recordField);
	const bool isOpen = match.id != 0 && match.end.empty() && !match.waits;
	if (!isOpen || (rules.counts && !rules.counts(player, match))) return;
	player.forgetAnswersWith("\"" + rules.recordField + "\":" + std::to_string(match.id));
	const std::string what = "Your " + rules.name + " was broken off";
	if (match.isSecond) {
		giveUp(player, match);
		return sendMail(player, {"The referee", "A match given up", what + " a second time. It counts as a defeat."});
	}
	match.waits = true;
	match.keep(player, rules.recordField);
	if (rules.payBack) rules.payBack(player);
	const char* const next = !rules.comesFirst ? "What it cost is yours again. If the next one is broken off, too, "
		: rules.payBack ? "You play it once more, and what it cost is yours again. If it is broken off again, "
						: "You play it once more, against the same team. If it is broken off again, ";
	sendMail(player, {"The referee", "An unfinished match", what + ". " + next + "it counts as a defeat."});
}

RewardResult grantForMatch(Player& player, const std::vector<RewardDetail>& items, bool played) {
	double moreCoins = 0, moreExperience = 0;
	if (const auto fans = DaoManager::fanLevelDao->getFanLevelById(player.user.fanLevel)) {
		moreCoins = fans->extraGoldRate;
		moreExperience = fans->extraExpRate;
	}
	RewardResult result = grant(player, items);
	for (UserBuff& buff : DaoManager::userBuffDao->listActiveBuff()) {
		const bool coins = buff.type == UserBuff::TYPE_COIN, experience = buff.type == UserBuff::TYPE_EXP;
		if (coins) moreCoins += buff.effect;
		if (experience) moreExperience += buff.effect;
		const bool helps = coins ? result.coin > 0 : experience ? result.exp > 0 : played;
		if (buff.buffCount < 0 || buff.useCount < 0 || !helps) continue;
		++buff.useCount;
		player.update(buff);
		if (buff.source == UserBuff::SOURCE_EVENT) useMood(player, buff);
	}
	result.extraCoin = engine::roundNearest<std::int64_t>(double(result.coin) * moreCoins);
	result.extraExp = engine::roundNearest<std::int64_t>(double(result.exp) * moreExperience);
	player.user.gameCoin += result.extraCoin;
	addExperience(player, result.extraExp);
	return result;
}
