#include "game/data/database/DaoManager.h"

#include "engine/core/Guarded.h"
#include "engine/core/Log.h"
#include "engine/core/Numbers.h"
#include "engine/core/Resources.h"
#include "engine/device/Device.h"
#include "engine/storage/Database.h"
#include "engine/storage/Files.h"
#include "game/data/config/GameDataDao.h"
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

// What only this device knows, carried over from one database to the next.
class DeviceRows {
public:
	void read() {
		read(*DaoManager::vhSettingDao, settings);
		read(*DaoManager::accountDao, accounts);
		std::erase_if(accounts, [](const Account& account) { return !account.isReadable(); });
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

// The packaged script begins with a number of its own, which changes with any table, column or row.
std::int64_t numberOf(const std::string& script) {
	constexpr std::string_view start = "PRAGMA user_version=";
	return script.starts_with(start) ? engine::toInt64(script.substr(start.size(), script.find(';') - start.size()))
									 : 0;
}

// False if the key in the settings has changed, or a row was changed outside the game.
bool canReadPlayer() {
	return std::ranges::all_of(
		Table::all(), [](const Table* table) { return table->group() != TableGroup::User || table->isReadable(); });
}

void setLock(bool locked) {
	DbLock lock;
	lock.lockStatus = locked;
	if (DaoManager::dbLockDao->rows().empty())
		DaoManager::dbLockDao->insert(lock);
	else
		DaoManager::dbLockDao->update(lock);
}

// A script that was cut short in transit, or written for another version of the game, must not replace the tables.
void checkCompleteness() {
	for (const Table* table : Table::ofGame()) {
		const std::vector<std::string> columns = Database::current().columns(table->name());
		if (columns.empty()) throw DatabaseError("The script doesn't make the table " + table->name() + ".");
		for (const Table::Column& column : table->columns())
			if (std::ranges::find(columns, column.name) == columns.end())
				throw DatabaseError("The script's table " + table->name() + " has no column " + column.name + ".");
	}
	if (!DaoManager::gameDataVersionDao->getGameDataVersion())
		throw DatabaseError("The script doesn't tell the version of its data.");
}

void openFile() {
	gameDatabase.reset();
	gameDatabase = std::make_unique<Database>(DaoManager::dbFile());
	gameDatabase->makeCurrent();
	gameDatabase->check();
}

void drop(const Table& table) {
	Database::current().execute("drop table if exists " + table.name());
}

void clearTables() {
	for (const Table* table : Table::all()) drop(*table);
}

void importDb(const std::string& sql) {
	Database::current().import(sql, [](std::string_view name) { return Table::find(name) != nullptr; });
	for (const Table* table : Table::all())
		if (table->group() == TableGroup::Host) drop(*table); // the packaged script fills them for the host
	checkCompleteness();
	for (const Table* table : Table::ofGame()) table->sign();
	DaoManager::accountDao->clear();
	DaoManager::vhSettingDao->clear();
}

void initBaseData() {
	const auto account = DaoManager::accountDao->getAccount();
	if (account && account->isReadable()) {
		engine::Device::remember(account->decryptedVendorId());
	} else {
		DaoManager::accountDao->clear();
		DaoManager::accountDao->insert(Account(engine::Device::id()));
	}
	if (DaoManager::vhSettingDao->getSetting()) return;
	DaoManager::vhSettingDao->clear();
	DaoManager::vhSettingDao->insert(VHSetting::createInstance());
}

bool clearInitData() {
	const std::string packaged = engine::Resources::read("data/gameData");
	const bool isKnown = DaoManager::isTableExists(DaoManager::dbLockDao->table().name()) &&
		Database::current().scalar("pragma user_version") == numberOf(packaged);
	const bool isReadable = !isKnown || canReadPlayer();
	if (!isKnown || !DaoManager::gameDataDao->table().isReadable()) {
		engine::logInfo("use local game data to upgrade existing db+++++++++++++++++++++++");
		DaoManager::importGameData(packaged);
		Database::current().execute("pragma user_version=" + engine::toText(numberOf(packaged)));
	}
	DaoManager::unlockDb(); // a crash may have left it locked
	if (!isReadable) DaoManager::clearUserData();
	initBaseData();
	return isReadable;
}

} // namespace

std::string DaoManager::dbFile() {
	return engine::dataFolder() + "/vnh_football_sqlite_" + ChannelUtil::getChannelId() + ".db";
}

bool DaoManager::initDao(const std::function<void()>& takeOver) {
	engine::logInfo("++++++" + dbFile());
	try {
		return engine::unlessDamagedTwice([&] {
			openFile();
			if (takeOver) engine::guarded("taking over what was left unsent", takeOver);
			return clearInitData();
		});
	} catch (const engine::DamagedDatabase& error) {
		engine::logError(dbFile() + " is made anew. " + error.what());
	}
	gameDatabase.reset();
	Database::remove(dbFile());
	openFile();
	clearInitData();
	return false;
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
	Database& database = Database::current();
	const auto lock = dbLockDao->getDbLock();
	if (database.inTransaction() || (lock && lock->lockStatus)) return false;
	try {
		database.begin();
		lockDb();
		return true;
	} catch (const engine::FullDisk&) {
		database.rollback();
		throw; // trying again won't help, and the player has to know
	} catch (const DatabaseError&) {
		database.rollback();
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
	setLock(false);
	Database::current().commit();
}
