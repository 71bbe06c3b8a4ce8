#include "game/data/campaign/LegendTollgateDao.h"
#include "game/screens/campaign/FixedTollgatesView.h"

// The tollgates that pay footballers to feed to others.
class ExpTollgateView : public FixedTollgatesView {
	COMPONENT(ExpTollgateView)
};

class ExpTollgateLockCell : public FixedTollgateCell {
	COMPONENT(ExpTollgateLockCell)

	std::optional<LegendTollgate> tollgate() const override {
		return DaoManager::legendTollgateDao->getExpTollgateByIndex(index);
	}
};
