#pragma once

#include "game/app/BaseView.h"
#include "game/screens/formation/TeamLineupCell.h"

#include <cstdint>
#include <string>
#include <vector>

// The formations to choose from. The choice is only put into SceneParameters::TEAM_FORMATION_ID; the formation screen
// then makes the new line-up.
class TeamLineupView : public BaseView {
public:
	bool canShowScrollMessage() const override { return false; }

	void selectLineup(TeamLineupCell& cell);

protected:
	void onStart() override { initUI(); }

private:
	BIND(TeamLineupView, table, viewContainer, confirmButton, nameLabel, lockLabel, tipLabel, preLabels, valLabels)
	HANDLERS(TeamLineupView, confirmLineup)

	void initUI();
	void showTip();
	void showLineup(const std::string& lineup);
	void showInfo(const UserFormationView& formation);
	void showAttribute(std::size_t index, const std::string& pre, std::int32_t val);
	void confirmLineup();

	std::int32_t selectFormationId = 0;
	bool allOpen = false; // the player's VIP level opens them all

	Ref<Grid> table;
	Ref<Node> viewContainer; // ten dots, the players on the pitch
	Ref<Button> confirmButton;
	Ref<Label> nameLabel, lockLabel, tipLabel;
	std::vector<Ref<Label>> preLabels, valLabels; // what the formation adds, by name and value
};
