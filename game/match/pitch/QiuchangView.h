#pragma once

#include "game/app/BaseView.h"

#include <cstdint>
#include <memory>
#include <vector>

struct EndlessTollgate;
struct Formation;
struct LegendTollgate;
struct PveAttribute;
struct PveTeamFootballer;
struct PvpUser;
struct PvpYuanfenView;
struct User;
struct UserBuff;
struct UserFootballer;

namespace zuqiu {

// How a match ended.
struct GameFinishType {
	static constexpr const char* NORMAL = "NORMAL";
	static constexpr const char* SKIP = "SKIP";
	static constexpr const char* ABANDON = "ABANDON";
};

// The match screen: carries what the match must know about the two sides. A competition mode opens it and calls one of
// the three set-up operations at once.
class QiuchangView : public BaseView {
public:
	QiuchangView();
	~QiuchangView() override;

	std::unique_ptr<User> myAttribute;
	std::unique_ptr<PveAttribute> pveAttribute;
	std::unique_ptr<PvpUser> pvpAttribute;
	std::unique_ptr<Formation> myFormation, opponentFormation;
	std::vector<UserFootballer> myTeam; // the goalkeeper first, as in all line-ups
	std::vector<PveTeamFootballer> pveTeam;
	std::vector<UserFootballer> pvpTeam;
	std::vector<PvpYuanfenView> pvpYuanfenStones;
	std::vector<UserBuff> pvpUserBuffs;
	std::int64_t pvpUserRecordId = 0;

	void initPve(std::int64_t recordId, const User& user, const LegendTollgate& tollgate);
	void initEndless(std::int64_t recordId, const EndlessTollgate& tollgate, const std::string& type);
	void initRankOrArena(std::int64_t pvpUserRecordId, const PvpUser& opponentUser,
		std::vector<UserFootballer> opponentUserFootballers, std::vector<PvpYuanfenView> yuanfenStones,
		std::vector<UserBuff> userBuffs, int pvpType); // 0 ranking, 1 arena, 2 league

	bool canShowScrollMessage() const override { return false; }

protected:
	void onStart() override;
	void onUpdate() override {} // the back key asks about giving up, which is the match's own affair

private:
	void initMyTeam(const User& user);
	COMPONENT(QiuchangView)
};

} // namespace zuqiu
