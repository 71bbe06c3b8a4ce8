#include "TemporaryFolder.h"
#include "World.h"

#include "engine/core/InterfaceText.h"
#include "engine/core/Text.h"
#include "engine/storage/Database.h"
#include "game/data/database/BaseDao.h"
#include "game/data/database/Table.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <cmath>

namespace {

// The cell of the row whose first cell is `id`.
std::string& cell(World& world, const std::string& table, const std::string& id, const std::string& column) {
	Sheet& sheet = world.sheet(table);
	const auto row = std::ranges::find_if(sheet.rows, [&](const Sheet::Row& row) { return row.cells.front() == id; });
	if (row == sheet.rows.end()) throw std::runtime_error(table + " has no row " + id);
	return row->cells[sheet.column(column)];
}

// The game's own tables with a change, after all checks.
World checked(const std::function<void(World&)>& change) {
	World world = World::read("assets/tables");
	change(world);
	expandRewards(world);
	expandOpponents(world);
	checkLinks(world);
	checkRequiredRows(world);
	checkPromises(world);
	return world;
}

} // namespace

TEST(GameTables, AFeatureMayKeepItsRowsOfATableInItsOwnFolder) {
	const TemporaryFolder folder;
	folder.write("arena/Reward.csv", "id,name\n1,arena\n");
	folder.write("league/Reward.csv", "id,name\n2,league\n");
	folder.write("ranking/Reward.csv", "id\n3\n");
	folder.write("ranking/.#Reward.csv", ""); // an editor's, while it has changes to save
	World world = World::read(folder.path());
	const Sheet& rewards = world.sheet("Reward");
	ASSERT_EQ(rewards.rows.size(), 2u);
	EXPECT_EQ(rewards.rows[1].cells[1], "league");
	EXPECT_EQ(rewards.rows[1].place.file, "league/Reward.csv");
	EXPECT_EQ(
		world.mistakes, std::vector<std::string>{"ranking/Reward.csv:1: has other columns than arena/Reward.csv"});
}

TEST(GameTables, AreComplete) {
	const World world = checked([](World&) {});
	EXPECT_EQ(engine::join(world.mistakes, "\n"), "");
}

TEST(GameTables, FillADatabaseWithRowsThatTheGameTrusts) {
	World world = checked([](World&) {});
	collectTexts(world);
	const std::string script = writeScript(world);
	ASSERT_EQ(engine::join(world.mistakes, "\n"), "");

	engine::Database database(":memory:");
	const engine::Database::Use use(database);
	database.import(script, [](std::string_view name) { return Table::find(name) != nullptr; });
	for (const Table* table : Table::all()) {
		table->sign();
		const std::vector<std::unique_ptr<CachObject>> rows = table->rows();
		EXPECT_EQ(rows.size(), world.sheets.contains(table->name()) ? world.sheet(table->name()).rows.size() : 0);
		EXPECT_TRUE(std::ranges::all_of(rows, [](const auto& row) { return BaseDao::validateCachObject(*row); }))
			<< table->name();
	}
}

TEST(GameTables, AMistakeIsNamedWithItsPlace) {
	struct Case {
		const char* table;
		const char* id;
		const char* column;
		const char* value;
		const char* mistake;
	};
	const std::vector<Case> cases{
		{"FootballerCard", "11001", "skillOneId", "99999", "skillOneId 99999 is not in FootballerSkill"},
		{"FootballerCard", "14001", "position", "FW", "a card to be fed would be lined up"},
		{"FootballerCard", "11002", "id", "11001", "FootballerCard has 11001 twice"},
		{"FootballerSkill", "10003", "triggerId", "11", "the game knows no triggerId 11"},
		{"FootballerSkill", "10003", "maxLevel", "11", "SkillLevelAttribute lacks level 11 of 10003"},
		{"Reward", "501010", "items", "1 PROP 4711", "PROP 4711 is not in Prop"},
		{"Reward", "501010", "items", "COIN 100", "\"COIN 100\" is no reward"},
		{"Opponent", "50101", "footballers", "10001 13001", "has 2 footballers in place of eleven"},
		{"Opponent", "50101", "tollgateId", "50199", "there is no row in Opponent.csv for 50101"},
		{"LegendTollgate", "50101", "formationId", "2", "is MF, but place 9 of 4-3-3 is for FW"},
		{"TeamLevel", "7", "exp", "1", "exp is not what lies between begin and end"},
		{"Prop", "924", "id", "925", "needs a row whose id is 924"},
		{"EndlessSweepCost", "7", "tollgateCount", "6", "GOLD_SWEEP has no price for 7 floors"},
		{"YuanfenAttribute", "1001", "effectValue", "0.05", "no column holds the 0.06 of \"Every special shot"},
		{"Event", "15", "target", "6", "no column holds the 5 of \"Pip asks for 5 goals"},
		{"Reward", "941", "items", "15000 COIN, 4 PROP 922", "the text doesn't tell of 4 skill book"},
		{"Reward", "8201", "items", "50% 1000 COIN", "no screen tells that this is luck"},
		{"Reward", "78111", "items", "1000 COIN, 5 CASH_COIN", "a sponsor's row pays one thing"},
		{"FootballerCard", "12044", "approach", "HONOR_SHOP", "the album sends players where this footballer isn't"},
	};
	for (const Case& wrong : cases) {
		const World world =
			checked([&](World& changed) { cell(changed, wrong.table, wrong.id, wrong.column) = wrong.value; });
		EXPECT_TRUE(std::ranges::any_of(world.mistakes,
			[&](const std::string& mistake) {
				return engine::contains(mistake, wrong.mistake) && engine::contains(mistake, ".csv:");
			}))
			<< wrong.mistake << "\nfound instead:\n"
			<< engine::join(world.mistakes, "\n");
	}
}

