#include "World.h"

#include "engine/core/Numbers.h"
#include "engine/core/Text.h"

#include <algorithm>
#include <cmath>
#include <set>

namespace {

// Texts that are shown as they are in the table.
const std::map<std::string, std::vector<std::string>> plainTexts{
	{"GrowthFundDetail", {"name"}}, {"Recharge", {"desc"}}};

// Texts whose numbers aren't those of a row: the rules of the game, and things whose effect is in the code.
bool isFree(const Sheet& sheet, const Sheet::Row& row) {
	const std::set<std::string> inCode{"HUIFU_PVE", "HUIFU_PVP", "KUOZAN"};
	return sheet.name == "Rule" || (sheet.name == "Prop" && inCode.contains(row.cells[sheet.column("type")]));
}

// "In a 4-4-2: 15,000 coins and +3%" gives 15000 and 0.03, and {column} nothing.
std::vector<double> numbersIn(const std::string& text) {
	constexpr const char* digits = "0123456789";
	std::vector<double> numbers;
	for (std::size_t at = 0; (at = text.find_first_of("{0123456789", at)) != std::string::npos;) {
		const std::size_t end =
			std::min(text.size(), text[at] == '{' ? text.find('}', at) : text.find_first_not_of("0123456789,.-", at));
		const std::string word = text.substr(at, end - at);
		const std::string number = word.substr(0, word.find_last_of(digits) + 1);
		if (word[0] != '{' && !engine::contains(number, "-"))
			numbers.push_back(
				engine::toDouble(engine::replace(number, ",", "")) / (text.compare(end, 1, "%") == 0 ? 100 : 1));
		at = end;
	}
	return numbers;
}

void addNumbers(std::vector<double>& numbers, const Sheet::Row& row) {
	for (const std::string& cell : row.cells) numbers.push_back(engine::toDouble(cell, NAN));
}

// The rows of a table whose column holds that value.
std::vector<const Sheet::Row*> rowsOf(World& world, const char* table, const char* column, const std::string& value) {
	const Sheet& sheet = world.sheet(table);
	std::vector<const Sheet::Row*> rows;
	for (const Sheet::Row& row : sheet.rows)
		if (row.cells[sheet.column(column)] == value) rows.push_back(&row);
	return rows;
}

// The numbers that a row's text may mention: its own, those of what it pays, and those of the event it belongs to.
std::vector<double> truthOf(World& world, const Sheet& sheet, const Sheet::Row& row) {
	std::vector<double> numbers;
	addNumbers(numbers, row);
	const auto follow = [&](const char* link, const char* table, const char* column) {
		if (!sheet.has(link)) return;
		for (const Sheet::Row* linked : rowsOf(world, table, column, row.cells[sheet.column(link)]))
			addNumbers(numbers, *linked);
	};
	follow("rewardId", "RewardDetail", "rewardId");
	follow("eventId", "Event", "id");
	return numbers;
}

// Every number in digits must be one of the table's. In words it may be a figure of speech: "Four brothers in defence."
void checkNumbers(World& world, const std::string& table, const std::string& column) {
	const Sheet& sheet = world.sheet(table);
	for (std::size_t i = 0; i < sheet.rows.size(); ++i) {
		const Sheet::Row& row = sheet.rows[i];
		const std::string& text = row.cells[sheet.column(column)];
		const std::vector<double> told = numbersIn(text);
		if (told.empty() || isFree(sheet, row)) continue;
		std::vector<double> truth = truthOf(world, sheet, row);
		if (column.starts_with("next") && i + 1 < sheet.rows.size()) addNumbers(truth, sheet.rows[i + 1]);
		for (const double number : told)
			if (std::ranges::none_of(truth, [&](double one) { return std::abs(one - number) < 1e-6; }))
				world.mistake(row.place, "no column holds the " + engine::generalText(number) + " of \"" + text + "\"");
	}
}

// The text of a chest must say what is in it: "15,000 coins, 3 skill books, a morning star".
void checkChests(World& world) {
	const Sheet& props = world.sheet("Prop");
	const Sheet& items = world.sheet("RewardDetail");
	for (const Sheet::Row& row : props.rows) {
		const std::string text = engine::toLower(engine::replace(row.cells[props.column("des")], ",", ""));
		const std::string& reward = row.cells[props.column("rewardId")];
		if (reward == "0") continue;
		for (const Sheet::Row* item : rowsOf(world, "RewardDetail", "rewardId", reward)) {
			const std::string& amount = item->cells[items.column("amount")];
			const std::string content =
				(amount == "1" ? "" : amount + " ") + engine::toLower(item->cells[items.column("itemName")]);
			if (!engine::contains(text, content)) world.mistake(row.place, "the text doesn't tell of " + content);
		}
	}
}

// Only the screens around a match show that a reward is a matter of luck, and a sponsor's row shows only the first
// thing of a package.
void checkPackages(World& world) {
	std::set<std::string> ofMatches;
	const Sheet& matches = world.sheet("LegendTollgate");
	for (const char* result : {"firstWinRewardId", "winRewardId", "drawRewardId", "loseRewardId"})
		for (const Sheet::Row& row : matches.rows) ofMatches.insert(row.cells[matches.column(result)]);
	const Sheet& items = world.sheet("RewardDetail");
	for (const Sheet::Row& row : items.rows)
		if (row.cells[items.column("percent")] != "100" && !ofMatches.contains(row.cells[items.column("rewardId")]))
			world.mistake(row.place, "no screen tells that this is luck");

	const Sheet& sponsors = world.sheet("ConsortiumReward");
	for (const Sheet::Row& row : sponsors.rows)
		if (rowsOf(world, "RewardDetail", "rewardId", row.cells[sponsors.column("rewardId")]).size() != 1)
			world.mistake(row.place, "a sponsor's row pays one thing");
}

// The album says where to find each footballer: he must be there.
void checkAlbum(World& world) {
	std::set<std::string> inTower, inElite, forHonour;
	const Sheet &items = world.sheet("RewardDetail"), &floors = world.sheet("EndlessTollgate"),
				&matches = world.sheet("LegendTollgate"), &shop = world.sheet("HonorShopItem");
	const auto collect = [&](std::set<std::string>& found, const std::string& reward) {
		for (const Sheet::Row* item : rowsOf(world, "RewardDetail", "rewardId", reward))
			found.insert(item->cells[items.column("linkId")]);
	};
	for (const Sheet::Row& floor : floors.rows) collect(inTower, floor.cells[floors.column("rewardId")]);
	for (const Sheet::Row* match : rowsOf(world, "LegendTollgate", "type", "PVE_ELITE"))
		collect(inElite, match->cells[matches.column("winRewardId")]);
	for (const Sheet::Row& item : shop.rows) forHonour.insert(item.cells[shop.column("linkId")]);

	const std::map<std::string, std::set<std::string>*> places{
		{"ENDLESS", &inTower}, {"ACTIVITY", &inElite}, {"HONOR_SHOP", &forHonour}};
	const Sheet& cards = world.sheet("FootballerCard");
	for (const Sheet::Row& card : cards.rows) {
		const auto place = places.find(card.cells[cards.column("approach")]);
		if (place != places.end() && !place->second->contains(card.cells[cards.column("id")]))
			world.mistake(card.place, "the album sends players where this footballer isn't");
	}
}

} // namespace

void checkPromises(World& world) {
	for (const auto* texts : {&textColumns, &plainTexts})
		for (const auto& [table, columns] : *texts)
			for (const std::string& column : columns) checkNumbers(world, table, column);
	checkChests(world);
	checkPackages(world);
	checkAlbum(world);
}
