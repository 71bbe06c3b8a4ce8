#pragma once

#include "engine/core/Random.h"
#include "engine/core/Stage.h"
#include "game/match/ball/Qiu.h"
#include "game/match/keeper/Shoumenyuan.h"
#include "game/match/pitch/Qiuchang.h"
#include "game/match/pitch/Qiumen.h"
#include "game/match/player/Qiuyuan.h"
#include "game/match/team/Qiudui.h"

#include <cstdint>
#include <functional>
#include <string>

// A side whose players are equally strong in every attribute.
struct TestSide {
	float strength = 1000;
	std::string formation = "4-4-2";
	std::size_t players = 11;
	std::function<void(zuqiu::YundongyuanProfile&)> train; // what else each of them can do

	zuqiu::SideInput input() const;
};

// A match that nobody watches, as fast as the machine allows:
//
//	PlayedMatch match(7, {.strength = 3000}, {.strength = 1000, .formation = "5-4-1"});
//	match.playToEnd();
class PlayedMatch {
public:
	explicit PlayedMatch(std::uint64_t seed, const TestSide& mine = {}, const TestSide& opponent = {});

	void frame() { stage.frame(); }
	void frames(int count) {
		for (int i = 0; i < count; ++i) stage.frame();
	}
	bool isOver() const { return pitch.gameStatus == zuqiu::Qiuchang::GAME_STATUS_OVER; }
	void playToEnd(int mostFrames = 60000) {
		for (int i = 0; i < mostFrames && !isOver(); ++i) stage.frame();
	}

	engine::Stage stage;
	zuqiu::Qiuchang& pitch;
};

inline zuqiu::SideInput TestSide::input() const {
	zuqiu::SideInput side;
	side.formation.name = formation;
	const int defenders = formation[0] - '0';
	const int midfielders = formation[2] - '0';
	for (int i = 0; i < int(players); ++i) {
		zuqiu::YundongyuanProfile player;
		player.id = player.footballerId = i + 1;
		const char* const type = i == 0 ? "GK" : i <= defenders ? "DF" : i <= defenders + midfielders ? "MF" : "FW";
		player.type = std::string(type);
		player.tili = player.minjie = player.liliang = player.jiqiao = player.fangshou = player.pujiu = strength;
		if (train) train(player);
		side.players.push_back(player);
	}
	return side;
}

inline PlayedMatch::PlayedMatch(std::uint64_t seed, const TestSide& mine, const TestSide& opponent)
	: pitch(engine::Node::create("pitch").add<zuqiu::Qiuchang>()) {
	engine::Random::current().seed(seed);
	pitch.input.mine = mine.input();
	pitch.input.opponent = opponent.input();
	pitch.start("build", pitch.initDataAndView());
	frames(8);
	pitch.gameReady();
}
