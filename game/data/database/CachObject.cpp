#include "game/data/database/CachObject.h"

#include "engine/cipher/Digest.h"
#include "engine/core/DateTime.h"
#include "engine/core/Numbers.h"
#include "engine/storage/Settings.h"
#include "game/data/texts/LocalizationUtil.h"

#include <typeinfo>

namespace {

std::string signText(const engine::ValueType& type, const void* member) {
	switch (type.kind) {
	case engine::Kind::Boolean:
		return *static_cast<const bool*>(member) ? "True" : "False";
	case engine::Kind::Int16:
		return engine::toText(*static_cast<const std::int16_t*>(member));
	case engine::Kind::Int32:
		return engine::toText(*static_cast<const std::int32_t*>(member));
	case engine::Kind::Int64:
		return engine::toText(*static_cast<const std::int64_t*>(member));
	case engine::Kind::Float:
		return engine::generalText(*static_cast<const float*>(member));
	case engine::Kind::Double:
		return engine::generalText(*static_cast<const double*>(member));
	case engine::Kind::Text:
		return *static_cast<const std::string*>(member);
	case engine::Kind::DateTime:
		return static_cast<const engine::DateTime*>(member)->toSignText();
	case engine::Kind::Optional:
		return type.size(member) ? signText(*type.element(), type.at(const_cast<void*>(member), 0)) : "";
	case engine::Kind::Record:
	case engine::Kind::List:
	case engine::Kind::Map:
		break;
	}
	return "";
}

const std::string& integrityKey() {
	static const std::string key = engine::Settings::secret("integrityKey", 7);
	return key;
}

} // namespace

std::string CachObject::checkSumOf(const std::vector<SignedValue>& values) {
	return engine::md5Hex(signSourceConstruct(values) + integrityKey());
}

std::string CachObject::signSourceConstruct(const std::vector<SignedValue>& values) {
	std::string source;
	for (const SignedValue& value : values) source += signText(*value.type, value.member);
	return source;
}

std::vector<SignedValue> CachObject::everyValue(const engine::RecordType& type, const void* record) {
	std::vector<SignedValue> values;
	type.each(record, [&](const engine::Field& field, const void* member) { values.emplace_back(field, member); });
	return values;
}

std::string CachObject::localized(const std::string& key) {
	return key.empty() ? "" : LocalizationUtil::getStringFromDB(key);
}

std::string CachObject::describe() const {
	const std::string name = typeid(*this).name();
	const std::vector<SignedValue> values = signedValues();
	const bool numbered = !values.empty() && values[0].type->kind != engine::Kind::Text;
	return name.substr(name.find_first_not_of("0123456789")) + (numbered ? " " + signSourceConstruct({values[0]}) : "");
}
