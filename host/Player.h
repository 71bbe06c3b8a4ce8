#pragma once

#include "engine/json/Json.h"
#include "engine/storage/Database.h"
#include "game/data/config/GameData.h"
#include "game/data/config/GameDataVersion.h"
#include "game/data/database/Table.h"
#include "game/data/player/User.h"
#include "game/data/player/VipConfig.h"
#include "game/net/responses/DataChange.h"
#include "host/Refusal.h"

#include <cstdint>
#include <memory>
#include <string>
#include <vector>

// One player's team as the host keeps it: a database with the game's own tables, which all access objects work on while
// a request of the player runs. What a route adds, updates and removes here is stored as whole rows and told to the
// game by `change`.
class Player {
public:
	// Makes the file if it is missing, and replaces its tables if the game is now packaged with other ones.
	Player(const std::string& file, std::int64_t id);

	// Surround one request: what it did is kept if it returns, and taken back if it throws.
	void begin();
	void commit();
	void rollback();

	std::int64_t id;
	User user; // stored at the end of the request
	const GameData& gameData() const { return tunables; }
	VipConfig vip() const; // the allowances of the player's VIP level
	bool hasTeam() const { return user.id != 0; }

	template <class Row>
	void add(const Row& row) {
		store(row, false);
		if (!told(Change::Add, row)) reload();
	}
	template <class Row>
	void update(const Row& row) {
		store(row, true);
		if (replaced(changed(Change::Add), row)) return;
		if (!told(Change::Update, row)) reload();
	}
	template <class Row>
	void remove(const Row& row) {
		TableOf<Row>::table.remove(row);
		const bool knownToGame = !dropped(changed(Change::Add), row);
		dropped(changed(Change::Update), row);
		if (knownToGame && !told(Change::Remove, row)) reload();
	}
	static GameDataVersion tableVersions();
	std::int64_t newId(); // for a row of any table

	// What the game is told: every answer to a request that changed something carries it. To be called once, last.
	DataChangeResponseData change();
	// Puts a row that hasn't changed into the next answer as a new one.
	template <class Row>
	void tellAgain(const Row& row) {
		told(Change::Add, row);
	}
	// No table holds this mark.
	void tell(const EndlessRedPointResult& mark) { changed(Change::Update).endlessRedPointResult = mark; }
	void forgetChanges(); // the game has just loaded everything
	// At a login: a game that has missed a change loads everything again, and so does one on another device.
	// `knownVersion` is how far it has come.
	void makeLastChangeGood(std::int64_t knownVersion);
	// For rows that a change can't carry: with the next change the game loads the player again.
	void reload() { reloads = true; }

	// Refuse with the right code if the player hasn't got that much.
	void payCash(std::int64_t amount);
	void payCoins(std::int64_t amount);
	void payPvePower(std::int64_t amount);
	void payPvpPower(std::int64_t amount);
	// What the n-th purchase of a day costs, in cash.
	std::int64_t priceOf(const std::string& type, std::int32_t purchase) const;
	// What `count` more cost after `bought` purchases on the same day.
	std::int64_t priceOf(const std::string& type, std::int32_t bought, std::int64_t count) const;
	// Sells `count` more for cash, up to `limit` a day. `bought` counts them.
	void buyMore(const std::string& type, std::int32_t& bought, std::int64_t count, std::int32_t limit);

	// Facts that the host notes beside the game's tables.
	std::int64_t fact(const std::string& name, std::int64_t fallback = 0) const;
	void setFact(const std::string& name, std::int64_t value);
	std::string note(const std::string& name) const;
	void setNote(const std::string& name, const std::string& text);
	// A whole record as a note, for what no table of the game holds.
	template <class Record>
	Record record(const std::string& name, const Record& fallback = {}) const {
		const std::string text = note(name);
		return text.empty() ? fallback : engine::fromJson<Record>(text);
	}
	template <class Record>
	void setRecord(const std::string& name, const Record& record) {
		setNote(name, engine::toJson(record));
	}
	// What a numbered request was answered within the last hour, or nothing. Stored together with what it changed.
	std::string answerTo(const std::string& number) const;
	void keepAnswer(const std::string& path, const std::string& number, const std::string& answer);
	void forgetAnswersWith(const std::string& text); // what they started is over
	// True the first time that this happens to the player: a gift code used, an order credited.
	bool firstTime(const std::string& deed);

private:
	template <class Row>
	void store(const Row& row, bool replaces) {
		if (replaces) TableOf<Row>::table.remove(row);
		TableOf<Row>::table.insert(row);
	}

