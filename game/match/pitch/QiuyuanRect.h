#pragma once

namespace zuqiu {

// One player's slot in a formation: where he stands at the kick-off, where he returns to, and the area he moves in.
struct QiuyuanRect {
	float x = 0, y = 0;
	float rX = 0, rY = 0;
	float minX = 0, maxX = 0, minY = 0, maxY = 0;

	QiuyuanRect(float initX, float initY, float runtimeX, float runtimeY, float halfWidth, float halfHeight);
	void flip(); // to the other half
};

} // namespace zuqiu
