#pragma once

#include "game/screens/club/ConsortiumPage.h"
#include "game/screens/club/ConsortiumSponsorCell.h"

// The sponsors and what they pay. The player collects from one of them each day.
class ConsortiumSponsorView : public ConsortiumPage {
public:
	void refreshAfterReload() override { initView(); }

protected:
	void onStart() override;

private:
	BIND(ConsortiumSponsorView, sponsors)

	void initView();
	void receiveReward(ConsortiumSponsorCell& cell);
	Routine collect(std::int64_t consortiumId, std::vector<RewardDetail> rewards);
	void closeOffer();

	Ref<Grid> sponsors;
};
