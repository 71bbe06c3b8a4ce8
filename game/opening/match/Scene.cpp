#include "game/opening/match/Scene.h"

#include "engine/core/Text.h"
#include "engine/layout/Binding.h"
#include "game/match/skill/SkillModel.h"
#include "game/opening/match/TQiu.h"
#include "game/opening/match/TQiuchang.h"
#include "game/opening/match/TQiuyuan.h"
#include "game/opening/match/TShemendian.h"

#include <map>

namespace zuqiu {

using engine::Figure;
using engine::Node;
using engine::parseValue;

bool parseValue(const std::string& text, Players& players) {
	const std::vector<std::string> ends = engine::split(text, "-");
	return ends.size() <= 2 && parseValue(ends.front(), players.first) && parseValue(ends.back(), players.last) &&
		players.first >= 0 && players.first <= players.last && players.last <= Scene::lastPlayer;
}

bool parseValue(const std::string& text, Animated& animated) {
	const std::vector<std::string> parts = engine::split(text, "/");
	if (parts.size() > 2 || (parts.size() == 2 && !parseValue(parts[1], animated.effect))) return false;
	if (parts.front() != "ball" && parts.front() != "panel" && parts.front() != "banner")
		return parseValue(parts.front(), animated.players);
	animated.name = parts.front();
	return (animated.name == "ball") == (animated.effect >= 0);
}

bool parseValue(const std::string& text, Part& part) {
	static const std::map<std::string, decltype(part.in)> parts = {
		{"ready", [](TQiuchang& match) -> Node& { return *match.readyView; }},
		{"controls", [](TQiuchang& match) -> Node& { return *match.saichangView; }},
		{"sprint", [](TQiuchang& match) -> Node& { return *match.jiasuButton; }},
		{"shot", [](TQiuchang& match) -> Node& { return match.shemenButton->node(); }},
		{"skill", [](TQiuchang& match) -> Node& { return match.skillAnimation->node(); }},
		{"dimmer", [](TQiuchang& match) -> Node& { return match.zhedang->node(); }},
		{"blocker", [](TQiuchang& match) -> Node& { return *match.colliderView; }},
		{"marker", [](TQiuchang& match) -> Node& { return match.shemendian->shemendianModel->node(); }},
		{"ball", [](TQiuchang& match) -> Node& { return match.qiu->qiuModel->modelSprite->node(); }},
		{"wholeBall", [](TQiuchang& match) -> Node& { return match.qiu->qiuModel->node(); }},
		{"shadow", [](TQiuchang& match) -> Node& { return match.qiu->qiuyingModel->node(); }},
	};
	const auto found = parts.find(text);
	if (found != parts.end()) part.in = found->second;
	return part.in;
}

TQiuyuan& Scene::player(int number) const {
	return *match.qiuyuan.at(std::size_t(number));
}

TQiuyuanModel& Scene::picture(int number) const {
	return *player(number).qiuyuanModel;
}

std::vector<Figure*> Scene::figures(const Animated& animated) const {
	if (animated.name == "panel") return {match.skillAnimation.get()};
	if (animated.name == "banner") return {match.goalSkeletonAnimation.get()};
	const auto effect = std::size_t(animated.effect);
	if (animated.name == "ball") return {match.qiu->qiuModel->qiuSkillModels.at(effect)->skeletonAnimation.get()};
	std::vector<Figure*> figures;
	for (int number = animated.players.first; number <= animated.players.last; ++number) {
		const TQiuyuanModel& player = picture(number);
		figures.push_back(
			(animated.effect < 0 ? player.skeletonAnimation : player.skillModels.at(effect)->skeletonAnimation).get());
	}
	return figures;
}

} // namespace zuqiu
