#pragma once

#include <cstdint>
#include <functional>
#include <string>

// The game's front to its local database: one access object for each table, all working on the thread's current
// database. Each is declared by the header of its own table, which is all that has to be included to use it:
//     #include "game/data/player/UserDao.h"
//     DaoManager::userDao->currentUser()
namespace DaoManager {

std::string dbFile();
// Opens the database and makes sure that it holds everything the game relies on: the tables that come with the game are
// imported if they have changed, and data that can no longer be read is dropped. Returns false if that was the player's
// data, which the next login loads again. `takeOver` is called first, while the old data is still there.
bool initDao(const std::function<void()>& takeOver = {});
// Recreates all tables from a script and keeps what only this device knows. If anything is wrong with the script,
// everything stays as it was and the error reaches the caller.
void importGameData(const std::string& data);
bool isTableExists(const std::string& tableName);

// Each empties the tables that one of the server's loads fills.
void clearGameData();
void clearRewardData();
void clearActivityData();
void clearNewsData();
void clearUserData();

// A change from the server is applied over several frames in one transaction, which also takes in everything else that
// is written meanwhile. A lock row written inside it makes a second change wait until the transaction has ended.
bool beginTransaction(); // false while another is open
void commit();
void lockDb();
void unlockDb(); // commits what is open

} // namespace DaoManager
