#include "host/Damage.h"

#include "engine/core/Log.h"
#include "engine/storage/Database.h"

#include <filesystem>

using engine::Database;

bool isWhole(const std::string& file) {
	if (!std::filesystem::exists(file)) return false;
	try {
		Database(file).check();
		return true;
	} catch (const engine::DamagedDatabase&) {
		return false;
	}
}

std::string mended(const std::string& file) {
	const std::string lastStart = file + ".last";
	if (isWhole(file)) {
		const std::string copy = file + ".new"; // a host that is killed here leaves no half of one
		std::filesystem::copy_file(file, copy, std::filesystem::copy_options::overwrite_existing);
		std::filesystem::rename(copy, lastStart);
	} else if (std::filesystem::exists(file)) {
		engine::logError(file + " is damaged");
		std::filesystem::rename(file, file + ".damaged");
		Database::remove(file);
		if (isWhole(lastStart)) std::filesystem::copy_file(lastStart, file);
	}
	return file;
}
