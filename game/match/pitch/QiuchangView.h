#pragma once

#include "game/app/BaseView.h"
#include "game/data/campaign/PveAttribute.h"
#include "game/data/campaign/PveTeamFootballer.h"
#include "game/data/competition/PvpYuanfenView.h"
#include "game/data/player/User.h"
#include "game/data/player/UserBuff.h"
#include "game/data/squad/Formation.h"
#include "game/data/squad/UserFootballer.h"
#include "game/match/MatchMode.h"
#include "game/match/Stakes.h"
#include "game/match/pitch/Qiuchang.h"
#include "game/net/responses/PvpUser.h"

#include <cstdint>
#include <optional>
#include <string>
#include <vector>

struct EndlessTollgate;
struct LegendTollgate;

namespace zuqiu {

// How a match ended.
struct GameFinishType {
	static constexpr const char* NORMAL = "NORMAL";
	static constexpr const char* SKIP = "SKIP";
	static constexpr const char* ABANDON = "ABANDON";
};

// The match screen: carries what the match must know about the two sides. A competition mode opens it and calls one of
// its three init functions at once.
class QiuchangView : public BaseView {
public:
	MatchMode mode = MatchMode::Campaign;
	std::optional<User> myAttribute;
	std::optional<PveAttribute> pveAttribute;
	std::optional<PvpUser> pvpAttribute;
	std::optional<Formation> myFormation, opponentFormation;
	std::vector<UserFootballer> myTeam; // the goalkeeper first, as in all line-ups
	std::vector<PveTeamFootballer> pveTeam;
	std::vector<UserFootballer> pvpTeam;
	std::vector<PvpYuanfenView> pvpYuanfenStones;
	std::vector<UserBuff> pvpUserBuffs; // as the server sent them; the match doesn't use them
	std::int64_t pvpUserRecordId = 0;
	Stakes stakes; // of a match against another manager, set by whoever opens it

	void initPve(std::int64_t recordId, const User& user, const LegendTollgate& tollgate);
	void initEndless(std::int64_t recordId, const EndlessTollgate& tollgate, const std::string& type);
	void initRankOrArena(std::int64_t pvpUserRecordId, const PvpUser& opponentUser,
		std::vector<UserFootballer> opponentUserFootballers, std::vector<PvpYuanfenView> yuanfenStones,
		std::vector<UserBuff> userBuffs, MatchMode mode); // the league, too

	// Whether both sides have players: the server may have named only ones that this device doesn't know.
	bool hasTeams() const;

	bool canShowScrollMessage() const override { return false; }

	Ref<Qiuchang> qiuchang;

protected:
	void onCreate() override;
	void onStart() override;
	void onUpdate() override {} // the match handles the back key itself: it asks about giving up

private:
	void begin(MatchMode mode, const User& user);

	BOUND(QiuchangView)
};

} // namespace zuqiu
