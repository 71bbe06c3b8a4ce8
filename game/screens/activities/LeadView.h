#pragma once

#include "game/app/activities/TimedActivityView.h"
#include "game/app/widgets/CardPortrait.h"
#include "game/app/widgets/SkillIcons.h"
#include "game/data/squad/FootballerCard.h"

#include <cstdint>
#include <optional>
#include <vector>

// The footballer whom the scout may find while the activity runs.
class LeadView : public TimedActivityView {
protected:
	void onStart() override;
	void refreshTable() override;

private:
	BIND(LeadView, cardObject, portrait, descLabel, nameLabel, positionPlate, positionLabel, abilities, skills)
	HANDLERS(LeadView, clickGotoQiutan)

	void showCard(const FootballerCard& card);
	void showSkill(int skillIndex);
	void clickGotoQiutan() { activityView->showQiutanShop(); }

	Ref<Node> cardObject; // everything about him
	Ref<CardPortrait> portrait;
	Ref<Label> descLabel, nameLabel, positionLabel;
	Ref<Sprite> positionPlate; // in the colour of the position
	std::vector<Ref<Label>> abilities;
	Ref<SkillIcons> skills;
	std::int64_t footballerCardId = 0; // none so far
};
