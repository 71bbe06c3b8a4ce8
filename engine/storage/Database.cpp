#include "engine/storage/Database.h"

#include "engine/core/DateTime.h"
#include "engine/storage/Column.h"

#include <sqlite3.h>

#include <atomic>
#include <cerrno>
#include <unordered_map>

namespace engine {

namespace {

thread_local Database* currentDatabase = nullptr;

constexpr std::size_t keptStatements = 400;

std::string_view textOf(sqlite3_stmt* statement, int column) {
	const auto* text = reinterpret_cast<const char*>(sqlite3_column_text(statement, column));
	return text ? std::string_view(text, static_cast<std::size_t>(sqlite3_column_bytes(statement, column))) : "";
}

// Stores one column of the current row in a member. A NULL leaves it as it is.
void take(sqlite3_stmt* statement, int column, const ValueType& type, void* member) {
	if (sqlite3_column_type(statement, column) == SQLITE_NULL) return;
	const auto integer = [&] { return sqlite3_column_int64(statement, column); };
	switch (type.kind) {
	case Kind::Boolean:
		*static_cast<bool*>(member) = integer() == 1;
		break;
	case Kind::Int16:
		*static_cast<std::int16_t*>(member) = static_cast<std::int16_t>(integer());
		break;
	case Kind::Int32:
		*static_cast<std::int32_t*>(member) = static_cast<std::int32_t>(integer());
		break;
	case Kind::Int64:
		*static_cast<std::int64_t*>(member) = integer();
		break;
	case Kind::Float:
		*static_cast<float*>(member) = static_cast<float>(sqlite3_column_double(statement, column));
		break;
	case Kind::Double:
		*static_cast<double*>(member) = sqlite3_column_double(statement, column);
		break;
	case Kind::Text:
		*static_cast<std::string*>(member) = textOf(statement, column);
		break;
	case Kind::DateTime:
		*static_cast<DateTime*>(member) = DateTime::parse(textOf(statement, column));
		break;
	case Kind::Optional:
		take(statement, column, *type.element(), type.append(member));
		break;
	case Kind::Record:
	case Kind::List:
	case Kind::Map:
		break; // no column holds these
	}
}

// The first statement of a script, with its ";", or nothing if there is no further ";". One in quotes or in a comment
// doesn't count.
std::string_view firstStatement(std::string_view script) {
	for (std::size_t at = 0; (at = script.find_first_of(";'\"`[-/", at)) != std::string_view::npos; ++at) {
		std::string_view end;
		switch (script[at]) {
		case ';':
			return script.substr(0, at + 1);
		case '[':
			end = "]";
			break;
		case '-':
			if (script.substr(at, 2) != "--") continue;
			end = "\n";
			break;
		case '/':
			if (script.substr(at, 2) != "/*") continue;
			++at;
			end = "*/";
			break;
		default:
			end = script.substr(at, 1);
		}
		at = script.find(end, at + 1);
		if (at == std::string_view::npos) break;
		at += end.size() - 1;
	}
	return {};
}

// What a script from outside may do while it is imported.
class Guard {
public:
	Guard(sqlite3* database, const std::function<bool(std::string_view)>& known_) : handle(database), known(known_) {
		sqlite3_db_config(handle, SQLITE_DBCONFIG_DEFENSIVE, 1, nullptr);
		sqlite3_set_authorizer(
			handle,
			[](void* self, int action, const char* first, const char* second, const char*, const char*) {
				return static_cast<Guard*>(self)->judge(action, first ? first : "", second ? second : "");
			},
			this);
	}
	~Guard() {
		sqlite3_set_authorizer(handle, nullptr, nullptr);
		sqlite3_db_config(handle, SQLITE_DBCONFIG_DEFENSIVE, 0, nullptr);
	}
	Guard(const Guard&) = delete;
	Guard& operator=(const Guard&) = delete;

private:
	int judge(int action, std::string_view first, std::string_view second) const {
		const auto allow = [](bool allowed) { return allowed ? SQLITE_OK : SQLITE_DENY; };
		const auto oneOf = [](std::string_view name, auto... names) { return ((name == names) || ...); };
		switch (action) {
		case SQLITE_SELECT:
			return SQLITE_OK;
		case SQLITE_CREATE_TABLE:
		case SQLITE_DROP_TABLE:
			return allow(known(first));
		case SQLITE_CREATE_INDEX:
		case SQLITE_DROP_INDEX:
			return allow(known(second));
		case SQLITE_REINDEX:
			return SQLITE_OK; // part of making an index
		case SQLITE_READ:
		case SQLITE_INSERT:
		case SQLITE_UPDATE:
		case SQLITE_DELETE:
			// Creating a table writes to the schema; a script can't do so itself, since its settings are ignored below.
			return allow(known(first) || oneOf(first, "sqlite_master", "sqlite_schema"));
		case SQLITE_FUNCTION:
			return allow(oneOf(second, "replace", "char", "unistr")); // line breaks in exported texts
		case SQLITE_TRANSACTION:
			return SQLITE_IGNORE;
		case SQLITE_PRAGMA:
			return oneOf(first, "foreign_keys", "encoding", "synchronous", "journal_mode", "page_size", "user_version")
				? SQLITE_IGNORE
				: SQLITE_DENY;
		default:
			return SQLITE_DENY;
		}
	}

