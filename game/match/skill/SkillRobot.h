#pragma once

#include "engine/layout/Binding.h"
#include "game/match/MatchObject.h"

#include <map>

struct FootballerSkillView;

namespace zuqiu {

class Qiuchang;
class ShifangSkillState;

// Releases the opponent's skills and, with auto-play on, also the user's.
class SkillRobot : public engine::Component {
public:
	Qiuchang* qiuchang = nullptr;
	std::map<int, ShifangSkillState*> states;

	void init(int skillNumber);
	void addSkill(const FootballerSkillView* skill);
	void removeSkill(int index);
	void Clear();
	void excute(); // every frame of play

protected:
	void onDestroy() override { Clear(); }

private:
	bool releaseOpponents(); // one of his, if any is ready

	COMPONENT(SkillRobot)
};

} // namespace zuqiu
