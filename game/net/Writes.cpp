#include "game/net/Writes.h"

namespace {

using engine::Kind;

// What a member holds, be it one record or a list that may be absent.
void collect(const engine::ValueType& type, const void* member, std::vector<const void*>& records) {
	if (type.kind == Kind::Record) records.push_back(member);
	if (type.kind != Kind::Optional && type.kind != Kind::List) return;
	for (std::size_t i = 0; i < type.size(member); ++i)
		collect(*type.element(), type.at(const_cast<void*>(member), i), records);
}

const engine::RecordType* recordOf(const engine::ValueType& type) {
	if (type.kind == Kind::Record) return type.record();
	return type.kind == Kind::Optional || type.kind == Kind::List ? recordOf(*type.element()) : nullptr;
}

} // namespace

void Writes::eachKind(
	const engine::RecordType& type, const void* data, const std::function<void(const Table& table, Rows rows)>& visit) {
	type.each(data, [&](const engine::Field& field, const void* member) {
		const engine::RecordType* record = recordOf(*field.type);
		if (!record) return;
		Rows rows;
		collect(*field.type, member, rows);
		if (const Table* table = Table::find(record->name))
			visit(*table, std::move(rows));
		else
			for (const void* inner : rows) eachKind(*record, inner, visit); // a view that only holds lists
	});
}

void Writes::add(const Table& table, Change change, Rows rows) {
	if (rows.empty()) return;
	add([&table, change, rows = std::move(rows)] {
		for (const void* row : rows) table.receive(change, table.rowOf(row));
	});
}

engine::Routine Writes::run() const {
	for (const auto& write : writes) {
		write();
		co_await engine::nextFrame();
	}
}

void Writes::runAtOnce() const {
	for (const auto& write : writes) write();
}
