#pragma once

#include "engine/layout/Binding.h"
#include "game/data/player/UserBuff.h"
#include "game/match/MatchObject.h"
#include "game/match/bond/MatchEvent.h"
#include "game/match/bond/YuanfenBuff.h"
#include "game/match/bond/YuanfenStateMachine.h"
#include "game/match/team/QiuduiBuff.h"

#include <memory>
#include <vector>

struct Formation;
struct FootballerSkillView;
struct YuanfenView;

namespace zuqiu {

class Qiu;
class Qiuchang;
class Qiumen;
class Qiuyuan;
class Shoumenyuan;
class Yundongyuan;
class Zhenrong;

// One of the two teams: who goes for the ball, who runs into space, who takes a set piece.
class Qiudui : public MatchObject {
public:
	Qiudui();
	~Qiudui() override;

	Qiuchang* qiuchang = nullptr;
	Qiu* qiu = nullptr;
	int group = 0;            // 0 left, 1 right; changes at half-time
	float nuqi = 0;           // rage: grows with the energy that its players spend, most when they sprint
	float secondWindLeft = 0; // seconds left in which nothing tires its players
	std::vector<Qiuyuan*> qiuyuan;
	const std::vector<Qiuyuan*>* duishou = nullptr; // the other team's
	Shoumenyuan* shoumenyuan = nullptr;
	Qiumen* jingongQiumen = nullptr; // the goal it attacks
	Qiumen* fangshouQiumen = nullptr;
	std::vector<Vec3> kongdang;            // open spaces
	std::vector<Qiuyuan*> paoweiQiuyuan;   // running into one
	std::vector<Qiuyuan*> kongxianQiuyuan; // idle: free to be sent somewhere
	std::vector<Qiuyuan*> zhixingQiuyuan;  // acting: this frame's chasers, then the carrier
	bool isMyTeam = false;
	std::unique_ptr<Formation> formation;
	QiuduiBuff qiuduiBuff;
	int skillNumber = 3;
	int zhanliyazhi = 0; // how far it is held back as the weaker side
	YuanfenStateMachine yuanfenStateMachine;
	YuanfenBuff yuanfenBuff;

	void init(const std::vector<YuanfenView>& yuanfens, const std::vector<UserBuff>& buffs);
	void calculateDist();
	void checkZuiQiu();
	void reStart(bool kaichang, bool clearAllState); // sends everybody to his place at the kick-off
	void reset();
	void goon();
	void jiaoQiu();                     // takes a corner
	void jiaoQiuPaowei();               // defends one
	void shoumenyuanQiu();              // takes a goal kick
	void jiewaiQiu();                   // takes a throw-in
	void giveSlots(Zhenrong& zhenrong); // goalkeeper first
	void addKongxianQiuyuan(Qiuyuan* qiuyuan);
	void removeKongxianQiuyuan(Qiuyuan* qiuyuan);
	void addPaoweiQiuyuan(Qiuyuan* qiuyuan);
	void removePaoweiQiuyuan(Qiuyuan* qiuyuan);
	void addNuqi(float amount);
	bool chufaNuqiJineng(); // uses up a full rage; false if it isn't full
	void addSkill(const FootballerSkillView* skill, Yundongyuan* yundongyuan);
	void removeSkill(int index);
	void endSkills(); // everything that skills still do to its players
	Qiuyuan* getFocusQiuyuan() const { return zhixingQiuyuan.empty() ? nullptr : zhixingQiuyuan.front(); }
	void qingzhu();
	void jusang();
	void clearQiudui();
	void hanhua(int random);
	std::vector<const YuanfenView*> allDynamicYuanfen() const;
	void yuanfenExcute(MainType mainType, const MatchEvent& event = {});

protected:
	void onStart() override;
	void onUpdate() override;
	void onDestroy() override { clearQiudui(); } // while its players' states can still reach the whole match

private:
	engine::Routine calculateKongdang(); // once a second
	bool wantsRunners() const;
	void sendRunners();
	Qiuyuan* runnerFor(const Vec3& point) const;
	template <class State>
	void orderAll();
	Qiuyuan* nearestToBall() const;
	void getSecondWind();

	BOUND(Qiudui)
};

} // namespace zuqiu
