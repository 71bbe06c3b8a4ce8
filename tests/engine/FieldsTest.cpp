#include "engine/reflect/Fields.h"

#include <gtest/gtest.h>

namespace {

struct Price {
	std::int64_t id = 0;
	std::vector<std::string> tags;
	FIELDS(Price, id, tags)
};

struct Discount : Price {
	std::optional<double> rate;
	FIELDS_OVER(Price, Discount, rate)
};

TEST(Fields, InheritedFieldsComeFirstAndReachTheSameMembers) {
	Discount discount;
	std::string names;
	Discount::recordType().each(
		&discount, [&](const engine::Field& field, void*) { names += field.name + std::string(" "); });
	EXPECT_EQ(names, "id tags rate ");

	*static_cast<std::int64_t*>(Discount::recordType().member(&discount, "id")) = 7;
	EXPECT_EQ(discount.id, 7);
	EXPECT_EQ(Discount::recordType().member(&discount, "price"), nullptr);
}

} // namespace
