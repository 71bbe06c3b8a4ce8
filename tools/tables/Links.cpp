#include "World.h"

#include <map>
#include <set>

namespace {

// A column that names rows of another table; "0" and an empty cell name none.
struct Link {
	const char* table;
	const char* column;
	const char* target;
	const char* targetColumn = "id";
	bool needed = false; // "none" is a mistake
};

const std::vector<Link> links{
	{"Achievement", "mainTypeId", "AchievementType", "id", true},
	{"Achievement", "rewardId", "Reward", "id", true},
	{"ActivityDetails", "activityId", "Activity", "id", true},
	{"ActivityDetails", "rewardId", "Reward", "id", true},
	{"ActivityDetails4Lead", "activityId", "Activity", "id", true},
	{"ActivityDetails4Lead", "qiutanRewardId", "QiutanReward", "id", true},
	{"ActivityDetails4VipDiscount", "activityId", "Activity", "id", true},
	{"ActivityDetails4VipDiscount", "vipLevel", "VipConfig", "level", true},
	{"Consortium", "exchangePropId", "Prop", "id", true},
	{"ConsortiumReward", "consortiumId", "Consortium", "id", true},
	{"ConsortiumReward", "rewardId", "Reward", "id", true},
	{"ConsortiumTask", "linkId", "LegendTollgate"},
	{"DailyTaskReward", "rewardId", "Reward", "id", true},
	{"DevilTrain", "tiwuRewardId", "Reward", "id", true},
	{"DevilTrain", "tollgateRewardId", "Reward", "id", true},
	{"EndlessTollgate", "captainId", "TollgateFootballerCard", "id", true},
	{"EndlessTollgate", "formationId", "Formation", "id", true},
	{"EndlessTollgate", "rewardId", "Reward"},
	{"EndlessTollgate", "triggerId", "EndlessTriggerEvent", "id", true},
	{"EquipmentLevelAttribute", "equipId", "Equipment", "id", true},
	{"Event", "rewardId", "Reward"},
	{"EventDetail4Buff", "eventId", "Event", "id", true},
	{"EventDetail4Buy", "eventId", "Event", "id", true},
	{"EventDetail4Chat", "eventId", "Event", "id", true},
	{"EventDetail4Chat", "footballerId", "FootballerCard", "id", true},
	{"EventDetail4Exchange", "eventId", "Event", "id", true},
	{"EventDetail4Task", "eventId", "Event", "id", true},
	{"FirstRechargeReward", "rewardId", "Reward", "id", true},
	{"FootballerCard", "skillOneId", "FootballerSkill"},
	{"FootballerCard", "skillTwoId", "FootballerSkill"},
	{"Guide", "tabId", "GuideTab", "id", true},
	{"LeaguePhaseReward", "leagueId", "League", "id", true},
	{"LeaguePhaseReward", "loseRewardId", "Reward"},
	{"LeaguePhaseReward", "winRewardId", "Reward", "id", true},
	{"LegendChapter", "reward1", "Reward", "id", true},
	{"LegendChapter", "reward2", "Reward", "id", true},
	{"LegendChapter", "reward3", "Reward", "id", true},
	{"LegendTollgate", "chapterId", "LegendChapter"},
	{"LegendTollgate", "drawRewardId", "Reward", "id", true},
	{"LegendTollgate", "firstWinRewardId", "Reward"},
	{"LegendTollgate", "formationId", "Formation", "id", true},
	{"LegendTollgate", "loseRewardId", "Reward", "id", true},
	{"LegendTollgate", "winRewardId", "Reward", "id", true},
	{"Prop", "rewardId", "Reward"},
	{"PvpReward", "rewardId", "Reward", "id", true},
	{"QiutanReward", "rewardId", "Reward", "id", true},
	{"RankGrade", "winRewardId", "Reward", "id", true},
	{"RollLimit", "footballCardId", "FootballerCard", "id", true},
	{"SevenDayLogin", "rewardId", "Reward", "id", true},
	{"SignReward", "rewardId", "Reward", "id", true},
	{"SkillLevelAttribute", "skillId", "FootballerSkill", "id", true},
	{"VipConfig", "rewardId", "Reward", "id", true},
	{"WelfareConfig", "rewardId", "Reward", "id", true},
	{"YuanfenFootballer", "yuanfenFootballerId", "FootballerCard", "id", true},
	{"YuanfenFootballer", "yuanfenStoneId", "YuanfenStone", "id", true},
	{"YuanfenStone", "baseAttribute", "YuanfenAttribute", "id", true},
	{"YuanfenStone", "specialAttribute", "YuanfenAttribute", "id", true},
};

// Columns whose target table depends on the kind in another column.
struct KindLink {
	const char* table;
	const char* kind;
	const char* column;
};
const std::vector<KindLink> kindLinks{
	{"CashShopItem", "type", "linkId"},
	{"CodeRewardDetail", "type", "linkId"},
	{"EventDetail4Buy", "type", "linkId"},
	{"EventDetail4Exchange", "sourceType", "sourceId"},
	{"EventDetail4Exchange", "targetType", "targetId"},
	{"HonorShopItem", "type", "linkId"},
	{"RewardDetail", "type", "linkId"},
};
struct Target {
	std::string table; // empty: the kind says it all
	std::string column = "id";
};
const std::map<std::string, Target> kinds{
	{"COIN", {}},
	{"CASH_COIN", {}},
	{"POPU", {}},
	{"OMNIPOTENT_SPALL", {}},
	{"SPIRIT", {}},
	{"HONOR_POINT", {}},
	{"EXP", {}},
	{"SOUL", {}},
	{"GONGXIAN", {}},
	{"WILL", {}},
	{"SELF_SPALL", {}},
	{"POSITION_QUALITY_RANDOM_SPALL", {}},
	{"SPALL", {"FootballerCard"}},
	{"FOOTBALLER", {"FootballerCard"}},
	{"EQUIP", {"Equipment"}},
	{"PROP", {"Prop"}},
	{"YUANFEN", {"YuanfenConfig", "quality"}},
	{"YUANFEN_STONE", {"YuanfenStone"}},
};

// Columns that hold one of a few words or numbers that the game knows.
const std::vector<std::string> qualities{"WHITE", "GREEN", "BLUE", "RED", "PURPLE", "ORANGE"};
const std::vector<std::string> statuses{"0", "102", "103", "107", "108", "200", "201", "202", "203", "204", "206",
	"207", "208", "209", "210", "300", "301", "302", "303", "309"};
const std::vector<std::string> bondConditions{"101", "102", "103", "104", "105", "106", "107", "108", "109", "110",
	"111", "112", "114", "115", "116", "117", "118", "129", "130", "131", "133", "134", "136", "138", "140", "141",
	"142", "143", "144", "145"};
const std::vector<std::string> bondEffects{"201", "202", "203", "204", "205", "206", "207", "208", "209", "210", "211",
	"212", "213", "214", "215", "216", "217", "218", "219", "220", "221", "222", "223", "224", "225", "226", "227",
	"1015", "1025", "1035", "1040", "1044", "1045", "1051", "1060", "1070", "1071", "1072", "1073", "1074", "1080",
	"1083", "1084", "1090", "1093", "1094", "1100", "1103", "1104", "1110", "1112", "1113", "1120", "1123", "1130",
	"1136", "1140", "1154", "1170", "1187", "1197", "1207", "1215", "1226", "1230", "1236", "1240", "1285", "1296",
	"1306", "1401", "1501", "1601", "1701", "1801", "1901", "2001"};
const std::vector<std::string> phases{"QUALIFIER", "GROUP32", "GROUP16", "GROUP8", "SEMIFINAL", "FINAL"};
struct Words {
	const char* table;
	const char* column;
	std::vector<std::string> known;
};
const std::vector<Words> words{
	{"AwakeStuff", "quality", qualities},
	{"BetConfig", "phase", phases},
	{"BuyTimesCost", "type",
		{"ARENA_CHALLENGE", "ENDLESS_CONTINUE", "TRAIN", "TIWU", "DEVIL_TRAIN", "DEVIL_FILTER", "CONSORTIUM_TASK",
			"BUY_TRAINER", "REFRESH_QIUTAN", "GOLD_PROP", "PVE_POWER", "PVP_POWER", "ELITE_TOLLGATE", "GOLD_TOLLGATE",
			"EXP_TOLLGATE"}},
	{"CashShopItem", "costType", {"GOLD", "CASH"}},
	{"CashShopItem", "limitBuyType", {"VIP_LEVEL", "PER_DAY", "TOTAL"}},
	{"EndlessSweepCost", "type", {"GOLD_SWEEP", "CASH_SWEEP"}},
	{"Equipment", "equipType", {"UNIFORM", "SHOE", "ACCESSORY"}},
	{"Equipment", "qualityType", qualities},
	{"Event", "type", {"CHAT", "BUY", "EXCHANGE", "TASK", "FOOTBALLER", "BUFF"}},
	{"EventDetail4Buff", "type",
		{"COIN", "EXP", "SHUXING", "LILIANG", "JIQIAO", "MINJIE", "PUJIU", "FANGSHOU", "TILI", "SPEED", "GOAL_RATE",
			"FIGHTING_RATE", "ENEMY_ENERGY", "MY_ENERGY", "FATIGUE"}},
	{"FootballerCard", "approach", {"NORMAL", "HONOR_SHOP", "ACTIVITY", "ENDLESS"}},
	{"FootballerCard", "cardType", {"QIUYUAN", "EXP"}},
	{"FootballerCard", "qualityType", qualities},
	{"FootballerSkill", "effectOneId", statuses},
	{"FootballerSkill", "effectTwoId", statuses},
	{"FootballerSkill", "qualityType", qualities},
	{"FootballerSkill", "triggerId", {"10", "12", "20", "21", "30", "31", "43"}},
	{"Formation", "name", {"4-4-2", "4-3-3", "4-5-1", "4-2-4", "3-4-3", "3-5-2", "3-6-1", "5-3-2", "5-4-1", "2-3-5"}},
	{"LegendTollgate", "type", {"PVE_NORMAL", "PVE_ELITE", "PVE_GOLD", "PVE_EXP"}},
	{"PvpReward", "type", {"RANK", "ARENA", "ENDLESS"}},
	{"RewardDetailsRandom", "type",
		{"SPALL_RED_WITH_POSITION", "SPALL_PURPLE_WITH_POSITION", "SPALL_ORANGE_WITH_POSITION"}},
	{"RollLevel", "type", {"AGILITY", "TECHNIQUE", "PHYSICALPOWER", "STRENGTH", "DEFENSE", "FIGHTING"}},
	{"TrainEvent", "abilityType", {"PHYSICALPOWER", "STRENGTH", "DEFENSE", "TECHNIQUE", "AGILITY", "FIGHTING"}},
	{"YuanfenAttribute", "condition", bondConditions},
	{"YuanfenAttribute", "effect", bondEffects},
};

// The ids by which each table's rows are found; one that appears twice is a mistake.
class Ids {
public:
	explicit Ids(World& world_) : world(world_) {}

