#pragma once

#include "engine/graphics/Canvas.h"

#include <string>
#include <vector>

namespace engine {

// Turns single lines of text into pictures. The font comes from the system's font folders; without one, text keeps
// roughly its size but is invisible.
class Lettering {
public:
	static float width(const std::string& text, float size, bool bold = false); // in units
	// How many bytes of the text fit into that width, in whole characters.
	static std::size_t fitting(const std::string& text, float width, float size, bool bold = false);
	// The text without the characters that no font has.
	static std::string known(const std::string& text);
	static float lineHeight(float size) { return size * 1.25f; }

	// The text in white, to be tinted when it is drawn. The picture extends `margin` units beyond the text on each
	// side. With an outline it holds only the text thickened by that width, which belongs below the text itself.
	static constexpr float margin = 4;
	static TextureRef picture(const std::string& text, float size, bool bold = false, float outline = 0);

	// Where to look for fonts, instead of the system's folders.
	static void setFolders(std::vector<std::string> folders);
};

} // namespace engine
