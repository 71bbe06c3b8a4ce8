#pragma once

#include "game/opening/ManhuaView.h"

// The comic that leads up to the great match: four pages. The last one leads straight into it.
class Manhua1View : public ManhuaView {
public:
	Manhua1View() : ManhuaView("manhua1", 1, 4) {}

protected:
	void pageEnded() override;
	void afterLastPage() override;
	void leave() override;

private:
	COMPONENT(Manhua1View)
};
