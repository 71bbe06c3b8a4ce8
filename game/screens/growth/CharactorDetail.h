#pragma once

#include "game/app/DialogView.h"
#include "game/app/roles/FootballerDetailScreen.h"
#include "game/app/widgets/FootballerTitle.h"
#include "game/app/widgets/SkillIcons.h"
#include "game/data/squad/UserFootballer.h"

#include <cstdint>
#include <optional>
#include <string>
#include <vector>

// Everything about one footballer: his card, abilities, skills and story. An owned one can be developed from here; any
// other is shown as the card is at level 1.
class CharactorDetail : public DialogView, public FootballerDetailScreen {
public:
	void preInit(
		std::int64_t userFootballerId, std::int64_t cardId, bool canUpgradeSkill, bool showOperations) override;
	void initView();
	void refreshAfterReload() override { initView(); }

protected:
	void onStart() override;

private:
	BIND(CharactorDetail, kapaiBgSprite, kapaiSprite, qualitySprite, nameAndPositionBg, nameLabel, position, level,
		footballerTitle, allPointLabel, abilities, description, desScrollView, skills, lockObject, unlockObject,
		updateButton, awakeButton, trainButton, operation)
	HANDLERS(CharactorDetail, clickUpdateEvent, clickAwakeEvent, clickTrainEvent, lockFootballer, unlockFootballer)

	void showCard();
	void showOperations();
	void showSkill(int skillIndex);
	void clickUpdateEvent();
	void clickAwakeEvent();
	void clickTrainEvent();
	void openFor(const std::string& viewName, std::int64_t& parameter);
	Routine lockFootballer() { return lockOrUnlockItem(true); }
	Routine unlockFootballer() { return lockOrUnlockItem(false); }
	Routine lockOrUnlockItem(bool lockStatus);

	std::int64_t userFootballerId = 0; // 0: a card that the player may not own
	std::int64_t footballerId = 0;     // that card
	bool canUpdateSkill = false;
	bool canShowOperation = false;
	std::optional<UserFootballer> uf; // the owned one
	std::optional<FootballerCard> fc;

	Ref<Sprite> kapaiBgSprite;
	Ref<Sprite> kapaiSprite;
	Ref<Sprite> qualitySprite;
	Ref<Sprite> nameAndPositionBg;
	Ref<Label> nameLabel;
	Ref<Label> position;
	Ref<Label> level;
	Ref<FootballerTitle> footballerTitle;
	Ref<Label> allPointLabel;          // the rating that the six add up to
	std::vector<Ref<Label>> abilities; // strength, stamina, agility, technique, defence, saving
	Ref<Label> description;
	Ref<ScrollView> desScrollView;
	Ref<SkillIcons> skills;
	Ref<Node> lockObject; // the button that locks, and the one that unlocks
	Ref<Node> unlockObject;
	Ref<Button> updateButton;
	Ref<Button> awakeButton;
	Ref<Button> trainButton;
	Ref<Node> operation; // the buttons for an owned one
};