	bool has(const std::string& table, const std::string& column, const std::string& id) {
		auto [ids, added] = known.try_emplace(table + "." + column);
		if (added) {
			const Sheet& sheet = world.sheet(table);
			for (const Sheet::Row& row : sheet.rows)
				if (!ids->second.insert(row.cells[sheet.column(column)]).second)
					world.mistake(row.place, table + " has " + row.cells[sheet.column(column)] + " twice");
		}
		return ids->second.contains(id);
	}

private:
	World& world;
	std::map<std::string, std::set<std::string>> known;
};

} // namespace

void checkLinks(World& world) {
	Ids ids(world);
	for (const Link& link : links) {
		const Sheet& sheet = world.sheet(link.table);
		for (const Sheet::Row& row : sheet.rows) {
			const std::string& id = row.cells[sheet.column(link.column)];
			if (!link.needed && (id.empty() || id == "0")) continue;
			if (!ids.has(link.target, link.targetColumn, id))
				world.mistake(row.place, std::string(link.column) + " " + id + " is not in " + link.target);
		}
	}
	for (const KindLink& link : kindLinks) {
		const Sheet& sheet = world.sheet(link.table);
		for (const Sheet::Row& row : sheet.rows) {
			const std::string& kind = row.cells[sheet.column(link.kind)];
			const std::string& id = row.cells[sheet.column(link.column)];
			const auto target = kinds.find(kind);
			if (target == kinds.end())
				world.mistake(row.place, "the game knows no kind " + kind);
			else if (!target->second.table.empty() && !ids.has(target->second.table, target->second.column, id))
				world.mistake(row.place, kind + " " + id + " is not in " + target->second.table);
		}
	}
	for (const Words& column : words) {
		const Sheet& sheet = world.sheet(column.table);
		const std::set<std::string> known(column.known.begin(), column.known.end());
		for (const Sheet::Row& row : sheet.rows)
			if (const std::string& word = row.cells[sheet.column(column.column)]; !known.contains(word))
				world.mistake(row.place, "the game knows no " + std::string(column.column) + " " + word);
	}
}
