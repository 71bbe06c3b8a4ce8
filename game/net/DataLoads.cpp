#include "game/net/DataLoads.h"

#include "engine/core/Log.h"
#include "engine/core/Numbers.h"
#include "game/data/App.h"
#include "game/data/config/GameDataVersionDao.h"
#include "game/data/shop/GrowthFundDao.h"
#include "game/data/social/UserMailDao.h"
#include "game/data/time/GameTime.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/PlayerCopy.h"
#include "game/net/RequestController.h"
#include "game/net/responses/ContentLoad.h"
#include "game/net/responses/GameDataLoad.h"
#include "game/net/responses/PlayerLoad.h"

using engine::Routine;
using engine::toText;

namespace {

void end(const DataLoads::Finished& finished, bool success, const std::string& errorMessage = "") {
	if (finished) finished({success, errorMessage});
}

} // namespace

DataLoads::Load DataLoads::due(const ServerVersions& server, bool isPlayerDue, Load first) {
	const auto stored = DaoManager::gameDataVersionDao->getGameDataVersion();
	if (first <= Load::GameData && (!stored || stored->dataVersion != server.gameDataVersion)) return Load::GameData;
	if (first <= Load::Rewards && (!stored || stored->rewardVersion != server.rewardVersion)) return Load::Rewards;
	if (first <= Load::Activities && (!stored || stored->activityVersion != server.activityVersion))
		return Load::Activities;
	return isPlayerDue ? Load::Player : Load::Refresh;
}

Routine DataLoads::run(Load load, const ServerVersions& server, Finished finished) {
	constexpr const char* newer[] = {"game tables", "rewards", "activities", "player"};
	if (load != Load::Refresh) engine::logInfo(std::string("the server has newer data: ") + newer[int(load)]);
	switch (load) {
	case Load::GameData:
		return loadGameData(server.gameDataVersion, server.rewardVersion, server.activityVersion, std::move(finished));
	case Load::Rewards:
		return loadRewardData(server.rewardVersion, server.activityVersion, std::move(finished));
	case Load::Activities:
		return loadActivityData(server.activityVersion, std::move(finished));
	case Load::Player:
		return PlayerCopy::load(false, std::move(finished));
	case Load::Refresh:
		break;
	}
	return refreshUserInfo(std::move(finished));
}

bool DataLoads::newsAreDue(const ServerVersions& server) {
	const auto stored = DaoManager::gameDataVersionDao->getGameDataVersion();
	return stored && stored->newsVersion != server.newsVersion;
}

Routine DataLoads::loadGameData(
	std::int64_t gameDataVersion, std::int64_t rewardVersion, std::int64_t activityVersion, Finished finished) {
	Answer<ExportGameDataResponse> script(Net::URL_EXPORT_GAME_DATA + "gameData_" + toText(gameDataVersion) + ".txt");
	co_await script;
	if (!script->success) {
		engine::logWarning("import game data error : " + script->message);
		co_await loadGameDataSteps(gameDataVersion, 1, std::move(finished));
		co_return;
	}
	const ServerVersions server{gameDataVersion, rewardVersion, activityVersion};
	co_await run(due(server, true, Load::Rewards), server, std::move(finished));
}

Routine DataLoads::loadGameDataSteps(std::int64_t gameDataVersion, std::int32_t firstStep, Finished finished) {
	for (std::int64_t step = firstStep;;) {
		FormFields form{{"dataVersion", toText(gameDataVersion)}, {"step", toText(step)}};
		Answer<LoadGameInfoResponse> tables(Net::URL_GAME_INFO, std::move(form), Veil::none);
		co_await tables;
		// A server that repeats an earlier step would do so forever.
		if (!tables->success || tables->data.currentStep < step) {
			engine::logWarning("load game data error : " + tables->message);
			end(finished, false, tables->message);
			co_return;
		}
		if (tables->isDataComplete()) {
			co_await loadRewardData(tables->data.rewardVersion, tables->data.activityVersion, std::move(finished));
			co_return;
		}
		step = tables->data.currentStep + 1;
	}
}

Routine DataLoads::loadRewardData(std::int64_t rewardVersion, std::int64_t activityVersion, Finished finished) {
	RequestController::current().rewardsWillBeLoaded();
	FormFields form{{"rewardVersion", toText(rewardVersion)}};
	Answer<LoadRewardInfoResponse> rewards(Net::URL_REWARD_INFO, std::move(form), Veil::none);
	co_await rewards;
	if (rewards->success)
		co_await loadActivityData(activityVersion, std::move(finished));
	else
		end(finished, false, rewards->message);
}

Routine DataLoads::loadActivityData(std::int64_t activityVersion, Finished finished) {
	FormFields form{{"activityVersion", toText(activityVersion)}};
	Answer<LoadActivityInfoResponse> activities(Net::URL_ACTIVITY_INFO, std::move(form), Veil::none);
	co_await activities;
	if (activities->success)
		co_await PlayerCopy::load(false, std::move(finished));
	else
		end(finished, false, activities->message);
}

Routine DataLoads::refreshUserInfo(Finished finished) {
	const auto newestMail = DaoManager::userMailDao->getLastRecord();
	FormFields form{{"userMailId", toText(newestMail ? newestMail->id : 0)}};
	Answer<RefreshUserInfoResponse> refresh(Net::URL_REFRESH_USER_INFO, std::move(form), Veil::none);
	co_await refresh;
	if (!refresh->success) {
		engine::logWarning("refresh user info error :" + refresh->message);
		end(finished, false, refresh->message);
		co_return;
	}
	App::sharedApp.canZhiliao = refresh->data.canZhiliao;
	if (refresh->data.growthFund) DaoManager::growthFundDao->update(*refresh->data.growthFund);
	if (const auto time = engine::DateTime::parse(refresh->data.systemTime)) GameTime::instance().resetSyncTime(time);
	end(finished, true);
}

Routine DataLoads::loadNewsData(Finished finished) {
	Answer<ListNewsResponse> news(Net::URL_LIST_APP_NEWS, Veil::none);
	co_await news;
	end(finished, news->success, news->message);
}
