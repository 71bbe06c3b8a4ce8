#include "host/Player.h"

#include "engine/core/Guarded.h"
#include "engine/core/Numbers.h"
#include "engine/core/Resources.h"
#include "game/data/config/GameDataDao.h"
#include "game/data/config/GameDataVersionDao.h"
#include "game/data/player/VipConfigDao.h"
#include "game/data/shop/BuyTimesCostDao.h"
#include "game/data/time/GameTime.h"
#include "game/net/PlayerCopy.h"
#include "host/Calendar.h"
#include "host/Damage.h"
#include "host/progress/Deed.h"

#include <algorithm>
#include <map>
#include <string_view>

using engine::Database;
using engine::DateTime;

namespace {

// How far the game's own count moves with each change that it applies, and how far ahead the host's count must be to
// make the game load everything again.
constexpr std::int64_t changeStep = 1, reloadStep = 20;

constexpr const char* untoldFact = "untold";

// Marks a file as a copy that has taken the original's place. Its count has to run ahead of whatever a game has been
// told since the copy was made.
constexpr const char* copyFact = "copy";
constexpr std::int64_t copyStep = 1'000'000;

constexpr std::string_view factsTable = "create table if not exists HostFact (name text primary key, value text)";

bool tellsAnything(const ChangeData& change) {
	bool tells = false;
	ChangeData::recordType().each(&change,
		[&](const engine::Field& field, const void* member) { tells = tells || field.type->size(member) > 0; });
	return tells;
}

// The unlock levels in GameData that the team has reached, by column.
std::map<std::string, std::int64_t> passedLevels(Database& database) {
	std::map<std::string, std::int64_t> passed;
	for (const std::string& column : database.columns("GameData"))
		if (column.ends_with("ActiveLevel") || column.ends_with("UnlockLevel"))
			for (const auto& row : database.texts("select " + column + " from GameData, User where level >= " + column))
				passed.emplace(column, engine::toInt64(row[0]));
	return passed;
}

// Replaces a player's tables with the packaged ones, and puts the player's own rows back, which may have fewer columns.
// What has been unlocked stays unlocked.
void layTables(Database& database, const std::string& script) {
	const auto passed = passedLevels(database);
	std::vector<std::pair<const Table*, std::vector<std::unique_ptr<CachObject>>>> kept;
	for (const Table* table : Table::all()) {
		if (database.columns(table->name()).empty()) continue;
		if (table->group() == TableGroup::User) kept.emplace_back(table, table->rows());
		database.execute("drop table " + table->name());
	}
	database.import(script, [](std::string_view table) { return Table::find(table) != nullptr; });
	for (const std::string& column : database.columns("GameData"))
		if (const auto level = passed.find(column); level != passed.end())
			database.execute("update GameData set " + column + " = min(" + column + ", ?)", {level->second});
	for (const Table* table : Table::all()) table->sign();
	for (const auto& [table, rows] : kept) {
		table->clear();
		for (const auto& row : rows) table->insert(*row);
	}
}

} // namespace

Player::Player(const std::string& file, std::int64_t id)
	: id(id), file(file), database(std::make_unique<Database>(file, lockPatience)) {
	const Database::Use scope(*database);
	// The game no longer repeats what has been answered, so not even a power cut may undo it.
	database->execute("pragma synchronous=full");
	database->execute(factsTable);
	// The file itself says which tables it holds: their checksum differs for other tables, and for another key. An
	// older version of the game, run meanwhile, may have put its own there without changing the note.
	const std::string script = engine::Resources::read("data/gameData");
	if (const std::string packaged = CachObject::checkSumOf({SignedValue("script", script)});
		note("tables") != packaged ||
		!script.starts_with("PRAGMA user_version=" + engine::toText(tableVersions().dataVersion) + ";")) {
		database->begin();
		layTables(*database, script);
		setNote("tables", packaged);
		database->commit();
	}
	if (const auto row = DaoManager::gameDataDao->getGameData()) tunables = *row;
	hasUntold = hasLostUntold = fact(untoldFact) != 0;
}

void Player::begin() {
	use = std::make_unique<Database::Use>(*database);
	database->begin();
	std::ranges::copy(untold, changes);
	reloads = hasLostUntold;
	GameTime::instance().resetSyncTime(DateTime::now());
	user = {};
	const auto rows = BaseDao::queryCachObjectWithoutValidate<User>("select * from User");
	if (rows.empty()) return;
	user = rows.front();
	if (fact(copyFact) != 0) {
		user.version += copyStep;
		setFact(copyFact, 0);
	}
	const std::int64_t day = fact("day");
	passTime(*this);
	isCopyDue = isCopyDue || fact("day") != day;
}

void Player::commit() {
	if (hasTeam()) {
		if (reloads) user.version += reloadStep;
		if (const bool isLeft = std::ranges::any_of(changes, tellsAnything); isLeft != hasUntold)
			setFact(untoldFact, isLeft);
		TableOf<User>::table.remove(user);
		TableOf<User>::table.insert(user);
	}
	database->commit(); // if it fails, on a full disk, nothing has happened
	if (hasTeam()) keepUntold();
	if (isCopyDue) {
		isCopyDue = !engine::guarded("the copy of a player", [&] {
			setFact(copyFact, 1);
			keepCopy(*database, file);
		});
		engine::guarded("the mark of a copy", [&] { setFact(copyFact, 0); }); // even if there was no room for one
	}
	use.reset();
}

// Rows that changed in a request whose answer carries no change are sent with the next one.
void Player::keepUntold() {
	std::ranges::move(changes, untold);
	hasUntold = std::ranges::any_of(untold, tellsAnything);
	hasLostUntold = false;
}

void Player::rollback() {
	database->rollback();
	use.reset();
}

