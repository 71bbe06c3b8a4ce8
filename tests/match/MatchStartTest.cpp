#include "Shell.h"
#include "game/app/overlays/ConfirmViewWIthSpriteView.h"
#include "game/data/SceneParameters.h"
#include "game/match/pitch/QiuchangView.h"

using namespace zuqiu;

namespace {

class MatchStart : public ShellTest {};

// A server that is newer than the game may name cards that the game doesn't know.
TEST_F(MatchStart, IsRefusedWhereNobodyKnownPlays) {
	UserFootballer known, unknown;
	known.footballerCard = FootballerCard();
	unknown.footballerCardId = 987654321;
	SceneParameters::IS_GAME_TYPE_PVE = false;
	ASSERT_TRUE(main.gotoView("qiuchangView"));
	auto& match = *main.currentViewAs<QiuchangView>();
	match.myAttribute = User();
	match.pvpAttribute = PvpUser();
	match.myFormation = match.opponentFormation = Formation();
	match.myTeam = match.pvpTeam = {known};
	EXPECT_TRUE(match.hasTeams());
	match.pvpTeam = {unknown};
	frames(2);
	EXPECT_EQ(shown(), std::vector<std::string>{"welcome"});
	EXPECT_TRUE(main.dialog().isActive());
}

} // namespace
