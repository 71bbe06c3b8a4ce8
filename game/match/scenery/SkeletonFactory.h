#pragma once

#include <string>

namespace zuqiu {

// The skeletons of the match. Each is read once and kept; the pictures of a skill come when it is first played.
struct SkeletonFactory {
	static constexpr const char* qiuyuan = "qiuyuan"; // players and goalkeepers
	static constexpr const char* qiu = "qiu";

	static void init(); // reads them all, so that no match begins with a pause
	static void loadQiuyuanMaterail(const std::string& materialName);
	static void loadQiuMaterail(const std::string& materialName);
	static void unloadQiuMaterail(const std::string& materialName);
	static void initSkillSkin(const std::string& icon); // the icon of a skill becomes the skin of that name
	static void clearQiuyuanSkin();                     // drops the skins of the last match's opponents
};

} // namespace zuqiu
