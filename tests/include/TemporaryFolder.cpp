#include "TemporaryFolder.h"

#include <filesystem>
#include <fstream>
#include <iterator>
#include <stdexcept>

#include <stdlib.h>

namespace {

// Where the tests that choose no data folder write, in place of the clubs of whoever runs them.
const struct OwnData {
	TemporaryFolder folder;
	OwnData() { setenv("XDG_DATA_HOME", folder.path().c_str(), 1); }
} ownData;

} // namespace

TemporaryFolder::TemporaryFolder() {
	std::string name = (std::filesystem::temp_directory_path() / "touchline-test-XXXXXX").string();
	if (!mkdtemp(name.data())) throw std::runtime_error("No temporary folder can be made.");
	folder = name;
}

TemporaryFolder::~TemporaryFolder() {
	std::filesystem::remove_all(folder);
}

void TemporaryFolder::write(const std::string& name, const std::string& content) const {
	std::filesystem::create_directories(std::filesystem::path(path(name)).parent_path());
	std::ofstream(path(name), std::ios::binary) << content;
}

std::string TemporaryFolder::read(const std::string& name) const {
	std::ifstream file(path(name), std::ios::binary);
	return {std::istreambuf_iterator<char>(file), {}};
}
