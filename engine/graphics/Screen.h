#pragma once

#include "engine/core/Vector.h"

#include <memory>
#include <string>

namespace engine {

class Stage;
struct Pixels;

// Where the stage is shown: a window, or a picture in memory when nobody looks. Layouts are drawn for a height of 768
// units; the width follows the shape of the screen. A window of a stranger shape has bars beside it or above and below.
// The origin is in the middle, y goes up.
class Screen {
public:
	static constexpr float height = 768;
	static constexpr float narrowest = 1024, widest = 1664; // 4:3 to 19.5:9

	struct Options {
		int width = 1366; // in pixels
		int height = 768;
		bool window = false;
		bool fitsDesktop = false; // as large as it has room for, in that shape
		bool anyDevice = false;   // also a graphics device that the processor only plays, slower than our own painter
		std::string title = "Touchline";
		std::string icon = "qiu"; // the name of a sprite
	};
	// Throws where a window is asked for and there is no display.
	Screen(Stage& stage, const Options& options);
	~Screen();
	static Screen& current();
	static bool exists();

	float width() const; // of the visible area, in units
	float unitsPerPixel() const;
	Rect visible() const;               // in units
	Vec2 toUnits(Vec2 pixel) const;     // a pixel counted from the upper left corner
	bool isWide() const;                // 3:2 or wider
	bool isPainted() const;             // the window's pictures are, without a graphics device
	void resize(int width, int height); // in pixels

	// Runs the game until the player quits: 30 frames a second, and at most three for one picture on a slow machine.
	void run();

	// Shows the stage as the last frame left it, unless that is what the window shows already.
	void draw();
	Pixels picture() const;             // what a player would see now
	void save(const std::string& file); // the same, as PNG
	bool pollEvents();                  // hands the window's events to Touch, Keys and Device; false after "quit"

private:
	struct Parts;
	std::unique_ptr<Parts> parts;
};

} // namespace engine
