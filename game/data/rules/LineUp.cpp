#include "game/data/rules/LineUp.h"

#include "game/data/player/User.h"
#include "game/data/player/VipConfigDao.h"
#include "game/data/squad/FormationDao.h"
#include "game/data/squad/UserFootballerDao.h"

#include <algorithm>
#include <string_view>

namespace {

constexpr std::string_view formations[] = {
	"4-4-2", "4-3-3", "4-5-1", "5-3-2", "5-4-1", "3-4-3", "2-3-5", "3-6-1", "3-5-2", "4-2-4"};

} // namespace

std::array<FormationLine, 4> linesOf(const std::string& formation) {
	const bool known = std::ranges::find(formations, formation) != std::end(formations);
	const std::string_view name = known ? std::string_view(formation) : formations[0];
	return {{{"GK", 1}, {"DF", name[0] - '0'}, {"MF", name[2] - '0'}, {"FW", name[4] - '0'}}};
}

bool areAllFormationsOpen(const User& user) {
	const auto vip = DaoManager::vipConfigDao->getByLevel(user.vipLevel);
	const auto second = DaoManager::formationDao->limitVipUnlockAll();
	return vip && vip->openAllFormation && second && user.level >= second->unlockLevel;
}

std::vector<UserFootballer> bestLineUp(const std::string& formation) {
	std::vector<UserFootballer> eleven;
	for (const auto& [position, players] : linesOf(formation)) {
		const auto best = DaoManager::userFootballerDao->queryOnlineFootballersByType(position);
		if (int(best.size()) < players) return {};
		eleven.insert(eleven.end(), best.begin(), best.begin() + players);
	}
	return eleven;
}
