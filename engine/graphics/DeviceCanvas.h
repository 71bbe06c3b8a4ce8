#pragma once

#include "engine/graphics/PixelCanvas.h"

#include <memory>

struct SDL_Renderer;

namespace engine {

// Draws with the graphics device. What comes from one page within one clip area is handed over in one piece.
class DeviceCanvas : public PixelCanvas {
public:
	// The copies of the atlas on the device; they outlast the single frame.
	class Pages;
	static std::shared_ptr<Pages> pagesOn(SDL_Renderer* renderer);
	static bool supports(SDL_Renderer* renderer);   // whether it blends as we need it
	static bool isEmulated(SDL_Renderer* renderer); // a program does the work of a graphics card

	DeviceCanvas(SDL_Renderer* renderer, Pages& pages, int width, int height, float pixelsPerUnit);
	~DeviceCanvas() override;
	void finish(); // hands over the rest

	static int lastPieces; // that the last picture was handed over in

protected:
	void paint(const Atlas::Page& page, std::span<const Point> points, std::span<const int> indices) override;

private:
	struct Batch;
	void hand();

	SDL_Renderer* renderer;
	Pages& pages;
	std::unique_ptr<Batch> batch;
};

} // namespace engine