	sqlite3* handle;
	const std::function<bool(std::string_view)>& known;
};

} // namespace

struct Database::Connection {
	sqlite3* handle = nullptr;
	std::unordered_map<std::string, sqlite3_stmt*> statements; // prepared ones, by their text

	~Connection() {
		forget();
		sqlite3_close(handle);
	}
	void forget() {
		for (const auto& [sql, statement] : statements) sqlite3_finalize(statement);
		statements.clear();
	}
	[[noreturn]] void fail(std::string_view sql) const {
		const int code = sqlite3_errcode(handle);
		const std::string message = std::string(sqlite3_errmsg(handle)) + ", in: " + std::string(sql.substr(0, 300));
		const int reason = sqlite3_system_errno(handle);
		// A full disk shows as an ordinary I/O error when SQLite writes the files beside the database.
		if (code == SQLITE_FULL || (code == SQLITE_IOERR && (reason == ENOSPC || reason == EDQUOT))) throw FullDisk();
		if (code == SQLITE_CORRUPT || code == SQLITE_NOTADB) throw DamagedDatabase(message);
		const std::string file = sqlite3_db_filename(handle, "main");
		if (code == SQLITE_BUSY) throw UnavailableDatabase(file + " is used by another program.");
		if (code == SQLITE_READONLY || code == SQLITE_CANTOPEN) throw UnavailableDatabase(file + " cannot be written.");
		if (code == SQLITE_IOERR) throw UnavailableDatabase(message);
		throw DatabaseError(message);
	}
	sqlite3_stmt* compile(std::string_view sql) const {
		sqlite3_stmt* statement = nullptr;
		if (sqlite3_prepare_v2(handle, sql.data(), static_cast<int>(sql.size()), &statement, nullptr) != SQLITE_OK)
			fail(sql);
		return statement;
	}
};

// A prepared statement with its arguments; when this ends, it is ready for its next run.
struct Database::Statement {
	Statement(Connection& connection_, std::string_view sql_, Arguments arguments)
		: connection(connection_), sql(sql_) {
		if (connection.statements.size() > keptStatements) connection.forget();
		sqlite3_stmt*& kept = connection.statements[std::string(sql)];
		if (!kept) kept = connection.compile(sql);
		handle = kept;
		const int places = sqlite3_bind_parameter_count(handle);
		for (int i = 0; i < places && i < static_cast<int>(arguments.size()); ++i)
			bind(i + 1, arguments[static_cast<std::size_t>(i)]);
	}
	~Statement() {
		if (!handle) return;
		sqlite3_reset(handle);
		sqlite3_clear_bindings(handle);
	}
	Statement(const Statement&) = delete;
	Statement& operator=(const Statement&) = delete;

	void bind(int place, const Value& value) {
		switch (value.kind) {
		case Value::Kind::Null:
			break;
		case Value::Kind::Integer:
			sqlite3_bind_int64(handle, place, value.integer);
			break;
		case Value::Kind::Real:
			sqlite3_bind_double(handle, place, value.real);
			break;
		case Value::Kind::Text:
			sqlite3_bind_text(handle, place, value.text.data(), static_cast<int>(value.text.size()), SQLITE_STATIC);
			break;
		}
	}
	bool next() {
		if (!handle) return false;
		const int result = sqlite3_step(handle);
		if (result != SQLITE_ROW && result != SQLITE_DONE) connection.fail(sql);
		return result == SQLITE_ROW;
	}

