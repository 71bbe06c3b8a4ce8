#pragma once

#include "game/app/BaseView.h"
#include "game/app/widgets/FootballerTitle.h"
#include "game/data/squad/UserFootballerWithCard.h"
#include "game/net/Answer.h"
#include "game/net/TypedResponse.h"
#include "game/screens/growth/UpdateCardAttribute.h"

#include "engine/skeleton/Figure.h"

#include <optional>
#include <string>

// What the two screens that raise a footballer's level have in common. They show SceneParameters::UPDATE_FOOTBALLER_ID;
// if it is 0, the player chooses whom to raise.
class LevelUpView : public BaseView {
public:
	virtual void initView() = 0; // reloads everything
	void refreshAfterReload() override { initView(); }

protected:
	void showFootballer();
	bool isAtTeamLimit() const;
	void showLevelLimit();
	// Waits for the server to raise him, and shows the outcome.
	Routine finish(Answer<VhDataChangeResponse> raised);
	void switchTo(const std::string& viewName); // to the other of the two

	std::optional<UserFootballerWithCard> updateUserFootballerWithCard; // who is raised
	Ref<UpdateCardAttribute> attributeTip;

private:
	BIND(LevelUpView, attributeTip, kapaiSprite, kapaiBgSprite, emptyObject, footballerTitle, skeletonAnimation)
	HANDLERS(LevelUpView, toSelectUpdateCard)

	void toSelectUpdateCard();
	void chosen();

	Ref<Sprite> kapaiSprite;
	Ref<Sprite> kapaiBgSprite;
	Ref<Node> emptyObject; // nobody is chosen
	Ref<FootballerTitle> footballerTitle;
	Ref<engine::Figure> skeletonAnimation;
};
