#pragma once

#include "game/app/Toolkit.h"
#include "game/data/squad/FootballerCard.h"

#include "engine/skeleton/Figure.h"

// A recruited footballer's large card. It lies face down, in the light of its quality, until it is turned over.
class RecruitResultCell : public Component {
public:
	FootballerCard footballerCard;

	void turn(float delay = 0); // with a celebration
	void lieOpen();             // for those whom the player has already seen

protected:
	void onStart() override;

private:
	BIND(RecruitResultCell, burst, front, back, nameLabel, positionSprite, positionLabel, qualitySprite,
		qualityRenderer, kapaiBgSprite, kapaiSprite)

	void turned(); // halfway

	Ref<engine::Figure> burst; // of light, as he is turned
	Ref<Node> front;
	Ref<Sprite> back;
	Ref<Label> nameLabel;
	Ref<Sprite> positionSprite;
	Ref<Label> positionLabel;
	Ref<Sprite> qualitySprite;
	Ref<Sprite> qualityRenderer; // the light behind the card
	Ref<Sprite> kapaiBgSprite;   // its frame
	Ref<Sprite> kapaiSprite;
};
