#pragma once

namespace zuqiu {

// Halts play for as long as anything needs it: the match itself, a skill, a lesson. Play goes on once all have let go.
class Halt {
public:
	Halt& operator=(bool wanted) { // by the match itself: a goal, half-time, the end
		byMatch = wanted;
		return *this;
	}
	void hold() { ++holders; } // by anything else, until it lets go
	void letGo() { --holders; }
	operator bool() const { return byMatch || holders > 0; }

private:
	bool byMatch = true;
	int holders = 0;
};

} // namespace zuqiu
