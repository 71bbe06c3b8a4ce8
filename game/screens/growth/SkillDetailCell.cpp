#include "game/screens/growth/SkillDetailCell.h"

#include "game/app/MainController.h"
#include "game/app/display/Need.h"
#include "game/data/database/OneStep.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/player/TeamLevelDao.h"
#include "game/data/player/UserDao.h"
#include "game/data/rules/SkillUpgrade.h"
#include "game/data/shop/UserPropDao.h"
#include "game/data/squad/FootballerSkillDao.h"
#include "game/data/squad/SkillLevelAttributeDao.h"
#include "game/data/squad/UserFootballerDao.h"

static std::optional<UserProp> skillBooks() {
	return DaoManager::userPropDao->getUserPropByPropId(Prop::SKILL_BOOK_ID);
}

void SkillDetailCell::preInit(
	std::int64_t skillId, std::int64_t skillLevel, std::int64_t userFootballerId, int index, bool canUpdateSkill) {
	currentSkillId = skillId;
	currentSkillLevel = skillLevel;
	this->userFootballerId = userFootballerId;
	this->index = index;
	this->canUpdateSkill = canUpdateSkill;
	init();
}

void SkillDetailCell::init() {
	const auto level = std::int32_t(currentSkillLevel);
	const auto skill = DaoManager::footballerSkillDao->getFootballerSkillById(currentSkillId, level);
	const auto texts = DaoManager::skillLevelAttributeDao->getSkillAttributeBySkillIdAndLevel(currentSkillId, level);
	if (!skill) return;
	skillName->setText(skill->localizedName());
	skillLevelDes->setText(texts ? texts->localizedDescription() : "");
	skillLevelDes2->setText(texts ? texts->localizedDescriptionTwo() : "");
	skillIcon->setSprite("jineng_" + std::to_string(skill->skillId));
	skillLevelLabel->setText(interfaceText("card.levelOf", skill->level, skill->maxLevel));

	const std::int64_t gold = skill->upgradeGolds, books = skill->skillBookCount;
	const auto prop = skillBooks();
	const std::int64_t coins = currentPlayer().gameCoin, have = prop ? prop->count : 0;
	if (canUpdateSkill) {
		showNeed(*goldLabel, coins, gold);
		showNeed(*skillBookLabel, have, books);
	} else {
		showNeed(*goldLabel, std::to_string(gold), true);
		showNeed(*skillBookLabel, std::to_string(books), true);
	}
	updateButton->setActive(canUpdateSkill);
	updateButton->setUsable(have >= books && coins >= gold && !skill->isMaxLevel());
}

// If no team level allows more, the message names the present one.
void SkillDetailCell::toUpdateSkill() {
	MainController& main = MainController::instance();
	if (userFootballerId == 0) return main.showToastMessage(interfaceText("skill.can.not.upgrade"));
	const std::int32_t teamLevel = currentPlayer().level;
	if (currentSkillLevel >= skillLevelLimit(teamLevel)) {
		const auto next = DaoManager::teamLevelDao->getFirstBySkillLevelLimit(std::int32_t(currentSkillLevel) + 1);
		return main.showToastMessage(interfaceText("skill.upgrade.limit.level", next ? next->level : teamLevel));
	}
	const auto upgrade = skillUpgrade(currentSkillId, currentSkillLevel, currentSkillLevel + 1);
	if (!upgrade) return;
	inOneStep([&] {
		payAndRaise(*upgrade);
		++currentSkillLevel;
		updateSkillHandler(node()); // notes it for the server
	});
	main.refreshTopWalletInfoController();
	main.showToastMessage(interfaceText("skill.upgrade.success"));
	engine::Touch::current().expectDoubleTap(); // whoever double-taps means one level
}

// Changes the local data only; the server is told when the screen is left.
void SkillDetailCell::payAndRaise(const SkillUpgrade& upgrade) {
	if (auto user = DaoManager::userDao->currentUser()) {
		user->gameCoin -= upgrade.coins;
		DaoManager::userDao->update(*user);
	}
	if (auto books = skillBooks()) {
		books->count -= upgrade.books;
		DaoManager::userPropDao->update(*books);
	}
	if (auto footballer = DaoManager::userFootballerDao->getUserFootballerById(userFootballerId)) {
		++(index == 0 ? footballer->skillOneLevel : footballer->skillTwoLevel);
		DaoManager::userFootballerDao->update(*footballer);
	}
}
