#pragma once

#include "game/app/activities/TimedActivityView.h"
#include "game/screens/activities/ActivityEquipmentCells.h"

#include <cstdint>
#include <string>

// Signing in for many days in a row lets the player buy rare equipment.
class ActivityEquipmentView : public TimedActivityView {
protected:
	void refreshTable() override;

private:
	BIND(ActivityEquipmentView, signTable, rewardTable, signCountLabel)

	void refreshSignTable(const std::string& signInfo);
	void refreshRewardTable();
	void patchSignCell(ActivityEquipmentSignCell& cell);
	void receiveReward(ActivityEquipmentRewardCell& cell);
	void patch() { start("pay", patchSign()); }
	void buy() { start("pay", buyOffer()); }
	Routine patchSign();
	Routine buyOffer();
	bool canPay(std::int64_t price); // otherwise offers to get cash
	void gotoRecharge();

	Ref<Grid> signTable, rewardTable;
	Ref<Label> signCountLabel;
	std::int64_t askedDay = 0; // what the open question is about
	UserActivityDetails askedOffer;
	std::int64_t askedPrice = 0;
};
