#include "game/screens/bonds/YuanfenSynthetizeView.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/display/StonePicture.h"
#include "game/app/overlays/HelpView.h"
#include "game/app/services/UntoldDraw.h"
#include "game/data/SceneParameters.h"
#include "game/data/bond/UserYuanfenStoneDao.h"
#include "game/data/bond/YuanfenConfigDao.h"
#include "game/data/bond/YuanfenStoneDao.h"
#include "game/data/rules/BondMerge.h"
#include "game/net/Answer.h"
#include "game/net/ListField.h"
#include "game/net/Net.h"

#include <algorithm>

static FormFields idFields(const std::vector<std::int64_t>& ids) {
	FormFields form;
	for (std::size_t i = 0; i < ids.size(); ++i) form.emplace_back(listField("ids", i), std::to_string(ids[i]));
	return form;
}

void YuanfenSynthetizeView::onStart() {
	YuanfenStonesView::onStart();
	tabs->change.add({this, &YuanfenSynthetizeView::initView});
	initView();
}

void YuanfenSynthetizeView::answerBackKey() {
	if (collider->isActive())
		initView();
	else if (!closeFilterMenu())
		_clickClose();
}

void YuanfenSynthetizeView::initView() {
	synthetizePanel->setActive(isMerging());
	sellPanel->setActive(!isMerging());
	if (collider->isActive()) UntoldDraw::tell(); // a player who skips a merge still learns its result
	collider->setActive(false);
	clearSlots();
	focusFirst(DaoManager::userYuanfenStoneDao->getNormalFirst());
	slotsChanged();
	if (isMerging())
		clickAll();
	else
		refreshTable();
}

// Keeps what the player has chosen to merge or sell. A merge that is being shown reloads everything at its end.
void YuanfenSynthetizeView::refreshAfterReload() {
	if (collider->isActive()) return;
	const UserYuanfenStoneDao& dao = *DaoManager::userYuanfenStoneDao;
	const auto before = yuanfenStones;
	std::vector<std::int64_t> merged;
	for (const auto& slot : infos) merged.push_back(slot->cell ? slot->cell->stone.id : 0);
	const bool areAllRed = sellCheckbox->isActive();
	clearSlots();
	for (std::size_t i = 0; i < merged.size(); ++i)
		if (const auto stone = dao.getById(merged[i])) fillSlot(*infos[i], *stone);
	refreshTable();
	bool any = false;
	for (const UserYuanfenStoneView& stone : before)
		if (UserYuanfenStoneView* row = stone.selected ? listed(stone) : nullptr) any = row->selected = true;
	sellCheckbox->setActive(any && areAllRed);
	refreshSellInfo();
	focusAgain(dao.getNormalFirst());
	slotsChanged();
}

std::vector<UserYuanfenStoneView> YuanfenSynthetizeView::loadStock() const {
	std::vector<UserYuanfenStoneView> stock = YuanfenStonesView::loadStock();
	std::erase_if(stock, [this](const UserYuanfenStone& stone) { return slotOf(stone); });
	return stock;
}

// Clears all ticks, the checkbox included.
void YuanfenSynthetizeView::refreshTable() {
	YuanfenStonesView::refreshTable();
	sellCheckbox->setActive(false);
	refreshSellInfo();
}

void YuanfenSynthetizeView::clickYuanfenDecorate() {
	MainController::instance().gotoView(VHConstanString::VIEW_YUANFEN_DECORATE, VHConstanString::VIEW_WELCOME);
}

void YuanfenSynthetizeView::clickBook() {
	MainController::instance().showHelpView(RuleTypeView::YUANFEN_SYNTHETIZE);
}

// Merging

// Shows the chances of the new stone, and the price.
void YuanfenSynthetizeView::slotsChanged() {
	YuanfenStonesView::slotsChanged();
	std::vector<YuanfenConfig> stones;
	for (const auto& slot : infos)
		if (slot->cell)
			if (const auto config = DaoManager::yuanfenConfigDao->getByQuality(slot->cell->stone.yuanfenStone->quality))
				stones.push_back(*config);
	const BondMerge merge = bondMerge(stones);
	orangePercentLabel->setText(std::to_string(merge.orange) + "%");
	purplePercentLabel->setText(std::to_string(merge.purple) + "%");
	redPercentLabel->setText(std::to_string(merge.red) + "%");
	failureLabel->setText(interfaceText("yuanfen.merge.failure", merge.failure()));
	failureLabel->setActive(!stones.empty() && merge.failure() > 0);
	price->show("gameCoin", merge.needCoin);
	hint->setActive(stones.empty());
	synthetizeButton->setActive(!stones.empty());
}

