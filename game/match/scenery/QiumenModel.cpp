#include "game/match/scenery/QiumenModel.h"

#include "game/match/Config.h"
#include "game/match/pitch/Pitch.h"
#include "game/match/pitch/Qiumen.h"
#include "game/match/scenery/Perspective.h"

#include <algorithm>
#include <cmath>

namespace zuqiu {

using engine::Color;
using engine::Vec3;

// Twice as high as the middle of the goal mouth.
constexpr float crossbar = -2 * Config::HALF_QIUMEN_TOP;
constexpr float halfHole = 18; // of the hole that a special shot leaves in the net

void GoalFrame::draw(engine::Canvas& canvas, Color) {
	if (!qiumen || !qiumen->pitch->isSeen()) return;
	const Perspective view(*qiumen->pitch->worldCamera, qiumen->pitch->node());
	Surfaces surfaces(view);
	constexpr float halfMouth = Config::HALF_QIUMEN_HEIGHT, roof = 16;
	constexpr float depth = Config::HALF_QIUMEN_WIDTH + 16; // so that a ball in the goal lies in front of the net
	constexpr int meshes = 8;
	const float line = qiumen->centre.x, out = line > 0 ? 1.f : -1.f;
	const Color bars{1, 1, 1, 1}, cords{0.94f, 0.97f, 1, 0.55f}, shade{0.05f, 0.13f, 0.1f, 0.28f};
	// The net falls from the roof to the ground behind the line.
	const auto back = [&](float y, float height) { // height: 0 on the ground, 1 at the roof
		return Vec3{line + out * (depth + (roof - depth) * height), y, crossbar * height};
	};
	const auto cord = [&](const Vec3& from, const Vec3& to) { surfaces.bar(from, to, 0.9f, cords); };
	// A cord in the back of the net, cut where it crosses the hole. `middle` and `halfLength` tell where the hole lies
	// along the cord, as parts of it; `halfWidths` how far from the hole's centre the cord passes.
	const auto backCord = [&](const Vec3& from, const Vec3& to, float middle, float halfWidths, float halfLength) {
		if (!hole || std::abs(halfWidths) >= 1) return cord(from, to);
		const float half = halfLength * std::sqrt(1 - halfWidths * halfWidths);
		cord(from, lerp(from, to, middle - half));
		cord(lerp(from, to, middle + half), to);
	};
	const auto side = [&](float y) {
		for (int i = 0; i <= meshes; ++i) {
			const float part = float(i) / meshes;
			cord({line, y, crossbar * part}, back(y, part));
			if (i > 0) cord(lerp(Vec3{line, y}, back(y, 0), part), lerp(Vec3{line, y, crossbar}, back(y, 1), part));
		}
	};

	if (isNear) {
		side(-halfMouth);
		surfaces.bar({line, -halfMouth}, {line, -halfMouth, crossbar}, 6, bars);
	} else {
		surfaces.quad({line, -halfMouth}, back(-halfMouth, 0), back(halfMouth, 0), {line, halfMouth}, shade);
		constexpr float holeHeight = 0.45f, halfHeight = 0.35f;
		const float holeAt = hole.value_or(0);
		for (int i = 0; i <= 2 * meshes; ++i) {
			const float y = halfMouth * (float(i) / meshes - 1);
			backCord(back(y, 0), back(y, 1), holeHeight, (y - holeAt) / halfHole, halfHeight);
			cord({line, y, crossbar}, back(y, 1));
		}
		for (int i = 0; i <= meshes; ++i) {
			const float part = float(i) / meshes;
			backCord(back(-halfMouth, part), back(halfMouth, part), (holeAt / halfMouth + 1) / 2,
				(part - holeHeight) / halfHeight, halfHole / halfMouth / 2);
		}
		side(halfMouth);
		surfaces.bar({line, halfMouth}, {line, halfMouth, crossbar}, 6, bars);
		surfaces.bar({line, halfMouth, crossbar}, {line, -halfMouth, crossbar}, 6, bars);
	}
	surfaces.draw(canvas);
}

void QiumenModel::show(const Qiumen& qiumen) {
	if (!frame) return; // nobody watches
	frame->qiumen = menzhu->qiumen = &qiumen;
	skeletonAnimation->flipped = qiumen.centre.x > 0;
}

// It stands in the middle of the ground that the net covers.
void QiumenModel::follow(const Qiumen& qiumen) {
	const float behind = (qiumen.centre.x > 0 ? 1.f : -1.f) * Config::HALF_QIUMEN_WIDTH / 2;
	const engine::Vec2 place = qiumen.pitch->toScreen(qiumen.centre + Vec3{behind, 0});
	node().setPosition({place.x, place.y});
}

void QiumenModel::powang(float height) {
	if (!skeletonAnimation) return;
	constexpr float outermost = Config::HALF_QIUMEN_HEIGHT - halfHole;
	frame->hole = std::clamp(height, -outermost, outermost);
	const Vec3& place = skeletonAnimation->node().position();
	skeletonAnimation->node().setPosition({place.x, height + 30, place.z});
	skeletonAnimation->queue(0, "texiao_powang_1_1_1", false);
}

void QiumenModel::mend() {
	if (frame) frame->hole.reset();
}

} // namespace zuqiu
