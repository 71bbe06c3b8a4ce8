#include "TestDatabase.h"

#include "engine/core/Text.h"
#include "engine/storage/Files.h"
#include "game/data/database/BaseDao.h"
#include "game/data/player/User.h"
#include "game/data/squad/UserFootballer.h"

#include <gtest/gtest.h>

#include <filesystem>

namespace {

// A row whose members all differ from their initial values and from those of another seed.
std::unique_ptr<CachObject> exampleRow(const Table& table, int seed) {
	std::unique_ptr<CachObject> row = table.make();
	for (const Table::Column& column : table.columns()) {
		const std::string number = std::to_string(seed);
		const std::string day = "2026-03-0" + number + " 14:07:09";
		const bool set = table.set(*row, column, number) || table.set(*row, column, day) ||
			table.set(*row, column, seed == 1 ? "true" : "false");
		EXPECT_TRUE(set) << table.name() << "." << column.name;
	}
	return row;
}

TEST(Tables, AllAreThereAndEachBelongsToOneGroup) {
	std::map<TableGroup, int> count;
	for (const Table* table : Table::all()) ++count[table->group()];
	const std::map<TableGroup, int> expected{{TableGroup::Device, 7}, {TableGroup::GameData, 72},
		{TableGroup::Reward, 3}, {TableGroup::Activity, 6}, {TableGroup::News, 1}, {TableGroup::User, 37},
		{TableGroup::Host, 1}};
	EXPECT_EQ(count, expected);
}

TEST(Tables, EveryRowIsStillValidAfterAnUpdateThatLeavesColumnsAlone) {
	TestDatabase game;
	for (const Table* table : Table::all()) {
		SCOPED_TRACE(table->name());
		table->insert(*exampleRow(*table, 1));
		const auto stored = table->rows();
		ASSERT_EQ(stored.size(), 1u);
		EXPECT_TRUE(BaseDao::validateCachObject(*stored[0]));
		EXPECT_EQ(table->insertScript(*stored[0]), table->insertScript(*exampleRow(*table, 1)));

		// What arrives differs from the stored row in every column, even in those that the update does not write.
		std::unique_ptr<CachObject> changed = exampleRow(*table, 3);
		if (const Table::Column* key = table->keyColumn()) table->set(*changed, *key, "1");
		try {
			table->update(*changed);
		} catch (const std::logic_error&) { // it has no key, and many rows
			EXPECT_THROW(table->remove(*changed), std::logic_error);
			EXPECT_EQ(table->insertScript(*table->rows().at(0)), table->insertScript(*stored[0]));
			continue;
		}
		const auto updated = table->rows();
		ASSERT_EQ(updated.size(), 1u);
		EXPECT_TRUE(BaseDao::validateCachObject(*updated[0]));
		if (table->columns().size() > 1) {
			EXPECT_NE(table->insertScript(*updated[0]), table->insertScript(*stored[0]));
		}

		table->remove(*changed);
		EXPECT_TRUE(table->rows().empty());
	}
}

// The SQL statements of a source. String literals that follow one another make one text; if code adds to it, it isn't a
// whole statement.
std::vector<std::string> statements(const std::string& source) {
	std::vector<std::string> found;
	std::string text;
	for (std::size_t at = 0; (at = source.find('"', at)) != std::string::npos;) {
		for (++at; source[at] != '"'; ++at) text += source[at] == '\\' ? source[++at] : source[at];
		at = source.find_first_not_of(" \t\n", at + 1);
		if (source[at] == '"') continue;
		const bool isStatement = text.starts_with("select ") || text.starts_with("insert ") ||
			text.starts_with("update ") || text.starts_with("delete ");
		if (isStatement && source[at] != '+') found.push_back(text);
		text.clear();
	}
	return found;
}

TEST(Tables, EveryStatementFitsThem) {
	TestDatabase game;
	int count = 0;
	for (const auto& file : std::filesystem::recursive_directory_iterator("game/data")) {
		if (file.path().extension() != ".cpp") continue;
		for (const std::string& sql : statements(engine::readFile(file.path()).value())) {
			EXPECT_NO_THROW(game.database.execute("explain " + sql)) << file.path();
			++count;
		}
	}
	EXPECT_GT(count, 100);
}

TEST(Tables, WhatEveryCellOfAScreenLooksUpIsIndexed) {
	TestDatabase game;
	for (const char* rows : {"LocaleMessage where key=?", "FootballerCard where id=?", "FootballerSkill where id=?",
			 "SkillLevelAttribute where skillId=? and level=?", "RewardDetail where rewardId=?", "Prop where id=?",
			 "UserFootballer where id=?"}) {
		const auto plan = game.database.texts(std::string("explain query plan select * from ") + rows);
		EXPECT_TRUE(plan.at(0).back().starts_with("SEARCH")) << rows << ": " << plan[0].back();
	}
}

} // namespace
