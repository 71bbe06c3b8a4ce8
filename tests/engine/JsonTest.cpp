#include "engine/json/Json.h"

#include "engine/core/DateTime.h"

#include <gtest/gtest.h>

namespace {

using engine::fromJson;
using engine::JsonError;
using engine::JsonValue;

struct Gift {
	std::int64_t id = 5;
	std::string name = "none";
	FIELDS(Gift, id, name)
};

struct Player {
	std::int64_t id = 0;
	std::int32_t level = 1;
	std::int16_t rank = 0;
	bool active = false;
	double rate = 0;
	float share = 0;
	std::string name = "unnamed";
	engine::DateTime birthday;
	Gift gift;
	std::vector<Gift> gifts;
	std::optional<std::vector<Gift>> news;
	std::map<std::string, Gift> byUser;
	FIELDS(Player, id, level, rank, active, rate, share, name, birthday, gift, gifts, news, byUser)
};

struct Captain : Player {
	std::string band;
	FIELDS_OVER(Player, Captain, band)
};

TEST(Json, ARecordComesBackAsItWent) {
	Captain captain;
	captain.id = 9007199254740993;
	captain.rate = 0.1;
	captain.share = 0.1F;
	captain.name = "Zoë \"Z\"\n";
	captain.birthday = engine::DateTime(2001, 2, 3, 4, 5, 6);
	captain.gifts = {{1, "ball"}, {2, "shoe"}};
	captain.byUser["12"] = {3, "cup"};
	captain.band = "gold";
	const std::string text = engine::toJson(captain);
	EXPECT_EQ(text,
		R"({"id":9007199254740993,"level":1,"rank":0,"active":false,"rate":0.1,"share":0.1,"name":"Zoë \"Z\"\n",)"
		R"("birthday":"2001-02-03 04:05:06","gift":{"id":5,"name":"none"},)"
		R"("gifts":[{"id":1,"name":"ball"},{"id":2,"name":"shoe"}],"news":null,)"
		R"("byUser":{"12":{"id":3,"name":"cup"}},"band":"gold"})");
	EXPECT_EQ(engine::toJson(fromJson<Captain>(text)), text);
	EXPECT_EQ(JsonValue::of(captain).toText(), text);
	EXPECT_EQ(engine::toJson(JsonValue::parse(text).to<Captain>()), text);
}

TEST(Json, UnknownKeysAreIgnoredAndNullKeepsTheDefault) {
	const auto player = fromJson<Player>(
		R"({"extra":{"id":[1,{"level":2}]},"level":null,"gift":{"name":null,"id":8,"more":[]},"name":null,"id":7})");
	EXPECT_EQ(player.id, 7);
	EXPECT_EQ(player.level, 1);
	EXPECT_EQ(player.name, "unnamed");
	EXPECT_EQ(player.gift.id, 8);
	EXPECT_EQ(player.gift.name, "none");
}

TEST(Json, AMissingListDiffersFromAnEmptyOne) {
	EXPECT_FALSE(fromJson<Player>("{}").news);
	EXPECT_FALSE(fromJson<Player>(R"({"news":null})").news);
	ASSERT_TRUE(fromJson<Player>(R"({"news":[]})").news);
	EXPECT_EQ(fromJson<Player>(R"({"news":[null,{"id":1}]})").news->size(), 1U);
}

TEST(Json, NumbersTextsAndFlagsConvert) {
	const auto player = fromJson<Player>(
		R"({"id":"9007199254740993","level":" 12 ","rank":3.0,"active":"true","rate":"1.5","name":10.50,"share":""})");
	EXPECT_EQ(player.id, 9007199254740993);
	EXPECT_EQ(player.level, 12);
	EXPECT_EQ(player.rank, 3);
	EXPECT_TRUE(player.active);
	EXPECT_EQ(player.rate, 1.5);
	EXPECT_EQ(player.name, "10.50");
	EXPECT_TRUE(fromJson<Player>(R"({"birthday":"soon"})").birthday.isNone());
}

TEST(Json, WhatDoesNotFitIsRefusedAndNamesItsPlaceOnly) {
	for (const char* text : {"", "{", "[]", "7", "nonsense", R"({"id":1} x)", R"({"id":"secret"})", R"({"id":[1]})",
			 R"({"rank":40000})", R"({"level":1e300})", R"({"gifts":{}})", R"({"gift":"secret"})", R"({"news":3})",
			 R"({"byUser":[]})", "{\"name\":\"\xFF\"}", R"({"birthday":7})"})
		EXPECT_THROW(fromJson<Player>(text), JsonError) << text;
	try {
		fromJson<Player>(R"({"gifts":[{"id":"secret"}]})");
	} catch (const JsonError& error) {
		EXPECT_STREQ(error.what(), "This JSON cannot be read: \"gifts.id\" holds something of another kind.");
	}
}

TEST(Json, EndlessNestingIsRefused) {
	const std::string deep(5'000'000, '[');
	EXPECT_THROW(JsonValue::parse(deep), JsonError);
	EXPECT_THROW(fromJson<Player>(R"({"extra":)" + deep), JsonError);
}

TEST(Json, FreeFormValuesAreReadWithoutTestingEachStep) {
	const auto json = JsonValue::parse(R"({"bones":[{"name":"root","x":-1.5,"big":9007199254740993}]})");
	EXPECT_EQ(json["bones"][0]["x"].number(), -1.5);
	EXPECT_EQ(json["bones"][0]["big"].integer(), 9007199254740993);
	EXPECT_EQ(json["slots"][4]["name"].text("none"), "none");
	JsonValue answer;
	answer.set("success", true).set("data", JsonValue().set("list", JsonValue::list().add(1).add("x")));
	EXPECT_EQ(answer.toText(), R"({"success":true,"data":{"list":[1,"x"]}})");
}

} // namespace
