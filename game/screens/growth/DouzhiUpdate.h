#pragma once

#include "game/app/widgets/Price.h"
#include "game/screens/growth/LevelUpView.h"

#include <cstdint>
#include <vector>

// Raises a footballer's level with fighting spirit: by one, or by up to five.
class DouzhiUpdate : public LevelUpView {
public:
	static constexpr int FIVE_TIMES = 5;

	void initView() override;

protected:
	void onStart() override { initView(); }

private:
	BIND(DouzhiUpdate, updateOneButton, updateFiveButton, spiritPrices, coinPrices, currentDouzhi, consumeDouzhi)
	HANDLERS(DouzhiUpdate, clickPeilianUpdate, douzhiUpdateOnece, douzhiUpdateFiveTimes)

	void clickPeilianUpdate();
	void douzhiUpdateOnece() { raiseBy(1); }
	void douzhiUpdateFiveTimes() { raiseBy(FIVE_TIMES); }
	// Fewer if his own or the team's limit comes first.
	std::int64_t levelAfter(std::int64_t levels) const;
	void showPrice(std::size_t button, std::int64_t levels);
	void raiseBy(std::int64_t levels);
	// The text key of what prevents it; null if nothing does.
	const char* checkBeforeDouzhiUpdate(const std::optional<FootballerGrowth>& up) const;
	void toDouzhiUpdate(std::int64_t increaseLevel);

	Ref<Button> updateOneButton;
	Ref<Button> updateFiveButton;
	std::vector<Ref<Price>> spiritPrices, coinPrices; // on either button
	Ref<Label> currentDouzhi;                         // fighting spirit owned, and needed for the next level
	Ref<Label> consumeDouzhi;
};
