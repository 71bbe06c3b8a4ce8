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

// An error from SQLite, with the statement that caused it.
class DatabaseError : public std::runtime_error {
public:
	using std::runtime_error::runtime_error;
};

// The file isn't a database, or parts of it no longer fit together.
class DamagedDatabase : public DatabaseError {
public:
	using DatabaseError::DatabaseError;
};
class FullDisk : public DatabaseError {
public:
	FullDisk() : DatabaseError("The disk is full.") {}
};
// Another program (a backup, for one) has locked the file, or it can't be written just now. It may work later.
class UnavailableDatabase : public DatabaseError {
public:
	using DatabaseError::DatabaseError;
};

// For work after whose failure a file is given up: a page that can't be read just now, from a network share for example,
// counts as damaged, too. So damage has to be found twice.
template <typename Work>
auto unlessDamagedTwice(const Work& work) {
	try {
		return work();
	} catch (const DamagedDatabase&) {
		return work();
	}
}

// One SQLite file. A transaction belongs to the connection, not to a scope: it may stay open over many frames,
// everything read or written meanwhile is part of it, and anyone may commit it.
class Database {
public:
	using Arguments = std::span<const Value>;

	// Creates the file if it is missing. `patience` is how many seconds it waits for a program that has locked it.
	explicit Database(const std::filesystem::path& file, double patience = 0.1);
	void check();                                          // throws if the file is damaged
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

	// Runs one statement and returns how many rows it changed. An empty statement does nothing. A "?" without an
	// argument is NULL, here and in the queries.
	int execute(std::string_view sql, Arguments arguments = {});
	int execute(std::string_view sql, std::initializer_list<Value> arguments) {
		return execute(sql, Arguments(arguments.begin(), arguments.size()));
	}
	// The first column of the first row, 0 if there is none.
	std::int64_t scalar(std::string_view sql, std::initializer_list<Value> arguments = {});
	// Every row as texts, NULL as an empty one.
	std::vector<std::vector<std::string>> texts(std::string_view sql, std::initializer_list<Value> arguments = {});

	// The rows as records: each column goes to the member of exactly its name; of several such columns the last one
	// counts. Columns without a member are dropped; members without a column, or with a NULL, keep their initial
	// values. `further` is an extra member that the record doesn't describe.
	template <Described T>
	std::vector<T> query(std::string_view sql, Arguments arguments = {}, const Field* further = nullptr) {
		std::vector<T> rows;
		const auto next = [](void* list) -> void* { return &static_cast<std::vector<T>*>(list)->emplace_back(); };
		read(sql, arguments, {T::recordType(), further, &rows, next});
		return rows;
	}

	// The same for records of a type that is only known at run time: `next` makes room for one row.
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
	std::uint64_t transaction() const { return inTransaction() ? begun : 0; } // its number, used only once

	// The columns of a table, none if there is no such table.
	std::vector<std::string> columns(const std::string& table);

	// Runs a script from outside: it may create, fill, empty and drop `known` tables, harmless settings are ignored,
	// and anything else is an error. A ";" in quotes doesn't end a statement, what follows the last ";" is dropped, and
	// the script's own BEGIN and COMMIT are skipped, since the caller has a transaction.
	void import(std::string_view script, const std::function<bool(std::string_view table)>& known);

private:
	struct Connection;
	struct Statement;

	std::unique_ptr<Connection> connection;
	std::uint64_t begun = 0; // the last transaction
};

} // namespace engine
