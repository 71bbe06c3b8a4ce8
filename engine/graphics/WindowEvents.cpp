#include "engine/graphics/WindowEvents.h"

#include "engine/audio/Audio.h"
#include "engine/core/Stage.h"
#include "engine/device/Device.h"
#include "engine/input/Keys.h"
#include "engine/input/Touch.h"
#include "engine/widgets/TextInput.h"

#include <SDL.h>

#include <algorithm>
#include <map>
#include <optional>
#include <ranges>
#include <utility>

namespace engine {

namespace {

constexpr int mouse = 0;

// SDL gives fingers large numbers; here each gets the smallest one that is free.
int fingerNumber(SDL_FingerID finger, bool goes) {
	static std::map<SDL_FingerID, int> down;
	int number = mouse + 1;
	while (std::ranges::find(std::views::values(down), number) != std::views::values(down).end()) ++number;
	number = down.emplace(finger, number).first->second;
	if (goes) down.erase(finger);
	return number;
}

std::optional<Key> keyOf(SDL_Keycode code) {
	switch (code) {
	case SDLK_ESCAPE:
	case SDLK_AC_BACK:
		return Key::Escape;
	case SDLK_RETURN:
	case SDLK_KP_ENTER:
		return Key::Return;
	case SDLK_SPACE:
		return Key::Space;
	case SDLK_j:
		return Key::J;
	case SDLK_k:
		return Key::K;
	case SDLK_1:
	case SDLK_KP_1:
		return Key::One;
	case SDLK_2:
	case SDLK_KP_2:
		return Key::Two;
	case SDLK_3:
	case SDLK_KP_3:
		return Key::Three;
	default:
		return {};
	}
}

// The same keys by position, for keyboards that type something else there: Cyrillic, Greek, or accents on the digits.
std::optional<Key> keyAt(SDL_Scancode place) {
	switch (place) {
	case SDL_SCANCODE_J:
		return Key::J;
	case SDL_SCANCODE_K:
		return Key::K;
	case SDL_SCANCODE_1:
		return Key::One;
	case SDL_SCANCODE_2:
		return Key::Two;
	case SDL_SCANCODE_3:
		return Key::Three;
	default:
		return {};
	}
}

// The tab key moves through the fields on show.
void leaveFor(const TextInput& input, int way) {
	auto fields = Stage::current().root().getAllBelow<TextInput>();
	std::erase_if(fields, [](const TextInput* field) { return !field->node().isShown(); });
	const auto place = std::ranges::find(fields, &input) - fields.begin();
	const auto count = std::ssize(fields);
	fields[std::size_t((place + way + count) % count)]->focus();
}

void paste(TextInput& input) {
	char* const copied = SDL_GetClipboardText();
	std::string text = copied;
	SDL_free(copied);
	while (text.ends_with('\n') || text.ends_with('\r')) text.pop_back(); // a whole line was copied
	if (!text.empty()) input.typed(text); // if a picture was copied, say, the selection stays
}

SDL_Keycode letterAt(SDL_Scancode place) {
	const bool isLetter = SDL_SCANCODE_A <= place && place <= SDL_SCANCODE_Z;
	return isLetter ? SDLK_a + (place - SDL_SCANCODE_A) : SDLK_UNKNOWN;
}

void edit(TextInput& input, const SDL_Keysym& key, bool repeats) {
	const bool isCommand = key.mod & (KMOD_CTRL | KMOD_GUI);
	// If the keyboard has other letters, commands go by the key's position.
	const bool isOtherLetter = key.sym > 0x7f && !(key.sym & SDLK_SCANCODE_MASK);
	switch (isCommand && isOtherLetter ? letterAt(key.scancode) : key.sym) {
	case SDLK_TAB:
		return leaveFor(input, key.mod & KMOD_SHIFT ? -1 : 1);
	case SDLK_BACKSPACE:
		return input.erase();
	case SDLK_DELETE:
		return input.eraseNext();
	case SDLK_LEFT:
		return input.moveTo(input.cursor() - (input.cursor() > 0));
	case SDLK_RIGHT:
		return input.moveTo(input.cursor() + 1);
	case SDLK_HOME:
		return input.moveTo(0);
	case SDLK_END:
		return input.moveTo(input.text().size());
	case SDLK_a:
		if (isCommand) input.selectAll();
		return;
	case SDLK_v:
		if (isCommand) paste(input);
		return;
	case SDLK_RETURN:
	case SDLK_KP_ENTER:
		if (!repeats) input.enter();
		return;
	default:
		return;
	}
}

void handleKey(const SDL_KeyboardEvent& event) {
	const bool down = event.type == SDL_KEYDOWN;
	std::optional<Key> key = keyOf(event.keysym.sym);
	if (!key) key = keyAt(event.keysym.scancode);
	// Keys that type text don't control the game.
	if (TextInput* input = TextInput::focused(); input && key != Key::Escape) {
		if (down && !input->isComposing()) edit(*input, event.keysym, event.repeat);
		return;
	}
	if (!key || event.repeat) return;
	if (down)
		Keys::current().down(*key);
	else
		Keys::current().up(*key);
}

// If the player switches to another window with the button held, SDL never learns of its release: it believes that the
// button is still down, and swallows the next press. The mouse's true state helps out.
class MouseButton {
public:
	void goesDown(Vec2 place) {
		state = State::Told;
		start = place;
		Touch::current().down(mouse, place);
	}
	void goesUp(Vec2 place) {
		if (state == State::Untold) Touch::current().down(mouse, place);
		state = State::Told;
		Touch::current().up(mouse, place);
	}
	void losesFocus() {
		if (state == State::Told && SDL_GetMouseState(nullptr, nullptr) & SDL_BUTTON_LMASK) state = State::Doubtful;
	}
	void look(Vec2 place) {
		if (state == State::Told) return;
		const bool isDown = SDL_GetGlobalMouseState(nullptr, nullptr) & SDL_BUTTON_LMASK;
		if (state == State::Untold && isDown) return goesDown(place);
		SDL_PumpEvents();
		if (state != State::Doubtful || isDown || SDL_HasEvent(SDL_MOUSEBUTTONUP)) return;
		state = State::Untold;
		// What was dragged goes back, and nothing is clicked.
		Touch::current().up(mouse, start + Vec2{0, Touch::longestSlip + 1});
	}

private:
	enum class State { Told, Doubtful, Untold } state = State::Told;
	Vec2 start;
} mouseButton;

std::optional<std::uint32_t> endOfRest; // in SDL's milliseconds

void handleWindow(const SDL_WindowEvent& event) {
	switch (event.event) {
	case SDL_WINDOWEVENT_MINIMIZED:
		return Device::pause();
	case SDL_WINDOWEVENT_RESTORED:
		return Device::resume();
	case SDL_WINDOWEVENT_FOCUS_LOST:
		mouseButton.losesFocus();
		return Device::setFocused(false);
	case SDL_WINDOWEVENT_FOCUS_GAINED:
		if (Device::isResting()) endOfRest = event.timestamp;
		return Device::setFocused(true);
	case SDL_WINDOWEVENT_CLOSE:
		Device::close();
		if (!Device::isQuitting()) SDL_RaiseWindow(SDL_GetWindowFromID(event.windowID)); // to show the question
		return;
	default:
		return;
	}
}

// While the game rests the mouse isn't meant for it, and neither is the click that brings the window back.
bool isMeantForOthers(const SDL_Event& event) {
	constexpr std::uint32_t longestClick = 200; // milliseconds from gaining focus to the press that caused it
	switch (event.type) {
	case SDL_MOUSEBUTTONDOWN:
	case SDL_FINGERDOWN:
		if (endOfRest && event.common.timestamp - *endOfRest < longestClick) return true;
		[[fallthrough]];
	case SDL_MOUSEMOTION:
	case SDL_MOUSEWHEEL:
		return Device::isResting();
	default:
		return false;
	}
}

} // namespace

bool handleWindowEvent(const SDL_Event& event, Vec2 windowSize, const std::function<Vec2(Vec2 part)>& toUnits) {
	const auto mousePlace = [&](int x, int y) { return toUnits({float(x) / windowSize.x, float(y) / windowSize.y}); };
	const auto fingerPlace = [&] { return toUnits({event.tfinger.x, event.tfinger.y}); };
	Touch& touch = Touch::current();
	if (isMeantForOthers(event)) return true;
	switch (event.type) {
	case SDL_QUIT:
	case SDL_APP_TERMINATING:
		Device::quit();
		return false;
	case SDL_APP_DIDENTERBACKGROUND:
		Device::pause();
		break;
	case SDL_APP_WILLENTERFOREGROUND:
		Device::resume();
		break;
	case SDL_AUDIODEVICEREMOVED:
		Audio::loseDevice();
		break;
	case SDL_WINDOWEVENT:
		handleWindow(event.window);
		break;
	case SDL_MOUSEBUTTONDOWN:
		if (event.button.button == SDL_BUTTON_LEFT) mouseButton.goesDown(mousePlace(event.button.x, event.button.y));
		break;
	case SDL_MOUSEBUTTONUP:
		if (event.button.button == SDL_BUTTON_LEFT) mouseButton.goesUp(mousePlace(event.button.x, event.button.y));
		break;
	case SDL_MOUSEMOTION:
		mouseButton.look(mousePlace(event.motion.x, event.motion.y));
		touch.move(mouse, mousePlace(event.motion.x, event.motion.y));
		break;
	case SDL_MOUSEWHEEL:
		touch.wheel(mousePlace(event.wheel.mouseX, event.wheel.mouseY), event.wheel.preciseY);
		break;
	case SDL_FINGERDOWN:
		touch.down(fingerNumber(event.tfinger.fingerId, false), fingerPlace());
		break;
	case SDL_FINGERMOTION:
		touch.move(fingerNumber(event.tfinger.fingerId, false), fingerPlace());
		break;
	case SDL_FINGERUP:
		touch.up(fingerNumber(event.tfinger.fingerId, true), fingerPlace());
		break;
	case SDL_KEYDOWN:
	case SDL_KEYUP:
		handleKey(event.key);
		break;
	case SDL_TEXTINPUT:
		if (TextInput* input = TextInput::focused()) input->typed(event.text.text);
		break;
	case SDL_TEXTEDITING:
		if (TextInput* input = TextInput::focused()) input->composed(event.edit.text);
		break;
	default:
		break;
	}
	return true;
}

void followTextInput(const std::function<Vec2(Vec2 units)>& toWindow) {
	static const TextInput* followed = nullptr; // only to notice a change
	const TextInput* const input = TextInput::focused();
	if (std::exchange(followed, input) == input && bool(input) == bool(SDL_IsTextInputActive())) return;
	if (!input) return SDL_StopTextInput();
	const Rect field = onScreen(input->node(), input->area());
	const Vec2 corner = toWindow({field.left, field.top()}), size = toWindow({field.right(), field.bottom}) - corner;
	const SDL_Rect place{int(corner.x), int(corner.y), int(size.x), int(size.y)};
	SDL_SetTextInputRect(&place);
	SDL_StartTextInput();
}

} // namespace engine
