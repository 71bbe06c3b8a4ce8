#include "game/data/database/BaseDao.h"

#include "engine/core/Log.h"
#include "engine/core/Text.h"

bool BaseDao::validateCachObject(const CachObject& row) {
	if (!row.check()) return true;
	const std::string expected = row.generateCheckSum();
	if (engine::toLower(row.checkSum) == expected) return true;
	engine::logError("the check sum of cach object " + row.describe() + " does not match,excepted<" + row.checkSum +
		"> but <" + expected + ">");
	return false;
}
