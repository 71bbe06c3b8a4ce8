#pragma once

#include "game/app/DialogView.h"
#include "game/app/widgets/CardFace.h"
#include "game/data/squad/UserFootballer.h"
#include "game/screens/training/AttributeSlider.h"

#include <optional>
#include <vector>

// Redistributes, for cash, the training points of the footballer in SceneParameters::TRAIN_FOOTBALLER_ID.
class TrainResetView : public DialogView {
public:
	void initView();
	void refreshAfterReload() override;

protected:
	void onStart() override;

private:
	BIND(TrainResetView, face, nameLabel, positionLabel, attributeLabel, cashLabel, resetButton, sliders)
	HANDLERS(TrainResetView, clickReset)

	std::int32_t handedOut() const;
	void refreshView(AttributeSlider& changed, bool isShowThumb);
	void clickReset();
	void confirmed();
	Routine reset();

	std::optional<UserFootballer> userFootballer;
	Ref<CardFace> face;
	Ref<Label> nameLabel;
	Ref<Label> positionLabel;
	Ref<Label> attributeLabel; // points to hand out
	Ref<Label> cashLabel;
	Ref<Button> resetButton;
	std::vector<Ref<AttributeSlider>> sliders;
};
