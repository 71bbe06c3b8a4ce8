#include "game/match/screens/result/LevelOpenings.h"

#include "engine/core/InterfaceText.h"
#include "engine/core/Text.h"
#include "game/data/config/GameDataDao.h"

#include <vector>

namespace zuqiu {

// The level of each, and its text.
static constexpr struct {
	std::int32_t GameData::*level;
	const char* text;
} openings[] = {
	{&GameData::recruitActiveLevel, "opens.recruit"},
	{&GameData::fbUpgradeActiveLevel, "opens.upgrade"},
	{&GameData::chatActiveLevel, "opens.chat"},
	{&GameData::qiutanActiveLevel, "opens.activities"},
	{&GameData::equipActiveLevel, "opens.equipment"},
	{&GameData::skillActiveLevel, "opens.skills"},
	{&GameData::friendshipActiveLevel, "opens.friends"},
	{&GameData::spallActiveLevel, "opens.fragments"},
	{&GameData::pveExpUnlockLevel, "opens.experienceMatches"},
	{&GameData::pveGoldUnlockLevel, "opens.coinMatches"},
	{&GameData::businessActiveLevel, "opens.business"},
	{&GameData::trainActiveLevel, "opens.training"},
	{&GameData::rankActiveLevel, "opens.ranking"},
	{&GameData::auctionActiveLevel, "opens.auctions"},
	{&GameData::endlessActiveLevel, "opens.tower"},
	{&GameData::yuanfenActiveLevel, "opens.bonds"},
	{&GameData::arenaActiveLevel, "opens.arena"},
	{&GameData::awakeActiveLevel, "opens.awakening"},
	{&GameData::devilTrainActiveLevel, "opens.devilTraining"},
	{&GameData::rollActiveLevel, "opens.refining"},
};

std::string openedBy(std::int32_t before, std::int32_t now) {
	const GameData data = DaoManager::gameDataDao->getGameData().value_or(GameData());
	std::vector<std::string> opened;
	for (const auto& opening : openings)
		if (before < data.*opening.level && data.*opening.level <= now)
			opened.push_back(engine::interfaceText(opening.text));
	return engine::join(opened, ", ");
}

} // namespace zuqiu
