#include "engine/graphics/Lettering.h"

#include "engine/core/Log.h"
#include "engine/core/Text.h"
#include "engine/graphics/Texture.h"

#include <SDL_ttf.h>

#include <algorithm>
#include <array>
#include <cmath>
#include <cstdlib>
#include <filesystem>
#include <map>
#include <tuple>

namespace engine {

namespace {

// The first one that is installed is used.
constexpr const char* plainFonts[] = {"Inter-SemiBold.otf", "Inter-Medium.otf", "DejaVuSans.ttf"};
constexpr const char* boldFonts[] = {"Inter-ExtraBold.otf", "Inter-Bold.otf", "DejaVuSans-Bold.ttf"};
// For text in other scripts: they have the letters that the game's font lacks. Who writes Korean or Thai has one of the
// last three.
constexpr const char* otherFonts[] = {"DejaVuSans.ttf", "DroidSansFallbackFull.ttf", "NotoSansCJK-Regular.ttc",
	"NanumGothic.ttf", "NotoSansThai-Regular.ttf"};

// Text is measured at four times its size, so that widths hardly depend on the size of the window.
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
		static auto* const fonts = new Fonts; // never destroyed: texts may be held until the very end
		return *fonts;
	}

	void setFolders(std::vector<std::string> chosen) {
		folders = std::move(chosen);
		files = {};
		searched = false;
		open.clear();
		clockCharacters.clear();
	}
	std::map<std::tuple<char, float, bool>, float> clockCharacters; // their widths, by size and boldness

	// Invalidates all fonts that `get` has returned.
	void tidy() {
		if (open.size() > 100) open.clear();
	}
	// 0 is the plain font, 1 the bold one, and the others follow. Null if it isn't installed.
	static constexpr std::size_t firstOther = 2, count = firstOther + std::size(otherFonts);
	TTF_Font* get(float pixels, std::size_t which) {
		search();
		if (files[which].empty()) return nullptr;
		const std::pair key(int(std::lround(pixels * 4)), which);
		const auto found = open.find(key);
		if (found != open.end()) return found->second.get();
		// One point at a matching resolution, because the library only takes whole points.
		const auto resolution = unsigned(std::max(1, key.first) * 72 / 4);
		TTF_Font* font = TTF_OpenFontDPI(files[which].c_str(), 1, resolution, resolution);
		if (!font) {
			logOnce("The font " + files[which] + " can't be read: " + TTF_GetError());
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
		for (std::size_t i = firstOther; i < count; ++i) files[i] = choose(std::array{otherFonts[i - firstOther]});
		if (files[0].empty()) files[0] = files[1];
		if (files[1].empty()) files[1] = files[0];
		if (files[0].empty()) logOnce("No font was found: texts stay invisible. Install the package fonts-inter.");
	}

	std::vector<std::string> folders;
	std::array<std::string, count> files;
	bool searched = false;
	std::map<std::pair<int, std::size_t>, Font> open; // by size in quarters of a pixel
};

// Text of one font, written in one direction.
struct Run {
	std::string text;
	TTF_Font* font;
	const char* fromRight; // the script if it runs from right to left, else null

	// The font, set up for this text: other runs use it too.
	TTF_Font* shaped() const {
		TTF_SetFontDirection(font, fromRight ? TTF_DIRECTION_RTL : TTF_DIRECTION_LTR);
		TTF_SetFontScriptName(font, fromRight ? fromRight : "Zyyy"); // any
		return font;
	}
	int width() const {
		int width = 0;
		TTF_SizeUTF8(shaped(), text.c_str(), &width, nullptr);
		return width;
	}
	std::string takeLastSpaces() {
		const std::size_t end = text.find_last_not_of(' ') + 1;
		const std::string spaces = text.substr(end);
		text.resize(end);
		return spaces;
	}
};

const char* scriptFromRight(std::uint32_t code) {
	const auto isIn = [&](std::uint32_t first, std::uint32_t last) { return code >= first && code <= last; };
	if (isIn(0x590, 0x5FF) || isIn(0xFB1D, 0xFB4F)) return "Hebr";
	if (isIn(0x600, 0x6FF) || isIn(0x750, 0x77F) || isIn(0xFB50, 0xFDFF) || isIn(0xFE70, 0xFEFE)) return "Arab";
	return nullptr;
}

std::uint32_t codeOf(const std::string& character) {
	const auto byte = [&](std::size_t i) { return std::uint32_t(static_cast<unsigned char>(character[i])); };
	if (character.size() == 1) return byte(0);
	std::uint32_t code = byte(0) & (0x7Fu >> character.size());
	for (std::size_t i = 1; i < character.size(); ++i) code = code << 6 | (byte(i) & 0x3F);
	return code;
}

// Empty if there is no font.
std::vector<Run> runsOf(const std::string& text, float pixels, bool bold) {
	Fonts& fonts = Fonts::instance();
	fonts.tidy();
	TTF_Font* usual = fonts.get(pixels, bold);
	if (!usual) return {};
	constexpr unsigned char firstOtherScript = 0xCD; // the byte that Greek begins with
	const auto isLatin = [](char c) { return static_cast<unsigned char>(c) < firstOtherScript; };
	if (std::ranges::all_of(text, isLatin)) return {{text, usual, nullptr}};
	std::vector<Run> runs;
	for (const std::string& character : characters(text)) {
		if (character == " " && !runs.empty() && runs.back().fromRight) {
			runs.back().text += character; // between two words
			continue;
		}
		const std::uint32_t code = codeOf(character);
		const char* const fromRight = scriptFromRight(code);
		TTF_Font* font = usual;
		for (std::size_t i = Fonts::firstOther; i < Fonts::count && !TTF_GlyphIsProvided32(usual, code); ++i)
			if (TTF_Font* other = fonts.get(pixels, i); other && TTF_GlyphIsProvided32(other, code)) {
				font = other;
				break;
			}
		if (runs.empty())
			runs.push_back({{}, font, fromRight});
		else if (runs.back().font != font || runs.back().fromRight != fromRight)
			runs.push_back({runs.back().fromRight ? runs.back().takeLastSpaces() : "", font, fromRight});
		runs.back().text += character;
	}
	return runs;
}

class LineTexture : public Texture {
public:
	LineTexture(std::string text, float size, bool bold, float outline)
		: Texture({Lettering::width(text, size, bold) + 2 * Lettering::margin,
			  Lettering::lineHeight(size) + 2 * Lettering::margin}),
		  text(std::move(text)), letters(size), bold(bold), outline(outline) {}

