#pragma once

struct FootballerSkillView;

namespace zuqiu {

class Yundongyuan;

// How every released skill begins: play halts, everything but its player is shaded, and for half a second he shouts the
// skill's name. Play stays halted until the skill lets it go on.
class Shout {
public:
	void begin(Yundongyuan& yundongyuan, const FootballerSkillView& skill);
	bool advance();       // every frame; true once, when the name has been shouted
	void goon();          // play goes on
	void end();           // gives up whatever it still holds
	bool isStuck() const; // play has been halted for too long: the skill won't end by itself any more
	bool isOver() const { return !shouts; }

private:
	void fallSilent();

	Yundongyuan* player = nullptr;
	double time = 0;
	bool shouts = false;
	bool halts = false;
};

} // namespace zuqiu
