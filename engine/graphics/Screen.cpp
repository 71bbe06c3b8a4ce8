#include "engine/graphics/Screen.h"

#include "engine/core/Log.h"
#include "engine/core/Stage.h"
#include "engine/device/Device.h"
#include "engine/graphics/DeviceCanvas.h"
#include "engine/graphics/Recording.h"
#include "engine/graphics/Scene.h"
#include "engine/graphics/Sprites.h"
#include "engine/graphics/Texture.h"
#include "engine/graphics/WindowEvents.h"

#include <SDL.h>

#include <algorithm>
#include <chrono>
#include <stdexcept>
#include <thread>

namespace engine {

namespace {

Screen* shown = nullptr;

constexpr std::uint32_t background = 0xFF2E1B0E; // #0E1B2E

struct CloseWindow {
	void operator()(SDL_Window* window) const { SDL_DestroyWindow(window); }
	void operator()(SDL_Renderer* renderer) const { SDL_DestroyRenderer(renderer); }
	void operator()(SDL_Texture* texture) const { SDL_DestroyTexture(texture); }
};

} // namespace

struct Screen::Parts {
	int width;
	int height; // in pixels
	std::unique_ptr<SDL_Window, CloseWindow> window;
	std::unique_ptr<SDL_Renderer, CloseWindow> renderer;
	std::shared_ptr<DeviceCanvas::Pages> pages;             // none where the device can't draw for us
	Pixels painted;                                         // the last picture that was made without it
	std::unique_ptr<SDL_Texture, CloseWindow> shownPicture; // the same in the window
	Recording drawn, next;                                  // what the window shows, and what it shall show
	bool isCurrent = false;                                 // the window still shows it

	float pixelsPerUnit() const { return float(height) / Screen::height; }

	void open(const Options& options) {
		if (SDL_Init(SDL_INIT_VIDEO) != 0)
			throw std::runtime_error(std::string("There is no display to open a window on: ") + SDL_GetError());
		SDL_SetHint(SDL_HINT_RENDER_SCALE_QUALITY, "linear");
		SDL_SetHint(SDL_HINT_MOUSE_TOUCH_EVENTS, "0");
		SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0");
		window.reset(SDL_CreateWindow(options.title.c_str(), SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED,
			options.width, options.height, SDL_WINDOW_RESIZABLE | SDL_WINDOW_ALLOW_HIGHDPI));
		if (!window) throw std::runtime_error(std::string("The window can't be opened: ") + SDL_GetError());
		SDL_SetWindowMinimumSize(window.get(), 640, 360);
		if (!options.icon.empty()) setIcon(Sprites::get(options.icon)->render(2));
		renderer.reset(SDL_CreateRenderer(window.get(), -1, SDL_RENDERER_ACCELERATED));
		if (renderer && DeviceCanvas::isEmulated(renderer.get()) && !options.anyDevice) renderer.reset();
		if (renderer && DeviceCanvas::supports(renderer.get())) pages = DeviceCanvas::pagesOn(renderer.get());
		if (!renderer) renderer.reset(SDL_CreateRenderer(window.get(), -1, SDL_RENDERER_SOFTWARE));
		if (!renderer) throw std::runtime_error(std::string("Nothing can be drawn in the window: ") + SDL_GetError());
		if (!pages) logInfo("There is no graphics device that can draw the game: it is painted in memory.");
		measure();
	}

	void setIcon(Pixels picture) {
		SDL_Surface* surface = SDL_CreateRGBSurfaceWithFormatFrom(
			picture.data.data(), picture.width, picture.height, 32, picture.width * 4, SDL_PIXELFORMAT_RGBA32);
		SDL_SetWindowIcon(window.get(), surface);
		SDL_FreeSurface(surface);
	}

	void measure() {
		int newWidth = 0, newHeight = 0;
		SDL_GetRendererOutputSize(renderer.get(), &newWidth, &newHeight);
		if (newWidth < 1 || newHeight < 1) return; // minimised
		width = newWidth;
		height = newHeight;
	}

	void drawByDevice(const Recording& picture) {
		SDL_SetRenderDrawColor(renderer.get(), background & 255, background >> 8 & 255, background >> 16 & 255, 255);
		SDL_RenderClear(renderer.get());
		DeviceCanvas canvas(renderer.get(), *pages, width, height, pixelsPerUnit());
		picture.draw(canvas);
		canvas.finish();
	}

	const Pixels& paint(const Recording& picture) {
		if (painted.width != width || painted.height != height) {
			painted = Pixels(width, height);
			shownPicture.reset();
		}
		std::ranges::fill(painted.data, background);
		MemoryCanvas canvas(painted, pixelsPerUnit());
		picture.draw(canvas);
		return painted;
	}

	// What the device has drawn; empty where it doesn't tell.
	Pixels readBack() const {
		Pixels picture(width, height);
		const bool read =
			SDL_RenderReadPixels(renderer.get(), nullptr, SDL_PIXELFORMAT_RGBA32, picture.data.data(), width * 4) == 0;
		return read ? picture : Pixels();
	}

	void showPainted(const Pixels& picture) {
		if (!shownPicture)
			shownPicture.reset(SDL_CreateTexture(
				renderer.get(), SDL_PIXELFORMAT_RGBA32, SDL_TEXTUREACCESS_STREAMING, picture.width, picture.height));
		if (!shownPicture) return;
		SDL_UpdateTexture(shownPicture.get(), nullptr, picture.data.data(), picture.width * 4);
		SDL_RenderCopy(renderer.get(), shownPicture.get(), nullptr, nullptr);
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
	return float(parts->width) * unitsPerPixel();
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
	return parts->width * 2 > parts->height * 3;
}

void Screen::resize(int width, int height) {
	if (parts->window) {
		SDL_SetWindowSize(parts->window.get(), width, height);
		parts->measure();
	} else {
		parts->width = std::max(1, width);
		parts->height = std::max(1, height);
	}
}

void Screen::run() {
	using namespace std::chrono;
	constexpr auto frameTime = duration_cast<steady_clock::duration>(duration<double>(1.0 / Stage::framesPerSecond));
	constexpr int mostFrames = 3;
	for (auto next = steady_clock::now(); pollEvents();) {
		if (Device::isPaused()) {
			std::this_thread::sleep_for(100ms);
			next = steady_clock::now();
			continue;
		}
		for (int frames = 0; frames < mostFrames && next <= steady_clock::now(); ++frames) {
			Stage::current().frame();
			next += frameTime;
		}
		draw();
		next = std::max(next, steady_clock::now() - frameTime); // what was missed is not made up for
		std::this_thread::sleep_until(next);
	}
}

void Screen::draw() {
	if (!parts->window) return;
	parts->next.clear();
	drawScene(parts->next, visible());
	if (parts->isCurrent && parts->next == parts->drawn) return;
	if (++Texture::pictureNumber % 300 == 0) Sprites::forgetUnused();
	if (parts->pages)
		parts->drawByDevice(parts->next);
	else
		parts->showPainted(parts->paint(parts->next));
	SDL_RenderPresent(parts->renderer.get());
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
		// The device has lost what it was given.
		if (event.type == SDL_RENDER_DEVICE_RESET || event.type == SDL_RENDER_TARGETS_RESET) {
			parts->isCurrent = false;
			parts->shownPicture.reset();
			if (parts->pages) parts->pages = DeviceCanvas::pagesOn(parts->renderer.get());
		}
		if (!handleWindowEvent(event, {float(width), float(height)}, toUnits)) return false;
	}
	followTextInput();
	return !Device::isQuitting();
}

} // namespace engine
