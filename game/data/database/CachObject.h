#pragma once

#include "engine/reflect/Fields.h"

#include <string>
#include <string_view>
#include <vector>

// A member that the checksum of its row covers.
struct SignedValue {
	template <class T>
	SignedValue(const char* name_, const T& value) : name(name_), type(engine::valueType<T>()), member(&value) {}
	SignedValue(const engine::Field& field, const void* value) : name(field.name), type(field.type), member(value) {}

	const char* name;
	const engine::ValueType* type;
	const void* member;
};

// A row of the local database. Its checksum binds the row's values to a key that the game shares with its server, so
// that a row changed outside the game is noticed.
class CachObject {
public:
	CachObject() = default;
	CachObject(const CachObject&) = default;
	CachObject(CachObject&&) = default;
	CachObject& operator=(const CachObject&) = default;
	CachObject& operator=(CachObject&&) = default;
	virtual ~CachObject() = default;

	std::string checkSum;

	// False if rows of this record carry no checksum.
	virtual bool check() const { return true; }
	// What the checksum covers, in this order; defined by SIGNED.
	virtual std::vector<SignedValue> signedValues() const = 0;

	// Its type and what identifies it, for the log.
	std::string describe() const;
	std::string generateSignSource() const { return signSourceConstruct(signedValues()); }
	std::string generateCheckSum() const { return checkSumOf(signedValues()); }
	static std::string signSourceConstruct(const std::vector<SignedValue>& values);
	static std::string checkSumOf(const std::vector<SignedValue>& values);
	static std::vector<SignedValue> everyValue(const engine::RecordType& type, const void* record);

	// The column of the checksum, which is not one of the record's own fields.
	template <class Record>
	static const engine::Field& checkSumField() {
		static const engine::Field field{"checkSum", engine::valueType<std::string>(),
			[](void* record) -> void* { return &static_cast<Record*>(record)->checkSum; }};
		return field;
	}

	// The text for a key of the message table, or the key itself if there is none.
	static std::string localized(const std::string& key);
};

// SIGNED(a, b) in a record names the values that its checksum covers. Their order is the server's and often differs
// from that of the columns.
#define SIGNED(...)                                                                                                    \
	std::vector<SignedValue> signedValues() const override {                                                           \
		return {FOR_EACH(SIGNED_ONE_, __VA_ARGS__)};                                                                   \
	}
#define SIGNED_ONE_(member) SignedValue(#member, member),

// ALL_SIGNED() in a record: the checksum covers every field, in the order of FIELDS.
#define ALL_SIGNED()                                                                                                   \
	std::vector<SignedValue> signedValues() const override {                                                           \
		return everyValue(recordType(), this);                                                                         \
	}

// UNSIGNED() in a record: its rows carry no checksum.
#define UNSIGNED()                                                                                                     \
	bool check() const override {                                                                                      \
		return false;                                                                                                  \
	}                                                                                                                  \
	std::vector<SignedValue> signedValues() const override {                                                           \
		return {};                                                                                                     \
	}

// UNSTORED(a, b) names fields that are sent and received but have no column.
#define UNSTORED(...) static constexpr std::string_view unstoredFields = #__VA_ARGS__;
