#include "engine/graphics/Lettering.h"

#include "engine/core/Log.h"
#include "engine/graphics/Texture.h"

#include <SDL_ttf.h>

#include <algorithm>
#include <cmath>
#include <cstdlib>
#include <filesystem>
#include <map>

namespace engine {

namespace {

// The first one that is found counts.
constexpr const char* plainFonts[] = {"Inter-SemiBold.otf", "Inter-Medium.otf", "DejaVuSans.ttf"};
constexpr const char* boldFonts[] = {"Inter-ExtraBold.otf", "Inter-Bold.otf", "DejaVuSans-Bold.ttf"};

// Widths are those of letters four times as large, so that they hardly depend on the size of the window.
constexpr float measuredAt = 4;

std::vector<std::string> systemFolders() {
	std::vector<std::string> folders;
	if (const char* chosen = std::getenv("TOUCHLINE_FONTS")) folders.emplace_back(chosen);
	if (const char* home = std::getenv("HOME")) folders.push_back(std::string(home) + "/.local/share/fonts");
	folders.insert(folders.end(), {"/usr/local/share/fonts", "/usr/share/fonts"});
	return folders;
}

struct CloseFont {
	void operator()(TTF_Font* font) const { TTF_CloseFont(font); }
};
using Font = std::unique_ptr<TTF_Font, CloseFont>;

class Fonts {
public:
	static Fonts& instance() {
		static auto* const fonts = new Fonts; // texts may be held until the very end
		return *fonts;
	}

	void setFolders(std::vector<std::string> chosen) {
		folders = std::move(chosen);
		files[0] = files[1] = {};
		searched = false;
		open.clear();
	}

	// Null without a font.
	TTF_Font* get(float pixels, bool bold) {
		search();
		if (files[bold].empty()) return nullptr;
		const std::pair key(int(std::lround(pixels * 4)), bold);
		const auto found = open.find(key);
		if (found != open.end()) return found->second.get();
		if (open.size() > 100) open.clear();
		// A letter size of one point at a fitting resolution: the library takes whole points only.
		const auto resolution = unsigned(std::max(1, key.first) * 72 / 4);
		TTF_Font* font = TTF_OpenFontDPI(files[bold].c_str(), 1, resolution, resolution);
		if (!font) {
			logOnce("The font " + files[bold] + " can't be read: " + TTF_GetError());
			return nullptr;
		}
		TTF_SetFontHinting(font, TTF_HINTING_LIGHT_SUBPIXEL);
		open[key].reset(font);
		return font;
	}

private:
	Fonts() : folders(systemFolders()) { TTF_Init(); }

	void search() {
		if (searched) return;
		searched = true;
		std::map<std::string, std::string> found;
		for (const std::string& folder : folders) {
			std::error_code error;
			using Walk = std::filesystem::recursive_directory_iterator;
			for (Walk entry(folder, std::filesystem::directory_options::skip_permission_denied, error), end;
				 !error && entry != end; entry.increment(error))
				found.emplace(entry->path().filename(), entry->path());
		}
		const auto choose = [&](const auto& names) {
			for (const char* name : names)
				if (const auto font = found.find(name); font != found.end()) return font->second;
			return std::string();
		};
		files[0] = choose(plainFonts);
		files[1] = choose(boldFonts);
		for (std::string& file : files)
			if (file.empty()) file = files[0].empty() ? files[1] : files[0];
		if (files[0].empty()) logOnce("No font was found: texts stay invisible. Install the package fonts-inter.");
	}

	std::vector<std::string> folders;
	std::string files[2]; // plain, bold
	bool searched = false;
	std::map<std::pair<int, bool>, Font> open; // by size in quarters of a pixel
};

class LineTexture : public Texture {
public:
	LineTexture(std::string text, float size, bool bold, float outline)
		: Texture({Lettering::width(text, size, bold) + 2 * Lettering::margin,
			  Lettering::lineHeight(size) + 2 * Lettering::margin}),
		  text(std::move(text)), letters(size), bold(bold), outline(outline) {}

	Pixels render(float scale) const override {
		TTF_Font* font = Fonts::instance().get(letters * scale, bold);
		if (!font) return {};
		const int grown = int(std::lround(outline * scale));
		TTF_SetFontOutline(font, grown);
		const std::unique_ptr<SDL_Surface, decltype(&SDL_FreeSurface)> line(
			TTF_RenderUTF8_Blended(font, text.c_str(), {255, 255, 255, 255}), &SDL_FreeSurface);
		TTF_SetFontOutline(font, 0);
		if (!line) return {};
		Pixels result(int(std::ceil(size().x * scale)), int(std::ceil(size().y * scale)));
		const int left = int(std::lround(Lettering::margin * scale)) - grown;
		const int top = int(std::lround(float(result.height - TTF_FontHeight(font)) / 2)) - grown;
		for (int y = std::max(0, -top); y < std::min(line->h, result.height - top); ++y) {
			const auto* bytes = static_cast<const std::uint8_t*>(line->pixels) + std::ptrdiff_t(y) * line->pitch;
			const auto* from = reinterpret_cast<const std::uint32_t*>(bytes);
			for (int x = std::max(0, -left); x < std::min(line->w, result.width - left); ++x)
				result.row(top + y)[left + x] = (from[x] >> 24) * 0x01010101u;
		}
		return result;
	}

	// Letters are drawn at the very size at which they are shown.
	float bestScale(float pixelsPerUnit) const override {
		return std::max(1.f, std::round(std::min(letters * pixelsPerUnit, 400.f) * 4)) / 4 / letters;
	}

private:
	std::string text;
	float letters;
	bool bold;
	float outline;
};

} // namespace

float Lettering::width(const std::string& text, float size, bool bold) {
	if (text.empty()) return 0;
	int width = 0;
	TTF_Font* font = Fonts::instance().get(size * measuredAt, bold);
	if (font && TTF_SizeUTF8(font, text.c_str(), &width, nullptr) == 0) return float(width) / measuredAt;
	return float(text.size()) * size * 0.55f;
}

std::size_t Lettering::fitting(const std::string& text, float width, float size, bool bold) {
	int characters = int(width / (size * 0.55f));
	if (TTF_Font* font = Fonts::instance().get(size * measuredAt, bold))
		TTF_MeasureUTF8(font, text.c_str(), int(std::ceil(width * measuredAt)), nullptr, &characters);
	std::size_t end = 0;
	while (end < text.size() && ((text[end] & 0xC0) == 0x80 || characters-- > 0)) ++end;
	return end;
}

TextureRef Lettering::picture(const std::string& text, float size, bool bold, float outline) {
	struct Key {
		std::string text;
		float size, outline;
		bool bold;
		auto operator<=>(const Key&) const = default;
	};
	static auto* const lines = new std::map<Key, std::weak_ptr<const Texture>>;
	static std::size_t tidyAt = 1000;
	if (lines->size() > tidyAt) {
		std::erase_if(*lines, [](const auto& line) { return line.second.expired(); });
		tidyAt = lines->size() * 2 + 1000;
	}
	std::weak_ptr<const Texture>& known = (*lines)[{text, size, outline, bold}];
	TextureRef texture = known.lock();
	if (!texture) known = texture = std::make_shared<LineTexture>(text, size, bold, outline);
	return texture;
}

void Lettering::setFolders(std::vector<std::string> folders) {
	Fonts::instance().setFolders(std::move(folders));
}

} // namespace engine
