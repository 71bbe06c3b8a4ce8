#pragma once

#include "PlayedMatch.h"
#include "game/match/player/states/ZuiQiuState.h"

#include <algorithm>
#include <array>

// Watches any number of matches, and counts. Index 0 is the user's side, 1 the opponent's.
struct MatchWatch {
	struct Side {
		int goals = 0, shots = 0, passes = 0, frames = 0; // frames: with the ball
		int wins = 0;
	};
	std::array<Side, 2> sides;
	int matches = 0, draws = 0, unfinished = 0;
	// The longest of any match, in frames.
	int longestShot = 0, longestStop = 0, longestWait = 0, longestOrphan = 0;

	// `tap` is what the user does before each frame.
	template <class Tap>
	void play(PlayedMatch& match, Tap&& tap) {
		shot = stop = wait = orphan = 0;
		carrier = nullptr;
		for (int frame = 0; frame < mostFrames && !match.isOver(); ++frame) {
			tap();
			match.frame();
			if (match.pitch.gameStatus != zuqiu::Qiuchang::GAME_STATUS_INIT) look(match.pitch);
		}
		++matches;
		unfinished += match.pitch.lastFinishType != "NORMAL";
		const int lead = match.pitch.myScore - match.pitch.opponentScore;
		sides[0].goals += match.pitch.myScore;
		sides[1].goals += match.pitch.opponentScore;
		sides[0].wins += lead > 0;
		sides[1].wins += lead < 0;
		draws += lead == 0;
	}
	void play(PlayedMatch& match) {
		play(match, [] {});
	}

	double perMatch(int count) const { return double(count) / matches; }
	double possession() const { return double(sides[0].frames) / (sides[0].frames + sides[1].frames); }

private:
	static constexpr int mostFrames = 10000; // more than twice as long as any match takes

	static void count(bool lasts, int& frames, int& longest) {
		frames = lasts ? frames + 1 : 0;
		longest = std::max(longest, frames);
	}

	void look(const zuqiu::Qiuchang& pitch) {
		const zuqiu::Qiu& ball = *pitch.qiu;
		const bool isShot = ball.status.sheMenStatus;
		if (isShot && shot == 0) ++side(pitch, ball.group).shots;
		const bool isPlaying = !pitch.stop && !pitch.wait;
		if (carrier && !ball.owner && !isShot && isPlaying) ++side(pitch, ball.group).passes;
		if (ball.owner) ++side(pitch, ball.owner->group).frames;
		carrier = ball.owner;

		count(isShot, shot, longestShot);
		count(pitch.stop, stop, longestStop);
		count(pitch.wait && !pitch.stop, wait, longestWait);
		count(isPlaying && !ball.owner && !isChased(pitch), orphan, longestOrphan);
	}
	Side& side(const zuqiu::Qiuchang& pitch, int group) { return sides[pitch.qiudui(group).isMyTeam ? 0 : 1]; }

	static bool isChased(const zuqiu::Qiuchang& pitch) {
		const auto chases = [](const zuqiu::Qiuyuan* player) { return player->isIn<zuqiu::ZuiQiuState>(); };
		return std::ranges::any_of(pitch.leftQiudui->qiuyuan, chases) ||
			std::ranges::any_of(pitch.rightQiudui->qiuyuan, chases);
	}

	int shot = 0, stop = 0, wait = 0, orphan = 0;
	const zuqiu::Qiuyuan* carrier = nullptr;
};
