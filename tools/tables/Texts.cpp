#include "World.h"

#include "engine/core/Numbers.h"
#include "engine/core/Text.h"

#include <map>
#include <set>

const std::map<std::string, std::vector<std::string>> textColumns{
	{"Achievement", {"name", "desc"}},
	{"AchievementType", {"name"}},
	{"Business", {"nextActivityDesc"}},
	{"Consortium", {"name"}},
	{"ConsortiumTask", {"taskName", "taskDesc"}},
	{"DailyTask", {"name", "des"}},
	{"DevilTrain", {"descGK", "descMF", "descDF", "descFW"}},
	{"EndlessTollgate", {"name", "teamName", "captainTitle", "captainDes"}},
	{"EndlessTriggerEvent",
		{"praisePassDes", "praiseFightDes", "praiseIrritateDes", "scornPassDes", "scornFightDes", "scornIrritateDes",
			"provokePassDes", "provokeFightDes", "provokeIrritateDes"}},
	{"Equipment", {"name", "desc"}},
	{"Event", {"name"}},
	{"EventDetail4Buff", {"title", "tip"}},
	{"EventDetail4Chat", {"chat"}},
	{"EventDetail4Task", {"description"}},
	{"FanLevel", {"desc", "nextDesc"}},
	{"FootballerCard",
		{"name", "awokenNicknameOne", "awokenNicknameTwo", "description", "cardTip", "spallTip", "hanhuaOne",
			"hanhuaTwo", "hanhuaThree"}},
	{"FootballerSkill", {"name"}},
	{"Guide", {"name", "des"}},
	{"GuideTab", {"tabName"}},
	{"HonorShopItem", {"itemName", "des"}},
	{"LegendChapter", {"name", "desc"}},
	{"LegendTollgate", {"name", "desc", "teamName"}},
	{"MainEvent", {"tip"}},
	{"Prop", {"name", "des"}},
	{"RankGrade", {"rankName"}},
	{"RollLevel", {"name"}},
	{"Rule", {"ruleDes"}},
	{"SkillLevelAttribute", {"description", "descriptionTwo"}},
	{"TollgateFootballerCard", {"name"}},
	{"TrainEvent", {"des2"}},
	{"VipConfig", {"desc"}},
	{"YuanfenAttribute", {"desc"}},
	{"YuanfenStone", {"name", "tip"}},
};

namespace {

// What replaces {column}: the row's own value. {column m} is a distance on the pitch in metres, ten units each.
std::string valueOf(World& world, const Sheet& sheet, const Sheet::Row& row, std::string column) {
	constexpr std::string_view inMetres = " m";
	const bool isDistance = column.ends_with(inMetres);
	if (isDistance) column.resize(column.size() - inMetres.size());
	if (!sheet.has(column)) {
		world.mistake(row.place, "there is no column " + column + " to fill into the text");
		return "";
	}
	const std::string& value = row.cells[sheet.column(column)];
	return isDistance ? engine::generalText(engine::toDouble(value) / 10) + std::string(inMetres) : value;
}

// Fills in the row's own values, and a line break for \n.
std::string filledIn(World& world, const Sheet& sheet, const Sheet::Row& row, const std::string& text) {
	std::string filled;
	for (std::size_t i = 0; i < text.size(); ++i) {
		const std::size_t end = text[i] == '{' ? text.find('}', i) : std::string::npos;
		if (end != std::string::npos) {
			filled += valueOf(world, sheet, row, text.substr(i + 1, end - i - 1));
			i = end;
		} else if (text.compare(i, 2, "\\n") == 0) {
			filled += '\n';
			++i;
		} else {
			filled += text[i];
		}
	}
	return filled;
}

} // namespace

void collectTexts(World& world) {
	Sheet messages{"LocaleMessage", {"key", "message"}, {}};
	std::set<std::string> used;
	for (const auto& [table, columns] : textColumns) {
		Sheet& sheet = world.sheet(table);
		std::map<std::string, std::string> keys; // equal texts of a table share a key
		for (const std::string& name : columns) {
			const std::size_t column = sheet.column(name);
			for (Sheet::Row& row : sheet.rows) {
				const std::string text = filledIn(world, sheet, row, row.cells[column]);
				if (text.empty()) continue;
				if (engine::contains(text, ";")) world.mistake(row.place, "a text can't hold a semicolon: " + text);
				std::string& key = keys[text];
				if (key.empty()) {
					key = table + "." + name + "." + row.cells.front();
					if (!used.insert(key).second) key += "." + row.cells[1]; // one of several levels, say
					messages.rows.push_back({row.place, {key, text}});
				}
				row.cells[column] = key;
			}
		}
	}
	world.sheets.emplace(messages.name, std::move(messages));
}
