#pragma once

namespace zuqiu {

// What the guided first match learns from play. The tutorial installs its own; until then nobody listens.
class MatchLessons {
public:
	virtual ~MatchLessons() = default;
	static MatchLessons& current() { return installed ? *installed : nobody(); }
	static void install(MatchLessons* lessons) { installed = lessons; } // none: nobody listens any more

	virtual void updateShemenState(bool) {}   // the user has shot
	virtual void updateJiasuState(bool) {}    // he has let a player sprint
	virtual void updateSkillState(bool) {}    // he has received a skill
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
