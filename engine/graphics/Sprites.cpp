#include "engine/graphics/Sprites.h"

#include "engine/core/Log.h"
#include "engine/core/Numbers.h"
#include "engine/core/Resources.h"
#include "engine/core/Text.h"
#include "engine/graphics/Texture.h"
#include "engine/graphics/TextureKinds.h"
#include "engine/storage/Sheet.h"

#include <algorithm>
#include <cstdlib>
#include <filesystem>
#include <map>
#include <set>
#include <unordered_map>

namespace engine {

namespace {

float number(const std::string& text) {
	return float(toDouble(text));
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

// A stand-in has the colour that its name mentions.
Color family(const std::string& name) {
	constexpr std::pair<const char*, std::uint32_t> words[] = {{"red", 0xE2504A}, {"green", 0x4CB86A},
		{"blue", 0x3E8EF0}, {"yellow", 0xFFC93C}, {"gold", 0xFFC93C}, {"orange", 0xFF9A2E}, {"purple", 0x9A5BE0},
		{"violet", 0x9A5BE0}, {"white", 0xC9D3DC}, {"gray", 0x7C8B9A}, {"grey", 0x7C8B9A}, {"black", 0x14202E},
		{"dark", 0x14202E}, {"btn", 0x3E8EF0}, {"button", 0x3E8EF0}};
	for (const auto& [word, color] : words)
		if (contains(toLower(name), word)) return Color::hex(color);
	return Color::hex(0x2F5278);
}

class Library {
public:
	static Library& instance() {
		static auto* const library = new Library; // never destroyed: pictures may be held until the very end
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
			// It needs no file, and is light, so that it takes on any colour.
			static const TextureRef plate = drawnTexture(
				Drawing::read("<svg width='64' height='64'><rect x='2' y='2' width='60' height='60' rx='12' "
							  "fill='#D2D8E0' stroke='#FFFFFF' stroke-width='3'/></svg>"));
			texture = composedTexture({64, 64}, {{plate, family(name)}}, {20, 20, 20, 20});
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
		using Line = Sheet::Line;
		Sheet::each("sprites/slices.csv", [&](const Line& line) {
			borders[line["name"]] = {float(line.number("left")), float(line.number("top")), float(line.number("right")),
				float(line.number("bottom"))};
		});
		Sheet::each("sprites/composed.csv", [&](const Line& line) {
			const std::string& name = line["name"];
			Recipe recipe{{float(line.number("width")), float(line.number("height"))}, line["layers"]};
			if (name.ends_with('*'))
				families.emplace_back(name.substr(0, name.size() - 1), std::move(recipe));
			else
				composed.emplace(name, std::move(recipe));
		});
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
		try {
			const std::string bytes = Resources::read(file);
			if (file.ends_with(".svg")) return drawnTexture(Drawing::read(bytes), borders);
			Pixels pixels = Pixels::decode(bytes);
			if (pixels.empty()) throw std::runtime_error("it is no picture");
			return pixelTexture(std::move(pixels), borders);
		} catch (const std::exception& error) {
			logOnce("The sprite " + file + " can't be read: " + error.what());
			return nullptr;
		}
	}

	// In a family `rest` replaces {0}, and a name is only a member if all its parts exist.
	TextureRef cook(const std::string& name, const Recipe& recipe, const std::string* rest) {
		Sprites::Composition composition{recipe.size, {}};
		for (std::string text : split(recipe.layers, ";")) {
			for (std::size_t at; rest && (at = text.find("{0}")) != std::string::npos;) text.replace(at, 3, *rest);
			composition.layers.push_back(parseLayer(text));
			if (rest && !find(composition.layers.back().sprite)) return nullptr;
		}
		return put(name, composition);
	}

	TextureRef put(const std::string& name, const Sprites::Composition& composition) {
		std::vector<TexturePart> parts;
		for (const Sprites::Layer& layer : composition.layers) {
			if (layer.sprite.empty()) continue;
			const TextureRef texture = find(layer.sprite);
			if (!texture) miss(layer.sprite);
			parts.push_back({texture ? texture : standIn(layer.sprite), layer.tint, layer.offset, layer.scale});
		}
		return composedTexture(composition.size, std::move(parts), borders[name]);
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
	if (!pixels.empty()) return pixelTexture(std::move(pixels));
	logOnce("A picture that was received can't be read: a stand-in is shown.");
	return Library::instance().standIn({});
}

TextureRef Sprites::gray(const TextureRef& texture) {
	// The gray picture holds the coloured one, so no other can have its address while it lasts.
	static auto* const known = new std::unordered_map<const Texture*, std::weak_ptr<const Texture>>;
	std::weak_ptr<const Texture>& entry = (*known)[texture.get()];
	TextureRef gray = entry.lock();
	if (!gray) entry = gray = grayTexture(texture);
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
	constexpr std::uint64_t kept = 60 * 30; // pictures
	if (Texture::pictureNumber < kept) return;
	for (const auto& [name, texture] : Library::instance().textures) texture->forget(Texture::pictureNumber - kept);
}

} // namespace engine
