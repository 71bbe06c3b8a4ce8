#include "game/match/pitch/MatchPanel.h"

#include "engine/storage/Preferences.h"
#include "game/app/services/MusicManager.h"
#include "game/match/Config.h"
#include "game/match/pitch/MatchInput.h"
#include "game/match/pitch/Qiuchang.h"
#include "game/match/team/Qiudui.h"

using engine::Preferences;

namespace zuqiu {

BOUND_MEMBERS(MatchPanel, saichangView, scoreboard, myScoreLabel, opponentScoreLabel, timeLabel, myNameLabel,
	opponentNameLabel, myIconBgSprite, opponentIconBgSprite, myIconSprite, opponentIconSprite, shemenButton, shemenRim,
	skipButton, abandonButton, tuoguanSprite, skipTip, tuoguanTip, zhedang, skillButtons, leftYuanfenGrid,
	rightYuanfenGrid, yuanfenMsg, danderView, halfSprite, goalSkeletonAnimation, jueShaSkeletonAnimation)
BOUND_HANDLERS(MatchPanel, shemen, pressJiasu, releaseJiasu, clickTuoguan, skip, abandon)

// The hint beside a button stays until the user has pressed it once.
static bool knows(const char* flag, const MatchInput& input) {
	return Preferences::has(flag + std::to_string(input.userId));
}

void MatchPanel::prepare(const MatchInput& input) {
	hideBanners();
	saichangView->setActive(false);
	setLeavable(false);
	setShemenEnabled(false);
	skipTip->setActive(!knows(Qiuchang::FLAG_SKIP_PRE, input));
	tuoguanTip->setActive(!knows(Qiuchang::FLAG_TUOGUAN_PRE, input));
	tuoguanSprite->setActive(input.canTuoguan);
	abandonButton->setActive(!input.isInTutorial);
	zhedang->setActive(false);
}

void MatchPanel::clear() {
	for (const auto& row : {leftYuanfenGrid, rightYuanfenGrid}) row->node().destroyChildren();
	yuanfenMsg->clear();
}

static void whistle() {
	MusicManager::Instance().playQiuchangEffect("sound_shaozi", false);
}

void MatchPanel::showTeams(const MatchInput& input) {
	whistle();
	saichangView->setActive(true);
	danderView->setBurning(false);
	danderView->setValue(0);
	myNameLabel->setText(input.mine.teamName);
	myIconBgSprite->setSprite(input.mine.iconBg);
	myIconSprite->setSprite(input.mine.icon);
	opponentNameLabel->setText(input.opponent.teamName);
	opponentIconBgSprite->setSprite(input.opponent.iconBg);
	opponentIconSprite->setSprite(input.opponent.icon);
}

void MatchPanel::showScore(int myScore, int opponentScore) {
	myScoreLabel->setText(std::to_string(myScore));
	opponentScoreLabel->setText(std::to_string(opponentScore));
}

void MatchPanel::showTime(const std::string& time) {
	timeLabel->setText(time);
}

void MatchPanel::setShemenEnabled(bool enabled) {
	if (shemenButton->isUsable() != enabled) shemenButton->setUsable(enabled);
}

void MatchPanel::setLeavable(bool leavable) {
	for (const auto& button : {skipButton, abandonButton})
		if (button->isUsable() != leavable) button->setUsable(leavable);
}

void MatchPanel::showShemen(bool isPromising, bool isOrdered) {
	shemenRim->setActive(isPromising || isOrdered);
	shemenRim->color = isOrdered ? engine::Color{} : engine::Color::hex(0xFFC93C);
}

// The ring fills with rage; during a second wind it burns down.
void MatchPanel::showNuqi(const Qiudui& qiudui) {
	const bool isBurning = qiudui.secondWindLeft > 0;
	danderView->setBurning(isBurning);
	danderView->setValue(isBurning ? qiudui.secondWindLeft / Config::TIME_NUQI : qiudui.nuqi / Config::MAX_NUQI);
}

void MatchPanel::showSkip(bool shown) {
	skipButton->setActive(shown);
}

void MatchPanel::showTuoguan(bool on) {
	tuoguanSprite->setSprite(on ? "tuoguanzhong" : "tuoguan");
}

// Banners

void MatchPanel::hideBanners() {
	showHalf("");
	bannerShown = {};
	goalSkeletonAnimation->setActive(false);
	jueShaSkeletonAnimation->setActive(false);
}

void MatchPanel::showHalf(const std::string& sprite) {
	halfSprite->setActive(!sprite.empty());
	if (sprite.empty()) return;
	whistle();
	halfSprite->setSprite(sprite);
	halfSprite->useNaturalSize();
}

void MatchPanel::showGoal(bool isMine, bool isJueSha, const engine::Handler<>& shown) {
	constexpr float ballInTheNet = 1.2f; // seconds for everybody to look at it
	engine::Figure& banner = isJueSha ? *jueShaSkeletonAnimation : *goalSkeletonAnimation;
	bannerShown = shown;
	banner.color = isMine ? engine::Color{} : engine::Color::hex(0xFF6280);
	banner.setActive(true);
	banner.reset();
	banner.end.add({this, &MatchPanel::bannerEnded});
	banner.queue(1, "animation", false, ballInTheNet);
}

void MatchPanel::bannerEnded(engine::Figure& banner, int) {
	banner.setActive(false);
	std::exchange(bannerShown, {})();
}

// Buttons

void MatchPanel::shemen() {
	qiuchang->shemen();
}

void MatchPanel::pressJiasu() {
	qiuchang->pressJiasu();
}

void MatchPanel::releaseJiasu() {
	qiuchang->releaseJiasu();
}

void MatchPanel::clickTuoguan() {
	qiuchang->clickTuoguan();
}

void MatchPanel::skip() {
	qiuchang->skip();
}

void MatchPanel::abandon() {
	qiuchang->abandon();
}

} // namespace zuqiu
