#include "game/data/campaign/LegendTollgateDao.h"
#include "game/screens/campaign/FixedTollgatesView.h"

// Where coins are won.
class CoinTollgateView : public FixedTollgatesView {
	COMPONENT(CoinTollgateView)
};

class CoinTollgateCell : public FixedTollgateCell {
	COMPONENT(CoinTollgateCell)

	std::optional<LegendTollgate> tollgate() const override {
		return DaoManager::legendTollgateDao->getCoinTollgateByIndex(index);
	}
};
