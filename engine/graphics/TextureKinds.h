#pragma once

#include "engine/graphics/Canvas.h"
#include "engine/graphics/Drawing.h"
#include "engine/graphics/Pixels.h"

#include <string>
#include <vector>

namespace engine {

// The kinds of texture that sprites are made of.

TextureRef drawnTexture(Drawing drawing, Borders borders = {});
TextureRef pixelTexture(Pixels pixels, Borders borders = {}); // a photograph or the like, one unit per pixel
TextureRef grayTexture(TextureRef colored);

// One layer of a composed texture.
struct TexturePart {
	TextureRef texture;
	Color tint{};
	Vec2 offset{}; // from the middle of the whole to the part's own
	float scale = 1;
};
TextureRef composedTexture(Vec2 size, std::vector<TexturePart> parts, Borders borders = {});

} // namespace engine
