#include "game/data/database/DaoManager.h"

#include "engine/core/Log.h"
#include "engine/core/Resources.h"
#include "engine/device/Device.h"
#include "engine/storage/Database.h"
#include "engine/storage/Files.h"
#include "game/data/config/GameDataVersionDao.h"
#include "game/data/database/DbLockDao.h"
#include "game/data/device/AccountDao.h"
#include "game/data/device/ApplePaymentDao.h"
#include "game/data/device/ChannelUtil.h"
#include "game/data/device/ChapterRecordDao.h"
#include "game/data/device/TDGADailyTaskDao.h"
#include "game/data/device/VHSettingDao.h"
#include "game/data/social/UserNewsDao.h"

#include <algorithm>

using engine::Database;
using engine::DatabaseError;

namespace {

std::unique_ptr<Database> gameDatabase;

// What only this device knows, taken over from one database to the next.
class DeviceRows {
public:
	void read() {
		read(*DaoManager::vhSettingDao, settings);
		read(*DaoManager::accountDao, accounts);
		read(*DaoManager::applePaymentDao, payments);
		read(*DaoManager::chapterRecordDao, chapters);
		read(*DaoManager::tdgaDailyTaskDao, tasks);
		read(*DaoManager::userNewsDao, news);
		if (!BaseDao::validate(chapters)) chapters.clear();
		if (!BaseDao::validate(tasks)) tasks.clear();
	}
	void store() const {
		DaoManager::vhSettingDao->insert(settings);
		DaoManager::accountDao->insert(accounts);
		DaoManager::applePaymentDao->insert(payments);
		DaoManager::chapterRecordDao->insert(chapters);
		DaoManager::tdgaDailyTaskDao->insert(tasks);
		DaoManager::userNewsDao->insert(news);
	}

private:
	template <class Record>
	static void read(const TableDao<Record>& dao, std::vector<Record>& rows) {
		if (DaoManager::isTableExists(dao.table().name())) rows = dao.rows();
	}

	std::vector<VHSetting> settings;
	std::vector<Account> accounts;
	std::vector<ApplePayment> payments;
	std::vector<ChapterRecord> chapters;
	std::vector<TDGADailyTask> tasks;
	std::vector<UserNews> news;
};

void clear(TableGroup group) {
	for (const Table* table : Table::all())
		if (table->group() == group) table->clear();
}

void setLock(bool locked) {
	DbLock lock;
	lock.lockStatus = locked;
	if (DaoManager::dbLockDao->rows().empty())
		DaoManager::dbLockDao->insert(lock);
	else
		DaoManager::dbLockDao->update(lock);
}

// A script that was cut short on its way, or written for another version of the game, must not replace the tables.
void checkCompleteness() {
	for (const Table* table : Table::all()) {
		const std::vector<std::string> columns = Database::current().columns(table->name());
		if (columns.empty()) throw DatabaseError("The script doesn't make the table " + table->name() + ".");
		for (const Table::Column& column : table->columns())
			if (std::ranges::find(columns, column.name) == columns.end())
				throw DatabaseError("The script's table " + table->name() + " has no column " + column.name + ".");
	}
	if (!DaoManager::gameDataVersionDao->getGameDataVersion())
		throw DatabaseError("The script doesn't tell the version of its data.");
}

} // namespace

std::string DaoManager::dbFile() {
	return engine::dataFolder() + "/vnh_football_sqlite_" + ChannelUtil::getChannelId() + ".db";
}

void DaoManager::initDao() {
	gameDatabase.reset();
	gameDatabase = std::make_unique<Database>(dbFile());
	gameDatabase->makeCurrent();
	engine::logInfo("++++++" + dbFile());
	clearInitData();
}

void DaoManager::clearInitData() {
	if (!isTableExists(dbLockDao->table().name())) return importGameData(engine::Resources::read("data/gameData"));

	// Without a version row the next login loads all tables anyway.
	const auto version = gameDataVersionDao->getGameDataVersion();
	if (version && version->dataVersion < gameDataVersionWhenPublish) {
		engine::logInfo("use local game data to upgrade existing db+++++++++++++++++++++++");
		importGameData(engine::Resources::read("data/gameData"));
	}
	unlockDb(); // a crash may have left it locked
	initBaseData();
}

void DaoManager::importGameData(const std::string& data) {
	Database& database = Database::current();
	database.begin();
	try {
		DeviceRows kept;
		kept.read();
		clearTables();
		importDb(data);
		kept.store();
		setLock(false);
		initBaseData();
		database.commit();
	} catch (const std::exception&) {
		database.rollback();
		throw;
	}
}

void DaoManager::clearTables() {
	for (const Table* table : Table::all()) Database::current().execute("drop table if exists " + table->name());
}

void DaoManager::importDb(const std::string& sql) {
	Database::current().import(sql, [](std::string_view name) { return Table::find(name) != nullptr; });
	checkCompleteness();
	accountDao->clear();
	vhSettingDao->clear();
}

void DaoManager::initBaseData() {
	if (!accountDao->getAccount()) accountDao->insert(Account(engine::Device::id()));
	if (!vhSettingDao->getSetting()) vhSettingDao->insert(VHSetting::createInstance());
}

bool DaoManager::isTableExists(const std::string& tableName) {
	return !Database::current().columns(tableName).empty();
}

void DaoManager::clearGameData() {
	clear(TableGroup::GameData);
}
void DaoManager::clearRewardData() {
	clear(TableGroup::Reward);
}
void DaoManager::clearActivityData() {
	clear(TableGroup::Activity);
}
void DaoManager::clearNewsData() {
	clear(TableGroup::News);
}
void DaoManager::clearUserData() {
	clear(TableGroup::User);
}

bool DaoManager::beginTransaction() {
	const auto lock = dbLockDao->getDbLock();
	if (lock && lock->lockStatus) return false;
	try {
		lockDb();
		Database::current().begin();
		return true;
	} catch (const DatabaseError&) {
		unlockDb();
		return false;
	}
}

void DaoManager::commit() {
	unlockDb();
}

void DaoManager::lockDb() {
	setLock(true);
}

void DaoManager::unlockDb() {
	Database::current().commit();
	setLock(false);
}
