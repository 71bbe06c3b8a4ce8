// What a game loads after login: the packaged tables if its own are older, the player's data, and what is new since.

#include "engine/core/Resources.h"
#include "game/data/competition/LeagueDao.h"
#include "game/data/social/UserMail.h"
#include "game/data/task/UserMonthSignReward.h"
#include "game/data/task/UserWeekSignReward.h"
#include "game/net/responses/ContentLoad.h"
#include "game/net/responses/GameDataLoad.h"
#include "game/net/responses/PlayerLoad.h"
#include "host/Attacks.h"
#include "host/Fund.h"
#include "host/Healing.h"
#include "host/Host.h"
#include "host/Route.h"

namespace {

// Fills every list, and every single record, of an answer with the rows of its record's table.
template <class Data>
void fillFromTables(Data& data, std::int64_t step = 1, std::int64_t steps = 1) {
	std::int64_t place = 0;
	Data::recordType().each(&data, [&](const engine::Field& field, void* member) {
		const engine::ValueType* held = field.type->element ? field.type->element() : nullptr;
		if (!held || held->kind != engine::Kind::Record || !Table::find(held->record()->name)) return;
		if (place++ % steps != step - 1) return;
		struct Room {
			const engine::ValueType* type;
			void* member;
		} room{field.type, member};
		const std::string limit = field.type->kind == engine::Kind::Optional ? " limit 1" : "";
		engine::Database::current().read("select * from " + std::string(held->record()->name) + limit, {},
			{*held->record(), nullptr, &room, [](void* list) -> void* {
				 const Room& one = *static_cast<Room*>(list);
				 return one.type->append(one.member);
			 }});
	});
}

// The whole script, which is quicker to load than the tables one by one.
std::string exportTables(Visit& visit, const Form&) {
	visit.contentType = "text/plain; charset=utf-8";
	return engine::Resources::read("data/gameData");
}
TEXT_ROUTE("/sqlExport/gameData_*", exportTables)

LoadGameInfoResponse gameInfo(Player&, const Form& form) {
	constexpr std::int64_t steps = 4;
	LoadGameInfoResponse response;
	const std::int64_t step = form.number("step");
	demand(step >= 1 && step <= steps, "There is no such step.");
	fillFromTables(response.data, step, steps);
	response.data.currentStep = step;
	response.data.totalStep = steps;
	if (step < steps) return response;
	response.data.gameDataVersion = Player::tableVersions().dataVersion;
	response.data.rewardVersion = Player::tableVersions().rewardVersion;
	response.data.activityVersion = Player::tableVersions().activityVersion;
	return response;
}
ROUTE("/player/gameInfo.html", gameInfo)

LoadRewardInfoResponse rewardInfo(Player&, const Form&) {
	LoadRewardInfoResponse response;
	fillFromTables(response.data);
	response.data.rewardVersion = Player::tableVersions().rewardVersion;
	return response;
}
ROUTE("/player/rewardInfo.html", rewardInfo)

// The activities' rewards are among all others already.
LoadActivityInfoResponse activityInfo(Player&, const Form&) {
	LoadActivityInfoResponse response;
	fillFromTables(response.data);
	response.data.rewards.clear();
	response.data.rewardDetails.clear();
	response.data.activityVersion = Player::tableVersions().activityVersion;
	return response;
}
ROUTE("/player/activityInfo.html", activityInfo)

ListNewsResponse listNews(Player&, const Form&) {
	ListNewsResponse response;
	fillFromTables(response.data);
	response.data.newsVersion = std::int32_t(Player::tableVersions().newsVersion);
	return response;
}
ROUTE("/news/listNews.html", listNews)

// Each login is followed by one of the loads below. Later loads mean nothing: the player is just playing on.
constexpr const char* signedIn = "signedIn";
const SigningIn noteLogin([](Player& player) { player.setFact(signedIn, 1); });
void comeBack(Player& player) {
	if (player.fact(signedIn) == 0) return;
	player.setFact(signedIn, 0);
	Returning::run(player);
}

LoadUserInfoResponse userInfo(Player& player, const Form&) {
	comeBack(player);
	forgetOldAttacks();
	LoadUserInfoResponse response;
	fillFromTables(response.data);
	response.data.user = player.user;
	response.data.userSignRewardView.userWeekSignRewards =
		BaseDao::queryCachObjectWithoutValidate<UserWeekSignReward>("select * from UserWeekSignReward");
	response.data.userSignRewardView.userMonthSignRewards =
		BaseDao::queryCachObjectWithoutValidate<UserMonthSignReward>("select * from UserMonthSignReward");
	response.data.endlessRedPointResult.emplace().rankReward = player.fact("endlessRankReward") != 0;
	player.forgetChanges();
	return response;
}
ROUTE("/player/userInfo.html", userInfo)

RefreshUserInfoResponse refreshUserInfo(Player& player, const Form& form) {
	comeBack(player);
	for (const UserMail& mail : BaseDao::queryCachObjectWithoutValidate<UserMail>(
			 "select * from UserMail where id > ? order by id", form.number("userMailId", 0)))
		player.tellAgain(mail);
	player.tell(EndlessRedPointResult{player.fact("endlessRankReward") != 0}); // the game forgets it when it ends
	RefreshUserInfoResponse response;
	response.data.systemTime = engine::DateTime::now().toText();
	response.data.canZhiliao = healingToday(player).canZhiliao();
	response.data.leagues = BaseDao::queryCachObjectWithoutValidate<League>("select * from League");
	response.data.growthFund = growthFund(player);
	response.data.gameData = player.gameData();
	response.data.changeResult = player.change();
	return response;
}
ROUTE("/player/refreshUserInfo.html", refreshUserInfo)

} // namespace
