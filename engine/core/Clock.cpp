#include "engine/core/Clock.h"

#include <chrono>
#include <ctime>
#include <mutex>

namespace engine {

namespace {

// Seconds on the device's own clock, including those spent asleep.
double deviceSeconds() {
	std::timespec time{};
	clock_gettime(CLOCK_BOOTTIME, &time);
	return static_cast<double>(time.tv_sec) + static_cast<double>(time.tv_nsec) * 1e-9;
}

DateTime utcOfDevice() {
	const auto since1970 = std::chrono::system_clock::now().time_since_epoch();
	const auto milliseconds = std::chrono::duration_cast<std::chrono::milliseconds>(since1970).count();
	return DateTime::fromMilliseconds(DateTime(1970, 1, 1).totalMilliseconds() + milliseconds);
}

double zoneOffset() {
	const std::time_t now = std::time(nullptr);
	std::tm local{};
	localtime_r(&now, &local);
	return static_cast<double>(local.tm_gmtoff);
}

struct Clocks {
	std::mutex guard;
	double frame = Clock::FRAME;
	double game = 0;
	bool stopped = false;
	double start = deviceSeconds();
	double real = 0;       // added to the device's seconds; while stopped, the time itself
	DateTime date;         // replaces the device's date while stopped
	double dateOffset = 0; // added to either

	double realNow() const { return stopped ? real : deviceSeconds() - start + real; }
	DateTime utcNow() const { return (stopped ? date : utcOfDevice()).addSeconds(dateOffset); }
	DateTime localNow() const { return stopped ? utcNow() : utcNow().addSeconds(zoneOffset()); }
	void move(double seconds) {
		real += seconds;
		dateOffset += seconds;
	}
};

Clocks& clocks() {
	static Clocks instance;
	return instance;
}

// Real time counts from the program's start, not from the first call.
const bool started = (clocks(), true);

template <class Step>
auto withClocks(Step&& step) {
	Clocks& all = clocks();
	const std::scoped_lock lock(all.guard);
	return step(all);
}

} // namespace

double Clock::frameTime() {
	return withClocks([](Clocks& all) { return all.frame; });
}
double Clock::gameTime() {
	return withClocks([](Clocks& all) { return all.game; });
}
double Clock::realTime() {
	return withClocks([](Clocks& all) { return all.realNow(); });
}
DateTime Clock::localTime() {
	return withClocks([](Clocks& all) { return all.localNow(); });
}
DateTime Clock::utcTime() {
	return withClocks([](Clocks& all) { return all.utcNow(); });
}

void Clock::beginFrame() {
	withClocks([](Clocks& all) {
		all.frame = FRAME;
		all.game += FRAME;
		if (all.stopped) all.move(FRAME);
	});
}

void Clock::stop(DateTime local) {
	withClocks([&](Clocks& all) {
		all.stopped = true;
		all.real = 0;
		all.date = local;
		all.dateOffset = 0;
	});
}

void Clock::follow() {
	withClocks([](Clocks& all) {
		all.stopped = false;
		all.real = 0;
		all.dateOffset = 0;
	});
}

void Clock::advance(double seconds) {
	withClocks([&](Clocks& all) { all.move(seconds); });
}

void Clock::setFrameTime(double seconds) {
	withClocks([&](Clocks& all) { all.frame = seconds; });
}

void Clock::setGameTime(double seconds) {
	withClocks([&](Clocks& all) { all.game = seconds; });
}

void Clock::setRealTime(double seconds) {
	withClocks([&](Clocks& all) { all.real += seconds - all.realNow(); });
}

void Clock::setLocalTime(DateTime local) {
	withClocks([&](Clocks& all) { all.dateOffset += local - all.localNow(); });
}

} // namespace engine
