#include "engine/storage/Database.h"

#include "engine/core/DateTime.h"

#include "TemporaryFolder.h"

#include <gtest/gtest.h>

namespace {

using engine::Database;
using engine::DatabaseError;

struct Match {
	std::int64_t id = 7;
	bool won = false;
	double odds = 1.5;
	std::string opponent = "nobody";
	engine::DateTime playedAt;
	std::optional<engine::DateTime> replayedAt;
	FIELDS(Match, id, won, odds, opponent, playedAt, replayedAt)
};

class DatabaseTest : public testing::Test {
protected:
	Database database{":memory:"};
	static bool knownTable(std::string_view name) { return name == "Match" || name == "Team"; }
};

TEST_F(DatabaseTest, AFullDiskADamagedAndALockedFileAreToldFromOtherErrors) {
	database.execute("create table Match (opponent text)");
	database.execute("pragma max_page_count=10");
	EXPECT_THROW(database.execute("insert into Match values(zeroblob(100000))"), engine::FullDisk);
	EXPECT_NO_THROW(database.check());

	const TemporaryFolder folder;
	folder.write("broken.db", std::string(5000, 'x'));
	EXPECT_THROW(Database(folder.path("broken.db")), engine::DamagedDatabase);
	Database one(folder.path("shared.db")), other(folder.path("shared.db"));
	one.begin();
	EXPECT_THROW(other.begin(), engine::UnavailableDatabase);
	EXPECT_THROW(Database(folder.path("unplugged/saved.db")), engine::UnavailableDatabase);
}

// As in a folder that was copied during play: the row can't be found through the index.
TEST_F(DatabaseTest, AnIndexThatLacksARowIsDamage) {
	const TemporaryFolder folder;
	{
		Database torn(folder.path("torn.db"));
		for (const char* change : {
				 "create table Match (opponent text)", "insert into Match values ('Silver Owls')",
				 "create index Named on Match (opponent)",
				 "create index Unnamed on Match (opponent) where opponent is null", "pragma writable_schema=on",
				 "update sqlite_schema set rootpage = 7 - rootpage where type = 'index'", // each has the other's rows
			 })
			torn.execute(change);
	}
	EXPECT_THROW(Database(folder.path("torn.db")).check(), engine::DamagedDatabase);
}

TEST_F(DatabaseTest, AFileThatCannotBeWrittenIsToldToThePlayer) {
	const TemporaryFolder folder;
	Database saved(folder.path("saved.db"));
	saved.execute("pragma query_only=1");
	try {
		saved.execute("create table Match (opponent text)");
		FAIL();
	} catch (const engine::UnavailableDatabase& error) {
		EXPECT_EQ(error.what(), folder.path("saved.db") + " cannot be written.");
	}
}

TEST_F(DatabaseTest, ColumnsReachTheMembersOfTheirNames) {
	const engine::DateTime played(2026, 5, 4, 18, 30);
	const auto rows = database.query<Match>(
		"select 1 as id, 2 as id, ? as won, null as odds, ? as Opponent, ? as playedAt, 'x' as unknown, ? as missing",
		std::vector<engine::Value>{true, "Rovers", played});
	ASSERT_EQ(rows.size(), 1u);
	EXPECT_EQ(rows[0].id, 2) << "the last column of a name counts";
	EXPECT_TRUE(rows[0].won);
	EXPECT_EQ(rows[0].odds, 1.5) << "a NULL leaves the initial value";
	EXPECT_EQ(rows[0].opponent, "nobody") << "letter case counts";
	EXPECT_EQ(rows[0].playedAt, played);
	EXPECT_FALSE(rows[0].replayedAt);
}

TEST_F(DatabaseTest, ATransactionIsOneLevelDeepAndAnyoneMayCommitIt) {
	database.commit(); // nothing is open: no harm
	database.begin();
	database.execute("create table Team(name TEXT)");
	EXPECT_THROW(database.begin(), DatabaseError);
	database.rollback();
	EXPECT_TRUE(database.columns("Team").empty());
	database.begin();
	database.execute("create table Team(name TEXT)");
	database.commit();
	EXPECT_EQ(database.columns("Team"), std::vector<std::string>{"name"});
}

TEST_F(DatabaseTest, AScriptIsSplitOutsideItsTexts) {
	database.import("PRAGMA foreign_keys=OFF; BEGIN TRANSACTION; create table Team(name TEXT, [odd;name] TEXT);\n"
					"-- a comment; with a semicolon\n"
					"insert into Team values('a;b', 'it''s; fine');; /* ; */ COMMIT; insert into Team values('lost'",
		knownTable);
	const std::vector<std::vector<std::string>> expected{{"a;b", "it's; fine"}};
	EXPECT_EQ(database.texts("select * from Team"), expected);
}

TEST_F(DatabaseTest, AScriptMayOnlyFillKnownTables) {
	database.execute("create table Team(name TEXT)");
	database.execute("create table Secret(name TEXT)");
	for (const char* statement : {
			 "attach 'other.db' as other;",
			 "drop table Secret;",
			 "insert into Team select name from Secret;",
			 "insert into Team values(load_extension('evil'));",
			 "create table Unknown(id INTEGER);",
			 "create trigger t after insert on Team begin delete from Team; end;",
			 "create view Match as select 1;",
			 "pragma writable_schema=on;",
			 "update sqlite_master set sql='';",
			 "vacuum into 'copy.db';",
			 "savepoint s;",
		 })
		EXPECT_THROW(database.import(statement, knownTable), DatabaseError) << statement;
	database.execute("insert into Secret values('still here')"); // the guard ends with the import
	EXPECT_EQ(database.scalar("select count(*) from Secret"), 1);
}

} // namespace
