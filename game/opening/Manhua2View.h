#pragma once

#include "game/opening/ManhuaView.h"

// The comic that leads home from the great match: five pages.
class Manhua2View : public ManhuaView {
public:
	Manhua2View() : ManhuaView("manhua2", 5, 5) {}

protected:
	void leave() override;

private:
	COMPONENT(Manhua2View)
};
