#include "engine/widgets/Sprite.h"

#include "engine/graphics/Sprites.h"
#include "engine/graphics/Texture.h"
#include "engine/graphics/TextureKinds.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <numbers>

namespace engine {

namespace {

// One direction of a picture that is stretched between its borders: places on the widget and in the texture.
struct Cuts {
	std::array<float, 4> place;
	std::array<float, 4> part;

	// `low` and `high` are the borders at the lower and the upper end; if they don't fit, they shrink.
	Cuts(float start, float length, float natural, float low, float high) {
		const float room = low + high > length && low + high > 0 ? length / (low + high) : 1;
		place = {start, start + low * room, start + length - high * room, start + length};
		part = {0, low / natural, 1 - high / natural, 1};
	}
	// Leaves out what lies beyond `end`.
	void cutAt(float end) {
		for (int i = 1; i < 4; ++i) {
			if (place[i] <= end) continue;
			const float length = place[i] - place[i - 1];
			const float kept = length > 0 ? std::clamp((end - place[i - 1]) / length, 0.f, 1.f) : 0;
			part[i] = part[i - 1] + (part[i] - part[i - 1]) * kept;
			place[i] = place[i - 1] + length * kept;
		}
	}
};

// The part of a rectangle that a clock's hand has passed since the top: a fan around the middle, from 0 to 1.
std::vector<Vec2> passed(float amount) {
	const float end = amount * 2 * std::numbers::pi_v<float>;
	std::vector<Vec2> fan{{0.5f, 0.5f}};
	const auto onEdge = [](float angle) {
		const float x = std::sin(angle), y = std::cos(angle);
		const float reach = 0.5f / std::max(std::abs(x), std::abs(y));
		return Vec2{0.5f + x * reach, 0.5f + y * reach};
	};
	fan.push_back(onEdge(0));
	for (int corner = 0; corner < 4; ++corner) {
		const float angle = (float(corner) + 0.5f) * std::numbers::pi_v<float> / 2;
		if (angle < end) fan.push_back(onEdge(angle));
	}
	fan.push_back(onEdge(end));
	return fan;
}

} // namespace

void Sprite::setSprite(const std::string& name) {
	if (name == picture && !own) return;
	picture = name;
	own = nullptr;
	texture = nullptr;
	if (size() == Vec2{} && !name.empty()) useNaturalSize();
}

bool Sprite::exists(const std::string& name) {
	return Sprites::exists(name);
}

void Sprite::setPixels(const std::string& bytes) {
	picture.clear();
	own = Sprites::decode(bytes);
	texture = nullptr;
	if (size() == Vec2{}) useNaturalSize();
}

void Sprite::setPixels(Pixels pixels) {
	picture.clear();
	own = pixelTexture(std::move(pixels));
	texture = nullptr;
	if (size() == Vec2{}) useNaturalSize();
}

void Sprite::useNaturalSize() {
	if (own)
		setSize(own->size());
	else if (!picture.empty())
		setSize(Sprites::size(picture));
}

void Sprite::draw(Canvas& canvas, Color faded) {
	if (picture.empty() && !own) return;
	if (!texture || textureIsGray != gray) {
		texture = own ? own : Sprites::get(picture);
		if (gray) texture = Sprites::gray(texture);
		textureIsGray = gray;
	}
	const float amount = std::clamp(fillAmount, 0.f, 1.f);
	if (fill != Fill::Whole && !(amount > 0)) return;
	if (fill == Fill::Radial && amount < 1)
		drawRadial(canvas, faded, amount);
	else
		drawSliced(canvas, faded, amount);
}

void Sprite::drawSliced(Canvas& canvas, Color faded, float amount) const {
	const Rect place = bounds();
	const Borders& borders = texture->borders();
	Cuts across(place.left, place.width, texture->size().x, borders.left, borders.right);
	Cuts up(place.bottom, place.height, texture->size().y, borders.bottom, borders.top);
	if (fill == Fill::Horizontal) across.cutAt(place.left + place.width * amount);
	if (fill == Fill::Vertical) up.cutAt(place.bottom + place.height * amount);
	if (flipped)
		for (float& x : across.place) x = 2 * place.left + place.width - x;

	const Transform& world = node().world();
	std::array<Vertex, 16> vertices;
	for (int y = 0; y < 4; ++y)
		for (int x = 0; x < 4; ++x)
			vertices[y * 4 + x] = {world * Vec3(across.place[x], up.place[y]), faded, {across.part[x], 1 - up.part[y]}};
	std::array<int, 54> indices;
	std::size_t count = 0;
	for (int y = 0; y < 3; ++y)
		for (int x = 0; x < 3; ++x) {
			if (across.place[x] == across.place[x + 1] || up.place[y] == up.place[y + 1]) continue;
			const int corner = y * 4 + x;
			for (const int step : {0, 1, 5, 0, 5, 4}) indices[count++] = corner + step;
		}
	canvas.triangles(texture.get(), vertices, std::span(indices).first(count));
}

void Sprite::drawRadial(Canvas& canvas, Color faded, float amount) const {
	const Rect place = bounds();
	const Transform& world = node().world();
	std::vector<Vertex> vertices;
	for (const Vec2 part : passed(amount)) {
		const float x = flipped ? 1 - part.x : part.x;
		vertices.push_back({world * Vec3(place.left + x * place.width, place.bottom + part.y * place.height), faded,
			{part.x, 1 - part.y}});
	}
	std::vector<int> indices;
	for (int i = 2; i < int(vertices.size()); ++i) indices.insert(indices.end(), {0, i - 1, i});
	canvas.triangles(texture.get(), vertices, indices);
}

void Polygon::draw(Canvas& canvas, Color faded) {
	const Transform& world = node().world();
	std::vector<Vertex> vertices;
	for (const Corner& corner : corners) vertices.push_back({world * Vec3(corner.place), corner.color * faded, {}});
	std::vector<int> indices;
	for (int i = 2; i < int(vertices.size()); ++i) indices.insert(indices.end(), {0, i - 1, i});
	canvas.triangles(nullptr, vertices, indices);
}

} // namespace engine
