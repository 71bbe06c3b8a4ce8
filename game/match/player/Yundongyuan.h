#pragma once

#include "game/match/MatchObject.h"
#include "game/match/player/YundongyuanBuff.h"

#include <cstdint>
#include <map>
#include <optional>
#include <string>
#include <vector>

struct FootballerCard;
struct FootballerSkillView;
struct TollgateFootballerCard;

namespace zuqiu {

class Qiu;
class Qiuchang;
class Qiudui;

// What field players and goalkeepers have in common: who they are, their attributes, energy, speed and skills.
class Yundongyuan : public MatchObject {
public:
	static constexpr const char* TYPE_SHOUMENYUAN = "GK";
	static constexpr const char* TYPE_HOUWEI = "DF";
	static constexpr const char* TYPE_ZHONGCHANG = "MF";
	static constexpr const char* TYPE_QIANFENG = "FW";

	Yundongyuan();
	~Yundongyuan() override;

	std::int64_t id = 0;
	std::int64_t footballerId = 0;
	int group = 0;
	std::string nickName;
	std::string quality;
	// Stamina, agility, strength, technique, defence, saving; first without equipment, then what equipment adds.
	float tili = 0, minjie = 0, liliang = 0, jiqiao = 0, fangshou = 0, pujiu = 0;
	float eTili = 0, eMinjie = 0, eLiliang = 0, eJiqiao = 0, eFangshou = 0, ePujiu = 0;
	std::vector<std::string> hanhuaList; // what he shouts
	std::string type;                    // his position
	float fangshouBanjing = 0;
	double dangqiannengliang = 1; // energy, 0 to 1
	float qiuDist = 0;            // to the ball
	Qiuchang* qiuchang = nullptr;
	Qiudui* qiudui = nullptr;
	Qiu* qiu = nullptr;
	Vec3 initPosition, resetPosition;
	float bianjieXmin = 0, bianjieXmax = 0, bianjieYmin = 0, bianjieYmax = 0;
	std::unique_ptr<FootballerSkillView> skillOne, skillTwo;
	std::map<std::string, std::string> skin; // part to region
	YundongyuanBuff buff;

	virtual void init();
	virtual void popSkill(std::int64_t) {}
	virtual void hanhua(const std::string&) {}
	void hanhua(); // one of his shouts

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

	void initSkin(const FootballerCard& card);
	void initSkin(const TollgateFootballerCard& card);
	std::string generateSkinName() const;

private:
	float suppressed(float attribute) const;
	template <class Card>
	void dress(const Card& card);
};

} // namespace zuqiu
