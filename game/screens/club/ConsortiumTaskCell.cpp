#include "game/screens/club/ConsortiumTaskCell.h"

#include "game/data/campaign/LegendChapterDao.h"
#include "game/data/campaign/LegendTollgateDao.h"
#include "game/data/club/BusinessDao.h"
#include "game/data/club/ConsortiumTaskDao.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/rules/ClubBusiness.h"
#include "game/screens/club/TaskDestination.h"

namespace {

Color colorOf(std::int32_t quality) {
	return quality == 1 ? Color::hex(0x4CB86A)
		: quality == 2  ? Color::hex(0xE2504A)
		: quality == 3  ? Color::hex(0x9A5BE0)
						: Color();
}

const std::string besideIcon(9, ' ');

} // namespace

void ConsortiumTaskCell::setTask(const UserConsortiumTask& shown) {
	userConsortiumTask = shown;
	task = DaoManager::consortiumTaskDao->getById(shown.consortiumTaskId);
}

void ConsortiumTaskCell::initCell(bool doAnimation, float playTime, float delayTime) {
	if (!task) return showEmpty();
	content->setActive(true);
	emptyObject->setActive(false);
	nameLabel->setText(task->localizedTaskName());
	namePlate->color = colorOf(task->taskQuality);
	descLabel->setText(description());
	const auto business = DaoManager::businessDao->getCurrentBusiness(currentPlayer().businessLevel);
	creditLabel->setText(besideIcon + (business ? std::to_string(sponsorCredit(*business, *task)) : "-"));
	progressLabel->setText(
		interfaceText("consortium.reward.progress", userConsortiumTask.taskFinished, task->taskTarget));
	const std::string& status = userConsortiumTask.status;
	acceptObject->setActive(status == "REFRESH");
	doingObject->setActive(status == "DOING");
	rewardObject->setActive(status == UserConsortiumTask::FINISHED_STATUS);
	if (!doAnimation) return;
	scaleAnimation->duration = playTime;
	scaleAnimation->delay = delayTime;
	scaleAnimation->show(0);
	scaleAnimation->restart();
}

void ConsortiumTaskCell::showEmpty() {
	content->setActive(false);
	emptyObject->setActive(true);
}

// Some name the match that has to be won.
std::string ConsortiumTaskCell::description() const {
	const std::int32_t type = task->taskType;
	const auto tollgate = DaoManager::legendTollgateDao->getById(userConsortiumTask.linkId);
	if (type < ConsortiumTask::TASK_TYPE_8 || type > ConsortiumTask::TASK_TYPE_11 || !tollgate)
		return task->localizedTaskDesc();
	if (type != ConsortiumTask::TASK_TYPE_8)
		return interfaceText("consortium.taskDesc2", task->taskTarget, tollgate->localizedName());
	const auto chapter = DaoManager::legendChapterDao->getById(tollgate->chapterId);
	return interfaceText(
		"consortium.taskDesc1", task->taskTarget, chapter ? chapter->localizedName() : "", tollgate->localizedName());
}

void ConsortiumTaskCell::clickDoTask() {
	if (task) goToTask(*task, userConsortiumTask.linkId);
}
