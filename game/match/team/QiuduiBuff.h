#pragma once

#include <cstdint>
#include <map>
#include <vector>

struct UserBuff;

namespace zuqiu {

// Sums of the user's running buffs, as fractions.
struct QiuduiBuffDetail {
	float shuxing = 0, liliang = 0, jiqiao = 0, minjie = 0, pujiu = 0, fangshou = 0, tili = 0;
	float sudu = 0, jinqiulv = 0, puqiulv = 0;
	float xiaohaoZengjia = 0, xiaohaoJianshao = 0, pilaoJianshao = 0;

	void add(const UserBuff& buff);
	float currentLiliang() const { return shuxing + liliang; }
	float currentJiqiao() const { return shuxing + jiqiao; }
	float currentMinjie() const { return shuxing + minjie; }
	float currentPujiu() const { return shuxing + pujiu; }
	float currentFangshou() const { return shuxing + fangshou; }
	float currentTili() const { return shuxing + tili; }
	float currentSudu() const { return sudu; }
	float currentJinqiulv() const { return jinqiulv; }
	float currentPuqiulv() const { return puqiulv; }
	float currentXiaohao() const { return xiaohaoZengjia + xiaohaoJianshao; }
	float currentPilao() const { return pilaoJianshao; }
};

// The buffs of a team: those for all its players, and those for single players.
class QiuduiBuff {
public:
	void reset() { *this = {}; }
	void init(const std::vector<UserBuff>& buffs);
	const QiuduiBuffDetail& getQiuyuanBuff(std::int64_t userFootballerId) const;

	float currentLiliang(std::int64_t id) const { return sum(id, &QiuduiBuffDetail::currentLiliang); }
	float currentJiqiao(std::int64_t id) const { return sum(id, &QiuduiBuffDetail::currentJiqiao); }
	float currentMinjie(std::int64_t id) const { return sum(id, &QiuduiBuffDetail::currentMinjie); }
	float currentPujiu(std::int64_t id) const { return sum(id, &QiuduiBuffDetail::currentPujiu); }
	float currentFangshou(std::int64_t id) const { return sum(id, &QiuduiBuffDetail::currentFangshou); }
	float currentTili(std::int64_t id) const { return sum(id, &QiuduiBuffDetail::currentTili); }
	float currentSudu(std::int64_t id) const { return sum(id, &QiuduiBuffDetail::currentSudu); }
	float currentJinqiulv(std::int64_t id) const { return sum(id, &QiuduiBuffDetail::currentJinqiulv); }
	float currentPuqiulv(std::int64_t id) const { return sum(id, &QiuduiBuffDetail::currentPuqiulv); }
	float currentXiaohao(std::int64_t id) const { return sum(id, &QiuduiBuffDetail::currentXiaohao); }
	float currentPilao(std::int64_t id) const { return sum(id, &QiuduiBuffDetail::currentPilao); }

private:
	float sum(std::int64_t id, float (QiuduiBuffDetail::*value)() const) const {
		return (team.*value)() + (getQiuyuanBuff(id).*value)();
	}
	QiuduiBuffDetail team;
	std::map<std::int64_t, QiuduiBuffDetail> players;
};

} // namespace zuqiu
