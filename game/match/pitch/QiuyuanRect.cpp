#include "game/match/pitch/QiuyuanRect.h"

#include "game/match/Config.h"

#include <algorithm>
#include <utility>

namespace zuqiu {

namespace {

constexpr float farthestX = Config::HALF_QIUCHANG_WIDTH - Config::QUYU_WIDTH_REDUCE;
constexpr float farthestY = Config::HALF_QIUCHANG_HEIGHT - Config::QUYU_HEIGHT_REDUCE;

} // namespace

QiuyuanRect::QiuyuanRect(float initX, float initY, float runtimeX, float runtimeY, float halfWidth, float halfHeight)
	: x(initX), y(initY), rX(runtimeX), rY(runtimeY),
	  minX(std::max(runtimeX - Config::QUYU_WIDTH_SCALE * halfWidth, -farthestX)),
	  maxX(std::min(runtimeX + Config::QUYU_WIDTH_SCALE * halfWidth, farthestX)),
	  minY(std::max(runtimeY - Config::QUYU_HEIGHT_SCALE * halfHeight, -farthestY)),
	  maxY(std::min(runtimeY + Config::QUYU_HEIGHT_SCALE * halfHeight, farthestY)) {}

void QiuyuanRect::flip() {
	x = -x;
	rX = -rX;
	minX = -std::exchange(maxX, -minX);
}

} // namespace zuqiu