	ChangeData& changed(Change way) { return changes[std::size_t(way)]; }
	// The member of a change that holds rows of that record, or null. `single`: it is one row, not a list.
	static void* listOf(ChangeData& change, const engine::RecordType& type, bool& single);

	template <class Row>
	static std::optional<std::vector<Row>>* rows(ChangeData& change) {
		bool single = false;
		void* list = listOf(change, Row::recordType(), single);
		return single ? nullptr : static_cast<std::optional<std::vector<Row>>*>(list);
	}
	template <class Row>
	bool told(Change way, const Row& row) {
		if (!TableOf<Row>::table.isTold(way)) return false; // the game would ignore it
		bool single = false;
		void* list = listOf(changed(way), Row::recordType(), single);
		if (!list) return false;
		if (single) {
			*static_cast<engine::Apart<Row>*>(list) = row; // how ChangeData holds a single row
		} else if (!replaced(changed(way), row)) {
			auto& all = *static_cast<std::optional<std::vector<Row>>*>(list);
			if (!all) all.emplace();
			all->push_back(row);
		}
		return true;
	}
	template <class Row>
	static bool replaced(ChangeData& change, const Row& row) {
		auto* list = rows<Row>(change);
		if (!list || !*list) return false;
		for (Row& known : **list)
			if (TableOf<Row>::table.isSameRow(known, row)) {
				known = row;
				return true;
			}
		return false;
	}
	template <class Row>
	static bool dropped(ChangeData& change, const Row& row) {
		auto* list = rows<Row>(change);
		const auto isIt = [&](const Row& known) { return TableOf<Row>::table.isSameRow(known, row); };
		return list && *list && std::erase_if(**list, isIt) > 0;
	}

	void keepUntold();

	std::string file;
	std::unique_ptr<engine::Database> database;
	std::unique_ptr<engine::Database::Use> use;
	GameData tunables;
	ChangeData changes[3]; // by what was done
	ChangeData untold[3];  // of earlier requests
	bool hasUntold = false;
	bool hasLostUntold = false; // with a host that has ended
	bool reloads = false;
	bool isCopyDue = false; // there is one a day
};

// What is done for a player on some occasion, registered from the file of the routes concerned.
template <class Occasion, class... Details>
class Custom {
public:
	using Work = void (*)(Player&, Details...);

	explicit Custom(Work work) { all().push_back(work); }
	static void run(Player& player, Details... details) {
		for (const Work work : all()) work(player, details...);
	}

private:
	static std::vector<Work>& all() {
		static std::vector<Work> works;
		return works;
	}
};
// The first request of a new day.
struct Midnight : Custom<Midnight> {
	using Custom::Custom;
};
// The player has founded a team. Whatever a feature keeps about players from the start is added now, since some of it
// can't be added by a later change.
struct Founding : Custom<Founding> {
	using Custom::Custom;
};
// The team has reached another level, or begins with the first.
struct LevelUp : Custom<LevelUp> {
	using Custom::Custom;
};

// A game has signed in and will load what is new.
struct SigningIn : Custom<SigningIn> {
	using Custom::Custom;
};
// The game begins to load. Whatever it had kept from an earlier session, match reports included, has arrived by now.
struct Returning : Custom<Returning> {
	using Custom::Custom;
};

// Writes the versions of the host's tables into the members of the same names.
template <class Data>
void fillVersions(Data& data) {
	const GameDataVersion versions = Player::tableVersions();
	data.gameDataVersion = versions.dataVersion;
	data.rewardVersion = versions.rewardVersion;
	data.activityVersion = versions.activityVersion;
	data.newsVersion = versions.newsVersion;
}
