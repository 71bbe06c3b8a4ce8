#pragma once

struct FootballerSkillView;

namespace zuqiu {

class Yundongyuan;

// How every released skill begins: play halts under a shade, out of which its player is raised, and for half a second he
// shouts the skill's name. Play stays halted until the skill lets it run on.
class Shout {
public:
	void begin(Yundongyuan& yundongyuan, const FootballerSkillView& skill);
	bool advance();       // every frame; true in the one in which the name has been shouted
	void goon();          // play runs on
	void end();           // gives up whatever it still holds
	bool isStuck() const; // play is halted for so long that the skill can't come to its end any more
	bool isOver() const { return !shouts; }

private:
	void fallSilent();

	Yundongyuan* player = nullptr;
	double time = 0;
	bool shouts = false;
	bool halts = false;
};

} // namespace zuqiu
