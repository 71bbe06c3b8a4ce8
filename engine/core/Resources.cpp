#include "engine/core/Resources.h"

#include "engine/core/Log.h"

#include <SDL.h>

#include <filesystem>
#include <fstream>
#include <iterator>
#include <map>
#include <mutex>
#include <stdexcept>

namespace engine {

namespace {

namespace fs = std::filesystem;

class Index {
public:
	Index() {
		char* const base = SDL_GetBasePath();
		fs::path folder = base ? fs::path(base) : fs::current_path();
		SDL_free(base);
		for (folder = fs::weakly_canonical(folder / "."); !folder.empty(); folder = folder.parent_path()) {
			std::error_code error;
			if (fs::is_directory(folder / "assets", error)) roots.push_back(folder / "assets");
			if (folder == folder.root_path() || fs::is_directory(folder / "assets/Prefabs", error)) break;
		}
		load();
	}

	void add(const fs::path& folder) {
		roots.insert(roots.begin(), folder);
		load();
	}

	void load() {
		files.clear();
		stems.clear();
		for (const fs::path& root : roots) loadRoot(root);
	}

	std::string find(std::string_view name) const {
		if (const auto file = files.find(name); file != files.end()) return file->second;
		const auto stem = stems.find(name);
		return stem == stems.end() ? std::string() : stem->second;
	}

	std::vector<std::string> list(std::string_view folder) const {
		const std::string start = folder.empty() ? std::string() : std::string(folder) + "/";
		std::vector<std::string> names;
		for (auto file = files.lower_bound(start); file != files.end() && file->first.starts_with(start); ++file)
			names.push_back(file->first);
		return names;
	}

	std::mutex guard;

private:
	void loadRoot(const fs::path& root) {
		std::error_code error;
		if (!fs::is_directory(root, error)) return;
		std::map<std::string, std::string> found;
		for (fs::recursive_directory_iterator entry(root, error), end; !error && entry != end; entry.increment(error))
			if (entry->is_regular_file(error))
				found.emplace(entry->path().lexically_relative(root).generic_string(), entry->path());
		if (error) logWarning("The assets in " + root.string() + " could not all be listed: " + error.message());
		for (const auto& [name, path] : found) {
			files.emplace(name, path);
			stems.emplace(fs::path(name).replace_extension().generic_string(), path);
		}
	}

	std::vector<fs::path> roots;                           // the nearest first
	std::map<std::string, std::string, std::less<>> files; // by name with extension
	std::map<std::string, std::string, std::less<>> stems; // by name without
};

Index& index() {
	static Index instance;
	return instance;
}

} // namespace

std::string Resources::find(std::string_view name) {
	const std::scoped_lock lock(index().guard);
	return index().find(name);
}

std::string Resources::read(std::string_view name) {
	const std::string path = find(name);
	if (path.empty())
		throw std::runtime_error("There is no file \"" + std::string(name) + "\" among the game's assets.");
	std::ifstream file(path, std::ios::binary);
	std::string content{std::istreambuf_iterator<char>(file), {}};
	if (!file) throw std::runtime_error(path + " cannot be read.");
	return content;
}

std::vector<std::string> Resources::list(std::string_view folder) {
	const std::scoped_lock lock(index().guard);
	return index().list(folder);
}

void Resources::addRoot(const std::string& folder) {
	if (!fs::is_directory(folder)) logWarning("There is no folder " + folder + " with further assets.");
	const std::scoped_lock lock(index().guard);
	index().add(folder);
}

void Resources::reload() {
	const std::scoped_lock lock(index().guard);
	index().load();
}

} // namespace engine
