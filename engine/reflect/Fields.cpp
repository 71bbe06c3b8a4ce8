#include "engine/reflect/Fields.h"

namespace engine {

const Field* RecordType::field(const std::string& wanted) const {
	for (const Field& field : own)
		if (wanted == field.name) return &field;
	return base ? base->field(wanted) : nullptr;
}

void* RecordType::member(void* record, const std::string& wanted) const {
	for (const Field& field : own)
		if (wanted == field.name) return field.find(record);
	return base ? base->member(toBase(record), wanted) : nullptr;
}

} // namespace engine
