#pragma once

#include "game/app/activities/ActivityTabView.h"
#include "game/data/player/ZhiliaoRecord.h"

// Healing: at certain hours of the day the team regains energy for the campaign.
class ZhiliaoView : public ActivityTabView {
public:
	void initView();
	void refreshAfterReload() override { initView(); }
	void _autoRefreshWalletInfoController() override;

protected:
	void onStart() override { initView(); }

private:
	BIND(ZhiliaoView, table, pvePowerLabel, zhiliaoButton, retry)
	HANDLERS(ZhiliaoView, clickZhiliao, initView)

	Routine load();
	Routine clickZhiliao();
	void refreshView(const ZhiliaoRecord& record);
	Routine awaitFullHour(); // healing begins and ends on the hour

	Ref<Grid> table;
	Ref<Label> pvePowerLabel;
	Ref<Button> zhiliaoButton; // usable while the team can be healed
	Ref<Node> retry;           // in case there is no answer
};

// A span of healing hours, and whether the team was healed in it.
class ZhiliaoCell : public Component {
public:
	void show(const ZhiliaoDetailRecord& data);

private:
	BIND(ZhiliaoCell, timeLabel, statusLabel, openObject)

	Ref<Label> timeLabel;
	Ref<Label> statusLabel;
	Ref<Node> openObject; // marks the hours that are open now
};
