#include "World.h"

#include "engine/core/Numbers.h"
#include "engine/core/Text.h"

#include <map>

namespace {

// What a reward is called in texts, by kind. Other kinds take the name of the thing itself.
const std::map<std::string, std::string> kindNames{
	{"COIN", "Coins"},
	{"CASH_COIN", "Cash"},
	{"POPU", "Wild fragments"},
	{"SPIRIT", "Fighting spirit"},
	{"HONOR_POINT", "Honour"},
	{"EXP", "Team experience"},
	{"SOUL", "Football soul"},
	{"GONGXIAN", "Sponsor credit"},
	{"WILL", "Will"},
	{"SELF_SPALL", "Own fragments"},
	{"POSITION_QUALITY_RANDOM_SPALL", "Fragments"},
	{"YUANFEN", "Bond stone"},
};
const std::map<std::string, std::string> namedBy{
	{"PROP", "Prop"},
	{"FOOTBALLER", "FootballerCard"},
	{"SPALL", "FootballerCard"},
	{"EQUIP", "Equipment"},
	{"YUANFEN_STONE", "YuanfenStone"},
};

class Names {
public:
	explicit Names(World& world) {
		for (const auto& [kind, table] : namedBy) {
			const Sheet& sheet = world.sheet(table);
			for (const Sheet::Row& row : sheet.rows)
				names[kind][row.cells[sheet.column("id")]] = row.cells[sheet.column("name")];
		}
	}
	std::string of(const std::string& kind, const std::string& link) {
		const auto name = kindNames.find(kind);
		return name == kindNames.end() ? names[kind][link] : name->second;
	}

private:
	std::map<std::string, std::map<std::string, std::string>> names;
};

// One item of a package: "20% 1 FOOTBALLER 11001" is a chance, an amount, a kind and which one.
struct Item {
	std::string percent = "100";
	std::string amount;
	std::string kind;
	std::string link = "0";

	static Item parse(const std::string& text) {
		std::vector<std::string> words = engine::split(engine::trim(text), " ");
		Item item;
		if (words.front().ends_with('%')) {
			item.percent = words.front().substr(0, words.front().size() - 1);
			words.erase(words.begin());
		}
		if (words.size() < 2 || words.size() > 3) return {};
		item.amount = words[0];
		item.kind = words[1];
		if (words.size() == 3) item.link = words[2];
		return item;
	}
};

} // namespace

void expandRewards(World& world) {
	Sheet& rewards = world.sheet("Reward");
	Sheet details{"RewardDetail", {"id", "itemName", "rewardId", "linkId", "percent", "amount", "type"}, {}};
	Sheet randoms{"RewardDetailsRandom", {"id", "rewardDetailsId", "type"}, {}};
	Names names(world);

	const std::size_t id = rewards.column("id");
	const std::size_t items = rewards.column("items");
	for (const Sheet::Row& row : rewards.rows) {
		int count = 0;
		for (const std::string& text : engine::split(row.cells[items], ",")) {
			Item item = Item::parse(text);
			if (engine::toInt32(item.amount) < 1) {
				world.mistake(row.place, "\"" + text + "\" is no reward; one looks like \"2 PROP 922\"");
				continue;
			}
			const std::string detail = engine::toText(engine::toInt64(row.cells[id]) * 100 + ++count);
			if (item.kind == "POSITION_QUALITY_RANDOM_SPALL") {
				randoms.rows.push_back({row.place, {detail, detail, "SPALL_" + item.link + "_WITH_POSITION"}});
				item.link = "0";
			}
			details.rows.push_back({row.place,
				{detail, names.of(item.kind, item.link), row.cells[id], item.link, item.percent, item.amount,
					item.kind}});
		}
	}
	rewards.removeColumn("items");
	world.sheets.emplace(details.name, std::move(details));
	world.sheets.emplace(randoms.name, std::move(randoms));
}
