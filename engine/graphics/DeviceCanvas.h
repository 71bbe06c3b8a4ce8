#pragma once

#include "engine/graphics/PixelCanvas.h"

#include <memory>

struct SDL_Renderer;

namespace engine {

// Draws with the graphics device. Consecutive triangles from one page and clip area are handed over in one piece.
class DeviceCanvas : public PixelCanvas {
public:
	// The copies of the atlas on the device, kept from frame to frame.
	class Pages;
	static std::shared_ptr<Pages> pagesOn(SDL_Renderer* renderer);
	static bool supports(SDL_Renderer* renderer);   // whether it can blend the way we need
	static bool isEmulated(SDL_Renderer* renderer); // software does the work of a graphics card

	DeviceCanvas(SDL_Renderer* renderer, Pages& pages, int width, int height, float pixelsPerUnit);
	~DeviceCanvas() override;
	void finish(); // hands over the rest

	static int lastPieces; // in which the last frame was handed over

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
