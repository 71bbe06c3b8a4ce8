#include "engine/core/InterfaceText.h"

#include "engine/core/Log.h"
#include "engine/core/Resources.h"

#include "TemporaryFolder.h"

#include <gtest/gtest.h>

namespace {

using engine::interfaceText;

TEST(InterfaceTexts, AreReadByKeyAndAMissingOneShowsItself) {
	const TemporaryFolder folder;
	folder.write("texts/martian/a.txt", "# words\nhello = Hello,\\n{0} = {1}\nend = \" (end) \"\n");
	folder.write("texts/martian/b.txt", "\nempty =\nnonsense\nhello = again");
	engine::Resources::addRoot(folder.path());
	engine::setLanguage("martian");
	const engine::LogCapture log;

	EXPECT_EQ(interfaceText("hello", "Zoë", 3), "Hello,\nZoë = 3");
	EXPECT_EQ(interfaceText("end"), " (end) ");
	EXPECT_EQ(interfaceText("empty"), "");
	EXPECT_EQ(interfaceText("no.such.key"), "no.such.key");
	EXPECT_TRUE(log.contains("b.txt:3"));
	EXPECT_TRUE(log.contains("b.txt:4"));
	engine::setLanguage("english");
}

} // namespace
