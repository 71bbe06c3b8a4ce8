#pragma once

#include "engine/layout/Binding.h"
#include "engine/skeleton/Figure.h"
#include "engine/widgets/Sprite.h"
#include "game/match/MatchObject.h"

namespace zuqiu {

class Qiuchang;
class Qiuyuan;

// The picture of a goal on the screen.
class QiumenModel : public engine::Component {
public:
	void mirror();              // for the right goal
	void powang(float offsetY); // the net breaks

	Ref<engine::Sprite> qiumenSprite;
	Ref<engine::Sprite> menzhuSprite;      // the post, drawn apart from the frame
	Ref<engine::Figure> skeletonAnimation; // the breaking net

private:
	BIND(QiumenModel, qiumenSprite, menzhuSprite, skeletonAnimation)
};

// One of the two goals. The left team (group 0) attacks the left goal.
class Qiumen : public MatchObject {
public:
	Vec3 centre; // of the goal line
	int group = 0;
	Qiuchang* qiuchang = nullptr;
	Ref<QiumenModel> qiumenModel;

	void init();
	Vec3 randomShemenPosition() const;                       // where a shot goes
	Vec3 randomDaiqiuPosition(const Qiuyuan& qiuyuan) const; // where a dribbler heads

protected:
	void onStart() override { init(); }
	void onLateUpdate() override;

private:
	COMPONENT(Qiumen)
};

} // namespace zuqiu
