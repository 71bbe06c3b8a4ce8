#include "game/screens/endless/EndlessPveRewardView.h"

#include "game/data/campaign/EndlessTollgateDao.h"
#include "game/screens/endless/EndlessPveRewardCell.h"

void EndlessPveRewardView::onStart() {
	int index = 0;
	for (const EndlessTollgate& tollgate : DaoManager::endlessTollgateDao->listHaveRewardTollgate())
		Layout::create<EndlessPveRewardCell>("Prefabs/endlessPveRewardCell", &table->node()).init(tollgate, index++);
	table->arrange();
	scrollView->resetPosition();
}
