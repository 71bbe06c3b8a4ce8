#include "game/data/database/Table.h"

#include "engine/core/DateTime.h"
#include "engine/core/Numbers.h"
#include "engine/core/Text.h"
#include "engine/storage/Database.h"
#include "game/data/database/BaseDao.h"

#include <algorithm>
#include <charconv>
#include <map>

namespace {

std::map<std::string, const Table*, std::less<>>& registry() {
	static std::map<std::string, const Table*, std::less<>> tables;
	return tables;
}

const char* sqlTypeOf(const engine::ValueType& type) {
	switch (type.kind) {
	case engine::Kind::Boolean:
	case engine::Kind::Int16:
	case engine::Kind::Int32:
	case engine::Kind::Int64:
		return "INTEGER";
	case engine::Kind::Float:
	case engine::Kind::Double:
		return "REAL";
	case engine::Kind::Text:
	case engine::Kind::DateTime:
		return "TEXT";
	case engine::Kind::Optional:
		return sqlTypeOf(*type.element());
	case engine::Kind::Record:
	case engine::Kind::List:
	case engine::Kind::Map:
		break;
	}
	return nullptr; // sent and received, but never stored
}

std::string inQuotes(std::string_view name) {
	return '"' + std::string(name) + '"';
}

std::string literal(const engine::Value& value) {
	switch (value.kind) {
	case engine::Value::Kind::Null:
		break;
	case engine::Value::Kind::Integer:
		return engine::toText(value.integer);
	case engine::Value::Kind::Real:
		return engine::shortestText(value.real);
	case engine::Value::Kind::Text:
		return "'" + engine::replace(value.text, "'", "''") + "'";
	}
	return "NULL";
}

template <class Number>
bool readNumber(const std::string& text, void* member) {
	Number number{};
	const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
	if (error != std::errc() || end != text.data() + text.size()) return false;
	*static_cast<Number*>(member) = number;
	return true;
}

bool readText(const engine::ValueType& type, const std::string& text, void* member) {
	switch (type.kind) {
	case engine::Kind::Boolean:
		*static_cast<bool*>(member) = text == "true";
		return text == "true" || text == "false";
	case engine::Kind::Int16:
		return readNumber<std::int16_t>(text, member);
	case engine::Kind::Int32:
		return readNumber<std::int32_t>(text, member);
	case engine::Kind::Int64:
		return readNumber<std::int64_t>(text, member);
	case engine::Kind::Float:
		return readNumber<float>(text, member);
	case engine::Kind::Double:
		return readNumber<double>(text, member);
	case engine::Kind::Text:
		*static_cast<std::string*>(member) = text;
		return true;
	case engine::Kind::DateTime:
		*static_cast<engine::DateTime*>(member) = engine::DateTime::parse(text);
		return !static_cast<engine::DateTime*>(member)->isNone();
	case engine::Kind::Optional:
		return text.empty() || readText(*type.element(), text, type.append(member));
	case engine::Kind::Record:
	case engine::Kind::List:
	case engine::Kind::Map:
		break;
	}
	return false;
}

} // namespace

