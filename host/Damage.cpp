#include "host/Damage.h"

#include "engine/core/Log.h"
#include "engine/storage/Files.h"

#include <filesystem>

using engine::Database;

namespace {

// Whether the file is there, undamaged and not empty. Opening it also merges its log.
bool isWhole(const std::string& file) {
	if (!std::filesystem::exists(file)) return false;
	try {
		return engine::unlessDamagedTwice([&] {
			Database database(file, lockPatience);
			database.check();
			return database.scalar("select count(*) from sqlite_schema") > 0;
		});
	} catch (const engine::DamagedDatabase&) {
		return false;
	}
}

std::string copyOf(const std::string& file) {
	return file + ".copy";
}

} // namespace

bool isKept(const std::string& file) {
	return std::filesystem::exists(file) || std::filesystem::exists(copyOf(file));
}

bool mend(const std::string& file) {
	if (isWhole(file)) return true;
	const bool wasThere = std::filesystem::exists(file), hasCopy = isWhole(copyOf(file));
	if (wasThere) {
		engine::logError(file + " is damaged");
		std::filesystem::rename(file, file + ".damaged");
	}
	Database::remove(file);
	if (hasCopy) {
		const std::string fresh = file + ".new";
		std::filesystem::copy_file(copyOf(file), fresh, std::filesystem::copy_options::overwrite_existing);
		engine::putInPlace(fresh, file);
	}
	return hasCopy || !wasThere;
}

void keepCopy(Database& database, const std::string& file) {
	const std::string fresh = file + ".new"; // so that a host killed here leaves no half-written copy
	std::filesystem::remove(fresh);
	database.execute("pragma wal_checkpoint(truncate)"); // the file itself is complete now, too
	database.execute("vacuum into ?", {fresh});
	engine::putInPlace(fresh, copyOf(file));
}
