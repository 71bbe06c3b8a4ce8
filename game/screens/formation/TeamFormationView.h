#pragma once

#include "game/app/BaseView.h"
#include "game/app/widgets/PaginationGrid.h"
#include "game/data/bond/UserYuanfenStoneView.h"
#include "game/screens/formation/FocusPanel.h"
#include "game/screens/formation/FormationPitch.h"

#include <cstdint>
#include <map>
#include <optional>
#include <string>
#include <vector>

// Decides who plays: the starters on the pitch, the reserves of one position beside it, and below them the footballer
// in focus. Changes are stored at once, and sent to the server when the screen is left. It opens in normal mode unless
// its opener has just set SceneParameters::FORMATION_YUANFEN.
class TeamFormationView : public BaseView {
public:
	// For its cells.
	void focusCell(TeamFormationCell& cell);
	int bestReserve(const std::string& position) const; // the quality of the best one who doesn't start, 0 for none
	const UserYuanfenStoneView* stoneOf(int activeIndex, std::int64_t cardId) const; // null if the card belongs to none

	void leaving() override;

protected:
	void onStart() override;

private:
	BIND(TeamFormationView, pitch, table, emptyLabel, blocker, dragLayer, benchGlow, tabs, focusPanel, commonObject,
		yuanfenObject, formationLabel, teamPointLabel, modeLabel)
	HANDLERS(TeamFormationView, changeMode, changeLineup, clickTab, showDetail)

	void initUI();
	void changeMode();
	void loadStones();

	// The pitch
	void initFormationData();
	Routine refreshFormation();
	Routine refreshAllPoint();
	void refreshRedPoint();

	// The bench
	void clickTab(Node& tab);
	void doRefreshTable(const std::string& teamPosition);
	std::vector<TeamFormationCell*> reserves() const; // those in sight
	void prepare(TeamFormationCell& cell, const UserFootballer4Formation& footballer);

	// Another formation
	void changeLineup();
	void refreshView();
	Routine changeFomationData();

	// The screens of the footballer in focus. They open once the server has the line-up.
	void showDetail();
	void toUpdateSkill(int skillIndex);
	void doShowDetail();
	void showSkill(int skillIndex);
	void refreshFootballers();

	// Dragging, in TeamFormationDrag.cpp
	void dragMoved(Node& dragged);
	void dragCell(Node& dragged);
	void dragEnded();
	TeamFormationCell* findReserve(const TeamFormationCell& starter, const FormationInfo& source, std::string& message);
	void land(TeamFormationCell& cell);
	void putOnSlot(TeamFormationCell& cell, FormationInfo* source, FormationInfo& target);
	void swapWithReserve(TeamFormationCell& starter, FormationInfo& source, TeamFormationCell& reserve);
	Routine refreshCell(Ref<Node> cell);

	std::string currentTab; // whose reserves are listed
	std::optional<UserFootballer4Formation> currentFocus;
	std::map<std::string, int> bestReserves;  // by position
	std::vector<UserYuanfenStoneView> stones; // the active ones, in bond mode

	Ref<FormationPitch> pitch;
	Ref<PaginationGrid> table;
	Ref<Node> emptyLabel; // in place of an empty list
	Ref<Node> blocker;    // keeps other fingers away while a footballer is dragged
	Ref<Node> dragLayer;
	Ref<Node> benchGlow;
	std::vector<Ref<Sprite>> tabs; // of the positions, the goalkeepers' first
	Ref<FocusPanel> focusPanel;
	Ref<Node> commonObject, yuanfenObject; // shown in normal and in bond mode
	Ref<Label> formationLabel, teamPointLabel, modeLabel;
};
