#pragma once

#include <string>

struct UserEquipment;
struct UserFootballer;

// The six qualities, "WHITE" to "ORANGE".
class QualityUtil {
public:
	// 1 for white to 6 for orange; 0 for none.
	static int getQualityLevel(const std::string& quality);
	static const char* ofLevel(int level); // the quality of such a level
	static int getEquipmentQualityLevel(const UserEquipment* equipment);
	static int getFootballerQualityLevel(UserFootballer* footballer); // gives it its card if it has none yet
	static std::string getQualityDescriptionName(const std::string& quality);
};
