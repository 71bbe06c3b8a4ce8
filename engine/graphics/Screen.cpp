#include "engine/graphics/Screen.h"

#include "engine/audio/Audio.h"
#include "engine/core/Clock.h"
#include "engine/core/Log.h"
#include "engine/core/Stage.h"
#include "engine/device/Device.h"
#include "engine/graphics/DeviceCanvas.h"
#include "engine/graphics/Recording.h"
#include "engine/graphics/Scene.h"
#include "engine/graphics/Sprites.h"
#include "engine/graphics/Texture.h"
#include "engine/graphics/WindowEvents.h"
#include "engine/input/Touch.h"

#include <SDL.h>

#include <algorithm>
#include <chrono>
#include <cmath>
#include <stdexcept>
#include <string_view>
#include <thread>
#include <utility>

#if __has_include(<malloc.h>) // not everywhere
#include <malloc.h>
#endif

namespace engine {

namespace {

Screen* shown = nullptr;

constexpr std::uint32_t background = 0xFF2E1B0E; // #0E1B2E

struct CloseWindow {
	void operator()(SDL_Window* window) const { SDL_DestroyWindow(window); }
	void operator()(SDL_Renderer* renderer) const { SDL_DestroyRenderer(renderer); }
};

} // namespace

struct Screen::Parts {
	int width;
	int height; // in pixels
	std::unique_ptr<SDL_Window, CloseWindow> window;
	std::unique_ptr<SDL_Renderer, CloseWindow> renderer;
	std::shared_ptr<DeviceCanvas::Pages> pages; // null without a device that can draw the game
	Pixels painted;                             // the last picture that was painted in memory
	Recording drawn, next;                      // what the window shows, and what it shows next
	bool isCurrent = false;                     // whether the window still shows `drawn`

	float pixelsPerUnit() const { return std::min(float(height) / Screen::height, float(width) / Screen::narrowest); }

	// Leaves a margin for the desktop's panels and the window's border.
	static SDL_Point sizeOnDesktop(const Options& options) {
		SDL_Rect room;
		if (!options.fitsDesktop || SDL_GetDisplayUsableBounds(0, &room) != 0) return {options.width, options.height};
		const float scale =
			0.9f * std::min(float(room.w) / float(options.width), float(room.h) / float(options.height));
		return {int(float(options.width) * scale), int(float(options.height) * scale)};
	}

	void open(const Options& options) {
#ifdef M_MMAP_THRESHOLD
		mallopt(M_MMAP_THRESHOLD, 1 << 20); // large pictures return their memory to the system
#endif
		SDL_SetHint(SDL_HINT_VIDEO_ALLOW_SCREENSAVER, "1"); // matches turn it off themselves
		if (SDL_Init(SDL_INIT_VIDEO) != 0)
			throw std::runtime_error(std::string("There is no display to open a window on: ") + SDL_GetError());
		// Without a display the library may draw offscreen, which only makes sense if it was asked for.
		if (std::string_view(SDL_GetCurrentVideoDriver()) == "offscreen" && !SDL_GetHint(SDL_HINT_VIDEODRIVER))
			throw std::runtime_error("There is no display to open a window on.");
		SDL_SetHint(SDL_HINT_RENDER_SCALE_QUALITY, "linear");
		SDL_SetHint(SDL_HINT_MOUSE_TOUCH_EVENTS, "0");
		SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0");
		SDL_SetHint(SDL_HINT_QUIT_ON_LAST_WINDOW_CLOSE, "0"); // the game may ask first
		const SDL_Point size = sizeOnDesktop(options);
		window.reset(SDL_CreateWindow(options.title.c_str(), SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED, size.x,
			size.y, SDL_WINDOW_RESIZABLE | SDL_WINDOW_ALLOW_HIGHDPI));
		if (!window) throw std::runtime_error(std::string("The window can't be opened: ") + SDL_GetError());
		SDL_SetWindowMinimumSize(window.get(), 640, 360);
		if (!options.icon.empty()) setIcon(Sprites::get(options.icon)->render(2));
		renderer.reset(SDL_CreateRenderer(window.get(), -1, SDL_RENDERER_ACCELERATED));
		if (renderer && DeviceCanvas::supports(renderer.get()) &&
			(options.anyDevice || !DeviceCanvas::isEmulated(renderer.get())))
			pages = DeviceCanvas::pagesOn(renderer.get());
		else
			paintInMemory();
		measure();
	}

	void paintInMemory() {
		renderer.reset();
		// Otherwise the pixels would still go through the device that can't draw the game.
		if (std::string_view(SDL_GetCurrentVideoDriver()) == "x11") SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0");
		if (!SDL_GetWindowSurface(window.get()))
			throw std::runtime_error(std::string("Nothing can be drawn in the window: ") + SDL_GetError());
		logInfo("There is no graphics device that can draw the game: it is painted in memory.");
	}

