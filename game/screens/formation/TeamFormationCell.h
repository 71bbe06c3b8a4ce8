#pragma once

#include "engine/input/DragItem.h"
#include "engine/skeleton/Figure.h"
#include "game/app/Toolkit.h"
#include "game/app/widgets/EvolveStars.h"
#include "game/data/squad/UserFootballer4Formation.h"

#include <string>
#include <vector>

class TeamFormationView;

// A footballer on the formation screen: a starter on the pitch, or a reserve in the list, from which he is dragged out
// to the left. It shows his strength or, in bond mode, the stones that he belongs to.
class TeamFormationCell : public engine::DragItem {
public:
	UserFootballer4Formation userFootballer; // with his card
	Ref<TeamFormationView> teamFormationView;

	const std::string& position() const { return userFootballer.footballerCard->position; }
	void initCell();
	void selectInTeam();   // the look of a starter
	void unSelectInTeam(); // and of a reserve
	void select(bool selected);
	void focusCell();

protected:
	void onCreate() override;

private:
	BIND(TeamFormationCell, container, selectContainer, unselectContainer, yuanfenContainer, nameLabels, stars,
		qualityPlates, q1Sprite, t2Sprite, t2Position, pointLabels, focusSprite, redPoint, skeletonAnimation,
		yActiveStones, yDeactiveStones)
	HANDLERS(TeamFormationCell, focusCell)

	void showStones();
	void showPlate(const Ref<Node>& own, const char* animation);
	void pickUp();
	void putDown();
	Routine selectInDrag();

	Ref<Node> container;
	Ref<Node> selectContainer, unselectContainer, yuanfenContainer; // plates: starter, reserve, bond mode
	Ref<Node> plate;                                                // the one that is shown
	std::vector<Ref<Label>> nameLabels;                             // one a plate
	std::vector<Ref<EvolveStars>> stars;
	std::vector<Ref<Sprite>> qualityPlates; // in the colour of his quality
	std::vector<Ref<Label>> pointLabels;
	Ref<Sprite> q1Sprite;
	Ref<Sprite> t2Sprite;
	Ref<Label> t2Position;
	Ref<Sprite> focusSprite;
	Ref<Sprite> redPoint; // a better one sits on the bench
	Ref<engine::Figure> skeletonAnimation;
	std::vector<Ref<Sprite>> yActiveStones, yDeactiveStones; // by slot of the stone: it works, or only belongs here
};
