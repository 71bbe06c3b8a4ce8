#include "game/data/campaign/LegendTollgateDao.h"
#include "game/screens/campaign/FixedTollgatesView.h"

// The tollgates that pay coins.
class CoinTollgateView : public FixedTollgatesView {
	COMPONENT(CoinTollgateView)
};

class CoinTollgateCell : public FixedTollgateCell {
	COMPONENT(CoinTollgateCell)

	std::optional<LegendTollgate> tollgate() const override {
		return DaoManager::legendTollgateDao->getCoinTollgateByIndex(index);
	}
};
