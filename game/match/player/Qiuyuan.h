#pragma once

#include "engine/layout/Binding.h"
#include "game/match/player/QiuyuanStateMachine.h"
#include "game/match/player/Yundongyuan.h"

#include <vector>

namespace zuqiu {

class QiuyuanModel;

// A field player: takes and loses the ball, spends and regains energy. His states make the decisions.
class Qiuyuan : public Yundongyuan {
public:
	QiuyuanStateMachine stateMachine;
	float daiqiuGailv = 0;                 // how readily players in his position dribble
	float doorDist = 0;                    // to the goal he attacks
	Vec3 fangxiang;                        // where he looks
	double dangqiannengliangshangxian = 1; // the most energy that he can regain
	double pilaoxiaohaoleiji = 0;          // what he has spent so far, 0 to 1
	double dangqianpilao = 0;              // the condition that leaves him in
	std::vector<Qiuyuan*> fangshouQiuyuan; // the opponents within his defence radius
	Ref<QiuyuanModel> qiuyuanModel;

	void init() override;
	void popSkill(std::int64_t skillId) override;
	void hanhua(const std::string& message) override;
	YundongyuanModel& picture() const override;
	using Yundongyuan::hanhua;

	void calculateDist();
	float progress() const; // 0 at his own goal line, 1 at the one he attacks
	bool hasBall() const;   // and it is in play
	void huodeQiu();        // takes the ball, if it can be taken
	void diuQiu();
	void reStart(bool clearAllState);
	float currentDaiqiuGailv() const;
	void addFangshouQiuyuan(Qiuyuan* opponent) { fangshouQiuyuan.push_back(opponent); }
	void clearFangshouQiuyuan() { fangshouQiuyuan.clear(); }
	void showNengliang(bool show);
	void controlShemen() { stateMachine.controlSheMen(); }
	bool isAboutToShoot() const { return stateMachine.currentState && stateMachine.currentState->isAboutToShoot(); }
	void controlJiasu(bool isJiasu) { stateMachine.controlJiasu(isJiasu); }
	void face(const Vec3& place) { fangxiang = place - position(); }

	void changeState(QiuyuanState* state) { stateMachine.changeState(state); }
	template <class State>
	bool isIn() const {
		return dynamic_cast<State*>(stateMachine.currentState);
	}
	void addSkillState(QiuyuanSkillState* state) { stateMachine.addSkillState(state); }
	void removeSkillState(QiuyuanSkillState* state) { stateMachine.removeSkillState(state); }
	void clearAllButThisState(const QiuyuanSkillState* state) { stateMachine.clearAllButThisState(state); }
	void clearAllSkillState(bool clearAllState) { stateMachine.clearAllSkillState(clearAllState); }
	void clearJingongSkillState() { stateMachine.clearJingongSkillState(); }
	void clearFangshouSkillState() { stateMachine.clearFangshouSkillState(); }
	void clearAllState() { stateMachine.clearAllState(); }

	// Spends energy; true when none is left. `daren` is the challenger, if there is one.
	bool xiaohao(double nengliangxiaohaodanci, float changePercent, bool addNuqi, const Qiuyuan* daren);
	void huifuNengliang();                                // for one frame
	void recover();                                       // everything he has spent
	double beidaXiaohao(const Qiuyuan& challenger) const; // what a challenge costs this carrier
	// The contest when `daren` challenges this player; true if he loses it.
	bool shentiDuikang(const Qiuyuan& daren) { return shentiDuikang(beidaXiaohao(daren), daren); }
	bool shentiDuikang(double nengliangxiaohaodanci, const Qiuyuan& daren);

protected:
	void onStart() override { init(); }
	void onUpdate() override { stateMachine.update(); }
	void onLateUpdate() override;

private:
	void initQiuyuanSkill();

	BOUND(Qiuyuan)
};

} // namespace zuqiu
