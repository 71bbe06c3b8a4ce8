#pragma once

#include "engine/graphics/Canvas.h"

#include <functional>
#include <optional>
#include <string>
#include <vector>

namespace engine {

// The game's pictures, found by name in assets/sprites: SVG and PNG files, and pictures composed of others.
class Sprites {
public:
	// An unknown name gives a stand-in and is remembered.
	static TextureRef get(const std::string& name);
	static bool exists(const std::string& name);
	static Vec2 size(const std::string& name); // the picture's own, in units
	// A PNG or JPEG from elsewhere; garbage gives the stand-in.
	static TextureRef decode(const std::string& bytes);
	static TextureRef gray(const TextureRef& texture);

	// Pictures whose names begin with the prefix are composed by the function. It turns a name into layers, the
	// rearmost first, or into nothing if there is no such picture.
	struct Layer {
		std::string sprite;
		Color tint{};
		Vec2 offset{}; // from the middle of the whole to the layer's own
		float scale = 1;
	};
	struct Composition {
		Vec2 size;
		std::vector<Layer> layers;
	};
	using Composer = std::function<std::optional<Composition>(const std::string& name)>;
	static void compose(const std::string& prefix, Composer composer);

	// The names that have got a stand-in so far.
	static std::vector<std::string> missing();
	static void reload();
	static void forgetUnused(); // frees the pixels of what hasn't been on the screen for long
};

} // namespace engine
