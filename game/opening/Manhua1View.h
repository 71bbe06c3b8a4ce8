#pragma once

#include "game/opening/ManhuaView.h"

// The comic that leads to the great match: four pages. The last one goes over into it.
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
