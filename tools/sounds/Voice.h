#pragma once

#include <string>
#include <vector>

// One of the sounds that a clip is mixed from: a wave that glides from one pitch to another, fades, and may be muffled.
struct Voice {
	std::string wave = "sine"; // or triangle, square, saw, noise
	float from = 440;          // pitch in hertz
	float to = 440;
	float length = 0.2f; // seconds
	float at = 0;        // when it begins
	float volume = 0.5f;
	float attack = 0.004f; // seconds until it is at its loudest
	float fade = 2;        // how fast it dies away: 0 not at all (it may be repeated), 1 evenly, more sooner
	float low = 0;         // muffles: takes away what lies above this pitch
	float lowEnd = 0;      // the same at its end
	float wobble = 0;      // times a second
	float depth = 0.02f;   // of the wobble, as a share of the pitch
	float tremble = 0;     // the same for the volume
	float trembleDepth = 0.5f;
};

// A clip in the making: 22,050 samples a second, one channel.
class Clip {
public:
	static constexpr float rate = 22050;
	float softness = 1; // as a share of the usual volume

	void add(const Voice& voice);
	void echo(float amount);             // as in a hall
	std::string wav(float volume) const; // the file; 1 is as loud as possible

private:
	std::vector<float> samples;
};
