#pragma once

#include "engine/storage/Database.h"
#include "game/data/database/Table.h"

#include <optional>
#include <string_view>
#include <vector>

// The queries that every access object builds on. All work on the thread's current database.
class BaseDao {
public:
	// The rows as records, or none at all if any of them has a wrong checksum.
	template <class Record, class... Arguments>
	static std::vector<Record> queryCachObject(std::string_view sql, const Arguments&... arguments) {
		std::vector<Record> rows = queryCachObjectWithoutValidate<Record>(sql, arguments...);
		if (!validate(rows)) rows.clear();
		return rows;
	}
	// The first of them.
	template <class Record, class... Arguments>
	static std::optional<Record> getCachObject(std::string_view sql, const Arguments&... arguments) {
		return first(queryCachObject<Record>(sql, arguments...));
	}
	// The rows as they are stored.
	template <class Record, class... Arguments>
	static std::vector<Record> queryCachObjectWithoutValidate(std::string_view sql, const Arguments&... arguments) {
		return query<Record>(sql, {engine::Value(arguments)...});
	}
	template <class Record, class... Arguments>
	static std::optional<Record> getCachObjectWithoutValidate(std::string_view sql, const Arguments&... arguments) {
		return first(queryCachObjectWithoutValidate<Record>(sql, arguments...));
	}

	template <class Record>
	static bool validate(const std::vector<Record>& rows) {
		for (const Record& row : rows)
			if (!validateCachObject(row)) return false;
		return true;
	}
	// Checks one row; a wrong checksum is logged.
	static bool validateCachObject(const CachObject& row);

protected:
	template <class... Arguments>
	static void execute(std::string_view sql, const Arguments&... arguments) {
		engine::Database::current().execute(sql, {engine::Value(arguments)...});
	}
	// The first column of the first row.
	template <class... Arguments>
	static std::int32_t scalar(std::string_view sql, const Arguments&... arguments) {
		return static_cast<std::int32_t>(engine::Database::current().scalar(sql, {engine::Value(arguments)...}));
	}

private:
	template <class Record>
	static std::vector<Record> query(std::string_view sql, std::initializer_list<engine::Value> arguments) {
		const engine::Database::Arguments values(arguments.begin(), arguments.size());
		if constexpr (std::derived_from<Record, CachObject>)
			return engine::Database::current().query<Record>(sql, values, &CachObject::checkSumField<Record>());
		else
			return engine::Database::current().query<Record>(sql, values);
	}
	template <class Record>
	static std::optional<Record> first(std::vector<Record> rows) {
		if (rows.empty()) return std::nullopt;
		return std::move(rows.front());
	}
};

// ACCESS(UserDao, userDao) after an access object's class lets the game reach it as `DaoManager::userDao`.
#define ACCESS(Dao, name)                                                                                              \
	namespace DaoManager {                                                                                             \
	inline constexpr Dao name##Instance{};                                                                             \
	inline constexpr const Dao* name = &name##Instance;                                                                \
	}
