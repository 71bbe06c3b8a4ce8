#include "game/data/database/DaoManager.h"

#include "engine/core/Clock.h"
#include "engine/core/Log.h"
#include "engine/core/Random.h"
#include "engine/core/Resources.h"
#include "engine/device/Device.h"
#include "engine/storage/Files.h"
#include "engine/storage/Preferences.h"
#include "game/data/config/GameDataDao.h"
#include "game/data/config/GameDataVersionDao.h"
#include "game/data/database/DbLockDao.h"
#include "game/data/device/AccountDao.h"
#include "game/data/device/ApplePaymentDao.h"
#include "game/data/device/ChapterRecordDao.h"
#include "game/data/device/TDGADailyTaskDao.h"
#include "game/data/device/VHSettingDao.h"
#include "game/data/player/UserDao.h"
#include "game/data/social/UserNewsDao.h"
#include "game/data/squad/FootballerCardDao.h"
#include "game/data/time/GameTime.h"

#include "FailingRead.h"
#include "TemporaryFolder.h"

#include <gtest/gtest.h>

#include <csignal>
#include <sys/wait.h>
#include <unistd.h>

namespace {

using engine::Database;

TEST(FirstStart, FillsTheTablesWithValidRows) {
	const TemporaryFolder folder;
	engine::setDataFolder(folder.path());
	const engine::LogCapture log;
	DaoManager::initDao();
	for (const Table* table : Table::ofGame())
		for (const auto& row : table->rows()) ASSERT_TRUE(BaseDao::validateCachObject(*row)) << table->name();
	EXPECT_FALSE(DaoManager::footballerCardDao->rows().empty());
	EXPECT_FALSE(DaoManager::isTableExists("RecruitOdds")) << "only the host has it";
}

// A world of one footballer, which is quick to build.
std::string smallWorld() {
	std::string script = "PRAGMA user_version=13;PRAGMA encoding='UTF-8';";
	for (const Table* table : Table::ofGame()) script += table->createScript();
	GameDataVersion version;
	version.dataVersion = 13;
	return script + TableOf<FootballerCard>::table.insertScript(FootballerCard()) +
		TableOf<GameData>::table.insertScript(GameData()) + TableOf<GameDataVersion>::table.insertScript(version);
}

class DaoManagerTest : public testing::Test {
protected:
	TemporaryFolder folder;
	DaoManagerTest() {
		static const TemporaryFolder assets;
		static const bool added = [] {
			assets.write("data/gameData", smallWorld());
			engine::Resources::addRoot(assets.path());
			return true;
		}();
		EXPECT_TRUE(added);
		engine::setDataFolder(folder.path());
	}

	static void execute(const char* sql) { Database::current().execute(sql); }

	// One of everything that only the device knows, and a player.
	static void addRows() {
		Account account = *DaoManager::accountDao->getAccount();
		account.change("ann", "secret");
		DaoManager::accountDao->update(account);
		VHSetting setting = VHSetting::createInstance();
		setting.music = false;
		DaoManager::vhSettingDao->update(setting);
		DaoManager::applePaymentDao->insert(ApplePayment(7, "due"));
		ApplePayment waiting(7, "waits for its next attempt");
		waiting.recordNext();
		DaoManager::applePaymentDao->insert(waiting);
		DaoManager::chapterRecordDao->insertOrUpdate(7, 3);
		DaoManager::tdgaDailyTaskDao->insert(TDGADailyTask::createTask("sign in", 7));
		DaoManager::userNewsDao->insert(UserNews(5));
		User user;
		user.id = 7;
		DaoManager::userDao->insert(user);
	}

