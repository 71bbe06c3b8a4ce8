#pragma once

#include "engine/layout/Placement.h"
#include "game/data/squad/UserFootballer.h"
#include "game/screens/formation/TeamFormationCell.h"

#include <cstdint>
#include <string>
#include <vector>

// A place on the pitch, and who stands there.
struct FormationInfo {
	std::string teamPosition; // whom it takes: "GK", "DF", "MF" or "FW"
	Vec3 position;
	std::int32_t index = 0; // in the line-up
	Ref<TeamFormationCell> cell = {};
	Ref<Sprite> mark = {}; // the spot under his feet
};

// The pitch of the formation screen with its eleven slots.
class FormationPitch : public Component, public engine::FollowsScreen {
public:
	std::vector<FormationInfo> formationData; // in line-up order

	void initFormationData(const std::string& formation, Vec2 cellSize);
	void followScreen() override;
	void clear(); // removes the starters
	TeamFormationCell& addStarter(FormationInfo& slot);
	void moveTo(FormationInfo& slot, TeamFormationCell& cell); // he comes from elsewhere
	void putInOrder();

	bool isFull() const; // false until everybody stands there
	FormationInfo* slotOf(const TeamFormationCell& cell);
	std::vector<TeamFormationCell*> cells() const;
	std::int64_t fightCapacity() const; // of the whole team

	// The slot that a dragged footballer lies on. If there is none, the message may say why he can't start there.
	struct Landing {
		FormationInfo* slot = nullptr;
		std::string message;
	};
	Landing landingOf(const TeamFormationCell& dragged);
	// Whether the footballer's card starts in another slot already; a card starts once.
	bool startsBeside(const UserFootballer& footballer, const FormationInfo& slot) const;

	void lightUp(const TeamFormationCell& dragged); // the slots that take him
	void lightDown();

private:
	BIND(FormationPitch, formationContainer, marks)

	std::vector<Vec3> places() const; // of the slots

	std::string formation;
	Vec2 cellSize;
	Ref<Node> formationContainer; // holds the starters in line-up order and nothing else
	Ref<Node> marks;
};
