#pragma once

#include "engine/storage/Database.h"

// Stores all that the work writes, or nothing if it fails. While a change from the server is being stored, the work
// becomes a part of that.
template <class Work>
void inOneStep(Work&& work) {
	engine::Database& database = engine::Database::current();
	if (database.inTransaction()) return work();
	database.begin();
	try {
		work();
		database.commit();
	} catch (...) {
		database.rollback();
		throw;
	}
}
