#include "game/net/PlayerCopy.h"

#include "engine/core/Log.h"
#include "engine/storage/Preferences.h"
#include "game/data/campaign/UserLegendChapterDao.h"
#include "game/data/database/DaoManager.h"
#include "game/data/device/AccountDao.h"
#include "game/data/device/ChapterRecordDao.h"
#include "game/data/player/UserDao.h"
#include "game/data/time/GameTime.h"
#include "game/net/Answer.h"
#include "game/net/Outbox.h"
#include "game/net/RequestController.h"
#include "game/net/SyncUtil.h"
#include "game/net/Writes.h"
#include "game/net/responses/PlayerLoad.h"

#include <stdexcept>
#include <string>

using engine::nextFrame;
using engine::Preferences;
using engine::Routine;

namespace {

constexpr const char* LACKS_SOMETHING = "playerDataBehind"; // noted over the end of the game, too

// The last load, which brought all changes of that player up to that version.
struct {
	std::int64_t userId = 0, version = 0;
} lastLoad;

// No change has arrived or was lost since the load under way was asked for, so it will lack none.
bool isLoadCurrent = false;

// A load may itself find that something is out of date. It has to end before another one starts.
class LoadingAnew {
public:
	LoadingAnew() { underWay = true; }
	~LoadingAnew() { underWay = false; }
	static inline bool underWay = false;
};

// As safe with any numbers as `changesBetween`.
std::int64_t sum(std::int64_t version, std::int64_t changes) {
	return std::int64_t(std::uint64_t(version) + std::uint64_t(changes));
}

// Whether a refresh, which can catch up on so many changes, isn't enough.
bool isFarBehind(
	const std::optional<User>& stored, std::int64_t userId, std::int64_t version, std::uint64_t refreshed) {
	return !stored || stored->id != userId || PlayerCopy::changesBetween(stored->version, version) > refreshed;
}

// An answer may be so late that somebody else has logged in, and has their own rows here.
bool isForFormerPlayer(const User& user, const std::optional<User>& stored) {
	return stored && stored->id != user.id && stored->id == DaoManager::accountDao->userId();
}

void storeUser(User& user, const std::optional<User>& stored, std::int64_t changes) {
	if (stored) {
		user.version = sum(stored->version, changes); // counts the changes that were stored here
		if (SyncUtil::isTeamFormationUnsent()) user.formationId = stored->formationId;
		DaoManager::userDao->update(user);
	} else {
		DaoManager::userDao->remove(user); // one that was changed outside the game
		DaoManager::userDao->insert(user);
	}
	GameTime::instance().refreshGameTime(static_cast<double>(user.increasePvePowerTime),
		static_cast<double>(user.increasePvpPowerTime), static_cast<double>(user.nextPrimarySecond),
		static_cast<double>(user.nextMiddleSecond), static_cast<double>(user.nextSeniorSecond));
}

void noteLastChapter(std::int64_t userId) {
	if (const auto chapter = DaoManager::userLegendChapterDao->getLastUserChapter())
		DaoManager::chapterRecordDao->insertOrUpdate(userId, chapter->chapterIndex);
}

Routine storeChange(DataChangeResponseData& data, const std::optional<User>& stored, std::int64_t changes) {
	storeUser(*data.user, stored, changes);
	co_await nextFrame();

	Writes writes;
	writes.change(Change::Add, *data.add);
	writes.change(Change::Update, *data.update);
	writes.change(Change::Remove, *data.delete_);
	co_await writes.run();
	if (data.update->endlessRedPointResult) App::changeEndlessRedPoint(*data.update->endlessRedPointResult);

	noteLastChapter(data.user->id);
	co_await nextFrame();
}

Routine loadAnew(DataLoads::Load due, bool newsAreDue, ServerVersions server) {
	const LoadingAnew loading;
	if (due == DataLoads::Load::Player && Outbox::holdsSomething())
		PlayerCopy::miss(); // the player is loaded as soon as everything is sent
	else if (due != DataLoads::Load::Refresh)
		co_await DataLoads::run(due, server);
	if (newsAreDue) co_await DataLoads::loadNewsData();
	if (!Outbox::holdsSomething()) co_await PlayerCopy::catchUp(); // a late change may have come in meanwhile
}

} // namespace

