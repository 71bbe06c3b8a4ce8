#include "game/screens/arena/ArenaRecordView.h"

#include "game/app/MainController.h"
#include "game/data/competition/UserArenaRecordDao.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/screens/arena/ArenaRecordCell.h"

void ArenaRecordView::onStart() {
	const auto records = DaoManager::userArenaRecordDao->listTopRecords();
	for (const UserArenaRecord& record : records)
		Layout::create<ArenaRecordCell>("Prefabs/arenaRecordCell", &table->node()).init(record);
	table->arrange();
	empty->setActive(records.empty());
	MainController::instance().start(updateNewRecords(_closeHandler));
}

Routine ArenaRecordView::updateNewRecords(Handlers<> recount) {
	const std::int64_t newest = DaoManager::userArenaRecordDao->getMaxRecordId();
	Answer<VHResponse> seen(
		Net::URL_UPDATE_ARENA_NEW_RECORD, {{"userArenaRecordId", std::to_string(newest)}}, Veil::none);
	co_await seen;
	if (!seen->success) co_return;
	DaoManager::userArenaRecordDao->updateNewRecordsById(newest);
	recount();
}
