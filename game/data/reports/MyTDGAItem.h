#pragma once

#include "engine/core/InterfaceText.h"

#include <cstdint>
#include <string>

// The names under which spending is reported, and the keys under which the device remembers a player's choices.
class MyTDGAItem {
public:
	using Text = engine::InterfaceText;

	static constexpr Text BUY_TRAIN_COUNT{"td.buy.train.count"};
	static constexpr Text REFRESH_CONSORTIUM_TASK{"td.refresh.consortium.task"};
	static constexpr Text BUY_CONSORTIUM_TASK_COUNT{"td.buy.consortium.task.count"};
	static constexpr Text RECRUIT_LOW{"td.recruit.low"};
	static constexpr Text RECRUIT_LOW_TEN{"td.recruit.low.ten"};
	static constexpr Text RECRUIT_MID{"td.recruit.mid"};
	static constexpr Text RECRUIT_SENIOR{"td.recruit.senior"};
	static constexpr Text RECRUIT_SENIOR_TEN{"td.recruit.senior.ten"};
	static constexpr Text LAB_EXPERIMENT_1{"td.lab.experiment.1"};
	static constexpr Text LAB_EXPERIMENT_2{"td.lab.experiment.2"};
	static constexpr Text LAB_EXPERIMENT_3{"td.lab.experiment.3"};
	static constexpr Text BUY_PVE_ELITE_COUNT{"td.buy.pve.elite.count"};
	static constexpr Text BUY_PVE_GOLD_COUNT{"td.buy.pve.gold.count"};
	static constexpr Text BUY_PVE_EXP_COUNT{"td.buy.pve.exp.count"};
	static constexpr Text ENDLESS_CONTINUE{"td.endless.continue"};
	static constexpr Text ENDLESS_COMPLETE_SWEEP{"td.endless.complete.sweep"};
	static constexpr Text DEVIL_TRAIN_FILTER{"td.devil.train.filter"};
	static constexpr Text DEVIL_TRAIN_BUY_TIWU_COUNT{"td.devil.train.buy.tiwu.count"};
	static constexpr Text DEVIL_TRAIN_CONTINUE{"td.devil.train.continue"};
	static constexpr Text ADD_FANS_1{"td.add.fans.1"};
	static constexpr Text ADD_FANS_2{"td.add.fans.2"};
	static constexpr Text ADD_FANS_3{"td.add.fans.3"};
	static constexpr Text REPLENISH_SIGN{"td.replenish.sign"};
	static constexpr Text PATCH_SIGN_4_EQUIPMENT_ACTIVITY{"td.patch.sign.4.equip.activity"};
	static constexpr Text BUY_ARENA_CHANCE_COUNT{"td.buy.arena.chance.count"};
	static constexpr Text BUY_SPALL_BATTLE_FIELD_TIMES{"td.buy.spall.battle.filed.times"};
	static constexpr Text USE_SWEEP_TICKET{"td.use.sweep.ticket"};
	static constexpr Text TOLLGATE_PVE_NORMAL_NAME_SUB{"td.tollgate.pve.normal.name.sub"};
	static constexpr Text TOLLGATE_PVE_ELITE_NAME_SUB{"td.tollgate.pve.elite.name.sub"};
	static constexpr Text TOLLGATE_GOLD_NAME_SUB{"td.tollgate.pve.gold.name.sub"};
	static constexpr Text TOLLAGTE_EXP_NAME_SUB{"td.tollgate.pve.exp.name.sub"};
	static constexpr Text TOLLGATE_ENDLESS_NAME_SUB{"td.tollgate.endless.name.sub"};
	static constexpr Text TOLLGATE_UNKNOWN_NAME{"td.tollgate.unknown.name"};
	static constexpr Text GAME_RESULT_FAILED_ABANDON{"td.game.result.failed.abandon"};
	static constexpr Text GAME_RESULT_FAILED_DRAW{"td.game.result.failed.draw"};
	static constexpr Text GAME_RESULT_FAILED{"td.game.result.failed"};
	static constexpr Text GAME_RESULT_FAILED_UNKNOWN{"td.game.result.failed.unknown"};
	static constexpr Text EVENT_KEY_TYPE{"td.event.key.type"};
	static constexpr Text EVENT_AUCTION{"td.event.auction"};
	static constexpr Text EVENT_TRAIN{"td.event.auction"};
	static constexpr Text EVENT_ARENA{"td.event.arena"};
	static constexpr Text EVENT_PVP_RANK{"td.event.pvp.rank"};
	static constexpr Text EVENT_ENDLESS_TIMES{"td.event.endless.times"};
	static constexpr Text EVENT_AWAKE{"td.event.awake"};
	static constexpr Text EVENT_ADVANCE{"td.event.advance"};
	static constexpr Text EVENT_UPGRADE_EQUIPMENT{"td.event.upgrade.equip"};
	static constexpr Text EVENT_UPGRADE_SKILL{"td.event.upgrade.skill"};
	static constexpr Text EVENT_UPGRADE_FOOTBALLER{"td.event.upgrade.footballer"};
	static constexpr Text AUCTION_LEVEL_1{"td.auction.level1"};
	static constexpr Text AUCTION_LEVEL_2{"td.auction.level2"};
	static constexpr Text AUCTION_LEVEL_3{"td.auction.level3"};
	static constexpr Text TRAIN_TYPE_AGILITY{"td.train.type.agility"};
	static constexpr Text TRAIN_TYPE_STRENGTH{"td.train.type.strength"};
	static constexpr Text TRAIN_TYPE_TECHNIQUE{"td.train.type.technique"};
	static constexpr Text TRAIN_TYPE_DEFENSE{"td.train.type.defence"};
	static constexpr Text TRAIN_TYPE_FIGHTING{"td.train.type.fighting"};
	static constexpr Text TRAIN_TYPE_PHYSICALPOWER{"td.train.type.physicalpower"};
	static constexpr const char* SEPERATOR = "_";
	static constexpr const char* VIP_PACKAGE_PRE = "VIP";
	static constexpr Text VIP_PACKAGE_SUB{"td.vip.package.sub"};
	static constexpr Text VIP_PACKAGE_SUB_1{"td.vip.package.sub.1"};
	static constexpr Text DAILY_TASK_SUB{"td.daily.task.sub"};
	static constexpr Text CONSORTIUM_TASK_SUB{"td.consortium.task.sub"};
	static constexpr Text ACHIEVEMENT_TASK_SUB{"td.achievement.task.sub"};
	static constexpr Text RARE_EQUIPMENT_ACTIVITY_BUY{"td.rare.equip.activity.buy"};
	static constexpr Text EVENT_UPGRADE_EQUIPMENT_SUB{"td.event.upgrade.equip.sub"};
	static constexpr Text EVENT_UPGRADE_SKILL_SUB{"td.event.upgrade.skill.sub"};

