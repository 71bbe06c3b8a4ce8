#pragma once

#include "engine/reflect/Fields.h"
#include "engine/storage/Value.h"

#include <cstdint>
#include <filesystem>
#include <functional>
#include <initializer_list>
#include <memory>
#include <span>
#include <stdexcept>
#include <string>
#include <string_view>
#include <vector>

namespace engine {

// What SQLite refused, with the statement that it refused.
class DatabaseError : public std::runtime_error {
public:
	using std::runtime_error::runtime_error;
};

// The file is no database, or parts of it no longer fit together.
class DamagedDatabase : public DatabaseError {
public:
	using DatabaseError::DatabaseError;
};
class FullDisk : public DatabaseError {
public:
	FullDisk() : DatabaseError("The disk is full.") {}
};
// Another program has locked the file (a backup, for one), or its disk takes nothing now. Later it may go well.
class UnavailableDatabase : public DatabaseError {
public:
	using DatabaseError::DatabaseError;
};

// One SQLite file. Its transaction belongs to the connection and not to a scope: it may stay open over many frames,
// whoever reads or writes meanwhile does so inside it, and anyone may commit it.
class Database {
public:
	using Arguments = std::span<const Value>;

	// Makes the file if it is missing. `patience`: so many seconds it waits for another program that has locked it.
	explicit Database(const std::filesystem::path& file, double patience = 0.1);
	void check();                                          // throws where the file is damaged
	static void remove(const std::filesystem::path& file); // with the files that belong to it
	~Database();
	Database(const Database&) = delete;
	Database& operator=(const Database&) = delete;

	// The database that this thread's access objects work on.
	static Database& current();
	// Makes a database the current one for as long as the scope lasts.
	class Use {
	public:
		explicit Use(Database& database);
		~Use();
		Use(const Use&) = delete;
		Use& operator=(const Use&) = delete;

	private:
		Database* before;
	};
	void makeCurrent();

	// Runs one statement and tells how many rows it changed. An empty statement does nothing. A "?" without an argument
	// is NULL, here and in the queries.
	int execute(std::string_view sql, Arguments arguments = {});
	int execute(std::string_view sql, std::initializer_list<Value> arguments) {
		return execute(sql, Arguments(arguments.begin(), arguments.size()));
	}
	// The first column of the first row, 0 where there is none.
	std::int64_t scalar(std::string_view sql, std::initializer_list<Value> arguments = {});
	// Every row as texts, NULL as an empty one.
	std::vector<std::vector<std::string>> texts(std::string_view sql, std::initializer_list<Value> arguments = {});

	// The rows as records: each column goes to the member of exactly its name, the last one where several bear it.
	// Columns without a member are dropped, members without a column and those of a NULL keep their initial values.
	// `further` is a member beside those that the record describes.
	template <Described T>
	std::vector<T> query(std::string_view sql, Arguments arguments = {}, const Field* further = nullptr) {
		std::vector<T> rows;
		const auto next = [](void* list) -> void* { return &static_cast<std::vector<T>*>(list)->emplace_back(); };
		read(sql, arguments, {T::recordType(), further, &rows, next});
		return rows;
	}

	// The same for records of a type that only the running program knows: `next` makes room for one row.
	struct Rows {
		const RecordType& type;
		const Field* further;
		void* list;
		void* (*next)(void* list);
	};
	void read(std::string_view sql, Arguments arguments, const Rows& rows);

	void begin();  // fails inside a transaction
	void commit(); // does nothing outside one
	void rollback();
	bool inTransaction() const;
	std::uint64_t transaction() const { return inTransaction() ? begun : 0; } // its number, which no other ever had

	// The columns of a table, none where there is no such table.
	std::vector<std::string> columns(const std::string& table);

	// Runs a script that came from outside: `known` tables may be made, filled, emptied and dropped, harmless settings
	// are let through, anything else is an error. A ";" in quotes separates nothing, what follows the last ";" is dropped,
	// and the script's own BEGIN and COMMIT are skipped: the caller's transaction holds.
	void import(std::string_view script, const std::function<bool(std::string_view table)>& known);

private:
	struct Connection;
	struct Statement;

	std::unique_ptr<Connection> connection;
	std::uint64_t begun = 0; // the last transaction
};

} // namespace engine
