#include "GameServer.h"

#include "game/data/campaign/LegendChapterDao.h"
#include "game/data/campaign/UserLegendChapterDao.h"
#include "game/data/config/GameDataVersionDao.h"
#include "game/data/database/DaoManager.h"
#include "game/data/device/AccountDao.h"
#include "game/data/device/ChapterRecordDao.h"
#include "game/data/player/UserDao.h"
#include "game/data/reward/RewardDetailDao.h"
#include "game/data/shop/UserPropDao.h"
#include "game/data/social/UserMailDao.h"
#include "game/data/squad/UserFootballerDao.h"
#include "game/net/DataLoads.h"
#include "game/net/Outbox.h"
#include "game/net/PlayerCopy.h"
#include "game/net/TypedResponse.h"
#include "game/net/responses/PlayerLoad.h"

namespace {

// The server and this game agree on every version.
class DataChange : public GameServerTest {
public:
	User user;
	VhDataChangeResponse change;

	DataChange() {
		user.id = 7;
		user.version = 20;
		DaoManager::userDao->insert(user);
		GameDataVersion version;
		version.dataVersion = user.gameDataVersion = 14;
		version.rewardVersion = user.rewardVersion = 3;
		version.activityVersion = user.activityVersion = 4;
		version.newsVersion = user.newsVersion = 5;
		DaoManager::gameDataVersionDao->insert(version);
		change.success = true;
		change.data = DataChangeResponseData(user);
	}
	// Each answer has the next version, unless the test has set a later one.
	void send(std::function<void()> told = [] {}) {
		const std::int64_t next = user.version + ++sent;
		change.data->user->version = std::max(change.data->user->version, next);
		const FormFields form{{"number", std::to_string(sent)}};
		answers["/buy " + engine::formText(form)] = {engine::toJson(change)};
		controller.start(buy(form, std::move(told)));
	}
	static engine::Routine buy(FormFields form, std::function<void()> told) {
		::Answer<VhDataChangeResponse> bought(Net::host() + "/buy", std::move(form), Veil::none);
		co_await bought;
		told();
	}
	void apply() {
		bool done = false;
		send([&] { done = true; });
		runUntil([&] { return done; });
	}
	int sent = 0;
};

TEST_F(DataChange, HundredsOfRowsAreStoredInOneTransactionWhileTheGameRuns) {
	std::vector<UserFootballer> footballers(400);
	for (std::size_t i = 0; i < footballers.size(); ++i) footballers[i].id = std::int64_t(i) + 1;
	std::vector<UserProp> props(300);
	for (std::size_t i = 0; i < props.size(); ++i) props[i].id = std::int64_t(i) + 1;
	change.data->add->userFootballer = footballers;
	change.data->add->userProps = props;

	bool told = false;
	send([&] { told = true; });
	runUntil([&] { return isLocked(); });
	const int frames = runUntil([&] {
		// Seen from outside, there is nothing or everything; this game sees it grow.
		EXPECT_TRUE(tables.database.inTransaction() || DaoManager::userPropDao->rows().size() == 300);
		return !isLocked();
	});
	EXPECT_GE(frames, 4);
	runUntil([&] { return told; });
	EXPECT_EQ(DaoManager::userFootballerDao->rows().size(), 400u);
}

TEST_F(DataChange, TheSecondWaitsForTheFirst) {
	change.data->add->userProps = std::vector<UserProp>(1);
	int told = 0;
	for (int i = 0; i < 3; ++i) send([&] { ++told; });
	runUntil([&] { return told == 3; });
	EXPECT_EQ(DaoManager::userPropDao->rows().size(), 3u);
	EXPECT_EQ(DaoManager::userDao->currentUser()->version, 23);
}

TEST_F(DataChange, OneThatWaitsInVainIsMadeGoodByTheNext) {
	DaoManager::lockDb();
	change.data->user->gameCoin = 50;
	apply();
	EXPECT_EQ(DaoManager::userDao->currentUser()->gameCoin, 0);
	DaoManager::unlockDb();
	apply();
	EXPECT_EQ(DaoManager::userDao->currentUser()->gameCoin, 50);
	EXPECT_EQ(requests.back(), "/player/userInfo.html");
}

TEST_F(DataChange, OldTablesAreLoadedAnew) {
	struct Case {
		const char* what;
		std::function<void(User&)> newer;
		std::vector<std::string> asked;
	};
	const Case cases[] = {
		{"nothing", [](User&) {}, {}},
		{"ten changes ahead", [](User& user) { user.version += 10; }, {}},
		{"eleven ahead", [](User& user) { user.version += 11; }, {"/player/userInfo.html"}},
		{"activities", [](User& user) { ++user.activityVersion; }, {"/player/activityInfo.html activityVersion=5"}},
		{"rewards and player", [](User& user) { user.version += 50, ++user.rewardVersion; },
			{"/player/rewardInfo.html rewardVersion=4"}},
		{"all", [](User& user) { ++user.gameDataVersion, ++user.rewardVersion, ++user.newsVersion; },
			{"/sqlExport/gameData_15.txt", "/player/gameInfo.html dataVersion=15&step=1", "/news/listNews.html"}},
	};
	for (const Case& c : cases) {
		SCOPED_TRACE(c.what);
		change.data->user = user;
		change.data->user->version = DaoManager::userDao->currentUser()->version;
		c.newer(*change.data->user);
		requests.clear();
		apply();
		requests.erase(requests.begin());
		EXPECT_EQ(requests, c.asked);
	}
}

TEST_F(DataChange, RowsAreUpdatedRemovedAndNeverDoubled) {
	std::vector<UserMail> mails(2);
	mails[0].id = 1;
	mails[0].mailTitle = "Welcome";
	mails[0].rewardDetails.resize(1);
	mails[0].rewardDetails[0].rewardId = 30;
	mails[1].id = 2;
	change.data->add->userMails = mails;
	apply();
	mails[0].mailTitle = "Again";
	change.data->add->userMails = mails;
	apply();
	ASSERT_EQ(DaoManager::userMailDao->rows().size(), 2u);
	EXPECT_EQ(DaoManager::userMailDao->getRecordById(1)->mailTitle, "Welcome");
	EXPECT_EQ(DaoManager::rewardDetailDao->listByRewardId(30).size(), 1u) << "what is in the mail";

	change.data->add = ChangeData();
	mails[0].status = "READED";
	change.data->update->userMails = std::vector{mails[0]};
	change.data->delete_->userMails = std::vector{mails[1]};
	apply();
	ASSERT_EQ(DaoManager::userMailDao->rows().size(), 1u);
	EXPECT_EQ(DaoManager::userMailDao->getRecordById(1)->status, "READED");
}

TEST_F(DataChange, TheFurthestChapterIsNoted) {
	LegendChapter chapter;
	chapter.id = 30;
	chapter.chapterIndex = 3;
	DaoManager::legendChapterDao->insert(chapter);
	std::vector<UserLegendChapter> reached(1);
	reached[0].legendChapterId = 30;
	change.data->add->userLegendChapter = reached;
	apply();
	EXPECT_EQ(DaoManager::chapterRecordDao->getByUserId(7)->currentChapterIndex, 3);
}

// What happens while a load is under way is newer than what it brings.
TEST_F(DataChange, ALoadUndoesNothingThatHappensMeanwhile) {
	Account account("a phone");
	account.userId = "7";
	DaoManager::accountDao->insert(account);
	LoadUserInfoResponse player;
	player.success = true;
	player.data.user = user;
	answers[Net::URL_USER_INFO.path] = {engine::toJson(player)};
	const auto loadAround = [&](const std::function<void()>& event) {
		engine::HttpClient::instance().setLatency(1000, 1);
		bool loaded = false;
		controller.start(PlayerCopy::load(false, [&](const LoadResult&) { loaded = true; }));
		for (int i = 0; i < 5; ++i) stage.frame();
		engine::HttpClient::instance().setLatency(0, 1);
		engine::HttpClient::instance().waitForAnswers();
		requests.clear();
		event();
		runUntil([&] { return loaded; });
	};
	loadAround([&] { apply(); });
	EXPECT_EQ(std::ranges::count(requests, Net::URL_USER_INFO.path), 1) << "it is asked for again";
	loadAround([&] { ask<VhDataChangeResponse>(Net::host() + "/lost"); });
	EXPECT_EQ(std::ranges::count(requests, Net::URL_USER_INFO.path), 1) << "after a lost answer, too";

	player.data.user->version = 100;
	answers[Net::URL_USER_INFO.path] = {engine::toJson(player)};
	RefreshUserInfoResponse refresh;
	refresh.success = true;
	refresh.data.changeResult = DataChangeResponseData(*player.data.user);
	refresh.data.changeResult->user->version = 101;
	answers[Net::URL_REFRESH_USER_INFO.path] = {engine::toJson(refresh)};
	loadAround([] {});
	apply();
	EXPECT_EQ(std::ranges::count(requests, Net::URL_USER_INFO.path), 0) << "this change was among what it has brought";

	DaoManager::userPropDao->insert(UserProp());
	loadAround([&] { Outbox::put("skills 5", Net::URL_UPGRADE_SKILL, {{"level", "2"}}); });
	EXPECT_EQ(DaoManager::userPropDao->rows().size(), 1u);
	EXPECT_TRUE(PlayerCopy::lacksSomething());
}

// On a slow network, somebody else may play by then.
TEST_F(DataChange, ALateAnswerBringsNobodyBack) {
	Account account("a phone");
	account.userId = "8";
	DaoManager::accountDao->insert(account);
	DaoManager::userDao->remove(user);
	User next;
	next.id = 8;
	DaoManager::userDao->insert(next);

	change.data->add->userProps = std::vector<UserProp>(1);
	apply();
	EXPECT_TRUE(DaoManager::userPropDao->rows().empty());
	LoadUserInfoResponse player;
	player.success = true;
	player.data.user = user;
	answers[Net::URL_USER_INFO.path] = {engine::toJson(player)};
	bool loaded = false;
	controller.start(PlayerCopy::load(false, [&](const LoadResult&) { loaded = true; }));
	runUntil([&] { return loaded; });
	EXPECT_EQ(DaoManager::userDao->currentUser()->id, 8);
}

} // namespace
