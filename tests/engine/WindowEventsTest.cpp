#include "engine/graphics/WindowEvents.h"

#include "engine/core/Stage.h"
#include "engine/device/Device.h"
#include "engine/input/Keys.h"
#include "engine/input/Touch.h"
#include "engine/widgets/TextInput.h"

#include <SDL.h>
#include <gtest/gtest.h>

using namespace engine;

namespace {

// Newer compilers leave the rest of SDL_Event{type} as it was.
SDL_Event eventOf(std::uint32_t type) {
	SDL_Event event{};
	event.type = type;
	return event;
}

struct WindowEvents : testing::Test {
	Stage stage;
	int clicks = 0;

	WindowEvents() {
		auto& button = Node::create("button").add<TouchArea>();
		button.areaSize = {100, 100};
		button.click.add({&button, "count", [this](Node&) { ++clicks; }});
		stage.frame();
	}
	~WindowEvents() override {
		Device::setFocused(true);
		Device::setFocusNeeded(false);
	}

	static void tell(const SDL_Event& event) {
		handleWindowEvent(event, {100, 100}, [](Vec2) { return Vec2{}; });
	}
	static void window(SDL_WindowEventID kind, std::uint32_t time = 0) {
		SDL_Event event = eventOf(SDL_WINDOWEVENT);
		event.window.event = std::uint8_t(kind);
		event.window.timestamp = time;
		tell(event);
	}
	int clicksAt(std::uint32_t time) {
		clicks = 0;
		for (const SDL_EventType type : {SDL_MOUSEBUTTONDOWN, SDL_MOUSEBUTTONUP}) {
			SDL_Event event = eventOf(type);
			event.button.timestamp = time;
			event.button.button = SDL_BUTTON_LEFT;
			tell(event);
			stage.frame();
		}
		return clicks;
	}
};

TEST_F(WindowEvents, TheClickThatEndsARestPressesNothing) {
	for (const bool needsFocus : {false, true}) {
		Device::setFocusNeeded(needsFocus);
		window(SDL_WINDOWEVENT_FOCUS_LOST);
		EXPECT_EQ(Device::isResting(), needsFocus);
		EXPECT_EQ(clicksAt(1000), needsFocus ? 0 : 1);
		window(SDL_WINDOWEVENT_FOCUS_GAINED, 1010);
		EXPECT_FALSE(Device::isResting());
		EXPECT_EQ(clicksAt(1020), needsFocus ? 0 : 1);
		EXPECT_EQ(clicksAt(2000), 1);
	}
}

TEST_F(WindowEvents, AKeyThatWritesAnotherSignIsKnownByItsPlace) {
	const struct {
		SDL_Keycode sign;
		SDL_Scancode place;
		std::optional<Key> key;
	} cases[] = {
		{SDLK_j, SDL_SCANCODE_C, Key::J},           // on a Dvorak keyboard
		{0x43e, SDL_SCANCODE_J, Key::J},            // a Cyrillic one
		{0x3ba, SDL_SCANCODE_K, Key::K},            // a Greek one
		{SDLK_AMPERSAND, SDL_SCANCODE_1, Key::One}, // a French one
		{SDLK_l, SDL_SCANCODE_L, std::nullopt},
	};
	for (const auto& [sign, place, key] : cases) {
		SDL_Event event = eventOf(SDL_KEYDOWN);
		event.key.keysym.sym = sign;
		event.key.keysym.scancode = place;
		tell(event);
		stage.frame();
		for (const Key one : {Key::J, Key::K, Key::One}) EXPECT_EQ(Keys::current().isDown(one), one == key) << sign;
		event.type = SDL_KEYUP;
		tell(event);
		stage.frame();
	}
}

TEST_F(WindowEvents, EnterSubmitsAFieldOnceAndNothingThatIsCovered) {
	int submits = 0;
	auto& input = Node::create("input").add<TextInput>();
	input.areaSize = {100, 100};
	input.submit.add({&input, "count", [&](Node&) { ++submits; }});
	input.focus();
	const auto enter = [](bool repeats) {
		SDL_Event event = eventOf(SDL_KEYDOWN);
		event.key.keysym.sym = SDLK_RETURN;
		event.key.repeat = repeats;
		tell(event);
	};
	for (const bool repeats : {false, true, true}) enter(repeats);
	EXPECT_EQ(submits, 1);
	Node& question = Node::create("question");
	question.add<TouchArea>().areaSize = {200, 200};
	enter(false);
	EXPECT_EQ(submits, 1);
	question.setActive(false);
	enter(false);
	EXPECT_EQ(submits, 2);
}

TEST_F(WindowEvents, TheCrossClosesUnlessSomebodyAsksFirst) {
	struct Player : Object {
		bool isAsked = false;
		void ask(bool& asks) { asks = !std::exchange(isAsked, true); }
	} player;
	Device::onClose.add({&player, &Player::ask});
	window(SDL_WINDOWEVENT_CLOSE);
	EXPECT_TRUE(player.isAsked);
	EXPECT_FALSE(Device::isQuitting());
	window(SDL_WINDOWEVENT_CLOSE);
	EXPECT_TRUE(Device::isQuitting());
	Device::onClose.clear();
}

} // namespace
