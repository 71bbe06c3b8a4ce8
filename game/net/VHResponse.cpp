#include "game/net/VHResponse.h"

#include "engine/core/Log.h"
#include "engine/storage/Database.h"
#include "game/data/database/DaoManager.h"
#include "game/net/responses/DataChange.h"

#include <stdexcept>

using engine::Database;
using engine::nextFrame;
using engine::Routine;
using engine::seconds;

namespace {

constexpr int ATTEMPTS = 10;
constexpr double SECONDS_BETWEEN = 0.5;

} // namespace

bool VHResponse::isAnswered() const {
	constexpr std::int32_t unavailable = 503;
	return statusCode != 0 && statusCode != unavailable && statusCode != STATUS_DISK_FULL &&
		code != CODE_FAILED_TO_LOGIN;
}

Routine VHResponse::responseSuccess() {
	std::optional<DataChangeResponseData>* const changed = change();
	if (!changed) {
		co_await nextFrame();
		co_return;
	}
	if (!*changed) throw std::runtime_error("the answer tells no change of the player's data");
	co_await parserDataChange(**changed);
}

Routine VHResponse::openTransaction() {
	for (int attempt = 0; attempt < ATTEMPTS; ++attempt) {
		openTransactionSuccess = DaoManager::beginTransaction();
		if (openTransactionSuccess) {
			transaction = Database::current().transaction();
			co_await nextFrame();
			co_return;
		}
		co_await seconds(SECONDS_BETWEEN);
	}
	engine::logWarning("another answer has been storing its data for too long; this one is not stored");
}

bool VHResponse::isStoring() const {
	return transaction != 0 && transaction == Database::current().transaction();
}

void VHResponse::commit() {
	if (isStoring()) DaoManager::commit();
}

void VHResponse::rollBack() {
	if (isStoring()) Database::current().rollback();
}

Routine VHResponse::everythingStored() {
	for (double waited = 0; Database::current().inTransaction() && waited < ATTEMPTS * SECONDS_BETWEEN; waited += 0.1)
		co_await seconds(0.1);
}
