#include "engine/graphics/Sprites.h"

#include "engine/core/Log.h"
#include "engine/core/Resources.h"
#include "engine/graphics/PixelCanvas.h"
#include "engine/graphics/Texture.h"

#include <pugixml.hpp>

#include <algorithm>
#include <cmath>
#include <cstdlib>
#include <filesystem>
#include <map>
#include <set>
#include <sstream>
#include <unordered_map>

namespace engine {

namespace {

// A drawing, made anew for each scale.
class SvgTexture : public Texture {
public:
	static TextureRef read(const std::string& text, Borders borders) {
		pugi::xml_document drawing;
		if (!drawing.load_string(text.c_str())) return nullptr;
		const pugi::xml_node root = drawing.child("svg");
		const Vec2 size{root.attribute("width").as_float(), root.attribute("height").as_float()};
		if (size.x < 1 || size.y < 1) return nullptr;
		return std::make_shared<SvgTexture>(text, size, borders);
	}
	SvgTexture(std::string text, Vec2 size, Borders borders) : Texture(size, borders), text(std::move(text)) {}

	// The drawing's own frame is widened to whole pixels, for the reader of such files knows no other sizes.
	Pixels render(float scale) const override {
		pugi::xml_document drawing;
		drawing.load_string(text.c_str());
		pugi::xml_node root = drawing.child("svg");
		float view[4] = {0, 0, size().x, size().y};
		std::istringstream given(root.attribute("viewBox").value());
		given >> view[0] >> view[1] >> view[2] >> view[3];
		const int width = int(std::ceil(size().x * scale - 0.01f)), height = int(std::ceil(size().y * scale - 0.01f));
		std::ostringstream widened;
		widened << view[0] << ' ' << view[1] << ' ' << view[2] * float(width) / (size().x * scale) << ' '
				<< view[3] * float(height) / (size().y * scale);
		const auto set = [&](const char* name, const std::string& value) {
			root.remove_attribute(name);
			root.append_attribute(name) = value.c_str();
		};
		set("viewBox", widened.str());
		set("width", std::to_string(width));
		set("height", std::to_string(height));
		std::ostringstream file;
		drawing.save(file, "", pugi::format_raw);
		return Pixels::decode(file.str());
	}

private:
	std::string text;
};

// A photograph or the like, with a unit for a pixel.
class PixelTexture : public Texture {
public:
	PixelTexture(Pixels pixels, Borders borders = {})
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
	struct Part {
		TextureRef texture;
		Color tint;
		Vec2 offset;
		float scale;
	};
	ComposedTexture(Vec2 size, std::vector<Part> parts, Borders borders = {})
		: Texture(size, borders), parts(std::move(parts)) {}

	Pixels render(float scale) const override {
		Pixels result(int(std::ceil(size().x * scale - 0.01f)), int(std::ceil(size().y * scale - 0.01f)));
		// The canvas has its origin in the middle of the pixels, the picture's own lies a little beside it.
		const Vec2 middle{
			size().x / 2 - float(result.width) / scale / 2, float(result.height) / scale / 2 - size().y / 2};
		MemoryCanvas canvas(result, scale);
		canvas.wholePixels = false;
		for (const Part& part : parts) {
			const Rect place = Rect::around(middle + part.offset, part.texture->size() * part.scale);
			canvas.quad(part.texture.get(),
				{{place.left, place.bottom}, {place.right(), place.bottom}, {place.right(), place.top()},
					{place.left, place.top()}},
				part.tint);
		}
		return result;
	}

private:
	std::vector<Part> parts;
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

std::vector<std::string> split(const std::string& text, char separator) {
	std::vector<std::string> parts;
	std::istringstream rest(text);
	for (std::string part; std::getline(rest, part, separator);) parts.push_back(part);
	return parts;
}

// The lines of a table in the sprites' folder, without the heading.
std::vector<std::vector<std::string>> table(const std::string& name) {
	std::vector<std::vector<std::string>> rows;
	if (!Resources::exists(name)) return rows;
	std::istringstream text(Resources::read(name));
	std::string line;
	std::getline(text, line);
	while (std::getline(text, line)) {
		if (!line.empty() && line.back() == '\r') line.pop_back();
		if (!line.empty()) rows.push_back(split(line, ','));
	}
	return rows;
}

float number(const std::string& text) {
	return std::strtof(text.c_str(), nullptr);
}

// sprite[#RRGGBB][@x,y][*scale]
Sprites::Layer parseLayer(const std::string& text) {
	Sprites::Layer layer;
	const std::size_t end = text.find_first_of("#@*");
	layer.sprite = text.substr(0, end);
	for (std::size_t at = end; at != std::string::npos;) {
		const std::size_t next = text.find_first_of("#@*", at + 1);
		const std::string value = text.substr(at + 1, next == std::string::npos ? next : next - at - 1);
		if (text[at] == '#') layer.tint = Color::hex(std::uint32_t(std::strtoul(value.c_str(), nullptr, 16)));
		if (text[at] == '*') layer.scale = number(value);
		if (text[at] == '@') {
			const std::size_t comma = value.find(',');
			layer.offset = {number(value), comma == std::string::npos ? 0 : number(value.substr(comma + 1))};
		}
		at = next;
	}
	return layer;
}

// A stand-in has the colour that its name speaks of.
Color family(std::string name) {
	std::ranges::transform(name, name.begin(), [](unsigned char c) { return char(std::tolower(c)); });
	constexpr std::pair<const char*, std::uint32_t> words[] = {{"red", 0xE2504A}, {"green", 0x4CB86A},
		{"blue", 0x3E8EF0}, {"yellow", 0xFFC93C}, {"gold", 0xFFC93C}, {"orange", 0xFF9A2E}, {"purple", 0x9A5BE0},
		{"violet", 0x9A5BE0}, {"white", 0xC9D3DC}, {"gray", 0x7C8B9A}, {"grey", 0x7C8B9A}, {"black", 0x14202E},
		{"dark", 0x14202E}, {"btn", 0x3E8EF0}, {"button", 0x3E8EF0}};
	for (const auto& [word, color] : words)
		if (name.find(word) != std::string::npos) return Color::hex(color);
	return Color::hex(0x2F5278);
}

class Library {
public:
	static Library& instance() {
		static auto* const library = new Library; // pictures may be held until the very end
		return *library;
	}