	void setIcon(Pixels picture) {
		SDL_Surface* surface = SDL_CreateRGBSurfaceWithFormatFrom(
			picture.data.data(), picture.width, picture.height, 32, picture.width * 4, SDL_PIXELFORMAT_RGBA32);
		SDL_SetWindowIcon(window.get(), surface);
		SDL_FreeSurface(surface);
	}

	void measure() {
		int newWidth = 0, newHeight = 0;
		if (renderer) {
			SDL_GetRendererOutputSize(renderer.get(), &newWidth, &newHeight);
		} else if (const SDL_Surface* surface = SDL_GetWindowSurface(window.get())) {
			newWidth = surface->w;
			newHeight = surface->h;
		}
		if (newWidth < 1 || newHeight < 1) return; // minimised
		setSize(newWidth, newHeight);
	}

	// While a window is pulled larger, no picture comes back to the size that it had before.
	void setSize(int newWidth, int newHeight) {
		width = newWidth;
		height = newHeight;
		Texture::lastOfOtherSize = Texture::pictureNumber;
	}

	void drawByDevice(const Recording& picture) {
		SDL_SetRenderDrawColor(renderer.get(), background & 255, background >> 8 & 255, background >> 16 & 255, 255);
		SDL_RenderClear(renderer.get());
		DeviceCanvas canvas(renderer.get(), *pages, width, height, pixelsPerUnit());
		picture.draw(canvas);
		canvas.finish();
	}

	// The pixels that an area touches.
	SDL_Rect pixelsOf(const Rect& area) const {
		const float scale = pixelsPerUnit(), middleX = float(width) / 2, middleY = float(height) / 2;
		const auto hold = [](float value, int most) { return int(std::clamp(value, 0.f, float(most))); };
		const int left = hold(std::floor(middleX + area.left * scale), width);
		const int top = hold(std::floor(middleY - area.top() * scale), height);
		return {left, top, hold(std::ceil(middleX + area.right() * scale), width) - left,
			hold(std::ceil(middleY - area.bottom * scale), height) - top};
	}

	const Pixels& paint(const Recording& picture) {
		painted = Pixels(width, height, background);
		MemoryCanvas canvas(painted, pixelsPerUnit());
		picture.draw(canvas);
		return painted;
	}

	void repaint(const Recording& picture, const SDL_Rect& place) {
		for (int y = place.y; y < place.y + place.h; ++y) std::fill_n(painted.row(y) + place.x, place.w, background);
		const float unit = 1 / pixelsPerUnit();
		const Rect area{(float(place.x) - float(width) / 2) * unit,
			(float(height) / 2 - float(place.y + place.h)) * unit, float(place.w) * unit, float(place.h) * unit};
		MemoryCanvas canvas(painted, pixelsPerUnit());
		canvas.pushClip(area);
		picture.draw(canvas, area);
	}

	// What the device has drawn; empty if it can't tell.
	Pixels readBack() const {
		Pixels picture(width, height);
		const bool read =
			SDL_RenderReadPixels(renderer.get(), nullptr, SDL_PIXELFORMAT_RGBA32, picture.data.data(), width * 4) == 0;
		return read ? picture : Pixels();
	}

