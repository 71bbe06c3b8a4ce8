#pragma once

#include "game/app/BaseView.h"
#include "game/app/widgets/PaginationGrid.h"
#include "game/data/squad/UserSpall.h"

#include "engine/skeleton/Figure.h"

#include <cstdint>
#include <vector>

// Exchanges fragments that the player doesn't want for common ones. Each tap puts one more on the scale.
class ExchangeSpallController : public BaseView {
public:
	void refreshAfterReload() override;

protected:
	void onStart() override;

private:
	BIND(ExchangeSpallController, table, emptyLabel, countLabel, slider, exchangeButton, cancelButton,
		omnipotentSpallCountLabel, omnipotentSpallIncreaseLabel, exchangeAnimation)
	HANDLERS(ExchangeSpallController, clickExchange, cancelExchangeSpall, gotoSynthetizeSpall)

	struct OnScale {
		std::int64_t footballerId; // the card
		std::int32_t count;
	};

	void refreshTable();
	void selectHandler(std::int64_t footballerId);
	std::int32_t countOnScale(std::int64_t footballerId) const;
	void refreshSlider();

	Routine clickExchange();
	void _playExchangeAnimation();
	void _exchangeAnimationEnd();
	void cancelExchangeSpall();
	void gotoSynthetizeSpall();

	std::vector<UserSpall> spalls;
	std::vector<OnScale> scale; // in the order of their first taps
	std::int64_t value = 0;     // of all that is on the scale
	Ref<PaginationGrid> table;
	Ref<Node> emptyLabel;
	Ref<Label> countLabel; // progress towards the next common fragment
	Ref<Sprite> slider;    // the same as a bar
	Ref<Button> exchangeButton, cancelButton;
	Ref<Label> omnipotentSpallCountLabel;
	Ref<Label> omnipotentSpallIncreaseLabel; // what the exchange would bring
	Ref<engine::Figure> exchangeAnimation;
};
