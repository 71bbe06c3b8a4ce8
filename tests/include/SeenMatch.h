#pragma once

#include "PlayedMatch.h"
#include "TestDatabase.h"
#include "engine/graphics/Screen.h"
#include "game/data/squad/FootballerCard.h"
#include "game/match/pitch/QiuchangView.h"

// A match on its real screen, painted without a graphics device.
class SeenMatch {
public:
	SeenMatch() {
		pitch.qiuchangView = nullptr; // it would ask for the player's team
		pitch.input.mine = dressed(zuqiu::Qiuchang::GROUP_RIGHT);
		pitch.input.opponent = dressed(zuqiu::Qiuchang::GROUP_LEFT);
		pitch.start("build", pitch.initDataAndView());
		frames(8);
		pitch.gameReady();
	}

	void frames(int count) {
		for (int i = 0; i < count; ++i) stage.frame();
	}

	const TestDatabase settings;
	engine::Stage stage;
	const engine::Screen screen{stage, {}};
	zuqiu::Qiuchang& pitch = *engine::Layout::create<zuqiu::QiuchangView>("Prefabs/mainView/qiuchangView").qiuchang;

private:
	static zuqiu::SideInput dressed(int group) {
		FootballerCard card;
		card.head = "head_01";
		card.hair = "hair_01";
		card.eye = "eye_01";
		card.hand = "hand_01";
		card.foot = "foot_01";
		card.sleeve = "sleeve_01";
		zuqiu::SideInput side = TestSide().input();
		for (auto& player : side.players) player.initSkin(card, group);
		return side;
	}
};