Routine VHResponse::parserDataChange(DataChangeResponseData& data) {
	if (!data.isComplete()) throw std::runtime_error("a part of the change is missing");
	const User& user = *data.user;
	isLoadCurrent = false;

	co_await openTransaction();
	if (!openTransactionSuccess) {
		PlayerCopy::miss();
		co_await nextFrame();
		co_return;
	}
	const std::optional<User> stored = DaoManager::userDao->currentUser();
	if (isForFormerPlayer(user, stored)) co_return commit();
	const std::int64_t version = sum(user.version, 1 - changesCounted());
	// A later answer has overtaken this one and brought newer rows: none of this is stored, and everything is reloaded,
	// unless the later one was itself a load, which lacks nothing.
	const bool isLate = stored && stored->id == user.id && version <= stored->version;
	const bool isLoaded = user.id == lastLoad.userId && user.version <= lastLoad.version;
	if (isLate && !isLoaded) PlayerCopy::miss();
	const bool isPlayerDue = PlayerCopy::lacksSomething() ||
		(!isLate && isFarBehind(stored, user.id, version, PlayerCopy::DATA_REFRESH_VERSION_RANGE));
	const ServerVersions server = ServerVersions::of(user);
	const DataLoads::Load due = DataLoads::due(server, isPlayerDue);
	const bool newsAreDue = DataLoads::newsAreDue(server);
	co_await nextFrame();

	if (!isLate) co_await storeChange(data, stored, changesCounted());
	commit();
	co_await nextFrame();

	if (!LoadingAnew::underWay) co_await loadAnew(due, newsAreDue, server);

	RequestController::current().playerDataChanged();
	co_await nextFrame();
}

Routine LoadUserInfoResponse::responseSuccess() {
	if (!data.user) throw std::runtime_error("the player is missing");

	co_await openTransaction();
	if (!openTransactionSuccess) {
		PlayerCopy::miss();
		co_await nextFrame();
		co_return;
	}
	const auto stored = DaoManager::userDao->currentUser();
	if (isForFormerPlayer(*data.user, stored)) co_return commit();
	const bool isUnsent = Outbox::holdsSomething(); // the player has changed something meanwhile
	if (stored && stored->id == data.user->id && (isUnsent || !isLoadCurrent)) {
		isOvertaken = !isUnsent; // otherwise the player is loaded as soon as everything is sent
		commit();
		PlayerCopy::miss();
		co_return;
	}
	// In one frame: what the player presses while tables are empty would be sent with a part of the team missing.
	DaoManager::clearUserData();
	for (UserTutorial& tutorial : data.userTutorials) tutorial.userId = data.user->id; // they come without it
	Writes writes;
	writes.load(data);
	writes.add([this] { noteLastChapter(data.user->id); });
	writes.runAtOnce();

	commit();
	lastLoad = {data.user->id, data.user->version};
	isLoadCurrent = false; // another one under way may be older
	Preferences::remove(LACKS_SOMETHING);
	if (data.endlessRedPointResult) App::changeEndlessRedPoint(*data.endlessRedPointResult);
	co_await nextFrame();
}

Routine PlayerCopy::load(bool showLoadingView, DataLoads::Finished finished) {
	co_await Outbox::sendNow(Veil::none); // or else the load would undo what is unsent
	isLoadCurrent = true;
	Answer<LoadUserInfoResponse> player(Net::URL_USER_INFO, showLoadingView ? Veil::loading : Veil::none);
	co_await player;
	if (player->isOvertaken) {
		co_await load(showLoadingView, std::move(finished));
	} else if (player->success) {
		engine::logInfo("load user data success");
		co_await DataLoads::refreshUserInfo(std::move(finished));
	} else {
		engine::logWarning("load user data error : " + player->message);
		if (finished) finished({});
	}
}

Routine PlayerCopy::catchUp() {
	if (!lacksSomething()) co_return;
	co_await load(false);
	if (!lacksSomething()) RequestController::current().playerLoadedAnew();
}

void PlayerCopy::miss() {
	Preferences::setInt(LACKS_SOMETHING, 1);
	isLoadCurrent = false;
}
bool PlayerCopy::lacksSomething() {
	return Preferences::has(LACKS_SOMETHING);
}

std::int64_t PlayerCopy::knownVersion() {
	const auto stored = DaoManager::userDao->currentUser();
	return stored && !lacksSomething() ? stored->version : 0;
}
bool PlayerCopy::isOutdated(std::int64_t userId, std::int64_t version) {
	const auto stored = DaoManager::userDao->currentUser();
	return lacksSomething() || isFarBehind(stored, userId, version, DATA_REFRESH_VERSION_RANGE - 1);
}