TEST(GameTables, HoldWhatScreensAndNewsSayOfThem) {
	World world = checked([](World&) {});
	const auto rows = [&](const char* table) { return double(world.sheet(table).rows.size()); };
	const auto sum = [&](const char* table, const char* column) {
		double total = 0;
		for (const Sheet::Row& row : world.sheet(table).rows)
			total += std::stod(row.cells[world.sheet(table).column(column)]);
		return total;
	};
	const struct {
		std::string text, words;
		double number, truth;
	} cases[] = {
		{engine::interfaceText("fund.note"), "twice", 2,
			std::floor(sum("GrowthFundDetail", "rewardCashCoin") / sum("GrowthFund", "price"))},
		{engine::interfaceText("recharge.double"), "double", 2,
			1 + sum("Recharge", "firstTimeGift") / sum("Recharge", "amount")},
		{engine::interfaceText("home.sevenDays"), "7 days", 7, rows("SevenDayLogin")},
		{cell(world, "Guide", "34", "des"), "Ten small tasks", 10, rows("DailyTask")},
		{cell(world, "Guide", "34", "des"), "eleven boxes", 11, rows("DailyTaskReward")},
		{cell(world, "News", "1", "content"), "Seven chapters", 7, rows("LegendChapter")},
		{cell(world, "News", "1", "content"), "sixty floors", 60, rows("EndlessTollgate")},
	};
	for (const auto& [text, words, number, truth] : cases) {
		EXPECT_TRUE(engine::contains(text, words)) << text;
		EXPECT_EQ(number, truth) << text;
	}
	EXPECT_TRUE(engine::contains(
		engine::toUpper(engine::interfaceText("recruit.ten.sure")), cell(world, "RecruitOdds", "3", "sureOfTen")));
}

TEST(GameTables, OpponentsPlayLikeTheirCardsAtTheStrengthOfTheirTeam) {
	World world = World::read("assets/tables");
	cell(world, "Opponent", "50101", "ability") = "600";
	expandOpponents(world);
	const Sheet& sheet = world.sheet("PveTeamFootballer");
	const auto value = [&](const char* column) {
		return std::stoi(cell(world, "PveTeamFootballer", "5010100", column));
	};
	const int sum = value("agility") + value("strength") + value("technique") + value("defense") + value("fighting") +
		value("physicalPower");
	EXPECT_NEAR(sum, 6 * 600, 3);
	EXPECT_GT(value("fighting"), 2 * value("technique")); // a goalkeeper
	EXPECT_EQ(sheet.rows.size() % 11, 0u);
}

TEST(GameTables, TextsTakeInTheValuesOfTheirRow) {
	World world = World::read("assets/tables");
	expandRewards(world);
	expandOpponents(world);
	cell(world, "Consortium", "1", "name") = "Level {unlockBusinessLevel}\\nand up";
	collectTexts(world);
	EXPECT_EQ(cell(world, "LocaleMessage", cell(world, "Consortium", "1", "name"), "message"), "Level 1\nand up");
	EXPECT_TRUE(world.mistakes.empty());
}
