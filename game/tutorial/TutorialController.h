#pragma once

#include "game/app/roles/GuidedTutorial.h"
#include "game/data/player/UserTutorial.h"
#include "game/match/pitch/MatchLessons.h"

#include <array>
#include <cstdint>
#include <string>
#include <vector>

class TutorialView;

// Decides when each guided tutorial begins, remembers which ones the player has been through, and tells the server. A
// tutorial is a script whose layout is "Prefabs/tutorial/tutorial_" and its type. At most one runs at a time.
class TutorialController : public GuidedTutorial, public zuqiu::MatchLessons {
public:
	static constexpr std::size_t TYPES = 28;

	bool isDoingTask() const override { return bool(_currentTutorialView); }
	bool holdsScreen() const override;
	void refreshCheckStatus() override;

	void updateJiasuState(bool checkValue) override { checkStatus[20] = checkValue; }
	void updateDuikangState(bool checkValue) override { checkStatus[21] = checkValue; }
	void updateShemenState(bool checkValue) override { checkStatus[22] = checkValue; }
	void updateSkillState(bool checkValue) override { checkStatus[23] = checkValue; }
	void updateKaichangState(bool checkValue) override { checkStatus[24] = checkValue; }

protected:
	void onCreate() override;
	void onEnable() override;
	void onUpdate() override;
	void onDisable() override;

private:
	COMPONENT(TutorialController)

	using Rows = std::vector<UserTutorial>;

	bool isTimeToSpeak(const std::string& screen);
	void watchOver(const std::string& screen);
	bool checkTriggerTutorial(const UserTutorial& row) const;
	bool triggerFirst(Rows& rows, std::size_t tried);
	bool triggerTutorial(const UserTutorial& row);
	void endCurrentTutorial(bool autoStopTutorial);
	void stopTutorial(bool rightNow);
	Routine stopSoon();
	void doStopTutorial();
	void closeScript();
	static void tellServer();

	Ref<TutorialView> _currentTutorialView;
	int framesOnResult = 0; // for which the player has seen the result
	int framesAstray = 0;   // since the player came home without following it
	// What the player has yet to go through, by type.
	Rows commonOrderTutorials;             // one after the other
	Rows qiuchangTutorials;                // during a match
	Rows commonDisorderTutorials;          // whenever the occasion arises
	std::array<bool, TYPES> checkStatus{}; // by type: its occasion has arisen
	std::array<bool, TYPES> wasLeft{};     // by type: the player has already come home without it once
};
