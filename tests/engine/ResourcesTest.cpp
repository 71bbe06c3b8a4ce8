#include "engine/core/Resources.h"

#include "TemporaryFolder.h"

#include <gtest/gtest.h>

namespace {

using engine::Resources;

TEST(ResourceFiles, NamesAreLookedUpAndNeverJoinedToAPath) {
	const TemporaryFolder folder;
	folder.write("near/Prefabs/test view/login.xml", "near");
	folder.write("near/Prefabs/test view/cells/one.xml", "");
	folder.write("far/Prefabs/test view/login.xml", "far");
	folder.write("secret.xml", "secret");
	Resources::addRoot(folder.path("far"));
	Resources::addRoot(folder.path("near"));

	EXPECT_EQ(Resources::read("Prefabs/test view/login"), "near");
	EXPECT_EQ(Resources::read("Prefabs/test view/login.xml"), "near");
	EXPECT_EQ(Resources::list("Prefabs/test view"),
		(std::vector<std::string>{"Prefabs/test view/cells/one.xml", "Prefabs/test view/login.xml"}));
	for (const std::string& name : {std::string("../secret"), folder.path("secret.xml"), std::string("Prefabs"),
			 std::string("Prefabs/test view/../test view/login"), std::string()})
		EXPECT_FALSE(Resources::exists(name)) << name;
	EXPECT_THROW(Resources::read("../secret.xml"), std::runtime_error);
}

} // namespace
