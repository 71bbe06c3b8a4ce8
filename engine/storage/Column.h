#pragma once

#include "engine/reflect/Fields.h"

#include <string_view>

namespace engine {

// Where a column's value is in a record: a field, and the record in the chain of bases that declares it.
struct Column {
	const Field* field = nullptr; // null if no member has the column's name
	const RecordType* owner = nullptr;

	static Column find(const RecordType& type, std::string_view name);
	void* member(const RecordType& type, void* record) const;
	const void* member(const RecordType& type, const void* record) const {
		return member(type, const_cast<void*>(record));
	}
};

} // namespace engine