	// Null for an unknown name.
	TextureRef find(const std::string& name) {
		if (const auto known = textures.find(name); known != textures.end()) return known->second;
		if (name.empty() || !making.insert(name).second) return nullptr; // a picture made of itself
		TextureRef texture = make(name);
		making.erase(name);
		if (texture) textures.emplace(name, texture);
		return texture;
	}

	TextureRef standIn(const std::string& name) {
		TextureRef& texture = standIns[name];
		if (!texture) {
			// It is there without any file, and light, so that it takes on every colour.
			static const TextureRef plate =
				SvgTexture::read("<svg width='64' height='64'><rect x='2' y='2' width='60' "
								 "height='60' rx='12' fill='#D2D8E0' stroke='#FFFFFF' stroke-width='3'/></svg>",
					{});
			std::vector<ComposedTexture::Part> parts{{plate, family(name), {}, 1}};
			texture = std::make_shared<ComposedTexture>(Vec2{64, 64}, std::move(parts), Borders{20, 20, 20, 20});
		}
		return texture;
	}

	void miss(const std::string& name) {
		if (std::ranges::find(missing, name) != missing.end()) return;
		missing.push_back(name);
		logOnce("There is no sprite \"" + name + "\": a stand-in is shown.");
	}

	void load() {
		files.clear();
		borders.clear();
		composed.clear();
		families.clear();
		textures.clear();
		for (const std::string& file : Resources::list("sprites")) {
			const std::filesystem::path path(file);
			if (path.extension() != ".svg" && path.extension() != ".png") continue;
			const auto [known, added] = files.emplace(path.stem(), file);
			if (!added) logWarning("Two sprites have one name: " + known->second + " and " + file);
		}
		for (const auto& row : table("sprites/slices.csv"))
			if (row.size() >= 5) borders[row[0]] = {number(row[1]), number(row[2]), number(row[3]), number(row[4])};
		for (const auto& row : table("sprites/composed.csv")) {
			if (row.size() < 4) continue;
			// Offsets have commas of their own.
			std::string layers = row[3];
			for (std::size_t i = 4; i < row.size(); ++i) layers += "," + row[i];
			std::erase(layers, '"');
			Recipe recipe{{number(row[1]), number(row[2])}, layers};
			if (row[0].ends_with('*'))
				families.emplace_back(row[0].substr(0, row[0].size() - 1), std::move(recipe));
			else
				composed.emplace(row[0], std::move(recipe));
		}
	}

	std::vector<std::string> missing;
	std::vector<std::pair<std::string, Sprites::Composer>> composers;
	std::unordered_map<std::string, TextureRef> textures;

private:
	struct Recipe {
		Vec2 size;
		std::string layers;
	};

