#include "game/screens/social/MailView.h"

#include "game/app/MainController.h"
#include "game/data/config/GameDataDao.h"
#include "game/data/social/UserMailDao.h"
#include "game/data/time/GameTime.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/TypedResponse.h"
#include "game/screens/social/MailContentCell.h"

#include <algorithm>

BOUND_MEMBERS(MailView, tabs, countLabel, scrollView, grid, contentCell, messageDeleteButton, rewardDeleteButton,
	receiveButton, emptyTip)
BOUND_HANDLERS(MailView, toReceiveMail, toDeleteMail)

namespace {

constexpr int presents = 1; // the second tab

FormFields formOf(const MailCell& cell) {
	return {{"userMailId", std::to_string(cell.userMail.id)}};
}

} // namespace

void MailView::onStart() {
	mailShowCount = DaoManager::gameDataDao->getGameData().value_or(GameData()).mailShowCount;
	tabs->change.add({this, &MailView::_initView});
	_initView();
}

void MailView::_initView() {
	std::vector<UserMail> mails = DaoManager::userMailDao->listTopMails(mailShowCount);
	messageMailsCount = rewardMailsCount = 0;
	for (const UserMail& mail : mails) {
		if (mail.isRewardMail())
			rewardMailsCount += !mail.isReceived();
		else
			messageMailsCount += !mail.isReaded();
	}
	mailCount = int(mails.size());
	showCount();
	std::erase_if(mails, [&](const UserMail& mail) { return mail.isRewardMail() != (tabs->chosen() == presents); });
	showMails(mails);
	_refreshRedPoints();
}

// Keeps the open mail open, if it is still there.
void MailView::showMails(const std::vector<UserMail>& mails) {
	const std::int64_t open = currentMailCell ? currentMailCell->userMail.id : 0;
	const bool staysOpen = std::ranges::count(mails, open, &UserMail::id) > 0;
	resetGrid(*grid);
	currentMailCell = nullptr;
	showEmpty(mails.empty());
	for (const UserMail& mail : mails) {
		auto& cell = Layout::create<MailCell>("Prefabs/mailCell", &grid->node());
		cell.selectMailHandler.add({this, &MailView::changeMail});
		cell.autoRefreshMailList.add({this, &MailView::deleteAndRefreshTable});
		cell.init(mail);
		if (staysOpen ? mail.id == open : !currentMailCell) changeMail(cell);
	}
	grid->arrange();
	staysOpen ? scrollView->restrict(false) : scrollView->resetPosition();
}

void MailView::showEmpty(bool empty) {
	const bool isRewardTab = tabs->chosen() == presents;
	emptyTip->setActive(empty);
	contentCell->setActive(!empty);
	messageDeleteButton->setActive(!empty && !isRewardTab);
	rewardDeleteButton->setActive(!empty && isRewardTab);
	receiveButton->setActive(!empty && isRewardTab);
}

void MailView::_refreshRedPoints() {
	tabs->mark(0, messageMailsCount > 0);
	tabs->mark(presents, rewardMailsCount > 0);
}

void MailView::showCount() {
	countLabel->setText(std::to_string(mailCount) + "/" + std::to_string(mailShowCount));
}

void MailView::changeMail(MailCell& cell) {
	if (currentMailCell) currentMailCell->changeMailCellBg(false);
	cell.changeMailCellBg(true);
	currentMailCell = &cell;
	contentCell->init(cell.userMail);
	updateCurrentMailReaded();
	receiveButton->setUsable(!cell.userMail.isReceived());
	_refreshRedPoints();
}

void MailView::updateCurrentMailReaded() {
	UserMail mail = currentMailCell->userMail;
	if (mail.isRewardMail() || mail.isReaded()) return;
	Answer<VHResponse>(Net::URL_READ_MAIL, formOf(*currentMailCell), Veil::none);
	mail.status = UserMail::READED;
	mail.readOrReceiveTimeFormate = GameTime::instance().currentTime().toText();
	DaoManager::userMailDao->update(mail);
	currentMailCell->init(mail);
	--messageMailsCount;
}

Routine MailView::toReceiveMail() {
	if (!currentMailCell) co_return;
	const Ref<MailCell> cell = currentMailCell;
	Answer<VhDataChangeResponse> received(Net::URL_RECEIVE_MAIL_REWARD, formOf(*cell));
	co_await received;
	if (!received->success || !cell) co_return;
	const auto rewards = MailContentCell::rewardsOf(cell->userMail);
	if (!rewards.empty()) MainController::instance().showRewardAnimation(rewards, 0);
	const auto mail = DaoManager::userMailDao->getRecordById(cell->userMail.id);
	if (mail) cell->init(*mail);
	receiveButton->setUsable(mail && !mail->isReceived());
	--rewardMailsCount;
	_refreshRedPoints();
}

Routine MailView::toDeleteMail() {
	MainController& main = MainController::instance();
	if (!currentMailCell) co_return;
	const Ref<MailCell> cell = currentMailCell;
	if (cell->userMail.isMailNotReceive()) co_return main.showAlert(interfaceText("mail.tipHaveUnreceivedReward"));
	Answer<VhDataChangeResponse> deleted(Net::URL_DELETE_MAIL, formOf(*cell));
	co_await deleted;
	if (!deleted->success) co_return;
	main.showToastMessage(interfaceText("mail.deleteSuccess"));
	if (cell) deleteAndRefreshTable(*cell);
}

// The open mail stays open. If it is the one that goes, the one that takes its place opens, or else the last one.
void MailView::deleteAndRefreshTable(MailCell& cell) {
	const bool wasOpen = currentMailCell == &cell;
	const auto before = grid->node().children();
	const auto place = std::ranges::find(before, &cell.node()) - before.begin();
	--mailCount;
	showCount();
	cell.node().destroy();
	grid->arrange();
	const auto rest = grid->node().children();
	if (rest.empty()) return showEmpty(true);
	scrollView->restrict(false);
	if (wasOpen) changeMail(*rest[std::min(std::size_t(place), rest.size() - 1)]->get<MailCell>());
}
