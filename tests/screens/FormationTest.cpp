#include "Fingers.h"
#include "Shell.h"

#include "game/data/SceneParameters.h"
#include "game/data/player/UserDao.h"
#include "game/data/squad/UserFootballerDao.h"
#include "game/data/squad/UserFormationDao.h"
#include "game/screens/formation/TeamFormationCell.h"

#include <map>

namespace {

// The formation screen with a team of eleven, footballers 1 to 11 in line-up order, and these reserves.
enum Reserve { keeper = 20, defender, twinOf3, forward };

class FormationTest : public ShellTest {
protected:
	FormationTest() {
		User user;
		user.id = 1;
		user.level = 5;
		user.formationId = 1; // 4-4-2
		DaoManager::userDao->insert(user);
		int index = 0;
		for (const int card : {10001, 13001, 13002, 13003, 13004, 12001, 12002, 12003, 12004, 11001, 11002})
			own(index + 1, card, index), ++index;
		own(keeper, 10021);
		own(defender, 13005);
		own(twinOf3, 13002);
		own(forward, 11003);
		SceneParameters::FORMATION_CHANGE = SceneParameters::FORMATION_YUANFEN = false;
		main.popView("teamFormationView");
		frames(40);
	}
	static void own(std::int64_t id, std::int64_t card, int teamIndex = -1) {
		UserFootballer footballer;
		footballer.id = id;
		footballer.footballerCardId = card;
		footballer.fightCapacity = 100;
		footballer.status = teamIndex < 0 ? "NORMAL" : "ACTIVATE";
		footballer.teamIndex = std::max(teamIndex, 0);
		DaoManager::userFootballerDao->insert(footballer);
	}
	TeamFormationCell* cellOf(std::int64_t id) const {
		for (auto* cell : main.currentView()->node().getAllBelow<TeamFormationCell>())
			if (cell->userFootballer.id == id && cell->isActive()) return cell;
		return nullptr;
	}
	Vec2 middleOf(std::int64_t id) const {
		const TeamFormationCell* cell = cellOf(id);
		EXPECT_TRUE(cell) << id;
		return cell ? Vec2(cell->node().toWorld(cell->get<Widget>()->bounds().centre())) : Vec2();
	}
	// Drops one on another, and waits until everybody stands still.
	void drop(std::int64_t id, std::int64_t on) {
		const Vec2 from = middleOf(id), to = middleOf(on);
		fingers::drag({from, from + Vec2{-30, 0}, to});
		frames(60);
	}
	static std::map<std::int64_t, int> lineUp() { // footballers and their places
		std::map<std::int64_t, int> places;
		for (const UserFootballer& one : DaoManager::userFootballerDao->queryTeamFootballers())
			places[one.id] = one.teamIndex;
		return places;
	}
	std::vector<std::int64_t> onThePitch() const {
		std::vector<std::int64_t> ids;
		for (const Node* cell : main.currentView()->node().findBelow("formationContainer")->children())
			ids.push_back(cell->get<TeamFormationCell>()->userFootballer.id);
		return ids;
	}
	void show(std::int64_t id) { // the reserves of his position
		cellOf(id)->focusCell();
		frames(20);
	}
};

TEST_F(FormationTest, StartersStandInLineUpOrderAndTheGoalkeeperIsInFocus) {
	EXPECT_EQ(onThePitch(), (std::vector<std::int64_t>{1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11}));
	EXPECT_TRUE(cellOf(1)->userFootballer.selected);
	EXPECT_TRUE(cellOf(keeper)) << "his reserves are listed";
	EXPECT_EQ(main.currentView()->node().findBelow("teamPointLabel")->get<Label>()->text(), "1100");
}

TEST_F(FormationTest, TwoStartersOfALineChangePlaces) {
	drop(2, 4);
	EXPECT_EQ(lineUp()[2], 3);
	EXPECT_EQ(lineUp()[4], 1);
	EXPECT_EQ(onThePitch(), (std::vector<std::int64_t>{1, 4, 3, 2, 5, 6, 7, 8, 9, 10, 11}));
	EXPECT_TRUE(SceneParameters::FORMATION_CHANGE);
}

TEST_F(FormationTest, AReserveAndAStarterChangePlacesWhicheverIsDragged) {
	drop(keeper, 1);
	EXPECT_EQ(lineUp().count(1), 0u);
	EXPECT_EQ(lineUp()[keeper], 0);
	EXPECT_TRUE(cellOf(1)) << "he is listed now";
	drop(keeper, 1);
	EXPECT_EQ(lineUp().count(keeper), 0u);
	EXPECT_EQ(lineUp()[1], 0);
	EXPECT_EQ(onThePitch(), (std::vector<std::int64_t>{1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11}));
}

TEST_F(FormationTest, ARefusedDropSaysWhyAndGoesBack) {
	const auto before = lineUp();
	const std::string position = interfaceText("team.formation.position.error");
	const std::string duplicate = interfaceText("team.formation.fb.duplicate");
	show(2);
	const struct {
		std::int64_t dragged, on;
		std::string reason;
	} cases[] = {{2, 6, position}, {defender, 10, position}, {twinOf3, 2, duplicate}, {2, twinOf3, duplicate}};
	for (const auto& [dragged, on, reason] : cases) {
		const Vec2 place = middleOf(dragged);
		main.showToastMessage("-");
		drop(dragged, on);
		EXPECT_EQ(main.lastToast(), reason) << dragged << " on " << on;
		EXPECT_EQ(middleOf(dragged), place);
	}
	EXPECT_EQ(lineUp(), before);
	EXPECT_EQ(onThePitch(), (std::vector<std::int64_t>{1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11}));
	drop(twinOf3, 3); // on his own twin
	EXPECT_EQ(lineUp()[twinOf3], 2);
}

TEST_F(FormationTest, ADropKeepsWhatOtherScreensDidToTheFootballers) {
	UserFootballer trained = *DaoManager::userFootballerDao->getUserFootballerById(2);
	trained.level = 7;
	DaoManager::userFootballerDao->update(trained);
	drop(2, 4);
	EXPECT_EQ(DaoManager::userFootballerDao->getUserFootballerById(2)->level, 7);
}

TEST_F(FormationTest, ADragToTheRightOrUpwardsScrollsALongList) {
	for (int id = 30; id < 35; ++id) own(id, 13005);
	show(2);
	const Vec2 from = middleOf(defender);
	for (const Vec2 way : {Vec2{30, 0}, Vec2{-10, 40}}) {
		fingers::down(from);
		fingers::move(from + way);
		EXPECT_FALSE(cellOf(defender)->isDragged());
		fingers::up(from + way);
		frames(60);
	}
}

TEST_F(FormationTest, AnotherFormationFieldsTheBestOrChangesNothing) {
	for (int id = 1; id <= 10; ++id) {
		UserFormation open;
		open.userId = 1;
		open.formationId = id;
		DaoManager::userFormationDao->insert(open);
	}
	const auto choose = [&](const char* formation) {
		fingers::tap(Vec2(main.currentView()->node().findBelow("formationLabel")->worldPosition()));
		frames(10);
		for (Label* label : main.currentView()->node().getAllBelow<Label>())
			if (label->text() == formation && label->node().isShown()) {
				fingers::tap(Vec2(label->node().worldPosition()));
				break;
			}
		fingers::tap(Vec2(main.currentView()->node().findBelow("confirmButton")->worldPosition()));
		frames(60);
	};
	choose("3-4-3");
	EXPECT_EQ(DaoManager::userDao->currentUser()->formationId, 7);
	EXPECT_EQ(lineUp()[keeper], 0) << "the better one";
	EXPECT_EQ(lineUp().size(), 11u);
	EXPECT_EQ(lineUp().count(forward), 1u);
	const auto before = lineUp();
	choose("3-6-1");
	EXPECT_EQ(main.lastToast(), "You lack footballers for the 3-6-1 formation.");
	EXPECT_EQ(DaoManager::userDao->currentUser()->formationId, 7);
	EXPECT_EQ(lineUp(), before);
}

} // namespace