Routine YuanfenSynthetizeView::clickSynthetizeStone() {
	std::vector<std::int64_t> ids;
	for (const auto& slot : infos)
		if (slot->cell) ids.push_back(slot->cell->stone.id);
	if (ids.size() < 2) {
		MainController::instance().showToastMessage(interfaceText("yuanfen.hecheng.limit.message"));
		co_return;
	}
	UntoldDraw::begin(Net::URL_SYNTHETIZE_YUANFEN, idFields(ids));
	Answer<SynthetizeYuanfenStoneResponse> merged(Net::URL_SYNTHETIZE_YUANFEN, idFields(ids));
	co_await merged;
	merged->success ? showMerge(merged->data) : UntoldDraw::end();
}

// The stones in the slots are used up by now, whatever came of them.
void YuanfenSynthetizeView::showMerge(const SynthetizeYuanfenStoneResponseData& merge) {
	collider->setActive(true);
	newStone->setActive(false);
	for (const auto& slot : infos)
		if (slot->cell) slot->merge();

	synthetizeAnimation->setActive(true);
	synthetizeAnimation->reset();
	if (merge.success) return succeeded(merge.userYuanfenStoneId);
	synthetizeAnimation->end.add({this, &YuanfenSynthetizeView::failed});
	synthetizeAnimation->queue(0, "hecheng_shibai_1_2_1", false);
}

void YuanfenSynthetizeView::succeeded(std::int64_t userYuanfenStoneId) {
	SceneParameters::NEW_STONES.push_back(userYuanfenStoneId);
	const auto stone = DaoManager::userYuanfenStoneDao->getById(userYuanfenStoneId);
	const std::int32_t quality = stone ? stone->quality : YuanfenStone::QUALITY_RED;
	focusFirst(stone);
	if (const auto kind = stone ? DaoManager::yuanfenStoneDao->getById(stone->yuanfenStoneId) : std::nullopt)
		newStone->setSprite(stonePicture(*kind));
	synthetizeAnimation->end.add({this, &YuanfenSynthetizeView::showNewStone});
	synthetizeAnimation->queue(0,
		quality == YuanfenStone::QUALITY_ORANGE       ? "hecheng_chenggong_3_2_1"
			: quality == YuanfenStone::QUALITY_PURPLE ? "hecheng_chenggong_1_2_1"
													  : "hecheng_chenggong_2_2_1",
		false);
}

void YuanfenSynthetizeView::showNewStone() {
	UntoldDraw::end();
	newStone->setActive(true);
}

void YuanfenSynthetizeView::failed() {
	UntoldDraw::end();
	MainController::instance().showToastMessage(interfaceText("yuanfen.merge.lost"));
	initView();
}

// Selling

void YuanfenSynthetizeView::clickCell(YuanfenStoneCell& cell, bool isSecond) {
	if (isMerging()) return YuanfenStonesView::clickCell(cell, isSecond);
	if (UserYuanfenStoneView* row = listed(cell.stone)) row->selected = !row->selected;
	focusCell(cell.stone);
	refreshSellInfo();
}

void YuanfenSynthetizeView::clickSellCheckbox() {
	sellCheckbox->setActive(!sellCheckbox->isActive());
	for (UserYuanfenStoneView& stone : yuanfenStones)
		if (stone.quality >= YuanfenStone::QUALITY_RED) stone.selected = sellCheckbox->isActive();
	refreshSelected();
	refreshSellInfo();
}

void YuanfenSynthetizeView::refreshSellInfo() {
	std::int64_t coins = 0;
	for (const YuanfenConfig& config : DaoManager::yuanfenConfigDao->listAll())
		coins += config.sellCoin * std::ranges::count_if(yuanfenStones, [&](const UserYuanfenStoneView& stone) {
			return stone.selected && stone.quality == config.quality;
		});
	sellCoinLabel->setText("+" + std::to_string(coins));
}

Routine YuanfenSynthetizeView::clickSell() {
	std::vector<std::int64_t> ids;
	for (const UserYuanfenStoneView& stone : yuanfenStones)
		if (stone.selected) ids.push_back(stone.id);
	if (ids.empty()) {
		MainController::instance().showToastMessage(interfaceText("yuanfen.select.stone"));
		co_return;
	}
	Answer<VhDataChangeResponse> sold(Net::URL_SELL_YUANFEN, idFields(ids));
	co_await sold;
	if (!sold->success) co_return;
	MainController::instance().showToastMessage(interfaceText("yuanfen.sell.success"));
	initView();
}
