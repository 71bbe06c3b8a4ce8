#pragma once

#include "game/screens/growth/LevelUpView.h"

// Raises a footballer's level by fighting spirit: one level, or up to five.
class DouzhiUpdate : public LevelUpView {
public:
	static constexpr int FIVE_TIMES = 5;

	void initView() override;

protected:
	void onStart() override { initView(); }

private:
	BIND(DouzhiUpdate, updateOneButton, updateFiveButton, currentDouzhi, consumeDouzhi)
	HANDLERS(DouzhiUpdate, clickPeilianUpdate, douzhiUpdateOnece, douzhiUpdateFiveTimes)

	void clickPeilianUpdate();
	void douzhiUpdateOnece() { raiseBy(1); }
	void douzhiUpdateFiveTimes() { raiseBy(FIVE_TIMES); }
	void raiseBy(std::int64_t levels); // fewer where his own or the team's limit is nearer
	// What keeps the player from it, as the key of a text; null where nothing does.
	const char* checkBeforeDouzhiUpdate(const std::optional<FootballerGrowth>& up) const;
	void toDouzhiUpdate(std::int64_t increaseLevel);

	Ref<Button> updateOneButton;
	Ref<Button> updateFiveButton;
	Ref<Label> currentDouzhi; // fighting spirit to have, and to pay for the next level
	Ref<Label> consumeDouzhi;
};
