#pragma once

#include "engine/core/Vector.h"

#include <memory>
#include <string>

namespace engine {

class Stage;
struct Pixels;

// Shows the stage in a window, or in memory without one. Layouts are made for a height of 768 units; the width follows
// the shape of the screen. A window that is too narrow or too wide gets bars. The origin is in the middle, y goes up.
class Screen {
public:
	static constexpr float height = 768;
	static constexpr float narrowest = 1024, widest = 1664; // 4:3 to 19.5:9

	struct Options {
		int width = 1366; // in pixels
		int height = 768;
		bool window = false;
		bool fitsDesktop = false; // as large as the desktop has room for, in that shape
		bool anyDevice = false;   // accepts an emulated graphics device too, which is slower than our own painter
		std::string title = "Touchline";
		std::string icon = "qiu"; // the name of a sprite
	};
	// Throws if a window is asked for and there is no display.
	Screen(Stage& stage, const Options& options);
	~Screen();
	static Screen& current();
	static bool exists();

	float width() const; // of the visible area, in units
	float unitsPerPixel() const;
	Rect visible() const;               // in units
	Vec2 toUnits(Vec2 pixel) const;     // a pixel counted from the upper left corner
	bool isWide() const;                // 3:2 or wider
	bool isPainted() const;             // whether the window is painted in memory, without a graphics device
	void resize(int width, int height); // in pixels

	// Runs the game until the player quits, at 30 frames a second; a slow machine shows only every second or third.
	void run();

	// Shows the stage as the last frame left it, unless the window already does.
	void draw();
	Pixels picture() const;             // what a player would see now
	void save(const std::string& file); // the same, as PNG
	bool pollEvents();                  // hands the window's events to Touch, Keys and Device; false after "quit"

private:
	struct Parts;
	std::unique_ptr<Parts> parts;
};

} // namespace engine