Table::Table(const engine::RecordType& type_, const engine::Field& checkSum, std::string_view unstored,
	const TableTraits& traits, std::unique_ptr<CachObject> (*make)(), void* (*toRecord_)(CachObject&),
	CachObject& (*toRow_)(void*))
	: type(type_), checkSumField(checkSum), tableName(type_.name), tableGroup(traits.group), indexes(traits.indexes),
	  changes(traits.changes), receiver(traits.receive), hasOneRow(traits.hasOneRow), makeRecord(make),
	  toRecord(toRecord_), toRow(toRow_) {
	const std::vector<std::string> left = engine::split(unstored, ", ");
	const auto stored = [&](std::string_view name) { return std::ranges::find(left, name) == left.end(); };
	const auto add = [&](const auto& self, const engine::RecordType& owner) -> void {
		if (owner.base) self(self, *owner.base);
		for (const engine::Field& field : owner.own)
			if (const char* sqlType = sqlTypeOf(*field.type); sqlType && stored(field.name))
				tableColumns.push_back({{&field, &owner}, field.name, sqlType});
	};
	add(add, type);
	hasCheckSum = stored("checkSum");

	key = traits.key.empty() ? nullptr : column(traits.key);
	if (!traits.key.empty() && !key)
		throw std::logic_error("The table " + tableName + " has no column " + std::string(traits.key) + ".");
	if (key) indexes.push_back(key->name);
	const std::vector<std::string> written = engine::split(traits.updates, ", ");
	const std::vector<std::string> kept = engine::split(traits.keeps, ", ");
	const auto isIn = [](const auto& names, const Column& column) {
		return std::ranges::find(names, column.name) != names.end();
	};
	for (const Column& column : tableColumns)
		if (&column != key && !isIn(kept, column) && (traits.updates.empty() || isIn(written, column)))
			updated.push_back(&column);

	std::vector<std::string> names;
	for (const Column& column : tableColumns) names.push_back(inQuotes(column.name));
	if (hasCheckSum) names.push_back("checkSum");
	insertion = "insert into " + tableName + "(" + engine::join(names, ",") + ") values(" +
		engine::join(std::vector<std::string>(names.size(), "?"), ",") + ")";

	names.clear();
	for (const Column* column : updated) names.push_back(inQuotes(column->name) + "=?");
	if (hasCheckSum) names.push_back("checkSum=?");
	updating = "update " + tableName + " set " + engine::join(names, ",");

	registry().emplace(tableName, this);
}

Table::~Table() = default;

std::vector<const Table*> Table::all() {
	std::vector<const Table*> tables;
	for (const auto& [name, table] : registry()) tables.push_back(table);
	return tables;
}

std::vector<const Table*> Table::ofGame() {
	std::vector<const Table*> tables = all();
	std::erase_if(tables, [](const Table* table) { return table->group() == TableGroup::Host; });
	return tables;
}

const Table* Table::find(std::string_view name) {
	const auto found = registry().find(name);
	return found == registry().end() ? nullptr : found->second;
}

const Table::Column* Table::column(std::string_view name) const {
	const auto found = std::ranges::find(tableColumns, name, &Column::name);
	return found == tableColumns.end() ? nullptr : &*found;
}

std::string Table::createScript() const {
	std::vector<std::string> columns;
	for (const Column& column : tableColumns) columns.push_back(inQuotes(column.name) + " " + column.sqlType);
	if (hasCheckSum) columns.push_back("checkSum TEXT");
	std::string script = "create table " + tableName + "(" + engine::join(columns, ", ") + ");\n";
	for (const std::string& index : indexes) {
		const bool unique = index.starts_with("unique ");
		const std::vector<std::string> indexed = engine::split(unique ? index.substr(7) : index, ", ");
		script += std::string("create ") + (unique ? "unique " : "") + "index " + tableName + "_" +
			engine::join(indexed, "_") + " on " + tableName + "(\"" + engine::join(indexed, "\", \"") + "\");\n";
	}
	return script;
}

bool Table::set(CachObject& row, const Column& column, const std::string& text) const {
	return readText(*column.field->type, text, member(column, row));
}

std::string Table::insertScript(const CachObject& row) const {
	std::vector<std::string> values;
	for (const Column& column : tableColumns) values.push_back(literal(value(column, row)));
	if (hasCheckSum) values.push_back("NULL");
	return "insert into " + tableName + " values(" + engine::join(values, ",") + ");\n";
}

std::vector<std::unique_ptr<CachObject>> Table::select(
	const std::string& sql, const std::vector<engine::Value>& arguments) const {
	struct {
		const Table& table;
		std::vector<std::unique_ptr<CachObject>> rows;
	} found{*this, {}};
	const auto next = [](void* list) -> void* {
		auto& [table, rows] = *static_cast<decltype(found)*>(list);
		return table.toRecord(*rows.emplace_back(table.make()));
	};
	engine::Database::current().read(sql, arguments, {type, &checkSumField, &found, next});
	return std::move(found.rows);
}

