#include "World.h"

#include "engine/core/Numbers.h"
#include "engine/core/Text.h"

#include <cmath>
#include <map>
#include <set>

namespace {

const std::vector<std::string> qualities{"WHITE", "GREEN", "BLUE", "RED", "PURPLE", "ORANGE"};

// Rows that some screen asks for by these values.
struct Required {
	const char* table;
	const char* column;
	std::vector<std::string> values;
};
const std::vector<Required> required{
	{"Auction", "level", {"1", "2", "3"}},
	{"AwakeStuff", "quality", qualities},
	{"BetConfig", "phase", {"QUALIFIER", "GROUP32", "GROUP16", "GROUP8", "SEMIFINAL", "FINAL"}},
	{"CardsMarket", "marketType", {"PRIMARY", "MIDDLE", "SENIOR"}},
	{"CashShopItem", "linkId", {"918", "919"}},
	{"ExperimentPrice", "id", {"1", "2", "3"}},
	{"FanActivitySpend", "id", {"1", "2", "3"}},
	{"FightCapacityAmend", "qualityType", qualities},
	{"FightCapacityPositionRate", "position", {"GK", "DF", "MF", "FW"}},
	{"Formation", "name", {"4-4-2"}},
	{"LegendTollgate", "id", {"50101", "50205"}}, // the first match, and the key to the elite
	{"MainEvent", "type", {"CHAT", "BUY", "EXCHANGE", "TASK", "FOOTBALLER", "BUFF"}},
	{"Prop", "id", {"918", "919", "922", "924", "930", "931", "932"}},
	{"Prop", "type", {"AWAKE"}},
	{"PvpReward", "type", {"RANK", "ARENA", "ENDLESS"}},
	{"Reward", "id", {"1", "2"}}, // what a new team begins with
	{"RecruitOdds", "marketType", {"PRIMARY", "MIDDLE", "SENIOR"}},
	{"RollConfig", "rollType", {"COMMON", "ADVANCE"}},
	{"RollCost", "cardQuality", qualities},
	{"Rule", "name",
		{"TRAIN", "RANK", "ARENA", "ENDLESS", "LAB", "YUANFEN_DECORATE", "YUANFEN_SYNTHETIZE", "CONSORTIUM", "FANS",
			"AUCTION", "ROLL", "LEAGUE"}},
	{"VipConfig", "canBuySweep", {"true"}}, // each privilege must open at some level
	{"VipConfig", "highAuctionNoWait", {"true"}},
	{"VipConfig", "middleAuctionNoWait", {"true"}},
	{"VipConfig", "openAllFormation", {"true"}},
	{"VipConfig", "openBuyFund", {"true"}},
	{"VipConfig", "openHighFans", {"true"}},
	{"VipConfig", "openHighLab", {"true"}},
	{"VipConfig", "openMiddleLab", {"true"}},
	{"YuanfenConfig", "quality", {"1", "2", "3"}},
};

// Tables that count up without a gap.
struct Count {
	const char* table;
	const char* column;
	int first = 1;
	int last = 0; // 0: wherever the table ends
};
const std::vector<Count> counts{
	{"Business", "level"},
	{"DailyTaskReward", "dailyRewardIndex", 1, 11},
	{"DevilTrain", "id"},
	{"EndlessTollgate", "tollgateIndex"},
	{"FanLevel", "level"},
	{"RankGrade", "rankLevel", 1, 51},
	{"Recharge", "id", 1, 6},
	{"SevenDayLogin", "loginDays", 1, 7},
	{"TeamLevel", "level"},
	{"VipConfig", "level", 0},
};

const std::vector<std::string> singleRows{
	"GameData", "GameDataVersion", "GrowthFund", "FirstRechargeReward", "PeriodRechargeCard"};

Place placeOf(const Sheet& sheet) {
	return {sheet.file, 1};
}

// The values of some columns in each row, joined by blanks.
std::set<std::string> valuesOf(const Sheet& sheet, const std::vector<std::string>& columns) {
	std::set<std::string> values;
	for (const Sheet::Row& row : sheet.rows) {
		std::vector<std::string> parts;
		for (const std::string& column : columns) parts.push_back(row.cells[sheet.column(column)]);
		values.insert(engine::join(parts, " "));
	}
	return values;
}

// Everything that has levels up to a limit must have a row for each of them.
void checkLevels(World& world, const std::string& table, const std::string& limit, const std::string& levelTable,
	const std::string& link) {
	const Sheet& sheet = world.sheet(table);
	const std::set<std::string> levels = valuesOf(world.sheet(levelTable), {link, "level"});
	for (const Sheet::Row& row : sheet.rows)
		for (int level = 1; level <= engine::toInt32(row.cells[sheet.column(limit)]); ++level) {
			const std::string& id = row.cells[sheet.column("id")];
			if (!levels.contains(id + " " + engine::toText(level)))
				world.mistake(row.place, levelTable + " lacks level " + engine::toText(level) + " of " + id);
		}
}

void checkFootballers(World& world) {
	const Sheet& cards = world.sheet("FootballerCard");
	const std::set<std::string> levels = valuesOf(world.sheet("LevelUpExp"), {"qualityType", "level"});
	const std::set<std::string> limits = valuesOf(world.sheet("RollLimit"), {"footballCardId"});
	const std::set<std::string> positions{"GK", "DF", "MF", "FW"};
	for (const Sheet::Row& row : cards.rows) {
		const auto cell = [&](const char* column) { return row.cells[cards.column(column)]; };
		const bool plays = cell("cardType") == "QIUYUAN";
		if (plays != positions.contains(cell("position")))
			world.mistake(row.place, plays ? "a footballer needs a position" : "a card to be fed would be lined up");
		if (plays && (cell("skillOneId") == "0" || cell("skillTwoId") == "0"))
			world.mistake(row.place, "a footballer has two skills");
		if (!limits.contains(cell("id"))) world.mistake(row.place, "RollLimit lacks footballer " + cell("id"));
		if (!levels.contains(cell("qualityType") + " " + cell("awakenLevelTwo")))
			world.mistake(row.place, "LevelUpExp lacks level " + cell("awakenLevelTwo") + " of " + cell("qualityType"));
	}
}

void checkExperience(World& world) {
	const Sheet& levels = world.sheet("LevelUpExp");
	for (const Sheet::Row& row : levels.rows)
		if (engine::toInt64(row.cells[levels.column("topExp")]) <= engine::toInt64(row.cells[levels.column("lowExp")]))
			world.mistake(row.place, "the level ends before it begins");

	const Sheet& teams = world.sheet("TeamLevel");
	std::int64_t begin = 0;
	for (const Sheet::Row& row : teams.rows) {
		const auto cell = [&](const char* column) { return engine::toInt64(row.cells[teams.column(column)]); };
		if (cell("expBegin") != begin) world.mistake(row.place, "the level doesn't begin where the one before ends");
		if (cell("expEnd") - cell("expBegin") != cell("exp") || cell("exp") < 1)
			world.mistake(row.place, "exp is not what lies between begin and end");
		begin = cell("expEnd");
	}
}

// Every price ladder needs its first step, and every number of floors a price.
void checkPrices(World& world) {
	const std::set<std::string> steps = valuesOf(world.sheet("BuyTimesCost"), {"type", "time"});
	for (const std::string& kind : valuesOf(world.sheet("BuyTimesCost"), {"type"}))
		if (!steps.contains(kind + " 1"))
			world.mistake(placeOf(world.sheet("BuyTimesCost")), kind + " has no first price");

	const std::set<std::string> sweeps = valuesOf(world.sheet("EndlessSweepCost"), {"type", "tollgateCount"});
	for (std::size_t floors = 1; floors <= world.sheet("EndlessTollgate").rows.size(); ++floors)
		for (const std::string currency : {"GOLD_SWEEP", "CASH_SWEEP"})
			if (!sweeps.contains(currency + " " + std::to_string(floors)))
				world.mistake(placeOf(world.sheet("EndlessSweepCost")),
					currency + " has no price for " + std::to_string(floors) + " floors");
}

void checkRecruitOdds(World& world) {
	const Sheet& odds = world.sheet("RecruitOdds");
	for (const Sheet::Row& row : odds.rows) {
		double sum = 0;
		for (const char* quality : {"white", "green", "blue", "red", "purple", "orange"})
			sum += engine::toDouble(row.cells[odds.column(quality)]);
		if (std::abs(sum - 100) > 0.001) world.mistake(row.place, "the chances don't add up to 100");
	}
}

} // namespace

