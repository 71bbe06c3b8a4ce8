#pragma once

#include "game/app/BaseView.h"
#include "game/data/competition/League.h"

#include <optional>
#include <string>

// What the league's own screen and those of its phases have in common.
class LeagueScreen : public BaseView {
protected:
	static std::optional<League> season(); // the present one
	static std::string titleOf(const League& season);

private:
	HANDLERS(LeagueScreen, clickRewardPreview, clickHelp)

	void clickRewardPreview();
	void clickHelp();
};
