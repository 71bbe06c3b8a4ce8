#pragma once

#include "game/app/widgets/Price.h"
#include "game/data/player/User.h"
#include "game/screens/recruit/BaseRecruitView.h"

// The scouts' office: three markets to recruit footballers from. Each has a free draw that comes back after a while.
class RecruitController : public BaseRecruitView {
public:
	void gotoRecruitResult(const std::vector<std::string>& ids, const std::string& type) override;
	void _autoRefreshRecruitTime(double primarySecond, double middleSecond, double seniorSecond) override;
	void refreshAfterReload() override { initView(); }

protected:
	void onStart() override { initView(); }

private:
	BIND(RecruitController, primaryTimeLabel, middleTimeLabel, seniorTimeLabel, primaryCoinButton, primaryFreeButton,
		middleCashButton, middleFreeButton, seniorCashButton, seniorFreeButton, leftOrangeTimes, primaryRecruitPrice,
		primaryTenTimesRecruitPrice, middleRecruitPrice, seniorRecruitPrice, seniorTenTimesRecruitPrice)

	void initView();
	void _changeLeftOrangeTimes(const User& user);

	Ref<Label> primaryTimeLabel, middleTimeLabel, seniorTimeLabel; // until the next free draw
	Ref<Button> primaryCoinButton, primaryFreeButton;              // one of each pair is shown
	Ref<Button> middleCashButton, middleFreeButton;
	Ref<Button> seniorCashButton, seniorFreeButton;
	Ref<Label> leftOrangeTimes; // single senior draws until an orange footballer is certain
	Ref<Price> primaryRecruitPrice, primaryTenTimesRecruitPrice;
	Ref<Price> middleRecruitPrice;
	Ref<Price> seniorRecruitPrice, seniorTenTimesRecruitPrice;

	bool primaryRecuritFree = false, middleRecuritFree = false, seniorRecuritFree = false;
};
