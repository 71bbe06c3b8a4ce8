#pragma once

#include "game/app/DialogView.h"
#include "game/app/rewards/RewardDetailCell.h"
#include "game/app/widgets/CostLabel.h"
#include "game/data/campaign/LegendTollgate.h"
#include "game/data/campaign/UserLegendTollgate.h"
#include "game/data/reward/RewardDetail.h"
#include "game/data/rules/TollgatePlays.h"

#include <cstdint>
#include <optional>
#include <vector>

struct TollgateSweepResponse;
struct User;

// The details of a tollgate: the opponent, and what a win brings. It is played and swept from here, and missing plays
// and tickets can be bought. Shows the tollgate in SceneParameters::DETAIL_TOLLGATE_ID.
class TollgateDetailsController : public DialogView {
public:
	void initView();
	void refreshAfterReload() override { initView(); }
	void _autoRefreshWalletInfoController() override { showDemands(); }

	void startPve();
	void sweepOnce();
	void clickAddCount();
	void formationSetting();

	static void readyToStartPve(std::int64_t recordId, const User& user, const LegendTollgate& tollgate);
	// Each thing once, in the order of the rows.
	static std::vector<RewardDetail> filterSingleReward(const std::vector<RewardDetail>& rows);
	void showBuySweepPropDialog();
	void showSweepResult(const TollgateSweepResponse& reply);

protected:
	void onStart() override;

private:
	BIND(TollgateDetailsController, nameLabel, descLabel, teamLabel, icon, iconBg, capacityLabel, formationLabel,
		powerLabels, levelLabel, resultBadge, tipPanel, countPanel, countLabel, expLabel, coinLabel, spiritLabel,
		itemRow, items, startButton, sweepButton, ticketLabel, finger)
	HANDLERS(TollgateDetailsController, startPve, sweepOnce, clickAddCount, formationSetting)

	void showOpponent();
	void showDemands(); // red where the player falls short
	void showProgress();
	void showRewards();
	Routine showFinger();

	TollgatePlays plays() const;
	// Sends a request at once. If no play is left, it buys one as well, once the player has agreed to the price.
	using Send = Routine (TollgateDetailsController::*)(std::optional<std::int32_t> price);
	void play(Send send);
	Routine sendStart(std::optional<std::int32_t> price);
	Routine sendSweep(std::optional<std::int32_t> price);

	std::optional<LegendTollgate> tollgate;
	UserLegendTollgate reached; // empty if the player hasn't come that far

	Ref<Label> nameLabel, descLabel, teamLabel, formationLabel;
	Ref<Sprite> icon, iconBg;
	Ref<CostLabel> capacityLabel, levelLabel; // red where the player falls short
	std::vector<Ref<CostLabel>> powerLabels;  // likewise; for a sweep and for a match
	Ref<Sprite> resultBadge;
	Ref<Node> tipPanel;
	Ref<Node> countPanel;
	Ref<Label> countLabel; // plays left today
	Ref<Label> expLabel, coinLabel, spiritLabel;
	Ref<Node> itemRow;
	std::vector<Ref<RewardDetailCell>> items;
	Ref<Button> startButton, sweepButton;
	Ref<Label> ticketLabel;
	Ref<Node> finger;
};
