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

// What the two screens have in common that raise a footballer's level. They show SceneParameters::UPDATE_FOOTBALLER_ID;
// with 0 the player chooses whom to raise.
class LevelUpView : public BaseView {
public:
	virtual void initView() = 0; // reads everything anew
	void refreshAfterReload() override { initView(); }

protected:
	void showFootballer();
	bool isAtTeamLimit() const;
	void showLevelLimit();
	// Waits for the answer that raises him, and shows what came of it.
	Routine finish(Answer<VhDataChangeResponse> raised);
	void switchTo(const std::string& viewName); // to the other one of the two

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
