// Signing in once a day, and the presents of the first seven days. A round of signing in lasts seven days, counted from
// the founding; the boxes for many days start over each month.

#include "engine/core/Text.h"
#include "game/data/player/VipConfigDao.h"
#include "game/data/reward/RewardDetailDao.h"
#include "game/data/task/SevenDayLoginDao.h"
#include "game/data/task/SignRewardDao.h"
#include "game/data/task/UserMonthSignRewardDao.h"
#include "game/data/task/UserWeekSignRewardDao.h"
#include "game/net/responses/Rewards.h"
#include "host/Calendar.h"
#include "host/Mail.h"
#include "host/Rewards.h"
#include "host/Route.h"
#include "host/progress/Deed.h"

#include <algorithm>
#include <string>
#include <vector>

using engine::DateTime;

namespace {

std::string factOf(std::int64_t day) {
	return "signed " + std::to_string(day);
}
bool isSigned(const Player& player, std::int64_t day) {
	return player.fact(factOf(day)) != 0;
}

// Days

const Founding firstRound([](Player& player) { player.setFact("firstSignDay", today()); });

constexpr std::int64_t roundDays = 7;

std::int64_t daysPlayed(const Player& player) {
	return std::max<std::int64_t>(0, today() - player.fact("firstSignDay"));
}
std::int64_t dayOfRound(const Player& player) { // from 0
	return daysPlayed(player) % roundDays;
}

// A run isn't over as long as today can still be signed.
std::int32_t daysInARow(const Player& player) {
	std::int32_t count = 0;
	for (std::int64_t day = today() - !isSigned(player, today()); isSigned(player, day); --day) ++count;
	return count;
}

std::int32_t daysThisMonth(const Player& player) {
	std::int32_t count = 0;
	for (int day = 0; day < DateTime::now().day(); ++day) count += isSigned(player, today() - day);
	return count;
}

// Signing

template <class Box>
std::vector<Box> boxes(const TableDao<Box>& dao) {
	std::vector<Box> rows = dao.rows();
	std::ranges::sort(rows, {}, &Box::target);
	return rows;
}

template <class Box>
void fill(Player& player, const TableDao<Box>& dao, std::int32_t days) {
	for (Box& box : boxes(dao)) {
		if (box.finished || days < box.target) continue;
		box.finished = true;
		player.update(box);
	}
}

template <class Box>
void close(Player& player, const TableDao<Box>& dao) {
	for (Box& box : boxes(dao)) {
		if (!box.finished) continue;
		if (!box.received) sendUncollected(player, "Signing in", box.rewardId);
		box.finished = box.received = false;
		player.update(box);
	}
}

// Signs a day, and returns what it has brought, for the player to read.
std::string sign(Player& player, std::int64_t day) {
	player.setFact(factOf(day), 1);
	did(player, Deed::DaySignedIn);
	const std::int64_t index = dayOfRound(player) - (today() - day);
	const std::int64_t rewardId = DaoManager::signRewardDao->listByType("DAY").at(std::size_t(index)).rewardId;
	const auto vip = DaoManager::vipConfigDao->getBySignDay(std::int32_t(index + 1));
	const int times = vip && player.user.vipLevel >= vip->level ? 2 : 1;
	for (int i = 0; i < times; ++i) grantWithRoom(player, rewardId);
	fill(player, *DaoManager::userWeekSignRewardDao, daysInARow(player));
	fill(player, *DaoManager::userMonthSignRewardDao, daysThisMonth(player));

	std::string brought;
	for (const RewardDetail& item : DaoManager::rewardDetailDao->listByRewardId(rewardId))
		brought += (brought.empty() ? "" : ", ") + item.itemName + " x" + std::to_string(item.amount * times);
	return brought;
}

LoadUserSignInfoResponse loadUserSignInfo(Player& player, const Form&) {
	LoadUserSignInfoResponse response;
	LoadUserSignInfoData& info = response.data;
	const std::int64_t begin = today() - dayOfRound(player);
	for (const SignReward& reward : DaoManager::signRewardDao->listByType("DAY")) {
		UserSign day;
		day.index = std::int32_t(info.userSigns.size());
		day.id = begin + day.index;
		day.round = std::int32_t(daysPlayed(player) / roundDays + 1);
		day.signed_ = isSigned(player, day.id);
		day.rewardId = reward.rewardId;
		info.userSigns.push_back(day);
	}
	info.currentRoundDay = std::int32_t(dayOfRound(player));
	info.currentContinueSignDays = daysInARow(player);
	info.userMonthSign.signTimes = daysThisMonth(player);
	info.userWeekSignRewards = boxes(*DaoManager::userWeekSignRewardDao);
	info.userMonthSignRewards = boxes(*DaoManager::userMonthSignRewardDao);
	return response;
}
ROUTE("/sign/loadUserSignInfo.html", loadUserSignInfo)

VhDataChangeResponse signIn(Player& player, const Form&) {
	demand(!player.user.signedToday, "You have already signed in today.");
	const std::string brought = sign(player, today());
	player.user.signedToday = true;
	VhDataChangeResponse response = changed(player);
	response.message = "Welcome back! " + brought;
	return response;
}
ROUTE("/sign/signIn.html", signIn)

VhDataChangeResponse replenishSign(Player& player, const Form& form) {
	const std::int64_t day = form.number("userSignId");
	demand(day < today() && day >= today() - dayOfRound(player), "You can't catch up on that day.");
	demand(!isSigned(player, day), "You have already signed in on that day.");
	player.payCash(player.gameData().replenishSignPrice);
	const std::string brought = sign(player, day);
	VhDataChangeResponse response = changed(player);
	response.message = "Caught up! " + brought;
	return response;
}
ROUTE("/sign/replenishSign.html", replenishSign)

// Boxes for many days

template <class Box>
VhDataChangeResponse receiveBox(Player& player, const TableDao<Box>& dao, std::int64_t id) {
	std::vector<Box> all = dao.rows();
	const auto box = std::ranges::find(all, id, &Box::id);
	demand(box != all.end() && box->finished, "You haven't signed in often enough yet.");
	demand(!box->received, "You have had that already.");
	grantWithRoom(player, box->rewardId);
	box->received = true;
	player.update(*box);
	return changed(player);
}

VhDataChangeResponse receiveWeekSignReward(Player& player, const Form& form) {
	return receiveBox(player, *DaoManager::userWeekSignRewardDao, form.number("id"));
}
ROUTE("/sign/receiveWeekSignReward.html", receiveWeekSignReward)

VhDataChangeResponse receiveMonthSignReward(Player& player, const Form& form) {
	return receiveBox(player, *DaoManager::userMonthSignRewardDao, form.number("id"));
}
ROUTE("/sign/receiveMonthSignReward.html", receiveMonthSignReward)

// The first seven days

VhDataChangeResponse receiveLoginDayReward(Player& player, const Form& form) {
	const std::int64_t day = form.number("index");
	const std::vector<SevenDayLogin> days = DaoManager::sevenDayLoginDao->listAll();
	demand(day >= 1 && day <= std::ssize(days) && day <= player.user.loginDays, "That day is still to come.");
	const std::string separator(1, User::LOGIN_REWARD_RECEIVE_SEPERATOR);
	std::vector<std::string> flags = engine::split(player.user.loginRewardReceive, separator);
	flags.resize(days.size(), User::LOGIN_REWARD_UNRECEIVED_STRING);
	std::string& flag = flags[std::size_t(day - 1)];
	demand(flag == User::LOGIN_REWARD_UNRECEIVED_STRING, "You have had that already.");
	grantWithRoom(player, days[std::size_t(day - 1)].rewardId);
	flag = "1";
	player.user.loginRewardReceive = engine::join(flags, separator);
	return changed(player);
}
ROUTE("/activity/receiveLoginDayReward.html", receiveLoginDayReward)

const OtherDate lookWhetherSigned([](Player& player) { player.user.signedToday = isSigned(player, today()); });

const Midnight newDay([](Player& player) {
	++player.user.loginDays;
	if (player.fact("firstSignDay") > today()) player.setFact("firstSignDay", today()); // founded with the clock ahead
	const DateTime now = DateTime::now();
	const bool isOtherYear = player.fact("year of signing in", now.year()) != now.year();
	player.setFact("year of signing in", now.year());
	if (!begins(player, "month of signing in", now.month()) && !isOtherYear) return;
	close(player, *DaoManager::userWeekSignRewardDao);
	close(player, *DaoManager::userMonthSignRewardDao);
});

} // namespace
