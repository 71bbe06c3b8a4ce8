#include "game/app/widgets/Duobianxing.h"

#include <cmath>
#include <numbers>

void Duobianxing::initDuobianxing() {
	engine::Polygon* polygon = get<engine::Polygon>();
	if (!polygon) polygon = &node().add<engine::Polygon>();
	polygon->corners.clear();
	if (values.size() < 3) return;
	polygon->corners.push_back({{0, 0}, fillColor});
	for (std::size_t axis = 0; axis <= values.size(); ++axis) { // the last corner closes on the first
		const float length = values[axis % values.size()];
		const double angle = -2 * std::numbers::pi * double(axis) / double(values.size());
		const float sine = float(std::sin(angle)), cosine = float(std::cos(angle));
		const Vec3 end = firstPoint * length;
		polygon->corners.push_back({{end.x * cosine - end.y * sine, end.x * sine + end.y * cosine}, fillColor});
	}
}
