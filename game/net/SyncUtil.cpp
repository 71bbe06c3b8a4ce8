#include "game/net/SyncUtil.h"

#include "engine/core/Numbers.h"
#include "engine/storage/Preferences.h"
#include "game/data/SceneParameters.h"
#include "game/data/bond/UserYuanfenStoneDao.h"
#include "game/data/player/UserDao.h"
#include "game/data/squad/UserFootballerDao.h"
#include "game/net/ListField.h"
#include "game/net/Net.h"
#include "game/net/Outbox.h"
#include "game/net/RequestController.h"

using engine::FormFields;
using engine::toText;

namespace {

constexpr const char *lineUp = "line-up", *bondStones = "bond stones"; // in the Outbox

void addDetail(FormFields& form, std::size_t index, const std::string& key, std::int64_t value) {
	form.emplace_back(listField("details", index, key), toText(value));
}

// Calls back unless it could not be sent.
void sync(bool& changed, const char* subject, const SyncUtil::FinishHandler& finished = {}) {
	if (!changed) return finished();
	Outbox::send({&RequestController::current().component(), subject, [&changed, subject, finished] {
					  changed = Outbox::holds(subject);
					  if (!changed) finished();
				  }});
}

} // namespace

void SyncUtil::teamFormationChanged() {
	const auto user = DaoManager::userDao->currentUser();
	FormFields form{{"formationId", toText(user ? user->formationId : 0)}};
	const std::vector<UserFootballer> team = DaoManager::userFootballerDao->queryTeamFootballers();
	for (std::size_t i = 0; i < team.size(); ++i) {
		addDetail(form, i, "userFootballerId", team[i].id);
		addDetail(form, i, "teamIndex", team[i].teamIndex);
	}
	Outbox::put(lineUp, Net::URL_CHANGE_FORMATION, form);
	SceneParameters::FORMATION_CHANGE = true;
}

void SyncUtil::yuanfenChanged() {
	FormFields form;
	const std::vector<UserYuanfenStoneView> stones = DaoManager::userYuanfenStoneDao->listAllActive();
	for (std::size_t i = 0; i < stones.size(); ++i) {
		addDetail(form, i, "userYuanfenStoneId", stones[i].id);
		addDetail(form, i, "activeIndex", stones[i].activeIndex);
	}
	Outbox::put(bondStones, Net::URL_CHANGE_YUANFEN, form);
	SceneParameters::YUANFEN_CHANGE = true;
}

void SyncUtil::syncTeamFormation(FinishHandler myFinishHandler) {
	sync(SceneParameters::FORMATION_CHANGE, lineUp, myFinishHandler);
}

void SyncUtil::syncYuanfen() {
	sync(SceneParameters::YUANFEN_CHANGE, bondStones);
}

bool SyncUtil::isTeamFormationUnsent() {
	return Outbox::holds(lineUp);
}

void SyncUtil::takeOverFormerChanges() {
	const auto takeOver = [](const char* noted, void (*changed)()) { // the stored value is the player they belong to
		if (!engine::Preferences::has(noted)) return;
		const auto user = DaoManager::userDao->currentUser();
		if (user && engine::Preferences::getInt(noted) == user->id) changed();
		engine::Preferences::remove(noted);
	};
	takeOver("unsentFormation", teamFormationChanged);
	takeOver("unsentYuanfen", yuanfenChanged);
}
