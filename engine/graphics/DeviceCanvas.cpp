#include "engine/graphics/DeviceCanvas.h"

#include "engine/core/Text.h"

#include <SDL.h>

#include <algorithm>
#include <cmath>
#include <unordered_map>

namespace engine {

namespace {

// For colours already multiplied by alpha.
SDL_BlendMode blending() {
	return SDL_ComposeCustomBlendMode(SDL_BLENDFACTOR_ONE, SDL_BLENDFACTOR_ONE_MINUS_SRC_ALPHA, SDL_BLENDOPERATION_ADD,
		SDL_BLENDFACTOR_ONE, SDL_BLENDFACTOR_ONE_MINUS_SRC_ALPHA, SDL_BLENDOPERATION_ADD);
}

struct DestroyTexture {
	void operator()(SDL_Texture* texture) const { SDL_DestroyTexture(texture); }
};
using DeviceTexture = std::unique_ptr<SDL_Texture, DestroyTexture>;

DeviceTexture makeTexture(SDL_Renderer* renderer, int width, int height) {
	DeviceTexture texture(SDL_CreateTexture(renderer, SDL_PIXELFORMAT_RGBA32, SDL_TEXTUREACCESS_STATIC, width, height));
	if (texture && SDL_SetTextureBlendMode(texture.get(), blending()) != 0) return nullptr;
	if (texture) SDL_SetTextureScaleMode(texture.get(), SDL_ScaleModeLinear);
	return texture;
}

} // namespace

int DeviceCanvas::lastPieces = 0;

class DeviceCanvas::Pages {
public:
	explicit Pages(SDL_Renderer* renderer) : renderer(renderer) {}

	SDL_Texture* get(const Atlas::Page& page) {
		Copy& copy = copies[page.number];
		if (!copy.texture) copy.texture = makeTexture(renderer, page.pixels.width, page.pixels.height);
		if (!copy.texture) return nullptr;
		for (; copy.seen < page.changes.size(); ++copy.seen) {
			const auto& [x, y, width, height] = page.changes[copy.seen];
			const SDL_Rect area{x, y, width, height};
			SDL_UpdateTexture(copy.texture.get(), &area, page.pixels.row(y) + x, page.pixels.width * 4);
		}
		return copy.texture.get();
	}

	void tidy() {
		std::erase_if(copies, [](const auto& copy) {
			return std::ranges::none_of(Atlas::pages(), [&](const auto& page) { return page->number == copy.first; });
		});
	}

private:
	struct Copy {
		DeviceTexture texture;
		std::size_t seen = 0; // of the page's changes
	};
	SDL_Renderer* renderer;
	std::unordered_map<std::uint64_t, Copy> copies; // by the page's number
};

struct DeviceCanvas::Batch {
	const Atlas::Page* page = nullptr;
	Area clip{};
	std::vector<SDL_Vertex> vertices;
	std::vector<int> indices;
	int pieces = 0;
};

std::shared_ptr<DeviceCanvas::Pages> DeviceCanvas::pagesOn(SDL_Renderer* renderer) {
	return std::make_shared<Pages>(renderer);
}

bool DeviceCanvas::supports(SDL_Renderer* renderer) {
	SDL_RendererInfo info{};
	SDL_GetRendererInfo(renderer, &info);
	return !(info.flags & SDL_RENDERER_SOFTWARE) && makeTexture(renderer, 8, 8);
}

bool DeviceCanvas::isEmulated(SDL_Renderer* renderer) {
	SDL_RendererInfo info{};
	SDL_GetRendererInfo(renderer, &info);
	if (!std::string_view(info.name).starts_with("opengl")) return false;
	constexpr unsigned nameOfDevice = 0x1F01; // GL_RENDERER
	using GetText = const unsigned char* (*)(unsigned);
	const auto getText = reinterpret_cast<GetText>(SDL_GL_GetProcAddress("glGetString"));
	const auto* text = getText ? reinterpret_cast<const char*>(getText(nameOfDevice)) : nullptr;
	const std::string device = toLower(text ? text : "");
	for (const char* program : {"llvmpipe", "softpipe", "software", "swrast", "swiftshader", "gdi generic"})
		if (contains(device, program)) return true;
	return false;
}

DeviceCanvas::DeviceCanvas(SDL_Renderer* renderer, Pages& pages, int width, int height, float pixelsPerUnit)
	: PixelCanvas(width, height, pixelsPerUnit), renderer(renderer), pages(pages), batch(std::make_unique<Batch>()) {
	pages.tidy();
}

DeviceCanvas::~DeviceCanvas() = default;

void DeviceCanvas::paint(const Atlas::Page& page, std::span<const Point> points, std::span<const int> indices) {
	if (&page != batch->page || !(clip() == batch->clip)) hand();
	batch->page = &page;
	batch->clip = clip();
	const auto byte = [](float value) { return Uint8(std::lround(value)); };
	const int first = int(batch->vertices.size());
	for (const Point& point : points)
		batch->vertices.push_back({{point.x, point.y}, {byte(point.r), byte(point.g), byte(point.b), byte(point.a)},
			{point.u / float(page.pixels.width), point.v / float(page.pixels.height)}});
	for (const int index : indices) batch->indices.push_back(first + index);
}

void DeviceCanvas::hand() {
	if (batch->indices.empty()) return;
	const SDL_Rect area{
		batch->clip.left, batch->clip.top, batch->clip.right - batch->clip.left, batch->clip.bottom - batch->clip.top};
	if (area.w > 0 && area.h > 0) {
		SDL_RenderSetClipRect(renderer, &area);
		SDL_RenderGeometry(renderer, pages.get(*batch->page), batch->vertices.data(), int(batch->vertices.size()),
			batch->indices.data(), int(batch->indices.size()));
		++batch->pieces;
	}
	batch->vertices.clear();
	batch->indices.clear();
}

void DeviceCanvas::finish() {
	hand();
	SDL_RenderSetClipRect(renderer, nullptr);
	lastPieces = batch->pieces;
}

} // namespace engine
