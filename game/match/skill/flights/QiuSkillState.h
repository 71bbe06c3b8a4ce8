#pragma once

#include "game/match/ball/QiuState.h"
#include "game/match/skill/AnimationListener.h"

#include <cstdint>

struct FootballerSkillView;

namespace zuqiu {

class QiuSkillModel;
struct SkillFlight;

// The ball's flight after a skill shot. It waits until the shooter has kicked and flies to the goal mouth, knocking
// over the opponents it passes. There it waits until the goalkeeper has judged it. If it scores, it tears the net and
// counts once its last animation has ended; a save gives the ball another state.
class QiuSkillState : public QiuState, public AnimationListener {
public:
	Vec3 velocity;
	Vec3 mudi; // in the goal mouth
	bool isShemenSuccess = false;
	const FootballerSkillView* skill = nullptr;

	void enter() override;
	void excute() override;
	void exit() override;

protected:
	virtual void aim() {}                             // plans the flight, from where the ball is
	virtual void fly() { moveTo(mudi); }              // one frame of it
	virtual void turnPage() { replace(1); }           // an animation that isn't repeated has ended, the launch first
	virtual bool turnsInNet() const { return false; } // also when the ball is already on its way into the net
	virtual int netAnimation() const { return -1; }   // which one plays while the ball is in the net; -1: nothing new
	virtual void arrive();                            // at the back of the net

	// Effects on the ball, by their place in the table. One that isn't repeated calls turnPage() when it ends.
	enum class Turning : std::uint8_t { WithFlight, Never };
	engine::Figure& replace(std::size_t animation, bool isRepeated = true, Turning turning = Turning::WithFlight);
	void leaveMark(std::size_t animation, int zIndex); // stays where the ball is now
	void clearEffects();
	void showShadow(bool shown);
	void play(std::size_t sound, bool isRepeated);
	void silence(std::size_t sound);

	void moveTo(const Vec3& place);
	bool reaches(const Vec3& place);   // moves on; true once it is there
	void leadOutOf(const Vec3& place); // the way through the net continues the line from there to the goal mouth
	void score();

	static constexpr float slow = 350, fast = 700;
	float speed = slow;

private:
	enum class Course : std::uint8_t { Waiting, Flying, IntoNet, ToItsBack, Arrived };
	struct Mark {
		engine::Ref<QiuSkillModel> effect;
		Vec3 place;
	};

	void animationStep(engine::Figure& figure, int trackIndex) override;
	void launch();
	void tearNet();
	void knockAway();
	void pinMarks();
	QiuSkillModel& show(std::size_t animation, int zIndex, bool isRepeated, Turning turning);

	Course course = Course::Waiting;
	const SkillFlight* look = nullptr;
	Vec3 zhongdian;  // where it ends, behind the net
	Vec3 powangdian; // where it tears it
	engine::Ref<QiuSkillModel> effect;
	std::vector<Mark> marks;
};

} // namespace zuqiu
