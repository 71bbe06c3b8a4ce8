#pragma once

#include "Game.h"
#include "game/data/cipher/EncodeUtil.h"

#include <string>

// A new team that plays campaign matches.
struct Campaign : Game {
	Campaign() { makeTeam(); }

	engine::JsonValue onTollgate(const std::string& path, int tollgate) {
		return ask("/pve/" + path + ".html", {{"tollgateId", std::to_string(tollgate)}});
	}
	engine::JsonValue start(int tollgate) { return onTollgate("tollgateStart", tollgate); }
	static std::string recordOf(const engine::JsonValue& start) {
		return std::to_string(start["data"]["userLegendTollgateRecordId"].integer());
	}
	engine::JsonValue finish(
		const std::string& record, int tollgate, int goals, int conceded, const std::string& type = "NORMAL") {
		const std::string id = std::to_string(tollgate), mine = std::to_string(goals),
						  theirs = std::to_string(conceded);
		return ask("/pve/tollgateFinished.html",
			{{"tollgateId", id}, {"myScore", mine}, {"opponentScore", theirs}, {"userLegendTollgateRecordId", record},
				{"finishType", type},
				{"code", EncodeUtil::encode(id + "_" + mine + "_" + theirs + "_" + record + "_" + type)}});
	}
	engine::JsonValue play(int tollgate, int goals, int conceded) {
		return finish(recordOf(start(tollgate)), tollgate, goals, conceded);
	}
	engine::JsonValue stored() { return ask("/player/userInfo.html")["data"]; }
	engine::JsonValue tollgate(int id) {
		const engine::JsonValue all = stored();
		for (const engine::JsonValue& row : all["userLegendTollgates"].items())
			if (row["legendTollgateId"].integer() == id) return row;
		return {};
	}
};