	Library() { load(); }

	TextureRef make(const std::string& name) {
		if (const auto file = files.find(name); file != files.end()) return read(file->second, borders[name]);
		if (const auto recipe = composed.find(name); recipe != composed.end())
			return cook(name, recipe->second, nullptr);
		for (const auto& [prefix, composer] : composers)
			if (name.starts_with(prefix))
				if (const auto composition = composer(name)) return put(name, *composition);
		for (const auto& [prefix, recipe] : families)
			if (name.starts_with(prefix))
				if (const std::string rest = name.substr(prefix.size()); TextureRef texture = cook(name, recipe, &rest))
					return texture;
		return nullptr;
	}

	static TextureRef read(const std::string& file, Borders borders) {
		const std::string bytes = Resources::read(file);
		TextureRef texture;
		if (file.ends_with(".svg"))
			texture = SvgTexture::read(bytes, borders);
		else if (Pixels pixels = Pixels::decode(bytes); !pixels.empty())
			texture = std::make_shared<PixelTexture>(std::move(pixels), borders);
		if (!texture) logOnce("The sprite " + file + " can't be read.");
		return texture;
	}

	// In a family `rest` takes the place of {0}, and a name is no member where one of its parts doesn't exist.
	TextureRef cook(const std::string& name, const Recipe& recipe, const std::string* rest) {
		Sprites::Composition composition{recipe.size, {}};
		for (std::string text : split(recipe.layers, ';')) {
			for (std::size_t at; rest && (at = text.find("{0}")) != std::string::npos;) text.replace(at, 3, *rest);
			composition.layers.push_back(parseLayer(text));
			if (rest && !find(composition.layers.back().sprite)) return nullptr;
		}
		return put(name, composition);
	}

	TextureRef put(const std::string& name, const Sprites::Composition& composition) {
		std::vector<ComposedTexture::Part> parts;
		for (const Sprites::Layer& layer : composition.layers) {
			if (layer.sprite.empty()) continue;
			const TextureRef texture = find(layer.sprite);
			if (!texture) miss(layer.sprite);
			parts.push_back({texture ? texture : standIn(layer.sprite), layer.tint, layer.offset, layer.scale});
		}
		return std::make_shared<ComposedTexture>(composition.size, std::move(parts), borders[name]);
	}

	std::unordered_map<std::string, std::string> files;
	std::unordered_map<std::string, Borders> borders;
	std::unordered_map<std::string, Recipe> composed;
	std::vector<std::pair<std::string, Recipe>> families;
	std::map<std::string, TextureRef> standIns;
	std::set<std::string> making;
};

} // namespace

TextureRef Sprites::get(const std::string& name) {
	Library& library = Library::instance();
	if (TextureRef texture = library.find(name)) return texture;
	library.miss(name);
	return library.standIn(name);
}

bool Sprites::exists(const std::string& name) {
	return Library::instance().find(name) != nullptr;
}

Vec2 Sprites::size(const std::string& name) {
	return get(name)->size();
}

TextureRef Sprites::decode(const std::string& bytes) {
	Pixels pixels = Pixels::decode(bytes);
	if (!pixels.empty()) return std::make_shared<PixelTexture>(std::move(pixels));
	logOnce("A picture that was received can't be read: a stand-in is shown.");
	return Library::instance().standIn({});
}

TextureRef Sprites::gray(const TextureRef& texture) {
	// The gray picture holds the coloured one, so no other can have its address while it lasts.
	static auto* const known = new std::unordered_map<const Texture*, std::weak_ptr<const Texture>>;
	std::weak_ptr<const Texture>& entry = (*known)[texture.get()];
	TextureRef gray = entry.lock();
	if (!gray) entry = gray = std::make_shared<GrayTexture>(texture);
	return gray;
}

void Sprites::compose(const std::string& prefix, Composer composer) {
	auto& composers = Library::instance().composers;
	std::erase_if(composers, [&](const auto& other) { return other.first == prefix; });
	composers.emplace_back(prefix, std::move(composer));
	std::erase_if(Library::instance().textures, [&](const auto& known) { return known.first.starts_with(prefix); });
}

std::vector<std::string> Sprites::missing() {
	return Library::instance().missing;
}

void Sprites::reload() {
	Library::instance().load();
}

void Sprites::forgetUnused() {
	constexpr std::uint64_t while_ = 60 * 30;
	if (Texture::pictureNumber < while_) return;
	for (const auto& [name, texture] : Library::instance().textures) texture->forget(Texture::pictureNumber - while_);
}

} // namespace engine
