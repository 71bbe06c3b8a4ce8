#include "game/data/device/ChannelUtil.h"

#include <map>

std::string ChannelUtil::getCurrentChannelName() {
	return channelName(getChannelId());
}

std::string ChannelUtil::channelName(const std::string& id) {
	static const std::map<std::string, std::string> channels = {
		{"-10000", "其他"}, // any other
		{"-1", "通用"},     // all
		{"-99998", "渥岚APP_STORE"},
		{"-99999", "渥岚ANDROID"},
		{"99999", "泽努ANDROID"},
		{"000001", "KTAPK"},
		{"000002", "KTUWP"},
	};
	const auto known = channels.find(id);
	return known == channels.end() ? channels.at("-10000") : known->second;
}
