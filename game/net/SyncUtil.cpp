#include "game/net/SyncUtil.h"

#include "engine/core/Log.h"
#include "engine/core/Numbers.h"
#include "engine/storage/Preferences.h"
#include "game/data/SceneParameters.h"
#include "game/data/bond/UserYuanfenStoneDao.h"
#include "game/data/database/DaoManager.h"
#include "game/data/player/UserDao.h"
#include "game/data/squad/UserFootballerDao.h"
#include "game/net/Answer.h"
#include "game/net/DataLoads.h"
#include "game/net/Net.h"
#include "game/net/RequestController.h"
#include "game/net/TypedResponse.h"

using engine::Preferences;
using engine::toText;

namespace {

// Under these names stands whose line-up and stones the server doesn't have yet.
constexpr const char *unsentFormation = "unsentFormation", *unsentYuanfen = "unsentYuanfen";

void noteUnsent(const char* what) {
	if (const auto user = DaoManager::userDao->currentUser()) Preferences::setInt(what, user->id);
}

// The server counts such a change as more than one, and so does the player's record here.
User countedPlayer() {
	User user = DaoManager::userDao->currentUser().value_or(User());
	user.version = DataLoads::counted(user.version, DataLoads::DATA_REFRESH_VERSION_RANGE);
	DaoManager::userDao->update(user);
	return user;
}

// details[0].key, details[1].key …
void addDetail(FormFields& form, std::size_t index, const std::string& key, std::int64_t value) {
	form.emplace_back("details[" + toText(std::int64_t(index)) + "]." + key, toText(value));
}

FormFields lineUp(const User& user) {
	FormFields form{{"formationId", toText(user.formationId)}};
	const std::vector<UserFootballer> team = DaoManager::userFootballerDao->queryTeamFootballers();
	for (std::size_t i = 0; i < team.size(); ++i) {
		addDetail(form, i, "userFootballerId", team[i].id);
		addDetail(form, i, "teamIndex", team[i].teamIndex);
	}
	return form;
}

FormFields placedStones(const User&) {
	FormFields form;
	const std::vector<UserYuanfenStoneView> stones = DaoManager::userYuanfenStoneDao->listAllActive();
	for (std::size_t i = 0; i < stones.size(); ++i) {
		addDetail(form, i, "userYuanfenStoneId", stones[i].id);
		addDetail(form, i, "activeIndex", stones[i].activeIndex);
	}
	return form;
}

engine::Routine sendUnsent(
	const char* what, Endpoint endpoint, FormFields (*form)(const User& user), std::int64_t userId) {
	constexpr int answered = 200;
	const auto user = DaoManager::userDao->currentUser();
	if (Preferences::getInt(what) != userId || !user || user->id != userId) co_return;
	Answer<VhDataChangeResponse> answer(endpoint, form(countedPlayer()));
	co_await answer;
	if (answer->statusCode == answered) Preferences::remove(what);
}

engine::Routine push(Endpoint endpoint, FormFields form, std::function<void(const VhDataChangeResponse&)> pushed) {
	Answer<VhDataChangeResponse> answer(endpoint, std::move(form));
	co_await answer;
	if (answer->success)
		pushed(*answer);
	else
		engine::logWarning("error:" + answer->message);
}

// Goes on when the screen that has changed something is closed.
void start(engine::Routine routine) {
	RequestController::current().component().start(std::move(routine));
}

} // namespace

void SyncUtil::teamFormationChanged() {
	SceneParameters::FORMATION_CHANGE = true;
	noteUnsent(unsentFormation);
}

void SyncUtil::yuanfenChanged() {
	SceneParameters::YUANFEN_CHANGE = true;
	noteUnsent(unsentYuanfen);
}

engine::Routine SyncUtil::syncFormerChanges(std::int64_t userId) {
	SceneParameters::FORMATION_CHANGE = SceneParameters::YUANFEN_CHANGE = false;
	co_await sendUnsent(unsentFormation, Net::URL_CHANGE_FORMATION, lineUp, userId);
	co_await sendUnsent(unsentYuanfen, Net::URL_CHANGE_YUANFEN, placedStones, userId);
}

void SyncUtil::syncTeamFormation(FinishHandler myFinishHandler) {
	if (!SceneParameters::FORMATION_CHANGE) return myFinishHandler();

	const User before = countedPlayer();
	start(push(Net::URL_CHANGE_FORMATION, lineUp(before),
		[myFinishHandler, strength = before.totalFightCapacity](const VhDataChangeResponse& answer) {
			SceneParameters::FORMATION_CHANGE = false;
			Preferences::remove(unsentFormation);
			myFinishHandler();
			RequestController::current().showToastMessage(answer.message);
			if (answer.data->user->totalFightCapacity != strength)
				RequestController::current().showFightCapacityChangeAnimation(
					strength, answer.data->user->totalFightCapacity);
		}));
}

void SyncUtil::syncYuanfen() {
	if (!SceneParameters::YUANFEN_CHANGE) return;

	start(push(Net::URL_CHANGE_YUANFEN, placedStones(countedPlayer()), [](const VhDataChangeResponse& answer) {
		SceneParameters::YUANFEN_CHANGE = false;
		Preferences::remove(unsentYuanfen);
		RequestController::current().showToastMessage(answer.message);
	}));
}
