#pragma once

#include "engine/core/Vector.h"

#include <string>

// The colours of qualities and positions, and the markup that colours a part of a text.
class ColorUtils {
public:
	static const engine::Color colorRed;
	static const engine::Color colorGreen;
	static const engine::Color labelRed;
	static const engine::Color labelGreen;
	static const engine::Color GLODED_OUTLINE_TEXT_COLOR;
	static constexpr const char* GLODED_TEXT_COLOR = "FFF893";
	static constexpr const char* yellowColor = "FFFF00";

	static engine::Color loadTeamFormationColor(const std::string& quality); // of card frames
	static engine::Color loadQualityColor(const std::string& quality);       // of names
	static engine::Color loadPositionColor(const std::string& position);
	static engine::Color loadTeamFormationPositionColor(const std::string& position); // upper or lower case

	// "pre[FF0000]text[-]sub"
	static std::string _addColor(
		const std::string& preText, const std::string& text, const std::string& color, const std::string& subText);
	static std::string addColor(const std::string& text, const std::string& color);
	static std::string addColorWithPre(const std::string& preText, const std::string& text, const std::string& color);
	static std::string addColorWithSub(const std::string& text, const std::string& color, const std::string& subText);
	static std::string addColorWithPreAndSub(
		const std::string& preText, const std::string& text, const std::string& color, const std::string& subText);
	static std::string addGoldenTextColor(
		const std::string& preText, const std::string& text, const std::string& subText);
};
