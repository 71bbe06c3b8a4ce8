#include "game/screens/devilTrain/TiwuRewardPreviewCell.h"

#include "game/data/reward/RewardDetailDao.h"

void TiwuRewardPreviewCell::initCell(const DevilTrain& gate, bool isCurrentTollgate, std::int64_t footballerId) {
	tollgateLabel->setText(interfaceText("devil.tollgateLevel", gate.id));
	tiwuTimeLabel->setText(interfaceText("devil.tiwuLeftTimeTip", gate.tiwuMins));
	bg->setSprite(isCurrentTollgate ? "line_yellow" : "line");
	const auto rows = DaoManager::rewardDetailDao->listByRewardId(gate.tiwuRewardId);
	for (std::size_t place = 0; place < rewards.size(); ++place) {
		rewards[place]->setActive(place < rows.size());
		if (place < rows.size()) rewards[place]->initCell(rows[place], footballerId);
	}
}
