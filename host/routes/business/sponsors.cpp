// Sponsors pay every day, and give credit for what is done for them. Credit buys their goods.

#include "engine/core/Random.h"
#include "game/data/campaign/LegendTollgateDao.h"
#include "game/data/campaign/UserLegendTollgateDao.h"
#include "game/data/club/BusinessDao.h"
#include "game/data/club/ConsortiumDao.h"
#include "game/data/club/ConsortiumEverydayRewardDao.h"
#include "game/data/club/ConsortiumRewardDao.h"
#include "game/data/club/ConsortiumTaskDao.h"
#include "game/data/club/UserConsortiumTaskDao.h"
#include "game/data/rules/ClubBusiness.h"
#include "game/data/shop/BuyTimesCost.h"
#include "host/Rewards.h"
#include "host/Route.h"

#include <algorithm>
#include <optional>

namespace {

constexpr std::int32_t places = 6; // on the board of tasks
const std::string offered = "REFRESH", accepted = "DOING", dropped = "DROPPED";
constexpr const char* firstOfToday = "firstSponsorTask"; // tasks with a lower id have stayed overnight

// False for a task that a newer version of the game no longer has: it would keep its place for ever.
bool isUnderWay(const UserConsortiumTask& task) {
	return (task.status == accepted || task.status == UserConsortiumTask::FINISHED_STATUS) &&
		DaoManager::consortiumTaskDao->getById(task.consortiumTaskId);
}

// The team level from which a task of that type can be done.
std::int32_t levelFor(std::int32_t type, const GameData& data) {
	if (type >= ConsortiumTask::TASK_TYPE_22) return data.trainActiveLevel;
	if (type >= ConsortiumTask::TASK_TYPE_21) return data.friendshipActiveLevel;
	if (type >= ConsortiumTask::TASK_TYPE_17) return data.qiutanActiveLevel;
	if (type >= ConsortiumTask::TASK_TYPE_14) return data.auctionActiveLevel;
	if (type >= ConsortiumTask::TASK_TYPE_13) return data.arenaActiveLevel;
	if (type >= ConsortiumTask::TASK_TYPE_12) return data.rankActiveLevel;
	return data.businessActiveLevel;
}

// The kind of match that a task of that type names one of; null if it names none.
const char* matchesOf(std::int32_t type) {
	return type == ConsortiumTask::TASK_TYPE_8 ? LegendTollgate::TYPE_PVE_NORMAL
		: type == ConsortiumTask::TASK_TYPE_9  ? LegendTollgate::TYPE_PVE_ELITE
		: type == ConsortiumTask::TASK_TYPE_10 ? LegendTollgate::TYPE_PVE_EXP
		: type == ConsortiumTask::TASK_TYPE_11 ? LegendTollgate::TYPE_PVE_GOLD
											   : nullptr;
}

// An opponent whom the player has beaten before; 0 if there is none.
std::int64_t beatenOpponent(const std::string& kind) {
	std::vector<std::int64_t> beaten;
	for (const UserLegendTollgate& reached : DaoManager::userLegendTollgateDao->rows()) {
		const auto tollgate = DaoManager::legendTollgateDao->getById(reached.legendTollgateId);
		if (reached.isWon() && tollgate && tollgate->type == kind) beaten.push_back(tollgate->id);
	}
	return beaten.empty() ? 0 : beaten[engine::Random::current().index(beaten.size())];
}

// Fills the free places of the board with tasks that the player can do, each of another type.
void offerTasks(Player& player) {
	std::vector<ConsortiumTask> tasks = DaoManager::consortiumTaskDao->rows();
	const auto leaveOut = [&](std::int32_t type) {
		std::erase_if(tasks, [&](auto& task) { return task.taskType == type; });
	};
	std::erase_if(tasks, [&](const ConsortiumTask& task) {
		return player.user.level < levelFor(task.taskType, player.gameData()) ||
			(task.taskType == ConsortiumTask::TASK_TYPE_5 && !player.vip().openHighFans);
	});
	bool taken[places] = {};
	for (const UserConsortiumTask& row : DaoManager::userConsortiumTaskDao->listCurrentTasks()) {
		taken[row.index] = true;
		if (const auto task = DaoManager::consortiumTaskDao->getById(row.consortiumTaskId)) leaveOut(task->taskType);
	}
	for (std::int32_t place = 0; place < places && !tasks.empty();) {
		if (taken[place]) {
			++place;
			continue;
		}
		const ConsortiumTask task = tasks[engine::Random::current().index(tasks.size())];
		leaveOut(task.taskType);
		UserConsortiumTask row;
		if (const char* matches = matchesOf(task.taskType)) {
			row.linkId = beatenOpponent(matches);
			if (row.linkId == 0) continue;
		}
		row.id = player.newId();
		row.consortiumTaskId = task.id;
		row.index = place++;
		row.status = offered;
		player.add(row);
	}
}

// The first tasks come with the level that opens the business.
void openBoard(Player& player) {
	if (player.user.level >= player.gameData().businessActiveLevel && DaoManager::userConsortiumTaskDao->rows().empty())
		offerTasks(player);
}
const LevelUp firstTasks(openBoard);

// What each sponsor pays depends on how many of them the club has. If the tables change that, the rows are made again.
void agreeOnPay(Player& player) {
	const auto agreed = DaoManager::consortiumEverydayRewardDao->rows();
	const auto offers = DaoManager::consortiumRewardDao->rows();
	if (std::ranges::is_permutation(
			agreed, offers, {}, &ConsortiumEverydayReward::consortiumRewardId, &ConsortiumReward::id))
		return;
	for (const ConsortiumEverydayReward& row : agreed) player.remove(row);
	for (const ConsortiumReward& reward : offers) {
		ConsortiumEverydayReward row;
		row.id = player.newId();
		row.consortiumCount = reward.consortiumCount;
		row.consortiumRewardId = reward.id;
		player.add(row);
	}
}
const Founding firstPay(agreeOnPay);

// A change can't remove these rows from the game: old tasks get a status that no screen shows, and go at a login.
void drop(Player& player, UserConsortiumTask& row) {
	if (row.status == dropped) return;
	row.status = dropped;
	player.update(row);
}

const SigningIn clearBoard([](Player& player) {
	engine::Database::current().execute("delete from UserConsortiumTask where status = ?", {dropped});
	agreeOnPay(player); // for teams that are older than their sponsors
	openBoard(player);
});

Business businessOf(const Player& player) {
	const auto business = DaoManager::businessDao->getCurrentBusiness(player.user.businessLevel);
	demand(business.has_value(), "The club's office is closed.");
	return *business;
}

// What is under way stays on the board overnight, and keeps the place that was bought for it.
const Midnight newTasks([](Player& player) {
	player.user.todayConsortiumTaskBuyTimes = 0;
	player.user.hasReceiveConsortiumReward = false;
	if (player.user.level < player.gameData().businessActiveLevel) return;
	const UserConsortiumTaskDao& tasks = *DaoManager::userConsortiumTaskDao;
	for (UserConsortiumTask& row : tasks.rows())
		if (!isUnderWay(row)) drop(player, row);
	player.user.todayConsortiumTaskBuyTimes = std::max(0, tasks.countReceivedTask() - businessOf(player).taskLimit);
	player.setFact(firstOfToday, player.newId());
	offerTasks(player);
});

UserConsortiumTask taskIn(const std::string& status, const Form& form) {
	const auto task = DaoManager::userConsortiumTaskDao->getById(form.number("id"));
	demand(task && task->status == status, "The sponsors have other wishes now.");
	return *task;
}

VhDataChangeResponse buyConsortiumTask(Player& player, const Form& form) {
	player.buyMore(BuyTimesCost::CONSORTIUM_TASK, player.user.todayConsortiumTaskBuyTimes, form.number("count"),
		player.vip().consortiumTaskBuyTimes);
	return changed(player);
}
ROUTE("/business/buyConsortiumTask.html", buyConsortiumTask)

VhDataChangeResponse receiveConsortiumTask(Player& player, const Form& form) {
	UserConsortiumTask task = taskIn(offered, form);
	demand(DaoManager::userConsortiumTaskDao->countReceivedTask() <
			businessOf(player).taskLimit + player.user.todayConsortiumTaskBuyTimes,
		"That was the last task for today.");
	task.status = accepted;
	player.update(task);
	return changed(player);
}
ROUTE("/business/receiveConsortiumTask.html", receiveConsortiumTask)

VhDataChangeResponse receiveConsortiumTaskReward(Player& player, const Form& form) {
	UserConsortiumTask task = taskIn(UserConsortiumTask::FINISHED_STATUS, form);
	const auto kind = DaoManager::consortiumTaskDao->getById(task.consortiumTaskId);
	demand(kind.has_value(), "The sponsors have other wishes now.");
	player.user.gongxian += sponsorCredit(businessOf(player), *kind);
	if (task.id < player.fact(firstOfToday)) { // it isn't one of today's, and makes room for one
		drop(player, task);
		offerTasks(player);
	} else {
		task.status = UserConsortiumTask::RECEIVED_STATUS;
		player.update(task);
	}
	return changed(player);
}
ROUTE("/business/receiveConsortiumTaskReward.html", receiveConsortiumTaskReward)

// Replaces the tasks that aren't finished.
VhDataChangeResponse refreshConsortiumTask(Player& player, const Form&) {
	const UserConsortiumTaskDao& tasks = *DaoManager::userConsortiumTaskDao;
	for (UserConsortiumTask& row : tasks.listCurrentTasks())
		if (row.status != UserConsortiumTask::FINISHED_STATUS) drop(player, row);
	demand(tasks.listCurrentTasks().size() < std::size_t(places), "First collect what you have earned.");
	demand(tasks.countReceivedTask() < businessOf(player).taskLimit +
				std::max(player.vip().consortiumTaskBuyTimes, player.user.todayConsortiumTaskBuyTimes),
		"That was the last task for today."); // none of the new ones could be accepted

	// Last of all, so that nobody buys cash for this in vain.
	player.payCash(ConsortiumTask::REFRESH_TASK_PRICE);
	offerTasks(player);
	return changed(player);
}
ROUTE("/business/refreshConsortiumTask.html", refreshConsortiumTask)

Consortium sponsorOf(const Player& player, const Form& form) {
	const auto sponsors = DaoManager::consortiumDao->listByUnlockBusinessLevel(player.user.businessLevel);
	const auto sponsor = std::ranges::find(sponsors, form.number("consortiumId"), &Consortium::id);
	demand(sponsor != sponsors.end(), "They aren't your sponsor yet.");
	return *sponsor;
}

VhDataChangeResponse receiveConsortiumReward(Player& player, const Form& form) {
	const Consortium sponsor = sponsorOf(player, form);
	demand(!player.user.hasReceiveConsortiumReward, "Today's money is yours already.");
	const auto sponsors = DaoManager::consortiumDao->listByUnlockBusinessLevel(player.user.businessLevel).size();
	for (const ConsortiumReward& reward : DaoManager::consortiumEverydayRewardDao->listByConsortiumCountAndConsortiumId(
			 std::int32_t(sponsors), sponsor.id))
		grant(player, reward.rewardId);
	player.user.hasReceiveConsortiumReward = true;
	return changed(player);
}
ROUTE("/business/receiveConsortiumReward.html", receiveConsortiumReward)

VhDataChangeResponse exchangeConsortiumReward(Player& player, const Form& form) {
	const Consortium sponsor = sponsorOf(player, form);
	demand(player.user.gongxian >= sponsor.exchangePrice, "You are short of sponsor credit.");
	player.user.gongxian -= sponsor.exchangePrice;
	addProp(player, sponsor.exchangePropId, 1);
	return changed(player);
}
ROUTE("/business/exchangeConsortiumReward.html", exchangeConsortiumReward)

} // namespace
