#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// A kind of consumable: tickets, gift boxes, skill books.
struct Prop : CachObject {
	static constexpr const char* AWAKE = "AWAKE";         // for awakenings
	static constexpr const char* HUIFU_PVE = "HUIFU_PVE"; // power for the campaign
	static constexpr const char* HUIFU_PVP = "HUIFU_PVP"; // power for matches against other teams
	static constexpr const char* LIHE = "LIHE";           // a gift box
	static constexpr const char* CONSORTIUM_EXCHANGE = "CONSORTIUM_EXCHANGE";
	static constexpr const char* GOLD = "GOLD";     // for the auction
	static constexpr const char* KUOZAN = "KUOZAN"; // room for more footballers
	static constexpr const char* SWEEP_TICKET = "SWEEP_TICKET";
	static constexpr const char* GIFT_PACKAGE = "GIFT_PACKAGE";

	static constexpr std::int64_t PVE_PROP_ID = 918;
	static constexpr std::int64_t PVP_PROP_ID = 919;
	static constexpr std::int64_t SKILL_BOOK_ID = 922;
	static constexpr std::int64_t SWEEP_PROP_ID = 924;
	static constexpr std::int64_t YUANFEN_RED = 930; // these stand for the bond stones of a quality
	static constexpr std::int64_t YUANFEN_PURPLE = 931;
	static constexpr std::int64_t YUANFEN_ORANGE = 932;

	std::int64_t id = 0;
	std::string name; // message keys
	std::string des;
	std::int64_t sellPrice = 0;
	bool showInPropList = false;
	std::int64_t rewardId = 0; // what it gives
	std::string type;
	bool canUse = false;
	std::int32_t useLevel = 0; // team level required
	std::int64_t iconId = 0;   // of its picture
	FIELDS_APART(Prop)
	ALL_SIGNED()

	bool isHuifuPvp() const { return type == HUIFU_PVP; }
	bool isHuifuPve() const { return type == HUIFU_PVE; }
	bool isHuifuType() const { return isHuifuPvp() || isHuifuPve(); }
	bool isLiheType() const { return type == LIHE || type == CONSORTIUM_EXCHANGE || type == GIFT_PACKAGE; }
	bool isSweepTicket() const { return type == SWEEP_TICKET; }
	bool isKuoZan() const { return type == KUOZAN; }
	std::string getUseDes() const;      // asks whether to use a power prop
	std::int64_t restoredPower() const; // by a power prop
	std::string localizedName() const { return localized(name); }
	std::string localizedDes() const { return localized(des); }
};
