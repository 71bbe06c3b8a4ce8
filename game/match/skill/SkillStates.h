#pragma once

#include "game/match/keeper/ShoumenyuanState.h"
#include "game/match/player/QiuyuanState.h"
#include "game/match/skill/AnimationListener.h"
#include "game/match/skill/Shout.h"

#include <cstdint>
#include <string>
#include <vector>

struct FootballerSkillView;

namespace zuqiu {

class Qiudui;
class SkillModel;
class Yundongyuan;
class YundongyuanModel;

// What all skill states share. `disuse` is set from when the state is left until it goes back to its pool.
class SkillState : public AnimationListener {
public:
	const FootballerSkillView* skill = nullptr;
	bool disuse = false;

	virtual void enter() {}
	virtual void excute() {}
	virtual void exit() {}
	virtual void settle() {} // a frame after its exit, before it goes back to its pool
	virtual void recycle() = 0;
	void leave(); // exits it, removes what it shows on players and stops listening to animations

protected:
	static constexpr float deltaTime = MatchObject::deltaTime;

	// An effect on a player's picture, in front of him (1) or behind him (-1).
	engine::Figure& show(const Yundongyuan& player, float zIndex, const std::string& animation, bool isRepeated);

private:
	struct Shown {
		engine::Ref<YundongyuanModel> picture;
		engine::Ref<SkillModel> effect;
	};
	std::vector<Shown> shown;
};

class QiuyuanSkillState : public SkillState {
public:
	Qiuyuan* qiuyuan = nullptr;
};

// Gives `target` the statuses of a skill that has struck him.
void giveStatuses(const FootballerSkillView& skill, Qiuyuan& target);

// Watches for the moment at which a player's skill triggers; stays for the whole match.
class QiuyuanConditionSkillState : public QiuyuanSkillState {};

// The opponents that a skill may be aimed at. There may be none.
enum class Whom : std::uint8_t {
	Carrier,
	Challenger, // who challenged its player last
	InRange,
};

// Plays a released skill. Play halts while its player shouts its name; then it strikes, and when its animations have
// ended it gives its statuses to those it has struck and lets play go on.
class EffectSkillState : public QiuyuanSkillState {
public:
	std::string material;
	std::vector<std::string> texiaoAnimations;

	void enter() override;
	void excute() override;
	void exit() override;

protected:
	virtual void prepare() {}    // as the shout begins
	virtual void strike() = 0;   // once the name has been shouted
	virtual void afterShout() {} // every frame from then on
	virtual bool soundRepeats() const { return false; }
	void goon() { shout.goon(); } // play goes on
	void finish();                // play goes on, and the state is left

	std::vector<Qiuyuan*> aim(Whom whom) const;
	Qiuyuan* carrier() const;

private:
	Shout shout;
};

// What a skill leaves on a player for a while.
class StatusSkillState : public QiuyuanSkillState {
public:
	std::int64_t statusId = 0; // 0 for what the match itself leaves on him

	virtual bool isSprint() const { return false; }        // KongzhiJiasuState, which the user switches on and off
	virtual bool outlastsRestart() const { return false; } // MinjiebianhuaState
	void enter() override { time = 0; }

protected:
	const std::string& part(std::size_t index) const; // of its row in the table
	bool isPlaying() const;
	bool hasLasted(double seconds); // of play, counting one more frame at each call
	void letGo();                   // of a player who is held still

private:
	double time = 0;
};

// Takes control of a player: everything else that skills do to him ends, and he is held still.
class KongzhiStatusSkillState : public StatusSkillState {
public:
	void enter() override;
	void excute() override;
	void exit() override;
	void settle() override { letGo(); }

protected:
	virtual bool isBackAtOnce() const { return true; } // else he can't be sent anywhere until his state changes
};

class ChixuStatusSkillState : public StatusSkillState {}; // changes a value

class ShoumenyuanSkillState : public SkillState {
public:
	Shoumenyuan* shoumenyuan = nullptr;
};
class ShoumenyuanConditionSkillState : public ShoumenyuanSkillState {};
class ShoumenyuanEffectSkillState : public ShoumenyuanSkillState {
public:
	virtual bool isIntercept() const { return false; } // LanjieEffectSkillState
};
class ShoumenyuanStatusSkillState : public ShoumenyuanSkillState {};

// A triggered skill that waits in a button, or in one of the robot's slots.
class ShifangSkillState {
public:
	virtual ~ShifangSkillState() = default;

	Qiudui* qiudui = nullptr;
	const FootballerSkillView* skill = nullptr;

	virtual void enter() {}
	virtual bool check() const = 0; // may be released now
	virtual void excute() = 0;      // releases it
	virtual void exit() {}
	virtual void recycle() = 0;

protected:
	Qiuyuan* focus() const;      // the one who acts for the team
	Qiuyuan* rivalFocus() const; // and the one who acts for the other
	bool checkJingong() const;   // he has the ball
	bool checkFangshou() const;  // the other team has it
	bool checkShoumen() const;   // a shot on its own goal is on its way

private:
	bool canFocusAct() const;
};

} // namespace zuqiu
