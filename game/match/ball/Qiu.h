#pragma once

#include "engine/layout/Binding.h"
#include "game/match/MatchObject.h"
#include "game/match/StateMachine.h"
#include "game/match/ball/QiuState.h"

struct FootballerSkillView;

namespace zuqiu {

class Qiuchang;
class QiuModel;
class QiuYingModel;
class Qiuyuan;

// What is going on with the ball.
struct QiuStatus {
	bool feixing = false;        // on its way to a target
	bool gaokongQiu = false;     // in the air: nobody can take it
	bool sheMenSuccess = false;  // the shot will score
	bool sheMenStatus = false;   // a shot is under way: no boundary rule, nobody can take it
	bool xuliStatus = false;     // the shooter charges a skill shot
	bool menqianPanding = false; // the shot has been judged at the goal mouth

	void reset() { *this = {}; }
};

class QiuStateMachine : public StateMachine<QiuState> {
public:
	void clearAllState() { clearBehaviour(); }
	void update() {
		if (currentState) currentState->excute();
	}
};

// The ball.
class Qiu : public MatchObject {
public:
	Ref<QiuModel> qiuModel;
	Ref<QiuYingModel> qiuyingModel;
	QiuStateMachine stateMachine;
	Qiuchang* qiuchang = nullptr;
	Vec3 velocity;
	int group = 0; // the side that touched it last
	QiuStatus status;
	Qiuyuan* owner = nullptr; // who carries it
	Vec3 tPosition;           // where it is going

	void init();
	void reStart(); // on the centre spot
	void free();    // nobody carries it any more
	void changeState(QiuState* state) { stateMachine.changeState(state); }
	void clearAllState() { stateMachine.clearAllState(); }

	void tiQiu(const Vec3& sudu, const Vec3& mudi, bool isGaoQiu, bool loseOwner);
	void daiQiu(const Vec3& sudu, const Vec3& mudi); // a dribbler's touch
	void chuanDiQiu(const Vec3& sudu, const Vec3& mudi);
	void chuanGaoQiu(const Vec3& sudu, const Vec3& mudi);
	void kaiQiu(const Vec3& sudu, const Vec3& mudi);
	void puQiu(const Vec3& sudu, const Vec3& mudi); // parried
	void tingzhi();
	void sheMen(const Vec3& sudu, const Vec3& mudi, bool isSheMenSuccess, const FootballerSkillView* triggerSkill);
	void shengGao(const Vec3& offset); // moves it to where a skill shot starts, this far from its owner
	bool isBeyond(float x) const;      // farther than x from the centre spot, towards the goal that its side attacks
	const Vec3& targetPosition() const { return status.feixing ? tPosition : position(); }

	// The velocity of a lob that comes down on the target.
	static Vec3 lobSudu(const Vec3& from, const Vec3& to);

protected:
	void onStart() override { init(); }
	void onUpdate() override;
	void onLateUpdate() override;
	void onDestroy() override { clearAllState(); }

private:
	void checkBoundaries();

	BOUND(Qiu)
};

} // namespace zuqiu
