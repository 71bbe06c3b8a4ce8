#include "Shell.h"

#include "engine/audio/Audio.h"
#include "game/screens/league/LeagueReportCell.h"

class LeagueMusic : public ShellTest {};

TEST_F(LeagueMusic, BeginsAgainAfterAMatch) {
	engine::Audio::stopAll();
	main.gotoView("leagueHome");
	main.gotoView("team"); // at once, as when it leads on to the current phase
	EXPECT_EQ(engine::Audio::playing().size(), 1u);
}

TEST(LeagueNews, ThePlayersTeamStandsOutWhateverItsName) {
	const struct {
		const char *text, *team, *shown;
	} cases[] = {
		{"[FFC93C]Foxes[-] beat [FFC93C]Lions[-].", "Lions", "[FFC93C]Foxes[-] beat [22AC38]Lions[-]."},
		{"[FFC93C]Lions United[-]: Lions!", "Lions!", "[FFC93C]Lions United[-]: Lions!"},
		{"[FFC93C]Lions United[-] beat [FFC93C]Lions[-].", "Lions", "[FFC93C]Lions United[-] beat [22AC38]Lions[-]."},
		{"[FFC93C]F.C. (old)[-]\n[FFC93C]F.C. (old)[-]", "F.C. (old)", "[22AC38]F.C. (old)[-]\n[22AC38]F.C. (old)[-]"},
		{"[FFC93C]FxC. (old)[-]", "F.C. (old)", "[FFC93C]FxC. (old)[-]"},
		{"[FFC93C]Lions beat [FFC93C]Foxes", "Lions", "[22AC38]Lions beat [FFC93C]Foxes"},
		{"Lions", "Lions", "Lions"},
	};
	for (const auto& line : cases) EXPECT_EQ(LeagueReportCell::markOwn(line.text, line.team), line.shown);
}
