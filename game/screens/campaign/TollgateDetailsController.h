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

// A tollgate from near: who waits there and what a win brings. From here it is played and swept, with the plays and
// tickets that this takes. It shows the tollgate of SceneParameters::DETAIL_TOLLGATE_ID.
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
	// Sends a request at once; where no play is left, it buys one first, if the player agrees to the price.
	using Send = Routine (TollgateDetailsController::*)(std::optional<std::int32_t> price);
	void play(Send send);
	Routine sendStart(std::optional<std::int32_t> price);
	Routine sendSweep(std::optional<std::int32_t> price);

	std::optional<LegendTollgate> tollgate;
	UserLegendTollgate reached; // an empty one where the player hasn't come that far

	Ref<Label> nameLabel, descLabel, teamLabel, formationLabel;
	Ref<Sprite> icon, iconBg;
	Ref<CostLabel> capacityLabel, levelLabel; // red where the player falls short
	std::vector<Ref<CostLabel>> powerLabels;  // so are these, of a sweep and of a match
	Ref<Sprite> resultBadge;
	Ref<Node> tipPanel;
	Ref<Node> countPanel;
	Ref<Label> countLabel; // plays left of today's
	Ref<Label> expLabel, coinLabel, spiritLabel;
	Ref<Node> itemRow;
	std::vector<Ref<RewardDetailCell>> items;
	Ref<Button> startButton, sweepButton;
	Ref<Label> ticketLabel;
	Ref<Node> finger;
};
