#pragma once

#include <string>
#include <string_view>
#include <vector>

namespace engine {

// The files that the game came with, found by name: the path below an assets folder with "/" between its parts, with or
// without the file's extension ("Prefabs/mainView/login"). Names may come from anywhere, for they are looked up in an
// index of the files that exist and never become part of a path.
//
// The assets folders are those met going up from the program's own folder, so that generated files (build/assets) lie
// beside those of the repository. Where two hold the same name, the nearer one's counts.
class Resources {
public:
	static std::string find(std::string_view name); // the file's path; empty where there is none
	static bool exists(std::string_view name) { return !find(name).empty(); }
	static std::string read(std::string_view name); // throws where the file is missing or cannot be read
	// The full names, with extension, of the files in a folder and below it, in alphabetical order.
	static std::vector<std::string> list(std::string_view folder);

	static void addRoot(const std::string& folder); // found before all others
	static void reload();                           // looks again for what there is
};

} // namespace engine
