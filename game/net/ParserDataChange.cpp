#include "game/net/VHResponse.h"

#include "game/data/campaign/UserLegendChapterDao.h"
#include "game/data/device/ChapterRecordDao.h"
#include "game/data/player/UserDao.h"
#include "game/data/time/GameTime.h"
#include "game/net/DataLoads.h"
#include "game/net/Outbox.h"
#include "game/net/PlayerDataBehind.h"
#include "game/net/RequestController.h"
#include "game/net/SyncUtil.h"
#include "game/net/Writes.h"
#include "game/net/responses/DataChange.h"

#include <stdexcept>
#include <string>

using engine::nextFrame;
using engine::Routine;

namespace {

// A load may itself find that something is out of date. It has to end before another one starts.
class LoadingAnew {
public:
	LoadingAnew() { underWay = true; }
	~LoadingAnew() { underWay = false; }
	static inline bool underWay = false;
};

void storeUser(User& user, const std::optional<User>& stored, std::int64_t changes) {
	if (stored) {
		user.version = DataLoads::counted(stored->version, changes); // counts the changes that were stored here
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

Routine storeChange(DataChangeResponseData& data, const std::optional<User>& stored, std::int64_t changes) {
	storeUser(*data.user, stored, changes);
	co_await nextFrame();

	Writes writes;
	writes.change(Change::Add, *data.add);
	writes.change(Change::Update, *data.update);
	writes.change(Change::Remove, *data.delete_);
	co_await writes.run();
	if (data.update->endlessRedPointResult) App::changeEndlessRedPoint(*data.update->endlessRedPointResult);

	if (const auto chapter = DaoManager::userLegendChapterDao->getLastUserChapter())
		DaoManager::chapterRecordDao->insertOrUpdate(data.user->id, chapter->chapterIndex);
	co_await nextFrame();
}

Routine loadAnew(DataLoads::Load due, bool newsAreDue, ServerVersions server) {
	const LoadingAnew loading;
	if (due == DataLoads::Load::Player && Outbox::holdsSomething())
		PlayerDataBehind::set(); // the player is loaded as soon as everything is sent
	else if (due != DataLoads::Load::Refresh)
		co_await DataLoads::run(due, server);
	if (newsAreDue) co_await DataLoads::loadNewsData();
	if (!Outbox::holdsSomething()) co_await DataLoads::catchUp(); // a late change may have come in meanwhile
}

} // namespace

Routine VHResponse::parserDataChange(DataChangeResponseData& data) {
	if (!data.isComplete()) throw std::runtime_error("a part of the change is missing");
	User& user = *data.user;
	PlayerDataBehind::hasMovedOn = true;

	co_await openTransaction();
	if (!openTransactionSuccess) {
		PlayerDataBehind::set();
		co_await nextFrame();
		co_return;
	}
	const std::optional<User> stored = DaoManager::userDao->currentUser();
	ServerVersions server = ServerVersions::of(user, user.id);
	server.version = DataLoads::counted(server.version, 1 - changesCounted());
	// A later answer has overtaken this one and brought newer rows: none of this is stored, and everything is reloaded.
	const bool isLate = stored && stored->id == user.id && server.version <= stored->version;
	if (isLate && PlayerDataBehind::isLoaded(user))
		server.version = stored->version; // the later one was a load, which lacks nothing
	else if (isLate)
		PlayerDataBehind::set();
	const DataLoads::Load due = DataLoads::due(server); // before storing the change raises the player's own version
	const bool newsAreDue = DataLoads::newsAreDue(server);
	co_await nextFrame();

	if (!isLate) co_await storeChange(data, stored, changesCounted());
	commit();
	co_await nextFrame();

	if (!LoadingAnew::underWay) co_await loadAnew(due, newsAreDue, server);

	RequestController::current().playerDataChanged();
	co_await nextFrame();
}
