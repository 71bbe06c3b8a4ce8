#pragma once

#include "engine/core/Vector.h"

#include <string>

// Colour and name of a position on the pitch ("FW", "MF", "DF", "GK").
class PositionUtil {
public:
	static const engine::Color colorRed;
	static const engine::Color colorGreen;
	static const engine::Color colorBlue;
	static const engine::Color colorPurple;

	static engine::Color getQualityColor(const std::string& position);
	static std::string getPositionDescription(const std::string& position);
};
