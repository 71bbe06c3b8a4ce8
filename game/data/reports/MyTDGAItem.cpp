#include "game/data/reports/MyTDGAItem.h"

#include "engine/core/Text.h"
#include "engine/storage/Preferences.h"
#include "game/data/player/UserDao.h"

#include <map>

using engine::interfaceText;
using engine::toText;

namespace {

std::string qualityName(const std::string& qualityType) {
	const bool isKnown = std::string("GREEN BLUE RED PURPLE ORANGE").find(qualityType) != std::string::npos;
	return interfaceText("common.quality.color." + (isKnown ? engine::toLower(qualityType) : "white"));
}

std::string playerKey(const std::string& start) {
	const auto user = DaoManager::userDao->currentUser();
	return start + toText(user ? user->id : 0);
}

std::string serverKey(const std::string& start) {
	return playerKey(start + toText(engine::Preferences::getInt("vhCurrentServer")) + "_");
}

} // namespace

std::string MyTDGAItem::getVIPPackageName(std::int32_t vipLevel) {
	return VIP_PACKAGE_PRE + toText(vipLevel) + VIP_PACKAGE_SUB;
}

std::string MyTDGAItem::getVIPPackageName4Discount(std::int32_t vipLevel) {
	return getVIPPackageName(vipLevel) + VIP_PACKAGE_SUB_1;
}

std::string MyTDGAItem::getConsortiumTaskName(const std::string& taskName, const std::string& desc) {
	return taskName + SEPERATOR + desc + CONSORTIUM_TASK_SUB;
}

std::string MyTDGAItem::getAchievementTaskName(const std::string& name, const std::string& desc) {
	return name + SEPERATOR + desc + ACHIEVEMENT_TASK_SUB;
}

std::string MyTDGAItem::getAuctionLevelName(std::int32_t level) {
	return level == 3 ? AUCTION_LEVEL_3 : level == 2 ? AUCTION_LEVEL_2 : AUCTION_LEVEL_1;
}

std::string MyTDGAItem::getTrainTypeName(const std::string& trainType) {
	static const std::map<std::string, Text> names = {
		{"AGILITY", TRAIN_TYPE_AGILITY},
		{"STRENGTH", TRAIN_TYPE_STRENGTH},
		{"TECHNIQUE", TRAIN_TYPE_TECHNIQUE},
		{"DEFENSE", TRAIN_TYPE_DEFENSE},
		{"FIGHTING", TRAIN_TYPE_FIGHTING},
		{"PHYSICALPOWER", TRAIN_TYPE_PHYSICALPOWER},
	};
	const auto known = names.find(trainType);
	return known == names.end() ? "" : known->second.text();
}

std::string MyTDGAItem::getEventUpgradeEquipmentValueName(const std::string& qualityType) {
	return qualityName(qualityType) + EVENT_UPGRADE_EQUIPMENT_SUB;
}

std::string MyTDGAItem::getEventUpgradeSkillValueName(const std::string& qualityType) {
	return qualityName(qualityType) + EVENT_UPGRADE_SKILL_SUB;
}

std::string MyTDGAItem::getEndlessTimesEventValueName(std::int32_t round) {
	return interfaceText("td.the") + toText(round) + interfaceText("td.round");
}

std::string MyTDGAItem::getSweepOldEndlessIndexSettingKey() {
	return playerKey(SWEEP_OLD_ENDLESS_INDEX_PRE);
}
std::string MyTDGAItem::getEndlessTimesSentSettingKey() {
	return playerKey(ENDLESS_TIMES_SENT_SETTING_PRE);
}
std::string MyTDGAItem::getEndlessTimesSentDateSettingKey() {
	return playerKey(ENDLESS_TIMES_SENT_DATE_SETTING_PRE);
}
std::string MyTDGAItem::getLeagueReportName() {
	return playerKey(LEAGUE_REPORT_PRE);
}
std::string MyTDGAItem::getTuoguanSettingKey() {
	return serverKey(TUOGUAN_PRE);
}
std::string MyTDGAItem::getActivitySettingKey() {
	return serverKey(ACTIVITY_SHOW_PRE);
}
std::string MyTDGAItem::getNewsPopSettingKey() {
	return serverKey(NEWS_POP_PRE);
}
std::string MyTDGAItem::getCoseStartIdSettingKey() {
	return serverKey(COSE_START_ID_PRE);
}
