#pragma once

#include <string>
#include <string_view>
#include <vector>

namespace engine {

// The files that come with the game, found by name: the path below an assets folder with "/" between its parts, with or
// without the extension ("Prefabs/mainView/login"). Names may come from anywhere: they are looked up in an index of
// existing files and never become part of a path.
//
// The assets folders are those found on the way up from the program's own folder to the first that holds layouts, so
// generated files (build/assets) join those of the repository, and an assets folder further up, which belongs to
// another program, is left alone. If two have a file of the same name, the nearer one wins.
class Resources {
public:
	static std::string find(std::string_view name); // the file's path; empty if there is none
	static bool exists(std::string_view name) { return !find(name).empty(); }
	static std::string read(std::string_view name); // throws if the file is missing or cannot be read
	// The full names, with extension, of the files in a folder and below it, in alphabetical order.
	static std::vector<std::string> list(std::string_view folder);

	static void addRoot(const std::string& folder); // searched before all others
	static void reload();                           // lists the files anew
};

} // namespace engine