	Connection& connection;
	std::string_view sql;
	sqlite3_stmt* handle; // null for an empty statement
};

Database::Database(const std::filesystem::path& file, double patience) : connection(std::make_unique<Connection>()) {
	if (sqlite3_open_v2(file.c_str(), &connection->handle, SQLITE_OPEN_READWRITE | SQLITE_OPEN_CREATE, nullptr) !=
		SQLITE_OK)
		throw UnavailableDatabase("Cannot open " + file.string() + ": " + sqlite3_errmsg(connection->handle));
	sqlite3_busy_timeout(connection->handle, static_cast<int>(patience * 1000));
	// Changes go to a log beside the file first, so that a commit doesn't cost a frame. A crash loses nothing; a power
	// cut may undo the last changes, but leaves the file intact.
	execute("pragma journal_mode=wal");
	execute("pragma synchronous=normal");
}

void Database::check() {
	const auto found = texts("pragma integrity_check(1)"); // a quick check overlooks rows missing from an index
	if (found.empty() || found[0][0] != "ok") throw DamagedDatabase("The database is damaged.");
}

void Database::remove(const std::filesystem::path& file) {
	for (const char* part : {"", "-wal", "-shm"}) std::filesystem::remove(file.string() + part);
}

Database::~Database() {
	if (currentDatabase == this) currentDatabase = nullptr;
}

Database& Database::current() {
	if (!currentDatabase) throw DatabaseError("No database is open on this thread.");
	return *currentDatabase;
}

void Database::makeCurrent() {
	currentDatabase = this;
}

Database::Use::Use(Database& database) : before(currentDatabase) {
	currentDatabase = &database;
}

Database::Use::~Use() {
	currentDatabase = before;
}

int Database::execute(std::string_view sql, Arguments arguments) {
	Statement statement(*connection, sql, arguments);
	while (statement.next()) {
	}
	return sqlite3_changes(connection->handle);
}

std::int64_t Database::scalar(std::string_view sql, std::initializer_list<Value> arguments) {
	Statement statement(*connection, sql, Arguments(arguments.begin(), arguments.size()));
	return statement.next() ? sqlite3_column_int64(statement.handle, 0) : 0;
}

std::vector<std::vector<std::string>> Database::texts(std::string_view sql, std::initializer_list<Value> arguments) {
	Statement statement(*connection, sql, Arguments(arguments.begin(), arguments.size()));
	std::vector<std::vector<std::string>> rows;
	while (statement.next()) {
		std::vector<std::string>& row = rows.emplace_back();
		for (int i = 0; i < sqlite3_column_count(statement.handle); ++i) row.emplace_back(textOf(statement.handle, i));
	}
	return rows;
}

void Database::read(std::string_view sql, Arguments arguments, const Rows& rows) {
	Statement statement(*connection, sql, arguments);
	std::vector<Column> columns;
	while (statement.next()) {
		if (columns.empty())
			for (int i = 0; i < sqlite3_column_count(statement.handle); ++i) {
				const std::string_view name = sqlite3_column_name(statement.handle, i);
				columns.push_back(rows.further && name == rows.further->name ? Column{rows.further, &rows.type}
																			 : Column::find(rows.type, name));
			}
		void* record = rows.next(rows.list);
		for (std::size_t i = 0; i < columns.size(); ++i)
			if (columns[i].field)
				take(statement.handle, static_cast<int>(i), *columns[i].field->type,
					columns[i].member(rows.type, record));
	}
}

void Database::begin() {
	if (inTransaction()) throw DatabaseError("Cannot begin a transaction while already in a transaction.");
	execute("begin immediate");
	static std::atomic<std::uint64_t> count = 0;
	begun = ++count;
}

void Database::commit() {
	if (inTransaction()) execute("commit");
}

void Database::rollback() {
	if (inTransaction()) execute("rollback");
}

bool Database::inTransaction() const {
	return !sqlite3_get_autocommit(connection->handle);
}

std::vector<std::string> Database::columns(const std::string& table) {
	std::vector<std::string> names;
	for (const auto& row : texts("select name from pragma_table_info(?)", {table})) names.push_back(row[0]);
	return names;
}

void Database::import(std::string_view script, const std::function<bool(std::string_view table)>& known) {
	connection->forget();
	const Guard guard(connection->handle, known);
	for (std::string_view statement; !(statement = firstStatement(script)).empty();
		 script.remove_prefix(statement.size())) {
		const std::unique_ptr<sqlite3_stmt, int (*)(sqlite3_stmt*)> compiled(
			connection->compile(statement), sqlite3_finalize);
		int result = compiled ? SQLITE_ROW : SQLITE_DONE;
		while (result == SQLITE_ROW) result = sqlite3_step(compiled.get());
		if (result != SQLITE_DONE) connection->fail(statement);
	}
}

} // namespace engine
