#include "engine/core/Stage.h"
#include "engine/graphics/Screen.h"
#include "engine/skeleton/Figure.h"
#include "engine/skeleton/Skeleton.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/Sprite.h"

#include <algorithm>
#include <cstdio>
#include <cstdlib>

// Draws the animations of a skeleton as a contact sheet: one row each, from its beginning on the left to its end.
//
//	build/sheet FILE.png SKELETON [SKIN [ANIMATION …]]

using namespace engine;

namespace {

constexpr float nameWidth = 190;

void drawRow(
	SkeletonData& skeleton, const std::string& skin, const std::string& name, float y, Vec2 cell, int columns) {
	const float left = -(nameWidth + float(columns) * cell.x) / 2;
	Node& title = Node::create("title");
	title.setPosition({left + nameWidth / 2, y + cell.y / 2});
	auto& label = title.add<Label>();
	label.setFontSize(18);
	label.setText(name);
	for (int i = 0; i < columns; ++i) {
		Node& node = Node::create("figure");
		node.setPosition(
			{left + nameWidth + cell.x * (float(i) + 0.5f), y + cell.y * (0.12f + 0.76f * skeleton.pivot.y)});
		Figure& figure = node.add<Figure>();
		figure.setSkeleton(Figure::load(skeleton.name));
		figure.setSkin(skin);
		figure.set(0, name, false);
		// A single frame then takes it to its moment.
		figure.speed = figure.duration(name) * (float(i) / float(columns - 1) * 0.999f) / Stage::frameTime;
	}
}

} // namespace

int main(int count, char** words) {
	if (count < 3) {
		std::fprintf(stderr, "sheet FILE.png SKELETON [SKIN [ANIMATION …]]\n");
		return 1;
	}
	try {
		const SkeletonRef skeleton = SkeletonData::read(words[2]); // throws if something is wrong with the file
		Figure::load(words[2])->blend = 0;
		std::vector<std::string> names(words + std::min(count, 4), words + count);
		if (names.empty()) names = skeleton->animationNames();
		const Vec2 cell = skeleton->size == Vec2() ? Vec2{120, 120} : skeleton->size * 1.3f;
		const int columns = cell.x < 400 ? 10 : 4;
		const Vec2 whole{nameWidth + float(columns) * cell.x, cell.y * float(names.size())};

		Stage stage;
		const float scale = Screen::height / whole.y;
		const float sharpness = std::min(2.f, 2400 / std::max(whole.x, whole.y)); // pixels per unit
		Screen screen(stage, {.width = int(whole.x * sharpness), .height = int(whole.y * sharpness)});
		Node& ground = Node::create("ground");
		ground.add<Sprite>().setSprite("white");
		ground.get<Sprite>()->setSize({4000, 4000});
		ground.get<Sprite>()->color = Color::hex(0x3C7A4B);
		for (std::size_t i = 0; i < names.size(); ++i)
			drawRow(*skeleton, count > 3 ? words[3] : "", names[i], whole.y / 2 - cell.y * float(i + 1), cell, columns);
		stage.root().setScale(scale);
		stage.frame();
		screen.save(words[1]);
	} catch (const std::exception& error) {
		std::fprintf(stderr, "%s\n", error.what());
		return 1;
	}
	return 0;
}
