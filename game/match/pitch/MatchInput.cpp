#include "game/match/pitch/MatchInput.h"

#include "engine/core/Numbers.h"
#include "game/data/SceneParameters.h"
#include "game/data/bond/UserYuanfenStoneDao.h"
#include "game/data/bond/YuanfenAttributeDao.h"
#include "game/data/bond/YuanfenFootballerDao.h"
#include "game/data/bond/YuanfenStoneDao.h"
#include "game/data/config/GameDataDao.h"
#include "game/data/player/UserBuffDao.h"
#include "game/data/squad/FootballerCardDao.h"
#include "game/data/squad/TollgateFootballerCardDao.h"
#include "game/data/squad/UserFootballerDao.h"
#include "game/match/Config.h"
#include "game/match/pitch/Qiuchang.h"
#include "game/match/pitch/QiuchangView.h"

#include <algorithm>
#include <cmath>

namespace zuqiu {

// Players

static std::vector<YundongyuanProfile> profiles(const std::vector<UserFootballer>& team, int group) {
	std::vector<YundongyuanProfile> players;
	for (const UserFootballer& footballer : team) {
		const auto card = footballer.footballerCard
			? footballer.footballerCard
			: DaoManager::footballerCardDao->getById(footballer.footballerCardId);
		if (card) players.emplace_back(footballer, *card, group);
	}
	return players;
}

static std::vector<YundongyuanProfile> profiles(const std::vector<PveTeamFootballer>& team) {
	std::vector<YundongyuanProfile> players;
	for (const PveTeamFootballer& footballer : team)
		if (const auto card = DaoManager::tollgateFootballerCardDao->getById(footballer.footballerCardId))
			players.emplace_back(footballer, *card, Qiuchang::GROUP_LEFT);
	return players;
}

// Bonds

// The two bonds of a stone, the special one only if its condition holds.
static void addYuanfens(std::vector<YuanfenView>& yuanfens, const YuanfenStone& stone, std::int32_t index,
	const std::vector<std::int64_t>& footballerIds, bool withSpecial) {
	for (const std::int64_t attributeId : {stone.baseAttribute, withSpecial ? stone.specialAttribute : 0}) {
		const auto attribute = DaoManager::yuanfenAttributeDao->getById(attributeId);
		if (!attribute) continue;
		YuanfenView& yuanfen = yuanfens.emplace_back();
		static_cast<YuanfenAttribute&>(yuanfen) = *attribute;
		yuanfen.footballerIds = footballerIds;
		yuanfen.quality = stone.quality;
		yuanfen.stoneId = stone.id;
		yuanfen.stoneName = stone.localizedName();
		yuanfen.index = index;
	}
}

std::vector<YuanfenView> myYuanfens() {
	const auto isActive = [](std::int64_t footballerId) {
		const auto footballer = DaoManager::userFootballerDao->getByFootballerId4Yuanfen(footballerId);
		return footballer && footballer->active;
	};
	std::vector<YuanfenView> yuanfens;
	for (const UserYuanfenStoneView& owned : DaoManager::userYuanfenStoneDao->listAllActive()) {
		const auto stone = DaoManager::yuanfenStoneDao->getById(owned.yuanfenStoneId);
		if (!stone) continue;
		const auto ids = DaoManager::yuanfenFootballerDao->listByStoneId(stone->id);
		const bool special = owned.allOwned && (!stone->isNeedAllActive() || std::ranges::all_of(ids, isActive));
		addYuanfens(yuanfens, *stone, owned.activeIndex, ids, special);
	}
	return yuanfens;
}

static std::vector<YuanfenView> pvpYuanfens(
	const std::vector<PvpYuanfenView>& stones, const std::vector<UserFootballer>& team) {
	const auto plays = [&](std::int64_t footballerId) {
		return std::ranges::find(team, footballerId, &UserFootballer::footballerCardId) != team.end();
	};
	std::vector<YuanfenView> yuanfens;
	for (const PvpYuanfenView& worn : stones) {
		const auto stone = DaoManager::yuanfenStoneDao->getById(worn.yuanfenStoneId);
		if (!stone) continue;
		const auto ids = DaoManager::yuanfenFootballerDao->listByStoneId(stone->id);
		const bool special = worn.allOwned && (!stone->isNeedAllActive() || std::ranges::all_of(ids, plays));
		addYuanfens(yuanfens, *stone, worn.activeIndex, ids, special);
	}
	return yuanfens;
}

// Both sides

MatchInput::MatchInput(const QiuchangView& view) : isPve(SceneParameters::IS_GAME_TYPE_PVE) {
	constexpr int tutorialLevels = 3;
	const auto gameData = DaoManager::gameDataDao->getGameData();
	const std::int32_t level = view.myAttribute->level;
	isInTutorial = level < tutorialLevels;
	canTuoguan = gameData && level >= gameData->tuoguanLevel;
	userId = view.myAttribute->id;

	mine = {.teamName = view.myAttribute->teamName,
		.icon = view.myAttribute->icon,
		.iconBg = view.myAttribute->iconBg,
		.fightCapacity = view.myAttribute->totalFightCapacity,
		.formation = *view.myFormation,
		.players = profiles(view.myTeam, Qiuchang::GROUP_RIGHT),
		.yuanfens = myYuanfens(),
		.buffs = DaoManager::userBuffDao->listActiveBuff()};

	opponent.formation = *view.opponentFormation;
	const auto takeNames = [this](const auto& attribute) {
		opponent.teamName = attribute.teamName;
		opponent.icon = attribute.icon;
		opponent.iconBg = attribute.iconBg;
		opponent.fightCapacity = attribute.fightCapacity;
	};
	if (isPve) {
		takeNames(*view.pveAttribute);
		opponent.players = profiles(view.pveTeam);
	} else {
		takeNames(*view.pvpAttribute);
		opponent.players = profiles(view.pvpTeam, Qiuchang::GROUP_LEFT);
		opponent.yuanfens = pvpYuanfens(view.pvpYuanfenStones, view.pvpTeam);
	}
}

// Against other players the steps grow with the user's own strength.
static float suppressionStep(std::int64_t myFightCapacity) {
	const float part = 1 - float(myFightCapacity / Config::ZHANLI_PVP_D) / 100;
	return std::floor(float(Config::ZHANLI_N) / std::max(part, Config::ZHANLI_PVP_R_MIN) / 100) * 100;
}

int suppressionLevel(std::int64_t myFightCapacity, std::int64_t opponentFightCapacity, bool isPve) {
	const float step = isPve ? float(Config::ZHANLI_N) : suppressionStep(myFightCapacity);
	const float gap = float(std::abs(opponentFightCapacity - myFightCapacity)) / step;
	return gap < 1 ? 0 : std::min(engine::roundNearest(gap), Config::ZHANLI_M_MAX);
}

} // namespace zuqiu
