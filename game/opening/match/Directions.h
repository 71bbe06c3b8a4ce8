#pragma once

#include "engine/skeleton/Figure.h"

#include <functional>
#include <string>
#include <vector>

namespace zuqiu {

class TQiuchang;
class TQiuyuan;
class TQiuyuanModel;

using Action = std::function<void()>;
using Wait = std::function<bool()>; // asked once a frame until it is over

// Players by their numbers: "9", or "12-19".
struct Players {
	int first = 0, last = 0;
};
// Something that can be hidden, by its name.
struct Part {
	engine::Node& (*node)(TQiuchang& match) = nullptr;
};
// What can be animated: players, the effects around them ("20/0" is the first one around player 20) or around the ball
// ("ball/0"), the panel of the skill, and the banner after a goal.
struct Animated {
	std::string name; // "ball", "panel" or "banner"; empty for players
	Players players;
	int effect = -1; // -1: themselves
};

// What the script can wait for and have done in the great match, a word each. The README beside "t_script" explains them
// to those who write it.
class Directions {
public:
	explicit Directions(TQiuchang& match) : match(match) {}

	// "set 9 0 run". Throws if there is no such word, or if it takes other arguments.
	Action action(const std::string& line);
	Wait wait(const std::string& line);

	std::string tapped; // the control that the user has tapped in this frame

private:
	bool play();
	bool after(float seconds);
	bool move();
	bool sprint();
	bool said();
	bool tap(const std::string& control);
	bool end(const Animated& who, int track);
	bool dark();

	void halt();
	void goOn();
	void score(int mine, int theirs);
	void restart(int whoBegins);
	void over();

	void show(const Part& part);
	void hide(const Part& part);
	void say(int tip, float seconds, int commentator);
	void point(const Part& control, float x, float y);
	void record(const std::string& content, const std::string& step);

	void focus(int who);
	void unfocus(int who);
	void energy(double value);
	void bring(int who, int toWhom);
	void pace(int who, float speed);
	void announce(int who, int skill, const std::string& nameKey);
	void use(int who, const std::string& nameKey);
	void raise(int who);
	void shout(int who, const std::string& nameKey);
	void shouted(int who);
	void knock(int who);
	void celebrate(const std::string& side);
	void celebrated();

	void shoot();
	void land();
	void lift(float x, float y);

	void set(const Animated& who, int track, const std::string& animation);
	void loop(const Animated& who, int track, const std::string& animation);
	void queue(const Animated& who, int track, const std::string& animation);
	void effect(const Players& who, float zIndex);
	void ballEffect(const std::string& way);
	void shift(const Animated& effect, float x);
	void vanish(const Animated& effect);
	void clear(const Players& who);
	void clearBall();
	void load(const std::string& material);
	void release(const std::string& material);
	void sound(const std::string& name);
	void hum(const std::string& name);
	void mute(const std::string& name);

	TQiuyuan& player(int number) const;
	TQiuyuanModel& picture(int number) const;
	std::vector<engine::Figure*> figures(const Animated& who) const;
	engine::Figure& addEffect(int who, float zIndex);

	TQiuchang& match;
	float waited = 0; // seconds of the present wait
	bool hasSpoken = false;
};

} // namespace zuqiu
