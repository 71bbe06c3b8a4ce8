#include "tools/balance/Fixtures.h"

#include "engine/core/Text.h"
#include "game/data/campaign/EndlessTollgateDao.h"
#include "game/data/campaign/EndlessTriggerEvent.h"
#include "game/data/campaign/UserEndless.h"
#include "game/data/cipher/EncodeUtil.h"
#include "tools/balance/Scores.h"

#include <algorithm>
#include <iterator>
#include <optional>
#include <string>
#include <vector>

namespace {

constexpr double secondsOfMatch = 110; // including the way there and the result

// A kind of match: the routes that begin and settle it, and the fields that the game signs.
struct Mode {
	const char* begin;
	const char* finish;
	const char* signs;
};

// Returns whether it could be played. `strength` is the opponent's, if the host doesn't tell it.
bool playMatch(
	Client& client, const Mode& mode, const Client::Fields& whom, std::optional<std::int64_t> strength = std::nullopt) {
	if (!client.ask(mode.begin, whom)) return false;
	const std::vector<std::string> fields = engine::split(mode.signs, " ");
	const std::string record =
		*std::ranges::find_if(fields, [](const std::string& field) { return field.ends_with("RecordId"); });
	const std::int64_t id = client.answer[client.answer.has(record) ? record : "id"].integer();
	const std::int64_t opponent = strength ? *strength : client.answer["opponentUser"]["fightCapacity"].integer();
	const Score score = Score::draw(double(client.user.totalFightCapacity) / double(opponent));

	Client::Fields report = whom;
	for (const char* mine : {"myScore", "challengeScore"}) report.emplace(mine, std::to_string(score.goals));
	report.emplace("opponentScore", std::to_string(score.conceded));
	report.emplace("finishType", "NORMAL");
	report.emplace(record, std::to_string(id));
	std::vector<std::string> signedValues;
	for (const std::string& field : fields) signedValues.push_back(report.find(field)->second);
	report.emplace("code", EncodeUtil::encode(engine::join(signedValues, "_")));
	return client.ask(mode.finish, report, secondsOfMatch);
}

// Plays the first of these tollgates that can be played and whose strength times `lead` is below the team's.
bool playTollgate(Client& client, const std::string& which, double lead) {
	constexpr Mode mode{"/pve/tollgateStart.html", "/pve/tollgateFinished.html",
		"tollgateId myScore opponentScore userLegendTollgateRecordId finishType"};
	const auto tollgates = engine::Database::current().texts(
		"select id, fightCapacity from LegendTollgate join UserLegendTollgate on legendTollgateId = id "
		"where enabled and fightCapacity * ? < ? and " +
			which,
		{lead, client.user.totalFightCapacity});
	return std::ranges::any_of(tollgates, [&](const std::vector<std::string>& tollgate) {
		return playMatch(client, mode, {{"tollgateId", tollgate[0]}}, std::stoll(tollgate[1]));
	});
}

} // namespace

bool Fixtures::play() {
	constexpr bool (Fixtures::*turns[])() = {&Fixtures::playCampaign, &Fixtures::playDaily, &Fixtures::playCampaign,
		&Fixtures::playRanking, &Fixtures::playCampaign, &Fixtures::climb, &Fixtures::playCampaign,
		&Fixtures::playArena, &Fixtures::playCampaign, &Fixtures::playLeague};
	for (std::size_t tried = 0; tried < std::size(turns); ++tried)
		if ((this->*turns[turn++ % std::size(turns)])()) return true;
	return playTollgate(client, "type = 'PVE_NORMAL' order by score < 3, id desc limit 1", 0.8);
}

bool Fixtures::playCampaign() {
	return playTollgate(client, "type = 'PVE_NORMAL' and score < 3 order by id limit 1", 0.95);
}

bool Fixtures::playDaily() {
	return playTollgate(client, "type != 'PVE_NORMAL' and todayPlayTimes < 2 order by score = 3, id desc", 1);
}

bool Fixtures::playRanking() {
	constexpr Mode mode{"/ranking/matching.html", "/ranking/matchFinish.html",
		"userRankRecordId challengeScore opponentScore finishType"};
	if (!client.isOpen(&GameData::rankActiveLevel) || !playMatch(client, mode, {})) return false;
	grade = std::max(grade, client.answer["userRankRecord"]["challengeAfterGrade"].integer());
	return true;
}

bool Fixtures::playArena() {
	if (!client.isOpen(&GameData::arenaActiveLevel) || !client.ask("/arena/arenaHome.html")) return false;
	const auto strengthOf = [](const engine::JsonValue& team) { return team["totalFightCapacity"].integer(); };
	const engine::JsonValue opponents = client.answer["opponentUserWithArenas"];
	const engine::JsonValue& weakest = *std::ranges::min_element(opponents.items(), {}, strengthOf);
	return playMatch(client,
		{"/arena/startArenaMatch.html", "/arena/arenaMatchFinish.html",
			"userArenaRecordId challengeScore opponentScore finishType"},
		{{"opponentUserId", weakest["userId"].text()}}, strengthOf(weakest));
}

bool Fixtures::playLeague() {
	return client.isOpen(&GameData::rankActiveLevel) && client.ask("/league/leagueHome.html") &&
		playMatch(client,
			{"/league/startMatch.html", "/league/finishMatch.html",
				"userLeagueRecordId challengeScore opponentScore finishType"},
			{{"opponentUserId", client.answer["opponent"]["userId"].text()}});
}

bool Fixtures::climb() {
	constexpr Mode mode{"/endless/startEndless.html", "/endless/finishEndless.html",
		"userEndlessRecordId myScore opponentScore finishType"};
	const auto present = [&] { return client.answer["userEndless"].to<UserEndless>(); };
	if (!client.isOpen(&GameData::endlessActiveLevel) || !client.ask("/endless/endlessHome.html")) return false;
	if ((present().matchLose || present().roundPass) &&
		!(client.ask("/endless/finishCurrentRound.html") && client.ask("/endless/endlessHome.html")))
		return false;
	client.ask("/endless/fullAngerPass.html"); // refused until the player is angry enough
	while ((present().eventResult.empty() || present().eventResult == EndlessTriggerEvent::PASS) &&
		client.ask("/endless/triggerEndless.html", {{"eventType", "PRAISE"}})) {
	}
	floor = std::max<std::int64_t>(floor, present().historyMaxEndlessIndex);
	const auto guard = DaoManager::endlessTollgateDao->getByIndex(present().currentEndlessIndex).value();
	return playMatch(client, mode, {}, guard.fightCapacity);
}
