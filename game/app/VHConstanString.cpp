#include "game/app/VHConstanString.h"

#include "game/data/config/GameDataDao.h"
#include "game/data/player/UserDao.h"

#include "engine/core/InterfaceText.h"

#include <map>
#include <optional>

namespace {

// Which tunable opens which screen. Every other screen is always open.
constexpr struct {
	const char* view;
	std::int32_t GameData::*level;
} gates[] = {
	{VHConstanString::VIEW_RECRUIT, &GameData::recruitActiveLevel},
	{VHConstanString::VIEW_TEAM_FORMATION, &GameData::formationActiveLevel},
	{VHConstanString::VIEW_FOOTBALLER_LIST, &GameData::fbListActiveLevel},
	{VHConstanString::VIEW_EQUIPMENT, &GameData::equipActiveLevel},
	{VHConstanString::VIEW_BUSINESS, &GameData::businessActiveLevel},
	{VHConstanString::VIEW_ELITE_TOLLGATE, &GameData::pveEliteActiveLevel},
	{VHConstanString::VIEW_SYNTHETIZE_SPALL, &GameData::spallActiveLevel},
	{VHConstanString::VIEW_TRAIN_LIST, &GameData::trainActiveLevel},
	{VHConstanString::VIEW_TRAIN_FOOTBALLER, &GameData::trainActiveLevel},
	{VHConstanString::VIEW_EXP_TOLLGATE, &GameData::pveExpUnlockLevel},
	{VHConstanString::VIEW_COIN_TOLLGATE, &GameData::pveGoldUnlockLevel},
	{VHConstanString::VIEW_AUCTION, &GameData::auctionActiveLevel},
	{VHConstanString::VIEW_RANKING_MATCH, &GameData::rankActiveLevel},
	{VHConstanString::VIEW_FRIEND, &GameData::friendshipActiveLevel},
	{VHConstanString::VIEW_FRIEND_REQUEST, &GameData::friendshipActiveLevel},
	{VHConstanString::VIEW_FRIEND_MESSAGE, &GameData::friendshipActiveLevel},
	{VHConstanString::VIEW_ACTIVITY, &GameData::qiutanActiveLevel},
	{VHConstanString::VIEW_ENDLESS_PVE, &GameData::endlessActiveLevel},
	{VHConstanString::VIEW_ARENA_MELEE, &GameData::arenaActiveLevel},
	{VHConstanString::VIEW_AWAKE, &GameData::awakeActiveLevel},
	{VHConstanString::VIEW_DEVIL_TRAIN_HOME, &GameData::devilTrainActiveLevel},
	{VHConstanString::VIEW_YUANFEN_DECORATE, &GameData::yuanfenActiveLevel},
	{VHConstanString::VIEW_YUANFEN_SYNTHETIZE, &GameData::yuanfenActiveLevel},
	{VHConstanString::VIEW_ROLL, &GameData::rollActiveLevel},
};

std::optional<std::map<std::string, std::int32_t>> viewLimit;

} // namespace

void VHConstanString::initViewLevelLimit() {
	viewLimit.emplace();
	const auto tunables = DaoManager::gameDataDao->getGameData();
	if (!tunables) return;
	for (const auto& gate : gates) viewLimit->emplace(gate.view, (*tunables).*gate.level);
}

void VHConstanString::initViewLevelFromWelcome() {
	if (!viewLimit) initViewLevelLimit();
}

void VHConstanString::checkLevelLimit(const std::string& viewName) {
	if (!viewLimit) return;
	const auto gate = viewLimit->find(viewName);
	if (gate == viewLimit->end()) return;
	// During the very first login there is no player yet.
	if (const auto user = DaoManager::userDao->currentUser()) checkLevel(user->level, gate->second);
}

void VHConstanString::checkLevel(std::int32_t userLevel, std::int32_t functionLevel) {
	if (userLevel < functionLevel)
		throw LevelLimitException(engine::interfaceText("common.level.limit", functionLevel));
}