	Pixels render(float scale) const override {
		const std::vector<Run> runs = runsOf(text, letters * scale, bold);
		if (runs.empty()) return {};
		Pixels result(int(std::ceil(size().x * scale)), int(std::ceil(size().y * scale)));
		TTF_Font* usual = Fonts::instance().get(letters * scale, bold);
		const int baseline = int(std::lround(float(result.height - TTF_FontHeight(usual)) / 2)) + TTF_FontAscent(usual);
		int left = int(std::lround(Lettering::margin * scale));
		for (const Run& run : runs) {
			draw(run, left, baseline - TTF_FontAscent(run.font), int(std::lround(outline * scale)), result);
			if (&run != &runs.back()) left += run.width();
		}
		return result;
	}

	// Letters are drawn at exactly the size they are shown at.
	float bestScale(float pixelsPerUnit) const override {
		return std::max(1.f, std::round(std::min(letters * pixelsPerUnit, 400.f) * 4)) / 4 / letters;
	}

private:
	static void draw(const Run& run, int left, int top, int grown, Pixels& result) {
		TTF_SetFontOutline(run.font, grown);
		const std::unique_ptr<SDL_Surface, decltype(&SDL_FreeSurface)> line(
			TTF_RenderUTF8_Blended(run.shaped(), run.text.c_str(), {255, 255, 255, 255}), &SDL_FreeSurface);
		TTF_SetFontOutline(run.font, 0);
		if (!line) return;
		left -= grown;
		top -= grown;
		for (int y = std::max(0, -top); y < std::min(line->h, result.height - top); ++y) {
			const auto* bytes = static_cast<const std::uint8_t*>(line->pixels) + std::ptrdiff_t(y) * line->pitch;
			const auto* from = reinterpret_cast<const std::uint32_t*>(bytes);
			for (int x = std::max(0, -left); x < std::min(line->w, result.width - left); ++x) {
				std::uint32_t& pixel = result.row(top + y)[left + x]; // outlines of neighbours overlap
				pixel = std::max(pixel, (from[x] >> 24) * 0x01010101u);
			}
		}
	}

	std::string text;
	float letters;
	bool bold;
	float outline;
};

} // namespace

// Clocks and countdowns change all the time, but their characters need measuring only once.
static float widthOfClock(const std::string& text, float size, bool bold) {
	float width = 0;
	for (const char character : text) {
		const auto [known, isNew] = Fonts::instance().clockCharacters.try_emplace({character, size, bold});
		if (isNew) known->second = Lettering::width(std::string(1, character), size, bold);
		width += known->second;
	}
	return width;
}

float Lettering::width(const std::string& text, float size, bool bold) {
	if (text.empty()) return 0;
	if (text.size() > 1 && text.find_first_not_of("0123456789:") == std::string::npos)
		return widthOfClock(text, size, bold);
	const std::vector<Run> runs = runsOf(text, size * measuredAt, bold);
	if (runs.empty()) return float(text.size()) * size * 0.55f;
	int width = 0;
	for (const Run& run : runs) width += run.width();
	return float(width) / measuredAt;
}

std::string Lettering::known(const std::string& text) {
	std::string left;
	for (const std::string& character : characters(text)) {
		const std::vector<Run> runs = runsOf(character, measuredAt, false);
		if (runs.empty() || TTF_GlyphIsProvided32(runs.front().font, codeOf(character))) left += character;
	}
	return left;
}

std::size_t Lettering::fitting(const std::string& text, float width, float size, bool bold) {
	const std::vector<Run> runs = runsOf(text, size * measuredAt, bold);
	int room = int(std::ceil(width * measuredAt));
	std::size_t end = 0;
	const auto take = [&](int characters) {
		while (end < text.size() && ((text[end] & 0xC0) == 0x80 || characters-- > 0)) ++end;
	};
	if (runs.empty()) take(int(width / (size * 0.55f)));
	for (const Run& run : runs) {
		int taken = 0, characters = 0;
		TTF_MeasureUTF8(run.shaped(), run.text.c_str(), room, &taken, &characters);
		take(characters);
		if (characters < int(length(run.text))) break;
		room -= taken;
	}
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
