#pragma once

#include "engine/graphics/Canvas.h"

#include <string>
#include <vector>

namespace engine {

// Turns text of one line into pictures. The font is a file of one of the system's font folders; without any font texts
// keep about their size and stay invisible.
class Lettering {
public:
	static float width(const std::string& text, float size, bool bold = false); // in units
	// How many bytes of the text, up to a whole character, have room in that width.
	static std::size_t fitting(const std::string& text, float width, float size, bool bold = false);
	// The text without the characters that no font has a picture for.
	static std::string known(const std::string& text);
	static float lineHeight(float size) { return size * 1.25f; }

	// The text in white; what is drawn with it colours it. Its picture has `margin` units more than the text on each
	// side. With an outline only the text grown by that width is drawn: it belongs below the text itself.
	static constexpr float margin = 4;
	static TextureRef picture(const std::string& text, float size, bool bold = false, float outline = 0);

	// Where fonts are looked for, in place of the system's folders.
	static void setFolders(std::vector<std::string> folders);
};

} // namespace engine
