#pragma once

#include "game/app/Toolkit.h"
#include "game/data/squad/FootballerCard.h"

#include "engine/skeleton/Figure.h"

// A recruited footballer's large card. It lies on its face in the light of its quality until it is turned.
class RecruitResultCell : public Component {
public:
	FootballerCard footballerCard;

	void turn(float delay = 0); // a moment that is celebrated
	void lieOpen();             // for whom the player knows already

protected:
	void onStart() override;

private:
	BIND(RecruitResultCell, burst, front, back, nameLabel, positionSprite, positionLabel, qualitySprite,
		qualityRenderer, kapaiBgSprite, kapaiSprite)

	void turned(); // by half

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
