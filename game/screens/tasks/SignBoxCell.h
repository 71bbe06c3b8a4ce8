#pragma once

#include "game/app/Toolkit.h"
#include "game/data/task/UserMonthSignReward.h"
#include "game/data/task/UserWeekSignReward.h"

#include <cstdint>
#include <string>

// A box for signing in on many days.
class SignBoxCell : public Component {
public:
	static constexpr const char* FINISHED_ARROW = "arrow_green";
	static constexpr const char* UNFINISHED_ARROW = "arrow_black";

	Handlers<> refreshHandler; // raised once, if the box couldn't be opened after all

	void initCell4Week(const UserWeekSignReward& box) { keep(box, true); }
	void initCell4Month(const UserMonthSignReward& box) { keep(box, false); }

private:
	BIND(SignBoxCell, arrowSprite, topLabel, boxBg, receiveButton, receiveButtonLabel)
	HANDLERS(SignBoxCell, receiveReward, showBoxDescription)

	template <class Box>
	void keep(const Box& box, bool isWeek) {
		weekSign = isWeek;
		id = box.id;
		target = box.target;
		rewardId = box.rewardId;
		finished = box.finished;
		received = box.received;
		show();
	}
	void show();
	std::string title() const;
	Routine receiveReward();
	void showBoxDescription();

	bool weekSign = false; // for days in a row, else for those of a month
	std::int64_t id = 0;
	std::int32_t target = 0;
	std::int64_t rewardId = 0;
	bool finished = false, received = false;
	Ref<Sprite> arrowSprite;
	Ref<Label> topLabel;
	Ref<Node> boxBg; // shines while there is something to collect
	Ref<Button> receiveButton;
	Ref<Label> receiveButtonLabel;
};
