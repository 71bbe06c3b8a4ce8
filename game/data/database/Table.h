#pragma once

#include "engine/storage/Column.h"
#include "engine/storage/Value.h"
#include "game/data/database/CachObject.h"

#include <cstdint>
#include <functional>
#include <initializer_list>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

// Who fills a table: the tables of one group are emptied together, before what the server sent is stored.
enum class TableGroup : std::uint8_t {
	Device, // known to this device only, never emptied
	GameData,
	Reward,
	Activity,
	News,
	User,
	Host, // only in the host's database, not in the game's
};

// What a change from the server does to a row.
enum class Change : std::uint8_t { Add, Update, Remove };

// The operation of an access object that takes a row from the server.
class Receiver {
public:
	Receiver() = default;
	template <class Dao, class Record>
	Receiver(void (Dao::*receive)(Change, const Record&) const)
		: work([receive](Change change, const CachObject& row) {
			  (Dao().*receive)(change, static_cast<const Record&>(row));
		  }) {}

	std::function<void(Change, const CachObject&)> work;
};

// What a record's fields don't say about its table. Columns are listed as text: "count, status".
struct TableTraits {
	TableGroup group = TableGroup::GameData;
	std::string_view key;             // the column that identifies a row; without one, single rows can't be changed
	bool hasOneRow = false;           // so that updates and removals need no key
	std::string_view updates;         // the only columns that an update writes
	std::string_view keeps;           // or else the ones that it leaves alone
	std::vector<std::string> indexes; // what queries look rows up by; "unique key" for a unique index
	std::vector<Change> changes;      // those that the server reports; other changes come with a load
	Receiver receive;                 // takes what the server sends, if simply applying it isn't enough
};

// A table of the local database, described by its record. Every table registers itself from the file of its access
// object, so that whatever concerns all of them (creating them, filling them from files, tests) can walk the list.
class Table {
public:
	struct Column : engine::Column {
		std::string name;
		const char* sqlType;
	};

	template <class Record>
	static Table of(const TableTraits& traits) {
		std::string_view unstored;
		if constexpr (requires { Record::unstoredFields; }) unstored = Record::unstoredFields;
		return Table(
			Record::recordType(), CachObject::checkSumField<Record>(), unstored, traits,
			[] { return std::unique_ptr<CachObject>(new Record()); },
			[](CachObject& row) -> void* { return static_cast<Record*>(&row); },
			[](void* record) -> CachObject& { return *static_cast<Record*>(record); });
	}
	~Table();
	Table(const Table&) = delete;
	Table& operator=(const Table&) = delete;

	static std::vector<const Table*> all();          // by name
	static std::vector<const Table*> ofGame();       // without those that only the host has
	static const Table* find(std::string_view name); // null if there is none

	const std::string& name() const { return tableName; }
	TableGroup group() const { return tableGroup; }
	bool isTold(Change change) const;                                   // whether the server reports such changes
	const std::vector<Column>& columns() const { return tableColumns; } // the checksum is not among them
	const Column* column(std::string_view name) const;
	const Column* keyColumn() const { return key; }
	bool isSameRow(const CachObject& a, const CachObject& b) const; // whether both have the same key
	std::string keyCondition() const;                               // " where id=?"; throws if there is no key
	// The statements that create the table and its indexes, each ended by ";".
	std::string createScript() const;

	std::unique_ptr<CachObject> make() const { return makeRecord(); }
	// The row behind a record that is only known by its description.
	const CachObject& rowOf(const void* record) const { return toRow(const_cast<void*>(record)); }
	// Reads a text into a member: a number, "true" or "false", a date. False if the text doesn't fit the column.
	bool set(CachObject& row, const Column& column, const std::string& text) const;
	// The statement that stores the row, ended by ";". Its checksum comes with `sign`.
	std::string insertScript(const CachObject& row) const;

	// These work on the thread's current database.
	std::vector<std::unique_ptr<CachObject>> rows() const { return select("select * from " + tableName, {}); }
	void insert(const CachObject& row) const;
	void update(const CachObject& row) const;
	void remove(const CachObject& row) const;
	void remove(const engine::Value& keyValue) const;
	void clear() const;
	void apply(Change change, const CachObject& row) const;
	void receive(Change change, const CachObject& row) const; // what the server sends: see TableTraits::receive
	// Gives every row the checksum that is valid here: each installation has a key of its own.
	void sign() const;
	bool isReadable() const; // no checksum is wrong

private:
	Table(const engine::RecordType& type, const engine::Field& checkSum, std::string_view unstored,
		const TableTraits& traits, std::unique_ptr<CachObject> (*make)(), void* (*toRecord)(CachObject&),
		CachObject& (*toRow)(void*));
	std::vector<std::unique_ptr<CachObject>> select(
		const std::string& sql, const std::vector<engine::Value>& arguments) const;
	// Picks the row to update or remove: " where id=?", or nothing for the only row; throws if the table has no key.
	std::string rowCondition() const;
	void* member(const Column& column, const CachObject& row) const;
	engine::Value value(const Column& column, const CachObject& row) const;
	std::vector<engine::Value> keyValue(const CachObject& row) const;
	// The checksum of the row as it will be once the update has written its columns.
	std::string checkSumAfterUpdate(const CachObject& row) const;

	const engine::RecordType& type;
	const engine::Field& checkSumField;
	std::string tableName;
	TableGroup tableGroup;
	std::vector<Column> tableColumns;
	std::vector<std::string> indexes;
	std::vector<Change> changes;
	Receiver receiver;
	const Column* key = nullptr;
	bool hasOneRow;
	std::vector<const Column*> updated;
	bool hasCheckSum;
	std::string insertion; // insert into Name(…) values(?,…)
	std::string updating;  // update Name set a=?,…
	std::unique_ptr<CachObject> (*makeRecord)();
	void* (*toRecord)(CachObject&);
	CachObject& (*toRow)(void*);
};

// The table of a record. The file of its access object defines it:
//     TABLE(UserProp, .group = TableGroup::User, .key = "id", .updates = "count", .indexes = {"propId"})
template <class Record>
struct TableOf {
	static const Table table;
};

#define TABLE(Record, ...)                                                                                             \
	template <>                                                                                                        \
	const Table TableOf<Record>::table = Table::of<Record>([]() -> TableTraits {                                       \
		using enum Change;                                                                                             \
		return {__VA_ARGS__};                                                                                          \
	}());
