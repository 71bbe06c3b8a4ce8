#include "World.h"

#include "engine/core/Text.h"
#include "engine/storage/Files.h"

#include <set>

namespace {

// Columns that name a picture; with a prefix, they hold its number.
struct Picture {
	const char* table;
	const char* column;
	const char* prefix = "";
};
const std::vector<Picture> pictures{
	{"EndlessTollgate", "icon"},
	{"EndlessTollgate", "iconBg"},
	{"Equipment", "id", "zhuangbei_"},
	{"FootballerCard", "eye"},
	{"FootballerCard", "foot"},
	{"FootballerCard", "hair"},
	{"FootballerCard", "hand"},
	{"FootballerCard", "head"},
	{"FootballerCard", "sleeve"},
	{"FootballerSkill", "id", "jineng_"},
	{"LegendChapter", "image"},
	{"LegendTollgate", "icon"},
	{"LegendTollgate", "iconBg"},
	{"Prop", "iconId", "prop_"},
	{"TrainEvent", "image"},
	{"YuanfenStone", "id", "bond_"},
};

class Sprites {
public:
	explicit Sprites(const std::filesystem::path& folder) {
		for (const auto& file : std::filesystem::recursive_directory_iterator(folder))
			if (file.path().extension() == ".svg" || file.path().extension() == ".png")
				names.insert(file.path().stem());
		const Sheet composed =
			Sheet::parse(engine::readFile(folder / "composed.csv").value_or(""), "sprites/composed.csv");
		for (const Sheet::Row& row : composed.rows) {
			const std::string& name = row.cells[composed.column("name")];
			if (name.ends_with('*'))
				families.push_back(name.substr(0, name.size() - 1));
			else
				names.insert(name);
		}
	}
	bool has(const std::string& name) const {
		if (names.contains(name)) return true;
		for (const std::string& family : families)
			if (name.starts_with(family)) return true;
		return false;
	}

private:
	std::set<std::string> names;
	std::vector<std::string> families;
};

} // namespace

void checkSprites(World& world, const std::filesystem::path& spriteFolder) {
	const Sprites sprites(spriteFolder);
	for (const Picture& picture : pictures) {
		const Sheet& sheet = world.sheet(picture.table);
		std::set<std::string> missing;
		for (const Sheet::Row& row : sheet.rows)
			if (const std::string name = picture.prefix + row.cells[sheet.column(picture.column)]; !sprites.has(name))
				missing.insert(name);
		if (!missing.empty())
			world.warning(
				{sheet.name + ".csv", 1}, "not drawn yet: " + engine::join({missing.begin(), missing.end()}, " "));
	}
}
