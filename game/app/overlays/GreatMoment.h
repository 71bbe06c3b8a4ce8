#pragma once

#include "game/app/Toolkit.h"

#include <string>

// The stage of a great moment, in front of the screen on which it happens: dark ground, large pictures in the middle,
// one line that says what has happened, and a smaller one for what it brings. It leaves by itself, or on the first tap
// or press of the back key.
//
//	GreatMoment& moment = GreatMoment::show(node(), interfaceText("result.level.up", 4, 5));
//	Layout::create("Prefabs/result/levelUp", &moment.pictures());
//	co_await GreatMoment::end(moment);
class GreatMoment : public Component {
public:
	static GreatMoment& show(Node& screen, const std::string& happened, const std::string& brings = {});
	// The same with the player's crest, and a sprite that shows what the team has reached.
	static GreatMoment& ofTeam(
		Node& screen, const std::string& sign, const std::string& happened, const std::string& brings = {});
	Node& pictures() const { return *middle; }
	static Routine end(Ref<GreatMoment> moment); // waits until it has left
	// Nothing else is announced meanwhile.
	static bool isOnShow() { return present && present->node().isShown(); }
	static void close() { // as a tap does
		if (present) present->leave();
	}

private:
	BIND(GreatMoment, middle, happenedLabel, bringsLabel)
	HANDLERS(GreatMoment, leave)

	Routine stay(double time);
	void leave();
	Routine fade();

	static inline Ref<GreatMoment> present; // the latest
	Ref<Node> middle;
	Ref<Label> happenedLabel, bringsLabel;
};
