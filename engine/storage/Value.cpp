#include "engine/storage/Value.h"

#include "engine/core/DateTime.h"
#include "engine/reflect/Fields.h"

namespace engine {

Value::Value(const DateTime& time) : Value(time.toText()) {}

Value Value::of(const ValueType& type, const void* member) {
	switch (type.kind) {
	case engine::Kind::Boolean:
		return *static_cast<const bool*>(member);
	case engine::Kind::Int16:
		return *static_cast<const std::int16_t*>(member);
	case engine::Kind::Int32:
		return *static_cast<const std::int32_t*>(member);
	case engine::Kind::Int64:
		return *static_cast<const std::int64_t*>(member);
	case engine::Kind::Float:
		return *static_cast<const float*>(member);
	case engine::Kind::Double:
		return *static_cast<const double*>(member);
	case engine::Kind::Text:
		return *static_cast<const std::string*>(member);
	case engine::Kind::DateTime:
		return *static_cast<const DateTime*>(member);
	case engine::Kind::Optional:
		return type.size(member) ? of(*type.element(), type.at(const_cast<void*>(member), 0)) : Value();
	case engine::Kind::Record:
	case engine::Kind::List:
	case engine::Kind::Map:
		break;
	}
	return {};
}

} // namespace engine
