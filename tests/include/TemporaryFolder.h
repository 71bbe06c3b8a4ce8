#pragma once

#include <filesystem>
#include <fstream>
#include <iterator>
#include <string>

#include <stdlib.h>

// An empty folder for one test, gone with it.
class TemporaryFolder {
public:
	TemporaryFolder() {
		std::string name = (std::filesystem::temp_directory_path() / "touchline-test-XXXXXX").string();
		if (!mkdtemp(name.data())) throw std::runtime_error("No temporary folder can be made.");
		folder = name;
	}
	~TemporaryFolder() { std::filesystem::remove_all(folder); }
	TemporaryFolder(const TemporaryFolder&) = delete;
	TemporaryFolder& operator=(const TemporaryFolder&) = delete;

	std::string path(const std::string& name = "") const { return name.empty() ? folder : (folder + "/" + name); }
	void write(const std::string& name, const std::string& content) const {
		std::filesystem::create_directories(std::filesystem::path(path(name)).parent_path());
		std::ofstream(path(name), std::ios::binary) << content;
	}
	std::string read(const std::string& name) const {
		std::ifstream file(path(name), std::ios::binary);
		return {std::istreambuf_iterator<char>(file), {}};
	}

private:
	std::string folder;
};
