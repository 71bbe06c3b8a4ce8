#include "game/app/display/PositionUtil.h"

#include "engine/core/InterfaceText.h"
#include "engine/core/Text.h"

using engine::Color;

const Color PositionUtil::colorRed = Color::hex(0xEB2E2E);
const Color PositionUtil::colorGreen = Color::hex(0x0B9943);
const Color PositionUtil::colorBlue = Color::hex(0x0268B7);
const Color PositionUtil::colorPurple = Color::hex(0x5F52A0);

Color PositionUtil::getQualityColor(const std::string& position) {
	if (position == "MF") return colorGreen;
	if (position == "DF") return colorBlue;
	if (position == "GK") return colorPurple;
	return colorRed;
}

std::string PositionUtil::getPositionDescription(const std::string& position) {
	const bool known = position == "MF" || position == "DF" || position == "GK";
	const std::string code = known ? position : "FW";
	return engine::interfaceText("common." + engine::toLower(code) + ".additional", code);
}
