#pragma once

#include "game/screens/arena/ArenaTeam.h"

// A team of the arena's melee. The further it is from the middle of the row, the smaller it gets; a tap centres it.
class ArenaMeleeCell : public ArenaTeam {
public:
	using SelectHandler = Handler<ArenaMeleeCell&>;

	SelectHandler selectHandler;

protected:
	void onUpdate() override;

private:
	BIND(ArenaMeleeCell, logo)
	HANDLERS(ArenaMeleeCell, clickSelf)

	void clickSelf() { selectHandler(*this); }

	Ref<Node> logo;
};