void Table::insert(const CachObject& row) const {
	std::vector<engine::Value> values;
	values.reserve(tableColumns.size() + 1);
	for (const Column& column : tableColumns) values.push_back(value(column, row));
	if (hasCheckSum) values.push_back(row.check() ? engine::Value(row.generateCheckSum()) : engine::Value());
	engine::Database::current().execute(insertion, values);
}

void Table::update(const CachObject& row) const {
	const std::string condition = rowCondition();
	if (updated.empty()) return; // it has nothing but its key
	std::vector<engine::Value> values;
	values.reserve(updated.size() + 2);
	for (const Column* column : updated) values.push_back(value(*column, row));
	if (hasCheckSum) values.push_back(row.check() ? engine::Value(checkSumAfterUpdate(row)) : engine::Value());
	if (key) values.push_back(value(*key, row));
	engine::Database::current().execute(updating + condition, values);
}

std::string Table::checkSumAfterUpdate(const CachObject& row) const {
	const auto written = [&](const SignedValue& value) {
		return (key && key->name == value.name) ||
			std::ranges::any_of(updated, [&](const Column* column) { return column->name == value.name; });
	};
	std::vector<SignedValue> values = row.signedValues();
	if (std::ranges::all_of(values, written)) return row.generateCheckSum();

	// Some signed columns stay as they are stored, so the checksum has to cover those and not the record's.
	const auto found = select("select * from " + tableName + rowCondition() + " limit 1", keyValue(row));
	if (found.empty()) return "";
	const CachObject& standing = *found.front();
	if (!BaseDao::validateCachObject(standing)) return standing.checkSum; // what was wrong stays wrong
	const std::vector<SignedValue> stored = standing.signedValues();
	for (std::size_t i = 0; i < values.size(); ++i)
		if (!written(values[i])) values[i] = stored[i];
	return CachObject::checkSumOf(values);
}

void Table::remove(const CachObject& row) const {
	engine::Database::current().execute("delete from " + tableName + rowCondition(), keyValue(row));
}

void Table::remove(const engine::Value& keyValue) const {
	engine::Database::current().execute("delete from " + tableName + keyCondition(), {keyValue});
}

void Table::clear() const {
	engine::Database::current().execute("delete from " + tableName);
}

bool Table::isTold(Change change) const {
	return std::ranges::find(changes, change) != changes.end();
}

void Table::receive(Change change, const CachObject& row) const {
	receiver.work ? receiver.work(change, row) : apply(change, row);
}

void Table::apply(Change change, const CachObject& row) const {
	switch (change) {
	case Change::Add:
		return insert(row);
	case Change::Update:
		return update(row);
	case Change::Remove:
		return remove(row);
	}
}

void Table::sign() const {
	if (!hasCheckSum) return;
	engine::Database& database = engine::Database::current();
	const auto places = database.texts("select rowid from " + tableName + " order by rowid");
	const auto signedRows = select("select * from " + tableName + " order by rowid", {});
	for (std::size_t i = 0; i < signedRows.size(); ++i)
		if (signedRows[i]->check())
			database.execute("update " + tableName + " set checkSum=? where rowid=?",
				{signedRows[i]->generateCheckSum(), std::stoll(places[i][0])});
}

bool Table::isReadable() const {
	return std::ranges::all_of(rows(), [](const auto& row) { return BaseDao::validateCachObject(*row); });
}

bool Table::isSameRow(const CachObject& a, const CachObject& b) const {
	keyCondition();
	const engine::Value first = value(*key, a), second = value(*key, b);
	return first.integer == second.integer && first.text == second.text;
}

void* Table::member(const Column& column, const CachObject& row) const {
	return column.member(type, toRecord(const_cast<CachObject&>(row)));
}

engine::Value Table::value(const Column& column, const CachObject& row) const {
	return engine::Value::of(*column.field->type, member(column, row));
}

std::string Table::keyCondition() const {
	if (!key) throw std::logic_error("The table " + tableName + " has no key: its TABLE line names none.");
	return " where " + inQuotes(key->name) + "=?";
}

std::string Table::rowCondition() const {
	return hasOneRow ? "" : keyCondition();
}

std::vector<engine::Value> Table::keyValue(const CachObject& row) const {
	return key ? std::vector{value(*key, row)} : std::vector<engine::Value>();
}
