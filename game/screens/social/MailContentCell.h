#pragma once

#include "game/app/Toolkit.h"
#include "game/data/reward/RewardDetail.h"
#include "game/data/social/UserMail.h"

#include <vector>

// An opened mail: what it says, and what lies in it.
class MailContentCell : public Component {
public:
	void init(const UserMail& mail);
	static std::vector<RewardDetail> rewardsOf(const UserMail& mail);

private:
	BIND(MailContentCell, title, sender, content, paper, rewards)

	Ref<Label> title;
	Ref<Label> sender;
	Ref<Label> content;
	Ref<ScrollView> paper;
	Ref<Grid> rewards; // below the text
};
