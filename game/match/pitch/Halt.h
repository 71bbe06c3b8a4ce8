#pragma once

namespace zuqiu {

// Halts play for as long as the match itself or a skill needs it: neither lets it run on while the other holds it.
class Halt {
public:
	Halt& operator=(bool wanted) { // by the match itself: a goal, half-time, the end
		byMatch = wanted;
		return *this;
	}
	void hold() { ++skills; } // by a skill, until it lets go
	void letGo() { --skills; }
	operator bool() const { return byMatch || skills > 0; }

private:
	bool byMatch = true;
	int skills = 0;
};

} // namespace zuqiu
