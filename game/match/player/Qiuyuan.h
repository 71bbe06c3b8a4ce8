#pragma once

#include "engine/layout/Binding.h"
#include "game/match/player/QiuyuanStateMachine.h"
#include "game/match/player/Yundongyuan.h"

#include <vector>

namespace zuqiu {

class QiuyuanModel;

// A field player: takes and loses the ball, spends and regains energy. What he decides is up to his states.
class Qiuyuan : public Yundongyuan {
public:
	QiuyuanStateMachine stateMachine;
	float daiqiuGailv = 0;                 // how readily his position dribbles
	float doorDist = 0;                    // to the goal he attacks
	Vec3 fangxiang;                        // where he looks
	double dangqiannengliangshangxian = 1; // the energy that he can regain
	double pilaoxiaohaoleiji = 0;
	double dangqianpilao = 0;
	std::vector<Qiuyuan*> fangshouQiuyuan; // the opponents within his defence radius
	Ref<QiuyuanModel> qiuyuanModel;
	bool texiaoState = false; // a skill plays on him: he is drawn in front

	void init() override;
	void popSkill(std::int64_t skillId) override;
	using Yundongyuan::hanhua;

	void calculateDist();
	void huodeQiu();
	void diuQiu();
	void reStart(bool clearAllState);
	float currentDaiqiuGailv() const;
	void addFangshouQiuyuan(Qiuyuan* opponent) { fangshouQiuyuan.push_back(opponent); }
	void clearFangshouQiuyuan() { fangshouQiuyuan.clear(); }
	void showNengliang(bool show);
	void controlShemen();
	void controlJiasu(bool isJiasu) { stateMachine.controlJiasu(isJiasu); }

	void changeState(QiuyuanState* state) { stateMachine.changeState(state); }
	void addSkillState(QiuyuanSkillState* state) { stateMachine.addSkillState(state); }
	void removeSkillState(QiuyuanSkillState* state) { stateMachine.removeSkillState(state); }
	void clearAllButThisState(QiuyuanSkillState* state) { stateMachine.clearAllButThisState(state); }
	void clearAllSkillState(bool clearAllState) { stateMachine.clearAllSkillState(clearAllState); }
	void clearJingongSkillState() { stateMachine.clearJingongSkillState(); }
	void clearFangshouSkillState() { stateMachine.clearFangshouSkillState(); }
	void clearAllState() { stateMachine.clearAllState(); }

	// Spends energy; true when none is left. `daren` is the challenger, if there is one.
	bool xiaohao(double nengliangxiaohaodanci, float changePercent, bool addNuqi, Qiuyuan* daren);
	void huifuNengliang();
	double beidaXiaohao(const Qiuyuan& challenger) const; // what a challenge costs this carrier
	// The contest when `daren` challenges this player; true if he loses it.
	bool shentiDuikang(Qiuyuan& daren) { return shentiDuikang(beidaXiaohao(daren), daren); }
	bool shentiDuikang(double nengliangxiaohaodanci, Qiuyuan& daren);

protected:
	void onStart() override { init(); }
	void onUpdate() override { stateMachine.update(); }
	void onLateUpdate() override;

private:
	void initQiuyuanSkill();

	COMPONENT(Qiuyuan)
};

} // namespace zuqiu
