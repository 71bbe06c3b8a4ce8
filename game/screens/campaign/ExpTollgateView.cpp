#include "game/data/campaign/LegendTollgateDao.h"
#include "game/screens/campaign/FixedTollgatesView.h"

// Where footballers to be fed are won.
class ExpTollgateView : public FixedTollgatesView {
	COMPONENT(ExpTollgateView)
};

class ExpTollgateLockCell : public FixedTollgateCell {
	COMPONENT(ExpTollgateLockCell)

	std::optional<LegendTollgate> tollgate() const override {
		return DaoManager::legendTollgateDao->getExpTollgateByIndex(index);
	}
};
