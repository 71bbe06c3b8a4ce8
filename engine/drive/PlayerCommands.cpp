#include "engine/core/Numbers.h"
#include "engine/core/Stage.h"
#include "engine/core/Text.h"
#include "engine/drive/Driver.h"
#include "engine/drive/Finder.h"
#include "engine/graphics/Screen.h"
#include "engine/http/HttpClient.h"
#include "engine/input/Keys.h"
#include "engine/input/Touch.h"
#include "engine/skeleton/Figure.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/Scroll.h"
#include "engine/widgets/Sprite.h"
#include "engine/widgets/TextInput.h"

#include <array>

// What a player does and sees.

namespace engine {

namespace {

// Where to touch a widget. Waits as a player would while the game awaits an answer and shows it, and until a press there
// isn't too early.
Vec2 touchPlace(Driver& driver, const std::string& name) {
	constexpr int longestShowing = 40; // frames
	for (int frames = 0;; ++frames) {
		if (HttpClient::instance().underWay() > 0) frames = 0;
		try {
			return findTouchPlace(name);
		} catch (const DriveError&) {
			if (frames == longestShowing) throw;
		}
		driver.step();
	}
}

const DriveCommand tap("tap", [](Driver& driver, Words& words) {
	const Vec2 place = touchPlace(driver, words.next("the name of a widget"));
	driver.tap(place);
	if (words.empty()) return "ok";
	if (words.next("twice") != "twice") throw DriveError("it can only be tapped twice");
	driver.step(words.empty() ? 4 : int(words.nextNumber("a number of frames")));
	driver.tap(place);
	return "ok";
});

const DriveCommand hold("hold", [](Driver& driver, Words& words) {
	const Vec2 place = touchPlace(driver, words.next("the name of a widget"));
	driver.tap(place, int(words.nextNumber("a number of frames")));
	return "ok";
});

const DriveCommand drag("drag", [](Driver& driver, Words& words) {
	const Vec2 start = touchPlace(driver, words.next("the name of a widget"));
	const std::string word = words.next("DX DY or to NAME");
	Vec2 end;
	if (word == "to") {
		Node& target = findOne(words.next("the name of a widget"));
		const Widget* widget = target.get<Widget>();
		end = Vec2(target.toWorld(widget ? widget->bounds().centre() : Vec2()));
	} else {
		end = start + Vec2(float(Words(word).nextNumber("DX")), float(words.nextNumber("DY")));
	}
	driver.drag(start, end);
	return "ok";
});

const DriveCommand key("key", [](Driver& driver, Words& words) {
	static const std::array<const char*, std::size_t(Key::Count)> names{
		"escape", "return", "space", "j", "k", "1", "2", "3"};
	const std::string name = words.next("the name of a key");
	for (std::size_t i = 0; i < names.size(); ++i) {
		if (names[i] != name) continue;
		Keys::current().down(Key(i));
		driver.step();
		Keys::current().up(Key(i));
		driver.step();
		return "ok";
	}
	throw DriveError("there is no key " + name + "; there are escape, return, space, j, k, 1, 2, 3");
});

const DriveCommand type("type", [](Driver& driver, Words& words) {
	const std::string name = words.next("the name of a text input");
	Node& node = findOne(name);
	TextInput* input = node.getBelow<TextInput>();
	if (!input) input = node.getAbove<TextInput>();
	if (!input) throw DriveError(name + " is no text input");
	driver.tap(touchPlace(driver, pathOf(input->node())));
	input->selectAll();
	input->erase();
	input->typed(words.nextIsQuoted() ? words.next("a text") : words.rest());
	driver.step();
	return "ok";
});

const DriveCommand text("text", [](Driver&, Words& words) {
	const std::string name = words.next("the name of a label");
	Node& node = findOne(name);
	if (const TextInput* input = node.get<TextInput>()) return input->text();
	for (const Label* label : node.getAllBelow<Label>())
		if (label->node().isShown()) return label->text();
	throw DriveError(name + " holds no text");
});

struct Kind {
	const char* name;
	bool (*fits)(const Node& node);
};
template <class T>
constexpr Kind kind(const char* name) {
	return {name, [](const Node& node) { return node.get<T>() != nullptr; }};
}
constexpr std::array kinds{kind<Button>("button"), kind<TextInput>("input"), kind<ScrollView>("scroll"),
	kind<Label>("label"), kind<Sprite>("sprite"), kind<Figure>("figure"), kind<Panel>("panel"), kind<TouchArea>("area"),
	kind<Widget>("widget")};

const char* kindOf(const Node& node) {
	for (const Kind& each : kinds)
		if (each.fits(node)) return each.name;
	return "node";
}

void describe(const Node& node, std::string& lines) {
	if (!node.isShown()) return;
	if (const Widget* widget = node.get<Widget>()) {
		const Vec2 place = node.toWorld(widget->bounds().centre());
		std::string shows;
		if (const Label* label = node.get<Label>())
			shows = " \"" + replace(label->text(), "\n", "\\n") + "\"";
		else if (const Sprite* sprite = node.get<Sprite>())
			shows = " " + sprite->sprite();
		else if (const Figure* figure = node.get<Figure>())
			shows = " " + figure->playing();
		lines += (lines.empty() ? "" : "\n") + pathOf(node) + " " + kindOf(node) + shows;
		for (const float number : {place.x, place.y, widget->width(), widget->height()})
			lines += " " + toText(roundNearest<std::int64_t>(number));
	}
	for (const Node* child : node.children()) describe(*child, lines);
}

const DriveCommand tree("tree", [](Driver&, Words& words) {
	std::string lines;
	describe(words.empty() ? Stage::current().root() : findOne(words.next("a name")), lines);
	return lines.empty() ? "ok" : lines;
});

const DriveCommand shot("shot", [](Driver&, Words& words) {
	Screen::current().save(words.next("the name of a file"));
	return "ok";
});

} // namespace

} // namespace engine
