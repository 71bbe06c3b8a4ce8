#include "game/match/skill/ForcedSkill.h"

#include "engine/drive/Driver.h"
#include "game/app/MainController.h"
#include "game/data/squad/FootballerSkillView.h"
#include "game/match/pitch/QiuchangView.h"
#include "game/match/skill/SkillFactories.h"
#include "game/match/skill/SkillStates.h"
#include "game/match/team/Qiudui.h"

#include <deque>

namespace zuqiu {

ForcedSkill::ForcedSkill(Qiudui& qiudui, std::int64_t skillId, std::int64_t level)
	: skill(qiudui.qiuchang->generateSkill(skillId, level, qiudui)),
	  release(ShifangSkillStateFactory::getState(qiudui, skill.get())) {
	if (!release)
		throw std::invalid_argument(
			"There is no skill " + std::to_string(skillId) + " of level " + std::to_string(level));
}

ForcedSkill::~ForcedSkill() {
	release->recycle();
}

bool ForcedSkill::tryRelease() {
	if (!release->check()) return false;
	release->excute();
	return true;
}

// `skill 11034 mine` lets the user's side release that skill in the match under way, as soon as it may; `theirs`, the
// opponent's. A level may follow.
static const engine::DriveCommand force("skill", [](engine::Driver& driver, engine::Words& words) -> std::string {
	static auto& released = *new std::deque<ForcedSkill>; // never freed: states refer to them until the match ends
	constexpr int longestWait = 3000;
	const auto* view = MainController::instance().currentViewAs<QiuchangView>();
	if (!view || !view->qiuchang->isUnderWay()) throw engine::DriveError("there is no match under way");
	const Qiuchang& pitch = *view->qiuchang;
	const std::int64_t skillId = std::int64_t(words.nextNumber("the number of a skill"));
	const bool isMine = words.next("mine or theirs") == "mine";
	const std::int64_t level = words.empty() ? 1 : std::int64_t(words.nextNumber("its level"));
	ForcedSkill& skill = released.emplace_back(isMine ? pitch.myQiudui() : pitch.opponentQiudui(), skillId, level);
	for (int frame = 0; frame < longestWait; ++frame) {
		if (skill.tryRelease()) return "ok";
		driver.step();
	}
	throw engine::DriveError("its moment has not come");
});

} // namespace zuqiu
