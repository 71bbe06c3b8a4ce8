#pragma once

namespace zuqiu {

// Halts play for as long as anybody needs it: the match itself, a skill, a lesson. None of them lets it run on while
// another one still holds it.
class Halt {
public:
	Halt& operator=(bool wanted) { // by the match itself: a goal, half-time, the end
		byMatch = wanted;
		return *this;
	}
	void hold() { ++holders; } // by anyone else, until he lets go
	void letGo() { --holders; }
	operator bool() const { return byMatch || holders > 0; }

private:
	bool byMatch = true;
	int holders = 0;
};

} // namespace zuqiu
