#include "engine/reflect/Fields.h"

#include <mutex>
#include <set>
#include <string_view>

namespace engine {

const char* fieldName(const char* member) {
	const std::string_view name = member;
	if (!name.ends_with('_')) return member;
	static std::mutex mutex;
	static std::set<std::string, std::less<>> names;
	const std::lock_guard lock(mutex);
	return names.emplace(name.substr(0, name.size() - 1)).first->c_str();
}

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
