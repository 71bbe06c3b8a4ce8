#pragma once

#include "engine/skeleton/Figure.h"
#include "game/app/Toolkit.h"
#include "game/app/widgets/EvolveStars.h"

#include <vector>

struct UserFootballer;

// The footballer in focus on the formation screen: his figure, who he is and what he can do.
class FocusPanel : public Component {
public:
	void show(const UserFootballer& footballer); // with his card
	void clear();

private:
	BIND(FocusPanel, content, model, nameLabel, nickNameLabel, positionLabel, pointLabel, stars, skillEmptyLabel,
		skillInfoObject, skillSprites)

	void showSkills(const UserFootballer& footballer);

	Ref<Node> content;
	Ref<engine::Figure> model;
	Ref<Label> nameLabel, nickNameLabel, positionLabel, pointLabel;
	Ref<EvolveStars> stars;
	Ref<Label> skillEmptyLabel;
	Ref<Node> skillInfoObject;
	std::vector<Ref<Sprite>> skillSprites;
};
