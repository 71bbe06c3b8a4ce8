#include "game/match/scenery/ElbowRoom.h"

#include "game/match/player/Qiuyuan.h"
#include "game/match/player/QiuyuanModel.h"
#include "game/match/team/Qiudui.h"

#include <algorithm>
#include <cmath>
#include <vector>

namespace zuqiu {

namespace {

struct Body {
	QiuyuanModel* picture;
	Vec2 feet;
	bool yields;
	float aside = 0;
};

constexpr Vec2 room{46, 42};

// Players level with each other need a whole body's room; one well behind the other needs none.
void part(Body& left, Body& right) {
	const Vec2 apart = right.feet - left.feet;
	const float behind = apart.y / room.y;
	const float missing = room.x * std::sqrt(1 - behind * behind) - apart.x;
	if (missing <= 0) return;
	const float share = left.yields && right.yields ? missing / 2 : missing;
	if (left.yields) left.aside -= share;
	if (right.yields) right.aside += share;
}

} // namespace

void ElbowRoom::onLateUpdate() {
	std::vector<Body> bodies;
	for (const auto* team : {&qiuchang->leftQiudui, &qiuchang->rightQiudui}) {
		if (!*team) continue;
		for (const Qiuyuan* player : (*team)->qiuyuan)
			if (player->qiuyuanModel)
				bodies.push_back(
					{player->qiuyuanModel.get(), qiuchang->toScreen(player->position()), !player->hasBall()});
	}
	std::ranges::stable_sort(bodies, {}, [](const Body& body) { return body.feet.y; });
	for (std::size_t i = 0; i < bodies.size(); ++i) {
		for (std::size_t j = i + 1; j < bodies.size() && bodies[j].feet.y - bodies[i].feet.y < room.y; ++j) {
			if (bodies[i].feet.x <= bodies[j].feet.x)
				part(bodies[i], bodies[j]);
			else
				part(bodies[j], bodies[i]);
		}
	}
	for (const Body& body : bodies) body.picture->stepAside(body.aside);
}

} // namespace zuqiu
