#pragma once

#include "engine/core/Vector.h"
#include "game/match/pitch/QiuyuanRect.h"

#include <vector>

struct Formation;

namespace zuqiu {

// A formation laid out on the pitch: eleven slots, the goalkeeper's first, and the open spaces that its runners look for.
class Zhenrong {
public:
	// `kaichang`: this team takes the kick-off.
	static Zhenrong loadZhenrong(const Formation& formation, int group, bool kaichang);
	static std::vector<engine::Vec3> loadKongdang();

	std::vector<QiuyuanRect> qiuyuanRects;
	std::vector<engine::Vec3> kongdang;

	void flip();
	const QiuyuanRect& nextQiuyuanRect() { return qiuyuanRects.at(std::size_t(qiuyuanIndex++)); }

private:
	int qiuyuanIndex = 0;
};

} // namespace zuqiu
