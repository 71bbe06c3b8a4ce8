#pragma once

#include "engine/layout/Binding.h"
#include "engine/skeleton/Figure.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/Sprite.h"
#include "game/match/MatchObject.h"

struct FootballerSkillView;

namespace zuqiu {

class Qiuchang;
class ShifangSkillState;

// One of the user's three skill buttons: a tap releases the skill, a drag upwards throws it away.
class SkillButton : public engine::Component {
public:
	Qiuchang* qiuchang = nullptr;
	int index = 0;
	ShifangSkillState* lastState = nullptr;
	ShifangSkillState* currentState = nullptr;
	bool inDrag = false;
	bool canAutoTrigger = false;

	void refresh();
	void excute(); // every frame
	bool checkSkillEnable() const;
	bool checkTuoguanSkillEnable() const;
	void changeSkill(const FootballerSkillView* skill);
	void OnClick();
	void triggerSkill();

protected:
	void onStart() override;
	void onDestroy() override;

private:
	engine::Routine refreshTuoguan();
	void animationEnded();
	void pressed();
	void released();
	void dragStarted();
	void dragged(const engine::Pointer& pointer);
	void dragEnded();
	void sprungBack();

	Ref<engine::Sprite> imageSprite;
	Ref<engine::Sprite> readyRim; // around a skill that can be released now
	Ref<engine::Label> nameLabel, levelLabel;
	Ref<engine::Figure> skillAnimation;

	BIND(SkillButton, imageSprite, readyRim, nameLabel, levelLabel, skillAnimation)
	HANDLERS(SkillButton, OnClick, pressed, released, dragStarted, dragged, dragEnded)
};

} // namespace zuqiu