void checkRequiredRows(World& world) {
	for (const std::string& name : singleRows)
		if (world.sheet(name).rows.size() != 1)
			world.mistake(placeOf(world.sheet(name)), "holds one row, no more, no less");

	for (const Required& rows : required) {
		const std::set<std::string> present = valuesOf(world.sheet(rows.table), {rows.column});
		for (const std::string& value : rows.values)
			if (!present.contains(value))
				world.mistake(
					placeOf(world.sheet(rows.table)), "needs a row whose " + std::string(rows.column) + " is " + value);
	}
	for (const Count& count : counts) {
		const Sheet& sheet = world.sheet(count.table);
		const std::set<std::string> present = valuesOf(sheet, {count.column});
		const int last = count.last ? count.last : count.first + static_cast<int>(sheet.rows.size()) - 1;
		for (int i = count.first; i <= last; ++i)
			if (!present.contains(engine::toText(i)))
				world.mistake(placeOf(sheet), "has a gap: no " + std::string(count.column) + " " + engine::toText(i));
	}
	checkLevels(world, "FootballerSkill", "maxLevel", "SkillLevelAttribute", "skillId");
	checkLevels(world, "Equipment", "maxLevel", "EquipmentLevelAttribute", "equipId");
	checkFootballers(world);
	checkExperience(world);
	checkPrices(world);
	checkRecruitOdds(world);
}
