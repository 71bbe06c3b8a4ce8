#pragma once

#include "game/app/Toolkit.h"
#include "game/app/widgets/SectionWithStarView.h"
#include "game/data/competition/PvpUserWithArena.h"

// A team of the arena's melee. The further it is from the middle of the row, the smaller it gets; a tap brings it there.
class ArenaMeleeCell : public Component {
public:
	using SelectHandler = Handler<ArenaMeleeCell&>;

	PvpUserWithArena puwa;

	void init(const PvpUserWithArena& opponent, SelectHandler selectHandler);

protected:
	void onUpdate() override;

private:
	BIND(ArenaMeleeCell, icon, iconBg, level, teamName, section, logo)
	HANDLERS(ArenaMeleeCell, clickSelf)

	void clickSelf() { selectHandler(*this); }

	SelectHandler selectHandler;
	Ref<Sprite> icon, iconBg;
	Ref<Label> level, teamName;
	Ref<SectionWithStarView> section;
	Ref<Node> logo;
};
