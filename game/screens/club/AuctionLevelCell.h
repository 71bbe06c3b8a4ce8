#pragma once

#include "game/app/Toolkit.h"
#include "game/app/widgets/CountTip.h"
#include "game/data/club/Auction.h"
#include "game/data/shop/Prop.h"
#include "game/net/responses/Auction.h"

#include <cstdint>
#include <optional>

// An auction level: what the player is about to put up, a running auction, or a finished one that has yet to pay out.
class AuctionLevelCell : public Component {
public:
	Auction auction;
	std::optional<AuctionData> userAuction;
	Handlers<AuctionLevelCell&> select, showDetail, receive;

	void initCell(const Auction& level, std::optional<AuctionData> running);
	bool isNormalState() const { return !userAuction; }
	int chosen() const { return count; }
	void increseProp(const Prop& prop, int number); // adds units to be put up; a negative number takes some back
	void clear();
	void changeSelected(bool selected) { selectedObject->setActive(selected); }

private:
	BIND(AuctionLevelCell, levelSprite, hammer, runningObject, countTip, coinLabel, timeObject, timeLabel,
		receiveButton, selectedObject, levelName, gainTip, vipHint)
	HANDLERS(AuctionLevelCell, clickSelected, clickDetail, clickReceive)

	void showVipHint(std::int32_t waitSeconds);
	void normalState(double waitSeconds);
	void receiveState();
	Routine countDown();
	void showState(bool running, bool ended);
	void configCount();
	void clickSelected() { select(*this); }
	void clickDetail() { showDetail(*this); }
	void clickReceive() { receive(*this); }

	int count = 0; // units chosen for it
	std::int64_t sellPrice = 0;

	Ref<Sprite> levelSprite, hammer;
	Ref<Node> runningObject, timeObject, selectedObject;
	Ref<CountTip> countTip;
	Ref<Label> coinLabel, timeLabel;
	Ref<Button> receiveButton;
	Ref<Label> levelName, gainTip, vipHint;
};
