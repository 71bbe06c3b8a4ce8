#include "engine/core/Resources.h"

#include <gtest/gtest.h>

#include <filesystem>
#include <fstream>

namespace {

namespace fs = std::filesystem;
using engine::Resources;

struct ResourceFiles : testing::Test {
	fs::path folder = fs::temp_directory_path() / ("resources-" + std::to_string(::getpid()));

	void write(const std::string& name, const std::string& content) {
		fs::create_directories((folder / name).parent_path());
		std::ofstream(folder / name) << content;
	}
	~ResourceFiles() override {
		fs::remove_all(folder);
		Resources::reload();
	}
};

TEST_F(ResourceFiles, NamesAreLookedUpAndNeverJoinedToAPath) {
	write("near/Prefabs/test view/login.xml", "near");
	write("near/Prefabs/test view/cells/one.xml", "");
	write("far/Prefabs/test view/login.xml", "far");
	write("secret.xml", "secret");
	Resources::addRoot((folder / "far").string());
	Resources::addRoot((folder / "near").string());

	EXPECT_EQ(Resources::read("Prefabs/test view/login"), "near");
	EXPECT_EQ(Resources::read("Prefabs/test view/login.xml"), "near");
	EXPECT_EQ(Resources::list("Prefabs/test view"),
		(std::vector<std::string>{"Prefabs/test view/cells/one.xml", "Prefabs/test view/login.xml"}));
	for (const std::string& name : {std::string("../secret"), (folder / "secret.xml").string(), std::string("Prefabs"),
			 std::string("Prefabs/test view/../test view/login"), std::string()})
		EXPECT_FALSE(Resources::exists(name)) << name;
	EXPECT_THROW(Resources::read("../secret.xml"), std::runtime_error);
}

} // namespace
