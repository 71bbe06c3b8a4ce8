#pragma once

#include <string>

// An empty folder for one test, gone with it.
class TemporaryFolder {
public:
	TemporaryFolder();
	~TemporaryFolder();
	TemporaryFolder(const TemporaryFolder&) = delete;
	TemporaryFolder& operator=(const TemporaryFolder&) = delete;

	std::string path(const std::string& name = "") const { return name.empty() ? folder : (folder + "/" + name); }
	void write(const std::string& name, const std::string& content) const;
	std::string read(const std::string& name) const;

private:
	std::string folder;
};
