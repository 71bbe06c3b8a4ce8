#pragma once

#include "game/match/MatchObject.h"
#include "game/match/player/YundongyuanBuff.h"
#include "game/match/player/YundongyuanProfile.h"

#include <memory>
#include <string>

struct FootballerSkillView;

namespace zuqiu {

class Qiu;
class Qiuchang;
class Qiudui;
struct QiuyuanRect;
class YundongyuanModel;

// What field players and goalkeepers have in common: their place in the team, attributes, energy, speed and skills.
class Yundongyuan : public MatchObject, public YundongyuanProfile {
public:
	Yundongyuan();
	~Yundongyuan() override;

	int group = 0;
	float fangshouBanjing = 0;    // how far he watches the opponents around him
	double dangqiannengliang = 1; // energy, 0 to 1
	float qiuDist = 0;            // to the ball
	Qiuchang* qiuchang = nullptr;
	Qiudui* qiudui = nullptr;
	Qiu* qiu = nullptr;
	Vec3 initPosition, resetPosition;
	float bianjieXmin = 0, bianjieXmax = 0, bianjieYmin = 0, bianjieYmax = 0; // the area he moves in
	std::unique_ptr<FootballerSkillView> skillOne, skillTwo;
	YundongyuanBuff buff;
	bool texiaoState = false; // he shouts a skill: he is drawn in front of all others

	virtual void init();
	virtual void popSkill(std::int64_t) {}
	virtual void hanhua(const std::string&) {}
	virtual YundongyuanModel& picture() const = 0;
	void hanhua(); // one of his shouts

	void takeSlot(const QiuyuanRect& slot);
	void stepTowards(const Vec3& target, float speedFactor = 1); // for one frame, never past it

	float baseTili() const { return tili; }
	float baseMinjie() const { return minjie; }
	float baseLiliang() const { return suppressed(liliang); }
	float baseJiqiao() const { return suppressed(jiqiao); }
	float basePujiu() const { return suppressed(pujiu); }
	float baseFangshou() const { return suppressed(fangshou); }
	// With formation, buffs, bonds and equipment; worked out at every call.
	float currentTili() const;
	float currentMinjie() const;
	float currentLiliang() const;
	float currentJiqiao() const;
	float currentPujiu() const;
	float currentFangshou() const;
	float speed() const;

	std::string generateSkinName() const;

private:
	float suppressed(float attribute) const;
	float equipped(float equipment) const;
};

} // namespace zuqiu