	static std::string getVIPPackageName(std::int32_t vipLevel);
	static std::string getVIPPackageName4Discount(std::int32_t vipLevel);
	static std::string getDailyTaskName(const std::string& name) { return name + DAILY_TASK_SUB; }
	static std::string getConsortiumTaskName(const std::string& taskName, const std::string& desc);
	static std::string getAchievementTaskName(const std::string& name, const std::string& desc);
	static std::string getEndlessMissionName(const std::string& name) { return name + TOLLGATE_ENDLESS_NAME_SUB; }
	static std::string getRareEquipmentAcitivyTaskName(const std::string& name) {
		return name + RARE_EQUIPMENT_ACTIVITY_BUY;
	}
	static std::string getAuctionLevelName(std::int32_t level);
	static std::string getTrainTypeName(const std::string& trainType); // empty for an unknown type
	static std::string getEventUpgradeEquipmentValueName(const std::string& qualityType);
	static std::string getEventUpgradeSkillValueName(const std::string& qualityType);
	static std::string getEndlessTimesEventValueName(std::int32_t round);

	static constexpr const char* SWEEP_OLD_ENDLESS_INDEX_PRE = "vhSweepOldEndlessIndex_";
	static constexpr const char* ENDLESS_TIMES_SENT_SETTING_PRE = "vhEndlessTimesSent_";
	static constexpr const char* ENDLESS_TIMES_SENT_DATE_SETTING_PRE = "vhEndlessTimesSentDate_";
	static constexpr const char* LEAGUE_REPORT_PRE = "vhLeagueReport_";
	static constexpr const char* TUOGUAN_PRE = "vhTuoguan_";
	static constexpr const char* ACTIVITY_SHOW_PRE = "vhActivityShow_";
	static constexpr const char* NEWS_POP_PRE = "vhNewsPop_";
	static constexpr const char* COSE_START_ID_PRE = "vhCoseStartId_";

	// For the current player
	static std::string getSweepOldEndlessIndexSettingKey();
	static std::string getEndlessTimesSentSettingKey();
	static std::string getEndlessTimesSentDateSettingKey();
	static std::string getLeagueReportName();
	// For the current player on the chosen server
	static std::string getTuoguanSettingKey();
	static std::string getActivitySettingKey();
	static std::string getNewsPopSettingKey();
	static std::string getCoseStartIdSettingKey();
};
