#include "engine/storage/Column.h"

namespace engine {

Column Column::find(const RecordType& type, std::string_view name) {
	for (const RecordType* owner = &type; owner; owner = owner->base)
		for (const Field& field : owner->own)
			if (name == field.name) return {&field, owner};
	return {};
}

void* Column::member(const RecordType& type, void* record) const {
	for (const RecordType* at = &type; at != owner; at = at->base) record = at->toBase(record);
	return field->find(record);
}

} // namespace engine
