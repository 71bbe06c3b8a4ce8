#pragma once

#include "game/app/widgets/Price.h"
#include "game/data/growth/ExperimentPrice.h"
#include "game/data/player/VipConfig.h"

#include <cstdint>
#include <optional>

// One of the laboratory's experiments: its chances, its price, and the button that starts it.
class LabExperimentCell : public Component {
public:
	std::int32_t experimentId = 1;
	Handlers<std::int32_t> clickExperiment;

	void open(bool isOpen, const std::optional<VipConfig>& limit = {}); // `limit`: the VIP level that opens it
	void showOdds(int qualityLevel, std::int32_t footballers);
	void hideOdds(); // until position and footballers are chosen; the last price stays
	void showPrice(std::int64_t cash) { price->show("cashCoin", cash); }

protected:
	void onStart() override;

private:
	BIND(LabExperimentCell, experimentId, nameLabel, tipLabel, price, button, buttonLabel)
	HANDLERS(LabExperimentCell, click)

	void click() { clickExperiment(experimentId); }

	Ref<Label> nameLabel;
	Ref<Label> tipLabel;
	Ref<Price> price;
	Ref<Button> button;
	Ref<Label> buttonLabel;
};
