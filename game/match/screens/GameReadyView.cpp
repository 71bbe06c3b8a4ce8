#include "game/match/screens/GameReadyView.h"

#include "engine/core/Log.h"
#include "engine/core/Numbers.h"
#include "engine/core/Text.h"
#include "game/app/rewards/RewardDetailCell.h"
#include "game/data/SceneParameters.h"
#include "game/data/player/User.h"
#include "game/data/squad/FootballerCardDao.h"
#include "game/data/squad/TollgateFootballerCardDao.h"
#include "game/data/squad/UserFootballer.h"
#include "game/match/pitch/QiuchangView.h"

#include <algorithm>

namespace zuqiu {

std::vector<Vec3> GameReadyView::loadFormationPosition(const std::string& formation) {
	engine::logInfo("formation>>:" + formation);
	constexpr int width = 510, edge = 260, lineHeight = 110;
	std::vector<Vec3> places{{0, 0}};
	const auto lines = engine::split(formation, "-");
	for (int line = 0; line < std::min(int(lines.size()), 3); ++line) {
		const int count = engine::toInt32(lines[std::size_t(line)]);
		const int half = count > 0 ? width / count / 2 : 0;
		for (int i = 0; i < count; ++i)
			places.emplace_back(float((2 * (count - i) - 1) * half - edge), float(-lineHeight * (line + 1)));
	}
	return places;
}

// The screen

void GameReadyView::onStart() {
	if (SceneParameters::autoCloseGameReadView) return initGameReadyView();
	Layout::create<StartQuestion>("Prefabs/tutorial/tutorial_foreign_confirm", content.get())
		._tostartGame.add({this, &GameReadyView::initGameReadyView});
}

void GameReadyView::initGameReadyView() {
	teams->setActive(true);
	followScreen();
	showStakes();
	start("left", showMyTeam());
	start("right", showOpponents());
}

// Each team has half of the screen.
void GameReadyView::followScreen() {
	constexpr float edge = 12, gap = 12;
	const float width = (get<Widget>()->width() - gap) / 2 - edge;
	for (const auto& team : {leftQiuDui, rightQiudui}) {
		auto& pitch = *team->get<Widget>();
		pitch.setSize({width, pitch.height()});
		const float side = team == leftQiuDui ? -1.f : 1.f;
		team->node().setPosition({side * (width + gap) / 2, team->node().position().y});
		engine::Placement::placeBelow(team->node());
		team->followScreen();
	}
}

void GameReadyView::showStakes() {
	const QiuchangView& match = *qiuchang->qiuchangView;
	const std::int64_t tollgate = SceneParameters::PVE_TOLLGATE_ID;
	const Stakes stakes = match.mode == MatchMode::Campaign ? Stakes::ofTollgate(tollgate)
		: match.mode == MatchMode::Tower                    ? Stakes::ofFloor(tollgate)
															: match.stakes;
	stakesLabel->setText(stakes.words);
	for (const RewardDetail& item : stakes.reward)
		Layout::create<RewardDetailCell>("Prefabs/qiuchang/stake", stakesRow.get()).initCell(item);
}

SimpleQiuyuanCell& GameReadyView::addCell(TeamInFormation& team) {
	return *team.add("Prefabs/qiuchang/simpleQiuyuanCell").get<SimpleQiuyuanCell>();
}

// The card stays in `footballer`, from which the match builds its player.
void GameReadyView::addOwned(TeamInFormation& team, UserFootballer& footballer, FootballerHead::Shirt shirt) {
	SimpleQiuyuanCell& cell = addCell(team);
	if (!footballer.footballerCard)
		footballer.footballerCard = DaoManager::footballerCardDao->getById(footballer.footballerCardId);
	if (!footballer.footballerCard) return cell.setActive(false);
	const FootballerCard& card = *footballer.footballerCard;
	cell.show(card.localizedName(), card.id, card.qualityType, footballer.evolveTimes, card.maxEvolve, shirt);
}

Routine GameReadyView::showMyTeam() {
	QiuchangView& match = *qiuchang->qiuchangView;
	const User& user = *match.myAttribute;
	leftNameLabel->setText(user.teamName);
	leftIconBgSprite->setSprite(user.iconBg);
	leftIconSprite->setSprite(user.icon);
	leftPointLabel->setText(std::to_string(user.totalFightCapacity));
	leftQiuDui->clear(loadFormationPosition(match.myFormation->name));
	for (std::size_t i = 0; i < std::min(leftQiuDui->size(), match.myTeam.size()); ++i) {
		co_await nextFrame();
		addOwned(*leftQiuDui, match.myTeam[i], FootballerHead::Shirt::Own);
	}
	leftLoaded = true;
	showTeamFinished();
}

Routine GameReadyView::showOpponents() {
	QiuchangView& match = *qiuchang->qiuchangView;
	const bool isPve = SceneParameters::IS_GAME_TYPE_PVE;
	const auto showTeam = [this](const auto& team) {
		rightNameLabel->setText(team.teamName);
		rightIconBgSprite->setSprite(team.iconBg);
		rightIconSprite->setSprite(team.icon);
		rightPointLabel->setText(std::to_string(team.fightCapacity));
	};
	if (isPve)
		showTeam(*match.pveAttribute);
	else
		showTeam(*match.pvpAttribute);
	rightQiudui->clear(loadFormationPosition(match.opponentFormation->name));
	const std::size_t players = isPve ? match.pveTeam.size() : match.pvpTeam.size();
	for (std::size_t i = 0; i < std::min(rightQiudui->size(), players); ++i) {
		co_await nextFrame();
		if (!isPve) {
			addOwned(*rightQiudui, match.pvpTeam[i], FootballerHead::Shirt::Opponent);
			continue;
		}
		SimpleQiuyuanCell& cell = addCell(*rightQiudui);
		const auto card = DaoManager::tollgateFootballerCardDao->getById(match.pveTeam[i].footballerCardId);
		cell.setActive(card.has_value());
		if (!card) continue;
		cell.show(card->localizedName(), card->figureFootballerCardId, card->qualityType, 0, 0,
			FootballerHead::Shirt::Opponent);
	}
	rightLoaded = true;
	showTeamFinished();
}

void GameReadyView::showTeamFinished() {
	if (leftLoaded && rightLoaded) start("close", close());
}

Routine GameReadyView::close() {
	constexpr int framesToRead = 75;
	co_await qiuchang->initDataAndView();
	for (int frame = 0; frame < framesToRead && !isRead; ++frame) co_await nextFrame();
	clickClose();
}

} // namespace zuqiu
