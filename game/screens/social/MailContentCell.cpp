#include "game/screens/social/MailContentCell.h"

#include "game/app/rewards/RewardDetailCell.h"
#include "game/data/reward/CodeRewardDetailDao.h"
#include "game/data/reward/RewardDetailDao.h"

std::vector<RewardDetail> MailContentCell::rewardsOf(const UserMail& mail) {
	if (!mail.isRewardMail()) return {};
	return mail.giftMail ? DaoManager::codeRewardDetailDao->listByRewardId(mail.rewardId)
						 : DaoManager::rewardDetailDao->listByRewardId(mail.rewardId);
}

void MailContentCell::init(const UserMail& mail) {
	title->setText(mail.mailTitle);
	sender->setText(mail.sender);
	content->setText(mail.mailContent);
	rewards->node().destroyChildren();
	for (const RewardDetail& reward : rewardsOf(mail))
		Layout::create<RewardDetailCell>("Prefabs/rewardDetailCell", &rewards->node()).initCell(reward);
	constexpr float gap = 20;
	const Vec3 top = content->node().position();
	rewards->node().setPosition({rewards->node().position().x, top.y - content->size().y - gap});
	rewards->arrange();
	paper->resetPosition();
}