	static void expectDeviceRows() {
		EXPECT_EQ(DaoManager::accountDao->rows().size(), 1u);
		EXPECT_EQ(DaoManager::accountDao->getAccount()->decryptedUsername(), "ann");
		EXPECT_EQ(DaoManager::vhSettingDao->rows().size(), 1u);
		EXPECT_FALSE(DaoManager::vhSettingDao->getSetting()->music);
		EXPECT_EQ(DaoManager::applePaymentDao->rows().size(), 2u);
		EXPECT_EQ(DaoManager::chapterRecordDao->getByUserId(7)->currentChapterIndex, 3);
		EXPECT_EQ(DaoManager::tdgaDailyTaskDao->listAll().size(), 1u);
		EXPECT_TRUE(DaoManager::userNewsDao->isReadedNews(5));
	}
	static void expectUnlocked() {
		ASSERT_EQ(DaoManager::dbLockDao->rows().size(), 1u);
		EXPECT_FALSE(DaoManager::dbLockDao->getDbLock()->lockStatus);
	}
	static void expectWorld() {
		for (const Table* table : Table::all())
			EXPECT_EQ(DaoManager::isTableExists(table->name()), table->group() != TableGroup::Host) << table->name();
		EXPECT_FALSE(DaoManager::footballerCardDao->rows().empty());
	}
};

TEST_F(DaoManagerTest, AFirstStartBuildsEverythingTheGameReliesOn) {
	DaoManager::initDao();
	expectWorld();
	expectUnlocked();
	ASSERT_EQ(DaoManager::accountDao->rows().size(), 1u);
	EXPECT_TRUE(DaoManager::accountDao->getAccount()->isUserVH());
	EXPECT_FALSE(DaoManager::accountDao->getAccount()->decryptedVendorId().empty());
	EXPECT_TRUE(DaoManager::vhSettingDao->getSetting()->musicEffect);
}

TEST_F(DaoManagerTest, OtherTablesThanLastTimeAreTakenOverAndTheDeviceKeepsWhatOnlyItKnows) {
	DaoManager::initDao();
	addRows();
	DaoManager::initDao();
	EXPECT_TRUE(DaoManager::userDao->currentUser()) << "nothing to take over";

	execute("pragma user_version=14"); // the numbers have no order
	execute("alter table FootballerCard drop column name");
	std::int64_t former = 0;
	EXPECT_TRUE(DaoManager::initDao([&] { former = DaoManager::userDao->currentUser()->id; }));
	EXPECT_EQ(former, 7) << "what he has left unsent can be taken over";
	expectWorld();
	EXPECT_FALSE(DaoManager::userDao->currentUser()) << "the server has the player";
	expectDeviceRows();
	expectUnlocked();
}

TEST_F(DaoManagerTest, ALostOrBrokenLockRowDoesNoHarm) {
	DaoManager::initDao();
	addRows();
	for (const char* damage : {"delete from DbLock", "update DbLock set checkSum='x'", "delete from GameDataVersion"}) {
		execute(damage);
		DaoManager::initDao();
		expectUnlocked();
		expectDeviceRows();
		EXPECT_TRUE(DaoManager::userDao->currentUser());
	}
}

// Another settings file has other keys: what was signed or encrypted with the old ones is like any damaged row.
TEST_F(DaoManagerTest, WhatCannotBeReadIsDroppedAndLoadedAgain) {
	const std::string device = engine::Device::id();
	const std::pair<const char*, std::function<void()>> damages[] = {
		{"one row", [] { execute("update User set cashCoin=999999"); }},
		{"other keys",
			[] {
				for (const char* table : {"User", "GameData", "FootballerCard", "VHSetting", "DbLock", "ChapterRecord"})
					Database::current().execute(std::string("update ") + table + " set checkSum='another'");
				execute("update Account set vendorId='YQ==', username='YQ==', password='YQ=='");
			}},
		{"no database", [] { engine::writeFile(DaoManager::dbFile(), std::string(5000, 'x')); }},
	};
	for (const auto& [name, damage] : damages) {
		SCOPED_TRACE(name);
		DaoManager::initDao();
		addRows();
		damage();
		EXPECT_FALSE(DaoManager::initDao());
		EXPECT_FALSE(DaoManager::userDao->currentUser());
		expectWorld();
		expectUnlocked();
		EXPECT_TRUE(DaoManager::footballerCardDao->table().isReadable());
		EXPECT_TRUE(DaoManager::vhSettingDao->getSetting());
		EXPECT_EQ(DaoManager::accountDao->getAccount()->decryptedVendorId(), device);
		EXPECT_TRUE(DaoManager::initDao()) << "told twice";
		for (const char* table : {"ApplePayment", "ChapterRecord", "TDGADailyTask", "UserNews"})
			Database::current().execute(std::string("delete from ") + table);
	}
}

TEST_F(DaoManagerTest, WhatCannotBeReadForAMomentStays) {
	DaoManager::initDao();
	addRows();
	for (int read = 4; read < 1000; read *= 2) { // without the first ones it says that it can't open the file
		const FailingRead failing(read);
		EXPECT_TRUE(DaoManager::initDao()) << read;
		expectDeviceRows();
	}
}

TEST_F(DaoManagerTest, ADeviceStaysItselfWithoutItsPreferences) {
	DaoManager::initDao();
	const std::string device = engine::Device::id();
	engine::writeFile(folder.path("preferences.json"), "{");
	engine::setDataFolder("/");
	engine::Preferences::has(""); // the next access reads the file again
	engine::setDataFolder(folder.path());
	DaoManager::initDao();
	EXPECT_EQ(engine::Device::id(), device);
}

TEST_F(DaoManagerTest, AnImportThatFailsChangesNothing) {
	DaoManager::initDao();
	addRows();
	const std::string script = smallWorld();
	for (const std::string& broken : {
			 script.substr(0, script.size() / 2),            // cut short on its way
			 script + "insert into Unknown values(1);",      // a mistake at the very end
			 script + "attach 'elsewhere.db' as elsewhere;", // more than it may do
			 std::string("PRAGMA encoding='UTF-8';"),
		 }) {
		EXPECT_THROW(DaoManager::importGameData(broken), engine::DatabaseError);
		expectWorld();
		expectDeviceRows();
		EXPECT_TRUE(DaoManager::userDao->currentUser());
	}
	DaoManager::importGameData(script);
	expectDeviceRows();
}

TEST_F(DaoManagerTest, OneTransactionAtATimeSpansManyFrames) {
	DaoManager::initDao();
	addRows();
	ASSERT_TRUE(DaoManager::beginTransaction());
	EXPECT_FALSE(DaoManager::beginTransaction());
	DaoManager::clearUserData();
	EXPECT_FALSE(DaoManager::userDao->currentUser()) << "everybody works inside it";

	DaoManager::initDao(); // as after a crash: what was under way is gone, the lock is free
	EXPECT_TRUE(DaoManager::userDao->currentUser());
	ASSERT_TRUE(DaoManager::beginTransaction());
	DaoManager::clearUserData();
	DaoManager::unlockDb(); // the game is paused: what was done so far counts
	DaoManager::commit();
	expectUnlocked();
	EXPECT_FALSE(DaoManager::userDao->currentUser());
	expectDeviceRows();
}

TEST_F(DaoManagerTest, ALoadEmptiesItsOwnTablesOnly) {
	DaoManager::initDao();
	addRows();
	DaoManager::clearGameData();
	EXPECT_FALSE(DaoManager::gameDataVersionDao->getGameDataVersion());
	EXPECT_TRUE(DaoManager::footballerCardDao->rows().empty());
	EXPECT_TRUE(DaoManager::userDao->currentUser());
	expectDeviceRows();
}

// A process that dies at any moment of a start, an upgrade or an import leaves the old state or the new one.
class KilledProcess : public DaoManagerTest {
protected:
	// Lets another process do the work and kills it after some time.
	static void kill(double seconds, void (*work)()) {
		const pid_t child = fork();
		if (child == 0) {
			work();
			_exit(0);
		}
		ASSERT_GT(child, 0) << "killing -1 would end everything that the developer runs";
		usleep(static_cast<useconds_t>(seconds * 1e6));
		::kill(child, SIGKILL);
		waitpid(child, nullptr, 0);
	}
	// Whether the next start finds what it should, checked in a process of its own.
	static bool holds(void (*check)()) {
		const pid_t child = fork();
		if (child == 0) {
			check();
			_exit(HasFailure());
		}
		int status = 0;
		waitpid(child, &status, 0);
		return WIFEXITED(status) && WEXITSTATUS(status) == 0;
	}
	static double secondsOf(void (*work)()) {
		const double begin = engine::Clock::realTime();
		holds(work);
		return engine::Clock::realTime() - begin;
	}

	void killAtRandomMoments(int times) {
		engine::Random random(1);
		const double longest = secondsOf([] { DaoManager::initDao(); });
		for (int i = 0; i < times; ++i) {
			// A first start is killed, and the next one comes through.
			for (const auto& file : std::filesystem::directory_iterator(folder.path())) std::filesystem::remove(file);
			kill(random.real(0.0, longest), [] { DaoManager::initDao(); });
			ASSERT_TRUE(holds([] {
				DaoManager::initDao();
				expectWorld();
				EXPECT_EQ(DaoManager::accountDao->rows().size(), 1u);
				addRows();
				execute("pragma user_version=12");
			})) << "first start "
				<< i;
			kill(random.real(0.0, longest), [] { DaoManager::initDao(); });
			ASSERT_TRUE(holds([] {
				DaoManager::initDao();
				expectWorld();
				expectDeviceRows();
			})) << "upgrade "
				<< i;
		}
	}
};

TEST_F(KilledProcess, LeavesTheOldOrTheNewState) {
	killAtRandomMoments(5);
}

class LongKilledProcess : public KilledProcess {};

TEST_F(LongKilledProcess, LeavesTheOldOrTheNewStateAThousandTimes) {
	killAtRandomMoments(500);
}

} // namespace
