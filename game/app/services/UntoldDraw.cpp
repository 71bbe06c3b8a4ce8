#include "game/app/services/UntoldDraw.h"

#include "engine/json/Json.h"
#include "engine/storage/Preferences.h"
#include "engine/storage/StoredRecord.h"
#include "game/app/MainController.h"
#include "game/data/bond/UserYuanfenStoneDao.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/reward/RewardSum.h"
#include "game/data/squad/UserFootballerDao.h"
#include "game/net/RequestNumber.h"

#include <algorithm>

using engine::Preferences;

namespace {

struct Draw {
	std::string address, form;
	std::int64_t footballer = 0, stone = 0;   // the newest that the player had before
	std::int64_t footballers = 0, stones = 0; // and how many
	FIELDS(Draw, address, form, footballer, stone, footballers, stones)
};

std::string key() {
	return "untoldDraw" + std::to_string(currentPlayer().id);
}

std::int64_t newest(const auto& rows) {
	std::int64_t id = 0;
	for (const auto& row : rows) id = std::max(id, row.id);
	return id;
}

RewardDetail one(const char* type, std::int64_t linkId) {
	RewardDetail item;
	item.type = type;
	item.linkId = linkId;
	item.amount = 1;
	return item;
}

} // namespace

void UntoldDraw::begin(const Endpoint& asked, const engine::FormFields& form) {
	const auto footballers = DaoManager::userFootballerDao->rows();
	const auto stones = DaoManager::userYuanfenStoneDao->rows();
	Preferences::setText(key(),
		engine::toJson(Draw{asked, engine::formText(form), newest(footballers), newest(stones),
			std::int64_t(footballers.size()), std::int64_t(stones.size())}));
}

void UntoldDraw::end() {
	Preferences::remove(key());
}

void UntoldDraw::tell() {
	const auto draw = engine::storedRecord<Draw>(key());
	end();
	if (draw.address.empty()) return;
	std::vector<RewardDetail> found;
	const auto footballers = DaoManager::userFootballerDao->rows();
	for (const UserFootballer& footballer : footballers)
		if (footballer.id > draw.footballer) addReward(found, one(RewardType::FOOTBALLER, footballer.footballerCardId));
	const auto stones = DaoManager::userYuanfenStoneDao->rows();
	for (const UserYuanfenStone& stone : stones)
		if (stone.id > draw.stone) addReward(found, one(RewardType::YUANFEN_STONE, stone.yuanfenStoneId));
	const char* const lost = !found.empty()                   ? nullptr
		: std::int64_t(stones.size()) < draw.stones           ? "yuanfen.merge.lost"
		: std::int64_t(footballers.size()) < draw.footballers ? "lab.lost"
															  : nullptr;
	if (found.empty() && !lost) return; // it never reached the server

	RequestNumber(draw.address, draw.form).end(true); // the same press is another draw from now on
	MainController& main = MainController::instance();
	lost ? main.showToastMessage(interfaceText(lost)) : main.showRewardAnimation(found, 0);
}
