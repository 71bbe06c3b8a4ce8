#pragma once

#include <cstdint>
#include <map>
#include <string>
#include <vector>

struct FootballerCard;
struct PveTeamFootballer;
struct TollgateFootballerCard;
struct UserFootballer;

namespace zuqiu {

// Who a player is: what the match takes from his records before it begins.
struct YundongyuanProfile {
	static constexpr const char* TYPE_SHOUMENYUAN = "GK";
	static constexpr const char* TYPE_HOUWEI = "DF";
	static constexpr const char* TYPE_ZHONGCHANG = "MF";
	static constexpr const char* TYPE_QIANFENG = "FW";

	std::int64_t id = 0;
	std::int64_t footballerId = 0; // his card
	std::string nickName;
	std::string quality;
	std::string type; // his position
	// Stamina, agility, strength, technique, defence, saving; first without equipment, then what equipment adds.
	float tili = 0, minjie = 0, liliang = 0, jiqiao = 0, fangshou = 0, pujiu = 0;
	float eTili = 0, eMinjie = 0, eLiliang = 0, eJiqiao = 0, eFangshou = 0, ePujiu = 0;
	std::vector<std::string> hanhuaList; // what he shouts
	std::int64_t skillOneId = 0, skillOneLevel = 0;
	std::int64_t skillTwoId = 0, skillTwoLevel = 0;
	std::map<std::string, std::string> skin; // region by part of the body

	YundongyuanProfile() = default;
	YundongyuanProfile(const UserFootballer& footballer, const FootballerCard& card, int group);
	YundongyuanProfile(const PveTeamFootballer& footballer, const TollgateFootballerCard& card, int group);

	void initSkin(const FootballerCard& card, int group);
	void initSkin(const TollgateFootballerCard& card, int group);
};

} // namespace zuqiu
