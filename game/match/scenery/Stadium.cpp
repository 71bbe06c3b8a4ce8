#include "game/match/scenery/Stadium.h"

#include "game/match/Config.h"
#include "game/match/scenery/Stands.h"

#include <cmath>
#include <numbers>

using engine::Color;
using engine::Vec2;
using engine::Vec3;

namespace zuqiu {

namespace {

constexpr float goalLine = Config::HALF_QIUCHANG_WIDTH;
constexpr float touchline = Config::HALF_QIUCHANG_HEIGHT;

// Where the grass ends and the boards stand.
constexpr float endBoards = goalLine + 110;
constexpr float farBoards = touchline + 48;
constexpr float nearBoards = -touchline - 90;

// An arc on the ground, in degrees from the direction of +x.
std::vector<Vec3> arc(Vec2 centre, float radius, float from, float to) {
	const int pieces = std::max(4, int(std::abs(to - from) / 8));
	std::vector<Vec3> places;
	for (int i = 0; i <= pieces; ++i) {
		const float angle = (from + (to - from) * float(i) / float(pieces)) * std::numbers::pi_v<float> / 180;
		places.push_back(centre + Vec2{std::cos(angle), std::sin(angle)} * radius);
	}
	return places;
}

std::vector<Vec3> rectangle(float left, float near, float right, float far) {
	return {{left, near}, {right, near}, {right, far}, {left, far}, {left, near}};
}

} // namespace

void Stadium::draw(engine::Canvas& canvas, Color) {
	constexpr float near = nearBoards - 200;
	const Stand stands[] = {
		{{-endBoards, farBoards}, {endBoards, farBoards}, {0, 1}},
		{{-endBoards, farBoards}, {-endBoards, near}, {-1, 0}},
		{{endBoards, farBoards}, {endBoards, near}, {1, 0}},
	};
	const Perspective view(*camera, pitch->node());
	drawStands(canvas, view, stands, pitch->cheers);
	Surfaces surfaces(view);
	drawGround(surfaces);
	drawMarkings(surfaces);
	drawBoards(surfaces);
	surfaces.draw(canvas);
}

void Stadium::drawGround(Surfaces& surfaces) const {
	const Color track = Color::hex(0x1B3B57), margin = Color::hex(0x2F8449);
	const Color light = Color::hex(0x48A862), dark = Color::hex(0x3F9A57);
	constexpr int stripes = 16;
	constexpr float width = 2 * goalLine / stripes;
	surfaces.ground(-endBoards - 400, nearBoards - 300, endBoards + 400, nearBoards, track);
	surfaces.ground(-endBoards, nearBoards, endBoards, -touchline - 16, margin);
	surfaces.ground(-endBoards, touchline + 16, endBoards, farBoards, margin);
	surfaces.ground(-endBoards, -touchline - 16, -goalLine, touchline + 16, margin);
	surfaces.ground(goalLine, -touchline - 16, endBoards, touchline + 16, margin);
	for (int i = 0; i < stripes; ++i) {
		const float left = -goalLine + float(i) * width;
		surfaces.ground(left, -touchline - 16, left + width, touchline + 16, i % 2 ? light : dark);
	}
}

void Stadium::drawMarkings(Surfaces& surfaces) const {
	const Color chalk = Color::hex(0xE4F3E8);
	constexpr float width = 3.5f, circle = 92, spot = 112, halfPenaltyArea = 180, corner = 14;
	const auto line = [&](const std::vector<Vec3>& places) { surfaces.line(places, width, chalk); };
	line(rectangle(-goalLine, -touchline, goalLine, touchline));
	line({{0, -touchline}, {0, touchline}});
	line(arc({}, circle, 0, 360));
	surfaces.polygon(arc({}, 5, 0, 330), chalk);
	for (const float side : {-1.f, 1.f}) {
		const float end = side * goalLine;
		const auto area = [&](float depth, float halfWidth) {
			line({{end, -halfWidth}, {end - side * depth, -halfWidth}, {end - side * depth, halfWidth},
				{end, halfWidth}});
		};
		area(Config::HALF_XIAOJINQU_WIDTH, Config::HALF_XIAOJINQU_HEIGHT);
		area(Config::JINQU_WIDTH, halfPenaltyArea);
		const Vec2 penalty{end - side * spot, 0};
		surfaces.polygon(arc(penalty, 4, 0, 330), chalk);
		const float reach = std::acos((Config::JINQU_WIDTH - spot) / circle) * 180 / std::numbers::pi_v<float>;
		const float middle = side > 0 ? 180.f : 0.f;
		line(arc(penalty, circle, middle - reach, middle + reach));
		const float inwards = side > 0 ? 90.f : 0.f;
		line(arc({end, -touchline}, corner, inwards, inwards + 90));
		line(arc({end, touchline}, corner, side > 0 ? 180.f : 270.f, side > 0 ? 270.f : 360.f));
	}
}

// Advertising without a brand: colours, and a lighter upper edge.
void Stadium::drawBoards(Surfaces& surfaces) const {
	constexpr float height = 24, length = 122;
	constexpr std::uint32_t colors[] = {0x3E8EF0, 0x1D3A5A, 0xFFC93C, 0x1D3A5A, 0xE2504A, 0x1D3A5A, 0xF4F7FB, 0x1D3A5A};
	int next = 0;
	const auto row = [&](Vec3 from, const Vec3& step, int count) {
		for (int i = 0; i < count; ++i, from += step) {
			const Color color = Color::hex(colors[next++ % std::size(colors)]);
			const Vec3 up{0, 0, -height};
			surfaces.quad(from, from + step, from + step + up, from + up, color);
			surfaces.bar(from + up, from + step + up, 3, Color::hex(0xF4F7FB));
		}
	};
	constexpr int along = int(2 * endBoards / length + 0.5f), across = int((farBoards - nearBoards) / length + 0.5f);
	const Vec3 right{2 * endBoards / along, 0}, down{0, (nearBoards - farBoards) / across};
	row({-endBoards, farBoards}, right, along);
	row({-endBoards, farBoards}, down, across);
	row({endBoards, farBoards}, down, across);
}

} // namespace zuqiu
