#pragma once

#include "engine/skeleton/Figure.h"
#include "game/app/Toolkit.h"
#include "game/match/screens/result/ExperienceBar.h"
#include "game/net/responses/Rewards.h"

#include <optional>

namespace zuqiu {

// What a campaign match gave, counted up: experience, coins, fighting spirit, and the team's level that grows with them.
class PveReward : public Component {
public:
	void showNothing();
	void prepare(const RewardResultResponseData& reward); // the user has it already
	Routine showPveRewardResult();

private:
	Routine countUpNormal();
	Routine countUpExtra(float duration);
	Routine mergeExtra(float duration);
	void showFill(float fill, std::int32_t level);
	void sparkle();
	void sparkled(engine::Figure& sparkles, int track);
	void doLevelUpAnimation(std::int32_t level);
	void afterLevelUpAnimation();

	RewardResultResponseData reward;
	std::optional<ExperienceBar> experience;
	std::int32_t reachedLevel = 0; // by the bar
	std::int32_t shownLevel = 0;

	Ref<Label> levelLabel;
	Ref<ProgressBar> levelSlider;
	Ref<Label> expAddLabel, coinAddLabel, spiritAddLabel;
	Ref<Label> expExtendLabel, coinExtendLabel; // the extra share
	Ref<engine::Figure> expSkeletonAnimation;   // sparkles over the bar

	BIND(PveReward, levelLabel, levelSlider, expAddLabel, coinAddLabel, spiritAddLabel, expExtendLabel, coinExtendLabel,
		expSkeletonAnimation)
};

} // namespace zuqiu
