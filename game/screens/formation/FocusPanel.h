#pragma once

#include "engine/skeleton/Figure.h"
#include "game/app/Toolkit.h"
#include "game/app/widgets/EvolveStars.h"
#include "game/app/widgets/SkillIcons.h"

struct UserFootballer;

// The footballer in focus on the formation screen: his figure, who he is and what he can do.
class FocusPanel : public Component {
public:
	void show(const UserFootballer& footballer); // with his card
	void clear();
	Handlers<int>& skillChosen() { return skills->chosen; } // his first or his second, 1 or 2

private:
	BIND(FocusPanel, content, model, nameLabel, nickNameLabel, positionLabel, pointLabel, stars, skills)

	Ref<Node> content;
	Ref<engine::Figure> model;
	Ref<Label> nameLabel, nickNameLabel, positionLabel, pointLabel;
	Ref<EvolveStars> stars;
	Ref<SkillIcons> skills;
};