VipConfig Player::vip() const {
	return DaoManager::vipConfigDao->getByLevel(user.vipLevel).value_or(VipConfig());
}

GameDataVersion Player::tableVersions() {
	return DaoManager::gameDataVersionDao->getGameDataVersion().value_or(GameDataVersion());
}

std::int64_t Player::newId() {
	const std::int64_t next = fact("nextId", id * 1'000'000) + 1;
	setFact("nextId", next);
	return next;
}

DataChangeResponseData Player::change() {
	user.version += reloads ? reloadStep : changeStep;
	reloads = false;
	DataChangeResponseData data;
	data.user = user;
	data.add = std::exchange(changed(Change::Add), {});
	data.update = std::exchange(changed(Change::Update), {});
	data.delete_ = std::exchange(changed(Change::Remove), {});
	fillVersions(*data.user);
	return data;
}

void Player::forgetChanges() {
	for (ChangeData& change : changes) change = {};
	reloads = false;
}

void Player::makeLastChangeGood(std::int64_t knownVersion) {
	if (knownVersion == user.version) return;
	do user.version += reloadStep;
	while (PlayerCopy::changesBetween(user.version, knownVersion) <= PlayerCopy::DATA_REFRESH_VERSION_RANGE);
}

void* Player::listOf(ChangeData& change, const engine::RecordType& type, bool& single) {
	void* found = nullptr;
	ChangeData::recordType().each(&change, [&](const engine::Field& field, void* member) {
		const engine::ValueType* held = field.type->element();
		const bool isRecord = held->kind == engine::Kind::Record;
		if ((isRecord ? held : held->element())->record() != &type) return;
		found = member;
		single = isRecord;
	});
	return found;
}

void Player::payCash(std::int64_t amount) {
	demand(user.cashCoin >= amount, "You are short of cash.", VHResponse::CODE_FAILED_CASH_NOT_ENOUGH);
	user.cashCoin -= amount;
	did(*this, Deed::CashSpent, amount);
}

void Player::payCoins(std::int64_t amount) {
	demand(user.gameCoin >= amount, "You are short of coins.");
	user.gameCoin -= amount;
}

void Player::payPvePower(std::int64_t amount) {
	demand(user.pvePower >= amount, "", VHResponse::CODE_FAILED_PVE_POWER_NOT_ENOUGH);
	user.pvePower -= amount;
}

void Player::payPvpPower(std::int64_t amount) {
	demand(user.pvpPower >= amount, "", VHResponse::CODE_FAILED_PVP_POWER_NOT_ENOUGH);
	user.pvpPower -= amount;
}

std::int64_t Player::priceOf(const std::string& type, std::int32_t purchase) const {
	const auto step = DaoManager::buyTimesCostDao->getRecordByTypeAndTime(type, purchase);
	demand(step.has_value(), "That isn't for sale.");
	return step->price;
}

std::int64_t Player::priceOf(const std::string& type, std::int32_t bought, std::int64_t count) const {
	std::int64_t total = 0;
	for (std::int32_t unit = 1; unit <= count; ++unit) total += priceOf(type, bought + unit);
	return total;
}

void Player::buyMore(const std::string& type, std::int32_t& bought, std::int64_t count, std::int32_t limit) {
	const std::int64_t left = limit - bought;
	if (count < 1 || count > left)
		throw Refusal(left > 0 ? "You can buy " + std::to_string(left) + " more today." : "No more of this today.");
	payCash(priceOf(type, bought, count));
	bought += std::int32_t(count);
}

std::int64_t Player::fact(const std::string& name, std::int64_t fallback) const {
	const std::string value = note(name);
	return value.empty() ? fallback : std::stoll(value);
}

void Player::setFact(const std::string& name, std::int64_t value) {
	setNote(name, std::to_string(value));
}

std::string Player::note(const std::string& name) const {
	const auto rows = database->texts("select value from HostFact where name = ?", {name});
	return rows.empty() ? "" : rows.front().front();
}

void Player::setNote(const std::string& name, const std::string& text) {
	database->execute("insert or replace into HostFact (name, value) values (?, ?)", {name, text});
}

std::string Player::answerTo(const std::string& number) const {
	// After that, the same press asks for the same thing once more. Yesterday's answers are forgotten sooner, since a
	// new day brings rewards of its own.
	constexpr std::int64_t longest = 3600, overnight = 600; // seconds
	const std::int64_t sinceMidnight = 86'400 - secondsLeftToday();
	const std::int64_t remembered = std::clamp(sinceMidnight, overnight, longest);
	const auto rows = database->texts(
		"select substr(told, instr(told, ' ') + 1) from (select substr(value, length(?1) + 2) as told from HostFact "
		"where name like 'answer %' and instr(value, ?1 || ' ') = 1) where abs(?2 - cast(told as integer)) <= ?3",
		{number, secondsNow(), remembered});
	return rows.empty() ? "" : rows.front().front();
}

// Keeps one for each family of paths, since a later request there may have undone what the earlier one did, and only
// the last few of those.
void Player::keepAnswer(const std::string& path, const std::string& number, const std::string& answer) {
	setNote("answer " + path.substr(0, path.find('/', 1)), number + " " + std::to_string(secondsNow()) + " " + answer);
	database->execute("delete from HostFact where name like 'answer %' and rowid not in "
					  "(select rowid from HostFact where name like 'answer %' order by rowid desc limit 5)");
}

void Player::forgetAnswersWith(const std::string& text) {
	database->execute("delete from HostFact where name like 'answer %' and instr(value, ?) > 0", {text});
}

bool Player::firstTime(const std::string& deed) {
	return database->execute("insert or ignore into HostFact (name, value) values (?, 1)", {"done " + deed}) == 1;
}
