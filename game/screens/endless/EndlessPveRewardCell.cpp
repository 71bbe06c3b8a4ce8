#include "game/screens/endless/EndlessPveRewardCell.h"

#include "game/data/reward/RewardDetailDao.h"

void EndlessPveRewardCell::init(const EndlessTollgate& tollgate, int index) {
	tollgateName->setText(tollgate.localizedName());
	cellBg->setSprite(index % 2 ? "line_yellow" : "line");
	const auto rows = DaoManager::rewardDetailDao->listByRewardId(tollgate.rewardId);
	for (std::size_t place = 0; place < rewardDetails.size(); ++place) {
		rewardDetails[place]->setActive(place < rows.size());
		if (place < rows.size()) rewardDetails[place]->initCell(rows[place]);
	}
}
