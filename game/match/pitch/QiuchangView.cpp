#include "game/match/pitch/QiuchangView.h"

#include "game/app/services/MusicManager.h"
#include "game/data/SceneParameters.h"
#include "game/data/campaign/EndlessTollgate.h"
#include "game/data/campaign/EndlessTriggerEvent.h"
#include "game/data/campaign/LegendTollgate.h"
#include "game/data/campaign/PveTeamFootballerDao.h"
#include "game/data/config/GameDataDao.h"
#include "game/data/player/UserDao.h"
#include "game/data/squad/FormationDao.h"
#include "game/data/squad/UserFootballerDao.h"
#include "game/match/pitch/MatchFinish.h"
#include "game/match/pitch/MatchPanel.h"
#include "game/match/skill/SkillRobot.h"

#include <utility>

namespace zuqiu {

BOUND_MEMBERS(QiuchangView, qiuchang)
BOUND_HANDLERS(QiuchangView)

void QiuchangView::onCreate() {
	qiuchang->qiuchangView = this;
	qiuchang->panel = get<MatchPanel>();
	qiuchang->finish = get<MatchFinish>();
	qiuchang->skillRobot = get<SkillRobot>();
	qiuchang->panel->qiuchang = qiuchang;
	qiuchang->finish->qiuchang = qiuchang;
}

void QiuchangView::onStart() {
	MusicManager::Instance().changeToGameBGM();
}

bool QiuchangView::hasTeams() const {
	if (!myFormation || !opponentFormation) return false;
	const MatchInput teams(*this);
	return !teams.mine.players.empty() && !teams.opponent.players.empty();
}

void QiuchangView::begin(MatchMode newMode, const User& user) {
	mode = newMode;
	setPresentMode(mode);
	myAttribute = user;
	myFormation = DaoManager::formationDao->getFormationById(user.formationId);
	myTeam = DaoManager::userFootballerDao->queryTeamFootballers();
}

template <class Tollgate>
static PveAttribute attributeOf(const Tollgate& tollgate) {
	return {.teamName = CachObject::localized(tollgate.teamName),
		.icon = tollgate.icon,
		.iconBg = tollgate.iconBg,
		.fightCapacity = tollgate.fightCapacity};
}

void QiuchangView::initPve(std::int64_t recordId, const User& user, const LegendTollgate& tollgate) {
	SceneParameters::PVE_TOLLGATE_ID = SceneParameters::DETAIL_TOLLGATE_ID;
	SceneParameters::USER_LEGEND_TOLLGATE_RECORD_ID = recordId;
	begin(MatchMode::Campaign, user);
	opponentFormation = DaoManager::formationDao->getFormationById(std::int32_t(tollgate.formationId));
	pveTeam = DaoManager::pveTeamFootballerDao->getFootballersByTollgateId(tollgate.id);
	pveAttribute = attributeOf(tollgate);
}

void QiuchangView::initEndless(std::int64_t recordId, const EndlessTollgate& tollgate, const std::string& type) {
	SceneParameters::PVE_TOLLGATE_ID = tollgate.id;
	SceneParameters::USER_ENDLESS_TOLLGATE_RECORD_ID = recordId;
	begin(MatchMode::Tower, DaoManager::userDao->currentUser().value());
	opponentFormation = DaoManager::formationDao->getFormationById(std::int32_t(tollgate.formationId));
	pveTeam = DaoManager::pveTeamFootballerDao->getFootballersByTollgateId(tollgate.id);
	if (type == EndlessTriggerEvent::IRRITATE) {
		const std::int32_t percent = DaoManager::gameDataDao->getGameData()->endlessAngerAbilityIncreasePercent;
		for (PveTeamFootballer& footballer : pveTeam) footballer.increaseAbilityByPercent(percent);
	}
	pveAttribute = attributeOf(tollgate);
}

void QiuchangView::initRankOrArena(std::int64_t recordId, const PvpUser& opponentUser,
	std::vector<UserFootballer> opponentUserFootballers, std::vector<PvpYuanfenView> yuanfenStones,
	std::vector<UserBuff> userBuffs, MatchMode newMode) {
	begin(newMode, DaoManager::userDao->currentUser().value());
	opponentFormation = DaoManager::formationDao->getFormationById(opponentUser.formationId);
	pvpTeam = std::move(opponentUserFootballers);
	pvpYuanfenStones = std::move(yuanfenStones);
	pvpAttribute = opponentUser;
	pvpUserBuffs = std::move(userBuffs);
	pvpUserRecordId = recordId;
}

} // namespace zuqiu
