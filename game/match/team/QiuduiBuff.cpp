#include "game/match/team/QiuduiBuff.h"

#include "game/data/player/UserBuff.h"

#include <string_view>

namespace zuqiu {

void QiuduiBuffDetail::add(const UserBuff& buff) {
	static const std::map<std::string_view, float QiuduiBuffDetail::*> sums = {
		{UserBuff::TYPE_SHUXING, &QiuduiBuffDetail::shuxing},
		{UserBuff::TYPE_LILIANG, &QiuduiBuffDetail::liliang},
		{UserBuff::TYPE_JIQIAO, &QiuduiBuffDetail::jiqiao},
		{UserBuff::TYPE_MINJIE, &QiuduiBuffDetail::minjie},
		{UserBuff::TYPE_PUJIU, &QiuduiBuffDetail::pujiu},
		{UserBuff::TYPE_FANGSHOU, &QiuduiBuffDetail::fangshou},
		{UserBuff::TYPE_TILI, &QiuduiBuffDetail::tili},
		{UserBuff::TYPE_SPEED, &QiuduiBuffDetail::sudu},
		{UserBuff::TYPE_GOAL_RATE, &QiuduiBuffDetail::jinqiulv},
		{UserBuff::TYPE_FIGHTING_RATE, &QiuduiBuffDetail::puqiulv},
		{UserBuff::TYPE_ENEMY_ENERGY, &QiuduiBuffDetail::xiaohaoZengjia},
		{UserBuff::TYPE_MY_ENERGY, &QiuduiBuffDetail::xiaohaoJianshao},
		{UserBuff::TYPE_FATIGUE, &QiuduiBuffDetail::pilaoJianshao},
	};
	if (const auto sum = sums.find(buff.type); sum != sums.end()) this->*sum->second += buff.effectValue();
}

void QiuduiBuff::init(const std::vector<UserBuff>& buffs) {
	for (const UserBuff& buff : buffs) (buff.userFootballerId != 0 ? players[buff.userFootballerId] : team).add(buff);
}

const QiuduiBuffDetail& QiuduiBuff::getQiuyuanBuff(std::int64_t userFootballerId) const {
	static const QiuduiBuffDetail none;
	const auto found = players.find(userFootballerId);
	return found == players.end() ? none : found->second;
}

} // namespace zuqiu