	// Paints what has changed, or everything if the window shows something else.
	void showPainted(const Recording& picture, const std::vector<Rect>& changes) {
		std::vector<SDL_Rect> places;
		if (isCurrent) {
			for (const Rect& area : changes)
				if (const SDL_Rect place = pixelsOf(area); place.w > 0 && place.h > 0) places.push_back(place);
			for (const SDL_Rect& place : places) repaint(picture, place);
		} else {
			paint(picture);
			places = {{0, 0, width, height}};
		}
		SDL_Surface* surface = SDL_GetWindowSurface(window.get());
		if (!surface || surface->w != width || surface->h != height) return; // the window is being resized
		for (const auto& [x, y, w, h] : places)
			SDL_ConvertPixels(w, h, SDL_PIXELFORMAT_RGBA32, painted.row(y) + x, width * 4, surface->format->format,
				static_cast<std::uint8_t*>(surface->pixels) + y * surface->pitch + x * surface->format->BytesPerPixel,
				surface->pitch);
		SDL_UpdateWindowSurfaceRects(window.get(), places.data(), int(places.size()));
	}
};

Screen::Screen(Stage&, const Options& options)
	: parts(new Parts{std::max(1, options.width), std::max(1, options.height)}) {
	if (shown) throw std::logic_error("There is a screen already.");
	if (options.window) parts->open(options);
	shown = this;
}

Screen::~Screen() {
	shown = nullptr;
	const bool hadWindow = bool(parts->window);
	parts.reset();
	if (hadWindow) SDL_QuitSubSystem(SDL_INIT_VIDEO);
}

Screen& Screen::current() {
	if (!shown) throw std::logic_error("There is no screen yet.");
	return *shown;
}

bool Screen::exists() {
	return shown;
}

float Screen::width() const {
	return std::min(float(parts->width) * unitsPerPixel(), widest);
}

float Screen::unitsPerPixel() const {
	return 1 / parts->pixelsPerUnit();
}

Rect Screen::visible() const {
	return Rect::around({}, {width(), height});
}

Vec2 Screen::toUnits(Vec2 pixel) const {
	return Vec2{pixel.x - float(parts->width) / 2, float(parts->height) / 2 - pixel.y} * unitsPerPixel();
}

bool Screen::isWide() const {
	return parts->width * 2 >= parts->height * 3;
}

bool Screen::isPainted() const {
	return parts->window && !parts->pages;
}

void Screen::resize(int width, int height) {
	if (parts->window) {
		SDL_SetWindowSize(parts->window.get(), width, height);
		parts->measure();
	} else {
		parts->setSize(std::max(1, width), std::max(1, height));
	}
}

void Screen::run() {
	using namespace std::chrono;
	constexpr auto frameTime = duration_cast<steady_clock::duration>(duration<double>(1.0 / Stage::framesPerSecond));
	constexpr int mostFrames = 3;
	constexpr double longestTurn = 60; // seconds
	double last = Clock::realTime();
	for (auto next = steady_clock::now(); pollEvents();) {
		// Nothing reports that the computer slept with the window open, but it is a pause like any other.
		const double now = Clock::realTime();
		if (now - std::exchange(last, now) > longestTurn && !Device::isPaused()) {
			Device::pause();
			Device::resume();
		}
		if (Device::isPaused() || Device::isResting()) {
			if (!Device::isPaused()) draw(); // its window may still be visible
			std::this_thread::sleep_for(100ms);
			next = steady_clock::now();
			continue;
		}
		Audio::seekDevice();
		Touch& touch = Touch::current();
		const int screens = touch.screens();
		for (int frames = 0; frames < mostFrames && next <= steady_clock::now(); ++frames) {
			Stage::current().frame();
			next += frameTime;
		}
		draw();
		if (touch.screens() != screens) { // on a slow machine, presses made meanwhile were for the old screen
			if (!pollEvents()) return;
			touch.forgetPresses();
		}
		next = std::max(next, steady_clock::now() - frameTime); // missed frames aren't made up for
		std::this_thread::sleep_until(next);
	}
}

void Screen::draw() {
	if (!parts->window) return;
	parts->next.clear();
	drawScene(parts->next, visible());
	const std::vector<Rect> changes = parts->next.changesSince(parts->drawn);
	if (parts->isCurrent && changes.empty()) return;
	if (++Texture::pictureNumber % 300 == 0) Sprites::forgetUnused();
	if (parts->pages) {
		parts->drawByDevice(parts->next);
		SDL_RenderPresent(parts->renderer.get());
	} else {
		parts->showPainted(parts->next, changes);
	}
	std::swap(parts->drawn, parts->next);
	parts->isCurrent = true;
}

Pixels Screen::picture() const {
	++Texture::pictureNumber;
	Recording picture;
	drawScene(picture, visible());
	if (parts->pages) {
		parts->drawByDevice(picture);
		if (Pixels drawn = parts->readBack(); !drawn.empty()) return drawn;
	}
	parts->isCurrent = false; // this overwrites what was painted for the window
	return parts->paint(picture);
}

void Screen::save(const std::string& file) {
	picture().save(file);
}

bool Screen::pollEvents() {
	if (!parts->window) return !Device::isQuitting();
	int width = 1, height = 1;
	SDL_GetWindowSize(parts->window.get(), &width, &height);
	const auto toUnits = [&](Vec2 part) {
		return this->toUnits({part.x * float(parts->width), part.y * float(parts->height)});
	};
	for (SDL_Event event; SDL_PollEvent(&event);) {
		if (event.type == SDL_WINDOWEVENT) parts->isCurrent = false;
		if (event.type == SDL_WINDOWEVENT && event.window.event == SDL_WINDOWEVENT_SIZE_CHANGED) parts->measure();
		// The device has lost its textures.
		if (event.type == SDL_RENDER_DEVICE_RESET || event.type == SDL_RENDER_TARGETS_RESET) {
			parts->isCurrent = false;
			if (parts->pages) parts->pages = DeviceCanvas::pagesOn(parts->renderer.get());
		}
		if (!handleWindowEvent(event, {float(width), float(height)}, toUnits)) return false;
	}
	followTextInput([&](Vec2 units) {
		const Vec2 pixel = Vec2{units.x, -units.y} * parts->pixelsPerUnit();
		return Vec2{(0.5f + pixel.x / float(parts->width)) * float(width),
			(0.5f + pixel.y / float(parts->height)) * float(height)};
	});
	return !Device::isQuitting();
}

} // namespace engine
