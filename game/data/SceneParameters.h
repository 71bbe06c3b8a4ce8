#pragma once

#include <cstdint>
#include <string>
#include <vector>

// What one screen passes to the next: it sets a value here and opens the other by name, which reads it when it starts.
struct SceneParameters {
	using Id = std::int64_t;

	// The match under way
	static inline Id PVE_TOLLGATE_ID = 0;
	static inline Id USER_LEGEND_TOLLGATE_RECORD_ID = 0;  // the player's campaign record
	static inline Id USER_ENDLESS_TOLLGATE_RECORD_ID = 0; // the player's endless record
	static inline bool IS_GAME_TYPE_PVE = true;           // campaign or endless
	static inline bool IS_GAME_TYPE_ENDLESS = false;
	static inline std::int32_t GAME_PVP_TYPE = 0;    // 0 ranking, 1 arena, 2 league
	static inline bool autoCloseGameReadView = true; // the match starts without waiting on the screen before it

	// Campaign
	static inline Id PVE_CHAPTER_ID = 0;
	static inline Id PVE_ELITE_TOLLGATE_ID = 0;
	static inline Id DETAIL_TOLLGATE_ID = 0; // shown in the details dialog

	// Footballers chosen on one screen and handled on another; 0 for none
	static inline Id UPDATE_FOOTBALLER_ID = 0; // levelled up
	static inline Id AWAKE_FOOTBALLER_ID = 0;
	static inline Id EQUIPMENT_FOOTBALLER_ID = 0;
	static inline Id TRAIN_FOOTBALLER_ID = 0;
	static inline Id EXPERIMENT_FOOTBALLER_ID = 0; // made by the lab
	static inline Id ROLL_USER_FOOTBALLER_ID = 0;
	static inline std::string ROLL_TYPE = "COMMON";
	static inline Id TRAIN_EVENT_ID = 0; // drawn by the last training
	static inline Id USER_DEVIL_TRAIN_ID = 0;

	// The last recruit
	static inline std::vector<Id> RECRUIT_RESULT;
	static inline std::string RECRUIT_TYPE;

	// Formation and bond stones
	static inline std::int32_t TEAM_FORMATION_ID = 0; // being edited
	static inline bool FORMATION_CHANGE = false;      // not sent yet
	static inline bool YUANFEN_CHANGE = false;        // not sent yet
	static inline bool FORMATION_YUANFEN = false;     // the formation screen opens with the bond stones
	static inline std::vector<Id> NEW_STONES;         // marked as new

	// Purchases
	static inline std::string ANYSDK_ORDER_ID;
	static inline std::string CHANNEL_ORDER_ID;

	// The opening sequence
	static inline std::int32_t PIANTOU_STEP = 0;
	static inline bool is_PIANTOU_1 = true; // the first comic, not the second
};
