#pragma once

#include "game/app/Toolkit.h"

// The polygon of a footballer's abilities: one axis for each value, clockwise from the first.
class Duobianxing : public Component {
public:
	std::vector<float> values; // 1 reaches the end of its axis

	void initDuobianxing(); // to be called after each change

private:
	BIND(Duobianxing, firstPoint, fillColor)

	Vec3 firstPoint{0, 100, 0}; // direction and full length of the first axis
	Color fillColor{1, 0.79f, 0.24f, 0.6f};
};
