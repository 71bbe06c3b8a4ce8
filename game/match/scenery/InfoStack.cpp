#include "game/match/scenery/InfoStack.h"

#include "game/match/player/Qiuyuan.h"
#include "game/match/player/QiuyuanModel.h"

#include <algorithm>
#include <cmath>

namespace zuqiu {

void InfoStack::onLateUpdate() {
	constexpr float width = 170, height = 44;
	std::vector<Qiuyuan*> players = qiuchang->lastFocus;
	std::ranges::sort(players, {}, [](const Qiuyuan* player) { return player->position().y; });
	std::vector<Vec2> taken;
	for (const Qiuyuan* player : players) {
		QiuyuanModel& model = *player->qiuyuanModel;
		const Vec2 foot = model.node().position();
		Vec2 place = foot;
		for (const Vec2 other : taken)
			if (std::abs(other.x - place.x) < width && place.y < other.y + height)
				place.y = std::max(place.y, other.y + height);
		taken.push_back(place);
		model.raiseInfo(place.y - foot.y);
	}
}

} // namespace zuqiu
