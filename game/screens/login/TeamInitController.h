#pragma once

#include "game/app/BaseView.h"
#include "game/screens/login/TeamInitScrollView.h"

#include "engine/skeleton/Figure.h"

#include <string>
#include <vector>

// Where a new player founds their team: a name, typed or rolled with the dice, and a crest put together on two wheels.
class TeamInitController : public NoRefreshView {
public:
	static constexpr std::size_t MAX_NAME_LENGTH = 15;

	// Called by the wheels.
	void choseTeamIcon(const std::string& icon);
	void choseTeamIconBg(const std::string& iconBg);
	void hideTipAnimation();

protected:
	void onStart() override;

private:
	BIND(TeamInitController, nameInput, iconScrollView, iconBgScrollView, iconSprite, iconBgSprite, tipAnimationRender)
	HANDLERS(TeamInitController, randomTeamName, randomTeamIcon, submit, leave)

	void randomTeamName();
	void randomTeamIcon();
	Routine submit();
	void leave(); // to the title, where another account can be chosen

	Ref<TextInput> nameInput;
	Ref<TeamInitRightScrollView> iconScrollView;
	Ref<TeamInitLeftScrollView> iconBgScrollView;
	Ref<Sprite> iconSprite, iconBgSprite;   // the crest as it will be
	Ref<engine::Figure> tipAnimationRender; // shows how to turn the wheels until one is turned
	std::vector<std::string> nameList1, nameList2;
	std::string iconName, iconBgName;
};
