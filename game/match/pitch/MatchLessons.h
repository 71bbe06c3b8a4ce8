#pragma once

namespace zuqiu {

// What play tells the guided first match. The tutorial installs its own listener; until then nobody listens.
class MatchLessons {
public:
	virtual ~MatchLessons() = default;
	static MatchLessons& current() { return installed ? *installed : nobody(); }
	static void install(MatchLessons* lessons) { installed = lessons; } // null: nobody listens any more

	virtual void updateShemenState(bool) {}   // the user has shot
	virtual void updateJiasuState(bool) {}    // they have made a player sprint
	virtual void updateSkillState(bool) {}    // they have received a skill
	virtual void updateKaichangState(bool) {} // the ball was kicked off
	virtual void updateDuikangState(bool) {}  // a player was tackled; true once 15 seconds are played

private:
	static MatchLessons& nobody() {
		static MatchLessons lessons;
		return lessons;
	}
	static inline MatchLessons* installed = nullptr;
};

} // namespace zuqiu
