#pragma once

#include "engine/layout/Binding.h"
#include "game/match/MatchObject.h"

namespace zuqiu {

class Pitch;
class QiumenModel;
class Qiuyuan;

// One of the two goals. The left team (group 0) attacks the left goal.
class Qiumen : public MatchObject {
public:
	Vec3 centre; // of the goal line
	int group = 0;
	Pitch* pitch = nullptr;
	Ref<QiumenModel> qiumenModel;

	void init();
	Vec3 randomShemenPosition() const;                       // where a shot goes
	Vec3 randomDaiqiuPosition(const Qiuyuan& qiuyuan) const; // where a dribbler heads

protected:
	void onStart() override { init(); }
	void onLateUpdate() override;

private:
	BOUND(Qiumen)
};

} // namespace zuqiu
