#pragma once

#include "game/app/DialogView.h"
#include "game/app/widgets/Price.h"
#include "game/data/campaign/EndlessTollgateReward.h"
#include "game/data/campaign/UserEndless.h"

#include <cstdint>
#include <string>
#include <vector>

// Sweeps floors of the endless challenge, for coins or for cash.
class EndlessSweepView : public DialogView {
public:
	// Gets the new state of the climb, and what the floors have brought.
	using SweepHandler = Handler<const UserEndless&, const std::vector<EndlessTollgateReward>&>;

	void init(const UserEndless& endless, std::int64_t todayLeftSeconds, std::int64_t loadedTimeSeconds,
		SweepHandler sweephandler);
	void refreshAfterReload() override;

protected:
	void onStart() override;

private:
	BIND(EndlessSweepView, yesterdayMaxTollgateLabel, goldLabel, cashLabel, goldSweepTollgateLabel,
		cashSweepTollgateLabel, cashCoinLabel, goldSweepVipTipLabel, cashSweepVipTipLabel, goldSweepButton,
		cashSweepButton)
	HANDLERS(EndlessSweepView, clickGoldSweep, clickCashSweep)

	struct Offer {
		Ref<Label>& description;
		Ref<Label>& vipTip;
		Ref<Price>& price;
		Ref<Button>& button;
		std::int32_t vipLimit; // floor
	};
	void show(const char* type, const Offer& offer);
	void clickGoldSweep();
	void clickCashSweep();
	void choose(const char* type);
	std::int64_t secondsLeftToday() const;
	Routine startToSweep();

	UserEndless userEndless;
	std::int64_t todayLeftSeconds = 0, loadedTimeSeconds = 0;
	SweepHandler sweephandler;
	std::string sweepType;
	bool sweepAndComplete = false; // at once, since the day would end before the sweep does

	Ref<Label> yesterdayMaxTollgateLabel, cashCoinLabel;
	Ref<Label> goldSweepTollgateLabel, cashSweepTollgateLabel;
	Ref<Label> goldSweepVipTipLabel, cashSweepVipTipLabel;
	Ref<Price> goldLabel, cashLabel;
	Ref<Button> goldSweepButton, cashSweepButton;
};
