#include "Voice.h"

#include <algorithm>
#include <cmath>
#include <cstdint>
#include <numbers>

namespace {

constexpr float turn = 2 * std::numbers::pi_v<float>;

// The same noise in every build.
class Noise {
public:
	float next() {
		state = state * 1664525 + 1013904223;
		return float(state >> 8) / float(1 << 23) - 1;
	}

private:
	std::uint32_t state = 12345;
};

float shape(const std::string& wave, float phase, Noise& noise) { // phase: 0 to 1
	if (wave == "noise") return noise.next();
	if (wave == "square") return phase < 0.5f ? 0.6f : -0.6f;
	if (wave == "saw") return 1 - 2 * phase;
	if (wave == "triangle") return 4 * std::abs(phase - 0.5f) - 1;
	return std::sin(phase * turn);
}

} // namespace

void Clip::add(const Voice& voice) {
	Noise noise;
	const auto count = std::size_t(voice.length * rate), start = std::size_t(voice.at * rate);
	samples.resize(std::max(samples.size(), start + count));
	// What doesn't fade is repeated, so its end goes over into its beginning.
	const std::size_t seam = voice.fade == 0 ? std::min(count, std::size_t(0.03f * rate)) : 0;
	float phase = 0, once = 0, twice = 0;
	for (std::size_t i = 0; i < count + seam; ++i) {
		const float time = float(i) / rate, part = time / voice.length;
		const float pitch = voice.from * std::pow(voice.to / voice.from, part) *
			(1 + voice.depth * (voice.wobble > 0 ? std::sin(time * voice.wobble * turn) : 0));
		phase += pitch / rate;
		phase -= std::floor(phase);
		float value = shape(voice.wave, phase, noise);
		if (voice.low > 0) {
			const float limit = voice.low + (voice.lowEnd - voice.low) * part;
			const float share = 1 - std::exp(-turn * limit / rate);
			once += (value - once) * share;
			value = twice += (once - twice) * share;
		}
		const float release = std::min(1.f, (voice.length - time) / 0.01f); // no click at the end
		// 0.7: through the seam, an even tone wants 1 to stay as loud, and noise 0.5.
		const float loudness = seam ? std::pow(std::min(1.f, float(std::min(i, count + seam - i)) / float(seam)), 0.7f)
									: std::min(1.f, time / voice.attack) * std::pow(1 - part, voice.fade) * release;
		const float swell =
			voice.tremble > 0 ? 1 - voice.trembleDepth * (0.5f + 0.5f * std::sin(time * voice.tremble * turn)) : 1;
		samples[start + i % count] += value * loudness * swell * voice.volume;
	}
}

void Clip::echo(float amount) {
	samples.resize(samples.size() + std::size_t(0.6f * rate));
	for (const float delay : {0.031f, 0.047f, 0.071f, 0.113f}) {
		const auto step = std::size_t(delay * rate);
		for (std::size_t i = step; i < samples.size(); ++i) samples[i] += samples[i - step] * amount * 0.5f;
	}
}

std::string Clip::wav(float volume) const {
	float loudest = 1e-6f;
	for (const float sample : samples) loudest = std::max(loudest, std::abs(sample));
	std::string file = "RIFF";
	const auto number = [&](std::uint32_t value, int bytes) {
		for (int i = 0; i < bytes; ++i) file += char(value >> (8 * i) & 255);
	};
	const auto size = std::uint32_t(samples.size() * 2);
	number(36 + size, 4);
	file += "WAVEfmt ";
	number(16, 4);
	number(1, 2); // plain samples
	number(1, 2); // one channel
	number(std::uint32_t(rate), 4);
	number(std::uint32_t(rate) * 2, 4);
	number(2, 2);
	number(16, 2);
	file += "data";
	number(size, 4);
	for (const float sample : samples)
		number(std::uint32_t(std::int32_t(std::lround(sample / loudest * volume * softness * 32000))), 2);
	return file;
}
