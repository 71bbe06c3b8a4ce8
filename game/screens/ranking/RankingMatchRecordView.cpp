#include "game/screens/ranking/RankingMatchRecordView.h"

#include "game/app/MainController.h"
#include "game/data/competition/UserRankRecordDao.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/screens/ranking/RankingMatchRecordCell.h"

void RankingMatchRecordView::onStart() {
	const auto records = DaoManager::userRankRecordDao->listTopRecords();
	for (const UserRankRecord& record : records)
		Layout::create<RankingMatchRecordCell>("Prefabs/rankingMatchRecordCell", &table->node()).init(record);
	table->arrange();
	empty->setActive(records.empty());
	MainController::instance().start(updateNewRecords(_closeHandler));
}

Routine RankingMatchRecordView::updateNewRecords(Handlers<> recount) {
	const std::int64_t newest = DaoManager::userRankRecordDao->getMaxRecordId();
	Answer<VHResponse> seen(
		Net::URL_UPDATE_RANK_NEW_RECORD, {{"userRankRecordId", std::to_string(newest)}}, Veil::none);
	co_await seen;
	if (!seen->success) co_return;
	DaoManager::userRankRecordDao->updateNewRecordsById(newest);
	recount();
}
