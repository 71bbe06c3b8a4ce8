// Improving what footballers can do in a match.

#include "game/data/rules/SkillUpgrade.h"
#include "game/data/shop/Prop.h"
#include "game/data/squad/FootballerCardDao.h"
#include "host/Rewards.h"
#include "host/Route.h"
#include "host/Squad.h"
#include "host/progress/Deed.h"

namespace {

// Pays for all the levels up to the target. A skill that is there already costs nothing.
void improve(Player& player, std::int64_t skillId, std::int64_t& level, std::int64_t target) {
	if (target <= level) return;
	demand(target <= skillLevelLimit(player.user.level), "Your team is too young for this skill level.");
	const auto upgrade = skillUpgrade(skillId, level, target);
	demand(upgrade.has_value(), "This skill can't be improved any further.");
	player.payCoins(upgrade->coins);
	addProp(player, Prop::SKILL_BOOK_ID, -upgrade->books);
	did(player, Deed::SkillImproved, target - level);
	level = target;
}

VhDataChangeResponse upgradeSkill(Player& player, const Form& form) {
	UserFootballer footballer = ownedFootballer(player, form.number("userFootballerId"));
	const auto card = DaoManager::footballerCardDao->getById(footballer.footballerCardId);
	const auto skills = form.list("skills", "skillId"), levels = form.list("skills", "skillLevel");
	demand(card && skills.size() == levels.size(), "Those skills make no sense.");
	for (std::size_t i = 0; i < skills.size(); ++i) {
		const bool first = skills[i] == card->skillOneId;
		demand(skills[i] != 0 && (first || skills[i] == card->skillTwoId), "That footballer doesn't know this skill.");
		improve(player, skills[i], first ? footballer.skillOneLevel : footballer.skillTwoLevel, levels[i]);
	}
	player.update(footballer);
	return changed(player);
}
ROUTE("/skill/upgradeSkill.html", upgradeSkill)

} // namespace
