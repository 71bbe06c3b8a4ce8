#pragma once

#include "game/app/Toolkit.h"

#include <cstdint>
#include <string>

struct FootballerCard;
struct RewardDetail;

// One thing that a player receives: its icon, name and amount. A tap tells what it is.
class RewardDetailCell : public Component {
public:
	virtual void initCell(const RewardDetail& reward);
	void initCellWithOutShowCount(const RewardDetail& reward);
	void initCell(std::int64_t amount, const std::string& type, std::int64_t linkId, bool showCount = true);

	const std::string& name() const { return rewardLabel->text(); }
	void hideName() { rewardLabel->setActive(false); }
	void narrow(float width); // to no more than this
	void clickDetail();

protected:
	void initSprite(const std::string& spriteName) { rewardSprite->setSprite(spriteName); }
	void describe(const std::string& sprite, const std::string& title, const std::string& description);

private:
	BOUND(RewardDetailCell)

	void showChance(const RewardDetail& reward);
	void showLinked();
	void showCard(const FootballerCard& card);
	bool isFootballerCard(std::int64_t footballerCardId) const;
	void doShowFootBallerDetail();

	Ref<Sprite> rewardSprite;
	Ref<Label> rewardLabel;
	Ref<Label> countLabel;
	Ref<Label> chanceLabel;    // if it isn't certain; some layouts do without
	Ref<Sprite> kapaiBgSprite; // the frame behind a footballer, in the colour of the card's quality
	Ref<Sprite> spallSprite;   // marks a fragment
	std::string cellTitle;     // what a tap shows
	std::string cellDesc;
	std::string delType; // what was shown last
	std::int64_t linkId = 0;
};
