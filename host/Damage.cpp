#include "host/Damage.h"

#include "engine/core/Log.h"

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

namespace {

std::string copyOf(const std::string& file) {
	return file + ".copy";
}

} // namespace

std::string mended(const std::string& file) {
	if (std::filesystem::exists(file) && !isWhole(file)) {
		engine::logError(file + " is damaged");
		std::filesystem::rename(file, file + ".damaged");
		Database::remove(file);
		if (isWhole(copyOf(file))) std::filesystem::copy_file(copyOf(file), file);
	}
	return file;
}

void keepCopy(Database& database, const std::string& file) {
	const std::string fresh = file + ".new"; // a host that is killed here leaves no half of a copy
	std::filesystem::remove(fresh);
	database.execute("vacuum into ?", {fresh});
	std::filesystem::rename(fresh, copyOf(file));
}
