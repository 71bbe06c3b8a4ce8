#include "game/match/scenery/Stands.h"

#include "engine/core/Clock.h"
#include "engine/graphics/Sprites.h"

#include <cmath>

namespace zuqiu {

using engine::Color;
using engine::Vec2;
using engine::Vec3;

namespace {

constexpr int rows = 14, looks = 16;     // looks: different people, side by side in the picture
constexpr float depth = 30, height = 18; // of a step
constexpr float lowest = 30;             // the first one, above the ground
constexpr float width = 30, tall = 46;   // of a person

Color atDusk(Color color, int row) {
	const float light = 0.62f - 0.025f * float(row);
	return {color.r * light, color.g * light, color.b * light, color.a};
}

// A row's place. Rows grow longer outwards, so that neighbouring stands meet in the corner.
struct Step {
	Vec3 from, to;
	Step(const Stand& stand, float row, float level) {
		const Vec3 along = (stand.to - stand.from).normalized() * (row * depth);
		const Vec3 away = stand.outwards * (row * depth) + Vec3{0, 0, -lowest - level * height};
		from = stand.from + away - along;
		to = stand.to + away + along;
	}
};

class People {
public:
	People(const Perspective& view, bool cheers) : view(view), cheers(cheers) {}

	void fill(const Step& step, int row) {
		const int places = int(engine::distance(step.from, step.to) / width);
		for (int i = 0; i < places; ++i) {
			const unsigned draw = (unsigned(row) * 7919u + unsigned(i) * 104729u) * 2654435761u >> 16;
			if (draw % 13 != 0)
				add(lerp(step.from, step.to, (float(i) + 0.5f) / float(places)), draw % looks, row, hop(draw));
		}
	}
	void draw(engine::Canvas& canvas) { canvas.triangles(engine::Sprites::get("spectators").get(), vertices, indices); }

private:
	// How far above the step he is, as a part of his height. A few are always on the move.
	float hop(unsigned draw) const {
		const float highest = cheers ? 0.3f : draw % 5 == 0 ? 0.1f : 0;
		return highest * float(std::abs(std::sin(time * (5 + draw % 3) + draw % 64)));
	}
	// Upright on the screen, as the players are.
	void add(const Vec3& place, unsigned look, int row, float hop) {
		constexpr Vec2 sight{720, 420};
		Vec2 foot = view(place);
		if (std::abs(foot.x) > sight.x || std::abs(foot.y) > sight.y) return;
		const float half = (view(place + Vec3{width, 0}).x - foot.x) / 2;
		const float up = 2 * half * tall / width;
		foot.y += hop * up;
		const float left = float(look) / looks, right = float(look + 1) / looks;
		const Color color = atDusk({}, row);
		const int first = int(vertices.size());
		vertices.push_back({{foot.x - half, foot.y}, color, {left, 1}});
		vertices.push_back({{foot.x + half, foot.y}, color, {right, 1}});
		vertices.push_back({{foot.x + half, foot.y + up}, color, {right, 0}});
		vertices.push_back({{foot.x - half, foot.y + up}, color, {left, 0}});
		indices.insert(indices.end(), {first, first + 1, first + 2, first, first + 2, first + 3});
	}

	const Perspective& view;
	const bool cheers;
	const double time = engine::Clock::gameTime();
	std::vector<engine::Vertex> vertices;
	std::vector<int> indices;
};

} // namespace

void drawStands(engine::Canvas& canvas, const Perspective& view, std::span<const Stand> stands, bool cheers) {
	Surfaces steps(view);
	People people(view, cheers);
	for (const Stand& stand : stands) {
		for (int row = rows - 1; row >= 0; --row) {
			const Step front(stand, float(row), float(row)), back(stand, float(row + 1), float(row));
			const Step below(stand, float(row), float(row - 1));
			steps.quad(below.from, below.to, front.to, front.from, atDusk(Color::hex(0x2B4F80), row));
			steps.quad(front.from, front.to, back.to, back.from, atDusk(Color::hex(0x16294A), row));
			people.fill({stand, float(row) + 0.5f, float(row)}, row);
		}
	}
	steps.draw(canvas);
	people.draw(canvas);
}

} // namespace zuqiu
