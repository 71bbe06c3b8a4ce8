#include "engine/storage/Sheet.h"
#include "TemporaryFolder.h"
#include "engine/core/Resources.h"

#include <gtest/gtest.h>

#include <stdexcept>

using engine::Sheet;

TEST(Sheet, CellsMayHoldCommasAndQuotesAndRepeatTheRowBefore) {
	const Sheet sheet = Sheet::parse("id,text\n1,\"Stop, \"\"thief\"\"!\"\n\n2,^\n", "Example.csv");
	ASSERT_EQ(sheet.rows.size(), 2u);
	EXPECT_EQ(sheet.rows[0].cells[1], "Stop, \"thief\"!");
	EXPECT_EQ(sheet.rows[1].cells[1], sheet.rows[0].cells[1]);
	EXPECT_EQ(sheet.rows[1].place.line, 4);
}

TEST(Sheet, AFileCanBeWrittenDownwards) {
	const Sheet sheet = Sheet::parse("column,first,second\nid,1,2\nname,one,two\n", "Example.csv");
	EXPECT_EQ(sheet.columns, (std::vector<std::string>{"id", "name"}));
	ASSERT_EQ(sheet.rows.size(), 2u);
	EXPECT_EQ(sheet.rows[1].cells, (std::vector<std::string>{"2", "two"}));
}

TEST(Sheet, ARowOfAnotherLengthIsNamed) {
	try {
		Sheet::parse("id,name\n1,one\n2\n", "Example.csv");
		FAIL();
	} catch (const std::runtime_error& error) {
		EXPECT_EQ(std::string(error.what()), "Example.csv:3: has 1 cells, but the first line has 2");
	}
}

TEST(Sheet, ARowWithAMistakeIsLeftOutAndNamed) {
	const TemporaryFolder folder;
	folder.write("example.csv", "id,size\n1,small\n2\n3,7.5\n4,\n");
	engine::Resources::addRoot(folder.path());
	double sizes = 0;
	const auto mistakes = Sheet::each("example.csv", [&](const Sheet::Line& line) { sizes += line.number("size", 1); });
	EXPECT_EQ(sizes, 8.5);
	EXPECT_EQ(mistakes,
		(std::vector<std::string>{"example.csv:3: has 1 cells, but the first line has 2",
			"example.csv:2: size takes a number, not \"small\""}));
}

TEST(Sheet, EveryTableOfTheGameCanBeRead) {
	for (const char* folder : {"animation", "match", "sprites"})
		for (const std::string& file : engine::Resources::list(folder))
			if (file.ends_with(".csv")) {
				EXPECT_TRUE(Sheet::each(file, [](const Sheet::Line&) {}).empty()) << file;
			}
}
