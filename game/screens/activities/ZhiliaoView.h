#pragma once

#include "game/app/activities/ActivityTabView.h"
#include "game/data/player/ZhiliaoRecord.h"

// Healing: in some hours of each day the team gets energy back for its campaign.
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
	Routine awaitFullHour(); // when hours begin and end

	Ref<Grid> table;
	Ref<Label> pvePowerLabel;
	Ref<Button> zhiliaoButton; // in use while the team can be healed
	Ref<Node> retry;           // in case there is no answer
};

// Some hours of the day, and what has become of them.
class ZhiliaoCell : public Component {
public:
	void show(const ZhiliaoDetailRecord& data);

private:
	BIND(ZhiliaoCell, timeLabel, statusLabel, openObject)

	Ref<Label> timeLabel;
	Ref<Label> statusLabel;
	Ref<Node> openObject; // marks the hours that are open now
};
