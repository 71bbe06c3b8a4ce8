#include "engine/graphics/TextureKinds.h"

#include "engine/graphics/PixelCanvas.h"
#include "engine/graphics/Texture.h"

#include <algorithm>
#include <cmath>

namespace engine {

namespace {

class DrawnTexture : public Texture {
public:
	DrawnTexture(Drawing drawing, Borders borders) : Texture(drawing.size(), borders), drawing(std::move(drawing)) {}
	Pixels render(float scale) const override { return drawing.paint(scale); }

private:
	Drawing drawing;
};

class PixelTexture : public Texture {
public:
	PixelTexture(Pixels pixels, Borders borders)
		: Texture({float(pixels.width), float(pixels.height)}, borders), pixels(std::move(pixels)) {}

	Pixels render(float scale) const override {
		Pixels result = pixels;
		for (; scale < 0.75f && result.width > 1 && result.height > 1; scale *= 2) result = halved(result);
		return result;
	}

	float bestScale(float pixelsPerUnit) const override {
		return std::exp2(std::clamp(std::ceil(std::log2(pixelsPerUnit) - 0.25f), -4.f, 0.f));
	}

private:
	static Pixels halved(const Pixels& whole) {
		Pixels half((whole.width + 1) / 2, (whole.height + 1) / 2);
		for (int y = 0; y < half.height; ++y)
			for (int x = 0; x < half.width; ++x) {
				const int right = std::min(2 * x + 1, whole.width - 1), below = std::min(2 * y + 1, whole.height - 1);
				const std::uint32_t four[] = {
					whole.at(2 * x, 2 * y), whole.at(right, 2 * y), whole.at(2 * x, below), whole.at(right, below)};
				std::uint32_t mean = 0;
				for (int shift = 0; shift < 32; shift += 8) {
					std::uint32_t sum = 2;
					for (const std::uint32_t pixel : four) sum += pixel >> shift & 255;
					mean |= sum / 4 << shift;
				}
				half.row(y)[x] = mean;
			}
		return half;
	}

	Pixels pixels;
};

class ComposedTexture : public Texture {
public:
	ComposedTexture(Vec2 size, std::vector<TexturePart> parts, Borders borders)
		: Texture(size, borders), parts(std::move(parts)) {}

	Pixels render(float scale) const override {
		Pixels result(int(std::ceil(size().x * scale - 0.01f)), int(std::ceil(size().y * scale - 0.01f)));
		// The canvas has its origin in the middle of the pixels; the picture's own middle lies slightly off.
		const Vec2 middle{
			size().x / 2 - float(result.width) / scale / 2, float(result.height) / scale / 2 - size().y / 2};
		MemoryCanvas canvas(result, scale);
		canvas.wholePixels = false;
		for (const TexturePart& part : parts) {
			const Rect place = Rect::around(middle + part.offset, part.texture->size() * part.scale);
			canvas.quad(part.texture.get(),
				{{place.left, place.bottom}, {place.right(), place.bottom}, {place.right(), place.top()},
					{place.left, place.top()}},
				part.tint);
		}
		return result;
	}

private:
	std::vector<TexturePart> parts;
};

class GrayTexture : public Texture {
public:
	GrayTexture(TextureRef colored) : Texture(colored->size(), colored->borders()), colored(std::move(colored)) {}
	Pixels render(float scale) const override {
		Pixels pixels = colored->render(scale);
		pixels.turnGray();
		return pixels;
	}
	float bestScale(float pixelsPerUnit) const override { return colored->bestScale(pixelsPerUnit); }

private:
	TextureRef colored;
};

} // namespace

TextureRef drawnTexture(Drawing drawing, Borders borders) {
	return std::make_shared<DrawnTexture>(std::move(drawing), borders);
}

TextureRef pixelTexture(Pixels pixels, Borders borders) {
	return std::make_shared<PixelTexture>(std::move(pixels), borders);
}

TextureRef composedTexture(Vec2 size, std::vector<TexturePart> parts, Borders borders) {
	return std::make_shared<ComposedTexture>(size, std::move(parts), borders);
}

TextureRef grayTexture(TextureRef colored) {
	return std::make_shared<GrayTexture>(std::move(colored));
}

} // namespace engine
