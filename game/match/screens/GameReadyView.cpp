#include "game/match/screens/GameReadyView.h"

#include "engine/core/Log.h"
#include "engine/core/Numbers.h"
#include "engine/core/Text.h"
#include "game/data/SceneParameters.h"
#include "game/data/player/User.h"
#include "game/data/squad/FootballerCardDao.h"
#include "game/data/squad/TollgateFootballerCardDao.h"
#include "game/data/squad/UserFootballer.h"
#include "game/match/pitch/QiuchangView.h"

#include <algorithm>
#include <cmath>

namespace zuqiu {

// Players

void SimpleQiuyuanCell::show(const std::string& name, std::int64_t cardId, const std::string& quality, int awakenings,
	int most, FootballerHead::Shirt shirt) {
	nameLabel->setText(name);
	nameLabel->node().setScale({std::min(room / nameLabel->textSize().x, 1.f), 1, 1});
	head->show(cardId, quality, shirt);
	stars->show(most, awakenings);
}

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
	start("left", showMyTeam());
	start("right", showOpponents());
}

SimpleQiuyuanCell& GameReadyView::addCell(Node& team, const std::vector<Vec3>& places, std::size_t index) const {
	const Vec3& place = places[index];
	auto& cell = Layout::create<SimpleQiuyuanCell>("Prefabs/qiuchang/simpleQiuyuanCell", &team);
	cell.node().setPosition(place);
	for (const Vec3& other : places)
		if (other.y == place.y && other.x != place.x) cell.room = std::min(cell.room, std::abs(other.x - place.x));
	return cell;
}

// The card stays with the player: the match builds him from it.
void GameReadyView::showOwned(SimpleQiuyuanCell& cell, UserFootballer& footballer, FootballerHead::Shirt shirt) const {
	if (!footballer.footballerCard)
		footballer.footballerCard = DaoManager::footballerCardDao->getById(footballer.footballerCardId);
	if (!footballer.footballerCard) return cell.setActive(false);
	const FootballerCard& card = *footballer.footballerCard;
	cell.show(
		CachObject::localized(card.name), card.id, card.qualityType, footballer.evolveTimes, card.maxEvolve, shirt);
}

Routine GameReadyView::showMyTeam() {
	QiuchangView& match = *qiuchang->qiuchangView;
	const User& user = *match.myAttribute;
	leftNameLabel->setText(user.teamName);
	leftIconBgSprite->setSprite(user.iconBg);
	leftIconSprite->setSprite(user.icon);
	leftPointLabel->setText(std::to_string(user.totalFightCapacity));
	const std::vector<Vec3> places = loadFormationPosition(match.myFormation->name);
	for (std::size_t i = 0; i < std::min(places.size(), match.myTeam.size()); ++i) {
		co_await nextFrame();
		showOwned(addCell(*leftQiuDui, places, i), match.myTeam[i], FootballerHead::Shirt::Own);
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
	const std::vector<Vec3> places = loadFormationPosition(match.opponentFormation->name);
	const std::size_t players = isPve ? match.pveTeam.size() : match.pvpTeam.size();
	for (std::size_t i = 0; i < std::min(places.size(), players); ++i) {
		co_await nextFrame();
		SimpleQiuyuanCell& cell = addCell(*rightQiudui, places, i);
		if (!isPve) {
			showOwned(cell, match.pvpTeam[i], FootballerHead::Shirt::Opponent);
			continue;
		}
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
