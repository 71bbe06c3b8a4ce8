#pragma once

// The kinds of things that can be given, won or exchanged, and what `linkId` means for them.
struct RewardType {
	static constexpr const char* COIN = "COIN";
	static constexpr const char* CASH_COIN = "CASH_COIN";
	static constexpr const char* POPU = "POPU";             // common fragments
	static constexpr const char* SPALL = "SPALL";           // fragments of that FootballerCard
	static constexpr const char* EQUIP = "EQUIP";           // that Equipment
	static constexpr const char* FOOTBALLER = "FOOTBALLER"; // that FootballerCard
	static constexpr const char* PROP = "PROP";             // that Prop
	static constexpr const char* SPIRIT = "SPIRIT";
	static constexpr const char* HONOR_POINT = "HONOR_POINT";
	static constexpr const char* EXP = "EXP"; // experience of the team
	static constexpr const char* SOUL = "SOUL";
	static constexpr const char* GONGXIAN = "GONGXIAN";     // sponsor credit
	static constexpr const char* SELF_SPALL = "SELF_SPALL"; // fragments of the footballer in training
	// Fragments of any footballer in the same position; a RewardDetailsRandom gives the quality.
	static constexpr const char* POSITION_QUALITY_RANDOM_SPALL = "POSITION_QUALITY_RANDOM_SPALL";
	static constexpr const char* YUANFEN = "YUANFEN"; // a bond stone of that quality: 1 orange, 2 purple, 3 red
	static constexpr const char* YUANFEN_STONE = "YUANFEN_STONE"; // that YuanfenStone
	static constexpr const char* WILL = "WILL";                   // spent on re-rolls
};
