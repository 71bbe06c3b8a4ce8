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
// Opens the database and makes sure that everything the game relies on is in it: other tables than those that came
// with the game last time are taken over, and what can't be read any more is dropped. False where the player's data
// was among that; the next login loads it again. `takeOver` is called before, while the player's former data is there.
bool initDao(const std::function<void()>& takeOver = {});
// Makes all tables anew from a script and keeps what only this device knows. If anything is wrong with the script,
// everything stays as it was and the error reaches the caller.
void importGameData(const std::string& data);
bool isTableExists(const std::string& tableName);

// Each empties the tables that one of the server's loads fills.
void clearGameData();
void clearRewardData();
void clearActivityData();
void clearNewsData();
void clearUserData();

// A change that the server sent is applied over several frames in one transaction, which everything else that
// happens meanwhile takes part in. A row that is written inside it tells that it is open, so that a second one waits;
// whatever ends the transaction ends the lock.
bool beginTransaction(); // false while another is open
void commit();
void lockDb();
void unlockDb(); // commits what is open

} // namespace DaoManager
