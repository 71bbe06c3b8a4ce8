// A new player's team.

#include "engine/core/Text.h"
#include "game/data/player/TeamLevelDao.h"
#include "game/data/player/User.h"
#include "game/data/player/UserVipRecord.h"
#include "game/data/reward/RewardDetailDao.h"
#include "game/data/reward/RewardType.h"
#include "game/data/rules/Crest.h"
#include "game/data/shop/GrowthFundDetailDao.h"
#include "game/data/shop/UserGrowthFundDetail.h"
#include "game/data/shop/UserWelfare.h"
#include "game/data/shop/WelfareConfigDao.h"
#include "game/data/squad/FormationDao.h"
#include "game/data/squad/UserFootballer.h"
#include "game/data/squad/UserFormationDao.h"
#include "game/data/task/AchievementDao.h"
#include "game/data/task/SignRewardDao.h"
#include "game/data/task/UserAchievementDao.h"
#include "game/data/task/UserMonthSignReward.h"
#include "game/data/task/UserOnlineReward.h"
#include "game/data/task/UserWeekSignReward.h"
#include "game/net/responses/Login.h"
#include "host/Host.h"
#include "host/Rewards.h"
#include "host/Route.h"
#include "host/Seasons.h"
#include "host/Squad.h"
#include "host/progress/Tally.h"

#include <algorithm>

namespace {

constexpr std::int64_t newTeamReward = 1, loanReward = 2;
constexpr std::size_t longestName = 15;

template <class Row>
std::vector<Row> all() {
	return BaseDao::queryCachObjectWithoutValidate<Row>(
		"select * from " + std::string(Row::recordType().name) + " order by id");
}

// The package's footballers come in line-up order: the first eleven start.
void addFootballers(Player& player) {
	std::vector<RewardDetail> rest;
	std::int32_t index = 0;
	for (const RewardDetail& item : DaoManager::rewardDetailDao->listByRewardId(newTeamReward)) {
		if (item.type != RewardType::FOOTBALLER || index >= 11) {
			rest.push_back(item);
			continue;
		}
		UserFootballer footballer = newFootballer(player, item.linkId);
		footballer.status = "ACTIVATE";
		footballer.teamIndex = index++;
		player.update(footballer);
	}
	grant(player, rest);
	for (const RewardDetail& item : DaoManager::rewardDetailDao->listByRewardId(loanReward)) {
		UserFootballer footballer = newFootballer(player, item.linkId);
		footballer.foreignAid = true;
		player.update(footballer);
	}
}

void addSignRewards(Player& player) {
	std::int64_t online = 0;
	for (const SignReward& step : all<SignReward>()) {
		const auto box = [&](auto row) {
			row.id = player.newId();
			row.target = step.target;
			row.rewardId = step.rewardId;
			player.add(row);
		};
		if (step.typeName == "WEEK") box(UserWeekSignReward());
		if (step.typeName == "MONTH") box(UserMonthSignReward());
		if (step.typeName == "ONLINE") {
			UserOnlineReward row;
			row.targetIndex = ++online;
			box(row);
		}
	}
}

template <class Row, class Step>
void addLadder(Player& player, void (*fill)(Row& row, const Step& step)) {
	for (const Step& step : all<Step>()) {
		Row row;
		row.id = player.newId();
		fill(row, step);
		player.add(row);
	}
}

// Adds missing ones. Those that come with a newer game start from what the player has done already.
void addAchievements(Player& player) {
	const std::vector<UserAchievement> known = DaoManager::userAchievementDao->rows();
	for (const Achievement& achievement : all<Achievement>()) {
		if (std::ranges::find(known, achievement.id, &UserAchievement::achievementId) != known.end()) continue;
		UserAchievement row;
		row.id = player.newId();
		row.achievementId = achievement.id;
		row.finished = engine::Database::current().scalar(
			"select coalesce(max(finished), 0) from UserAchievement where achievementId in (select id from Achievement "
			"where achievementType = ?)",
			{achievement.achievementType});
		const Step step{.type = achievement.achievementType, .isMark = true};
		const bool isReached = row.finished > 0 && step.completes(row.finished, achievement.achievementTarget);
		row.status = isReached ? "COMPLETED" : "DOING";
		player.add(row);
	}
}
const SigningIn addNewAchievements(addAchievements);

// A row for each step at once, since no later answer can add one.
void addLadders(Player& player) {
	addSignRewards(player);
	addAchievements(player);
	addLadder<UserGrowthFundDetail, GrowthFundDetail>(player, [](auto& row, const auto& step) {
		row.growthFundDetailId = step.id;
		row.target = step.requiredLevel;
	});
	addLadder<UserWelfare, WelfareConfig>(player, [](auto& row, const auto& step) {
		row.welfareId = step.id;
		row.rewardId = step.rewardId;
	});
}

void openFormations(Player& player) {
	const std::vector<UserFormation> open = DaoManager::userFormationDao->rows();
	for (const Formation& formation : all<Formation>()) {
		if (formation.unlockLevel > player.user.level) continue;
		if (std::ranges::find(open, formation.id, &UserFormation::formationId) != open.end()) continue;
		UserFormation row;
		row.userId = player.id;
		row.formationId = formation.id;
		player.add(row);
	}
}
const LevelUp openAtLevel(openFormations);

void addProgress(Player& player) {
	LevelUp::run(player);
	UserVipRecord vip;
	vip.id = player.newId();
	player.add(vip);
	Founding::run(player);
	renewSeasons(player);
}

void found(Player& player, const std::string& name, const Form& form) {
	User& user = player.user;
	user.id = player.id;
	user.level = 1;
	user.teamName = name;
	user.icon = form.text("icon");
	user.iconBg = form.text("iconBg");
	user.pvePower = User::MAX_PVE_POWER;
	user.pvpPower = User::MAX_PVP_POWER;
	user.businessLevel = 1;
	user.fanLevel = 1;
	user.loginRewardReceive = "0_0_0_0_0_0_0";
	user.platform = "VH";
	user.canPrimaryRecruit = user.canMiddleRecruit = user.canSeniorRecruit = true;
	if (const auto level = DaoManager::teamLevelDao->getByLevel(1)) user.packageSize = level->packageLimit;
	for (const Formation& formation : all<Formation>())
		if (formation.name == "4-4-2") user.formationId = formation.id;

	addFootballers(player);
	addLadders(player);
	addProgress(player);
	rateTeam(player);
	player.reload();
}

LoginResponse initTeam(Visit& visit, const Form& form) {
	const std::string name = engine::trim(form.text("teamName"));
	const std::size_t length = engine::length(name);
	demand(length >= 1 && length <= longestName, "A team's name has 1 to 15 characters.");
	demand(Crest::exists(form.text("iconBg"), form.text("icon")), "There is no such crest.");
	Player& player = visit.founder();
	if (!player.hasTeam()) found(player, name, form);
	// The game asks again if the first answer was lost. With another name, it then has to log in to find its team.
	demand(player.user.teamName == name, "You have a team already.", VHResponse::CODE_FAILED_TO_LOGIN);

	LoginResponse response;
	response.code = VHResponse::CODE_LOGIN_SUCCESS;
	response.data.userId = player.id;
	response.data.userInit = true;
	response.data.userPlatform = "CHANNEL";
	response.data.nickName = name;
	response.data.newUser = true;
	fillVersions(response.data);
	return response;
}
VISIT_ROUTE("/player/initTeam.html", initTeam)

} // namespace
