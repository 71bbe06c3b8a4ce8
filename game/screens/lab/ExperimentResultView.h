#pragma once

#include "game/app/BaseView.h"
#include "game/app/widgets/CardPortrait.h"

// Whom an experiment has made.
class ExperimentResultView : public BaseView {
protected:
	void onStart() override;

private:
	BIND(ExperimentResultView, qualityRenderer, portrait)

	Ref<Sprite> qualityRenderer; // the light behind the card
	Ref<CardPortrait> portrait;
};
