#pragma once

#include "game/app/BaseView.h"
#include "game/app/widgets/CardPortrait.h"

// The footballer that an experiment has produced.
class ExperimentResultView : public BaseView {
protected:
	void onStart() override;

private:
	BIND(ExperimentResultView, qualityRenderer, portrait)

	Ref<Sprite> qualityRenderer; // the light behind the card
	Ref<CardPortrait> portrait;
};
