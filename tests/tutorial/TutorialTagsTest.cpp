#include "TemporaryFolder.h"
#include "game/app/MainController.h"

#include "engine/core/Stage.h"
#include "engine/storage/Files.h"

#include <gtest/gtest.h>

#include <algorithm>

namespace {

// What the tutorials point at: "1_2" stands for the tag "tutorial_1_2", named as often as a layout has it.
struct Marked {
	const char* layout;
	std::vector<std::string> tags;
};
const Marked layouts[] = {
	{"mainView/welcome", {"1_1", "3_1", "4_1", "7_1", "9_1", "11_1", "14_1", "18_1", "19_1", "26_1", "27_1"}},
	{"mainView/match", {"1_2", "12_1"}},
	{"mainView/legendMatch", {"1_3"}},
	{"mainView/legendMatchChapter", {"1_4"}},
	{"mainView/tollgateDetailsView", {"2_1"}},
	{"eliteTollgateCell", {"12_2"}},
	{"mainView/gameResultView", {"3_8"}},
	{"mainView/recruit", {"3_2", "3_3", "3_4", "3_7"}},
	{"mainView/recruitAnimation", {"3_5"}},
	{"mainView/recruitResult", {"3_6"}},
	{"mainView/teamFormationView", {"4_2", "4_3", "4_4", "10_1", "10_2"}},
	{"mainView/train", {"7_2", "8_4"}},
	{"mainView/selectUpdateFootballerView", {"7_4"}},
	{"mainView/selectFootballer4DevilTrainView", {"7_4"}},
	{"mainView/update", {"7_3", "7_5", "7_6", "8_1"}},
	{"mainView/douzhiUpdate", {"7_3", "8_2", "8_3"}},
	{"mainView/equipmentView", {"9_2", "9_3", "9_3", "9_3", "9_4", "9_5", "9_6"}},
	{"mainView/skillDetailView", {"10_6"}},
	{"skillDetailCell", {"10_3", "10_4", "10_5"}},
	{"mainView/business", {"11_2", "11_3", "11_9", "16_1"}},
	{"mainView/consortiumRewardView", {"11_4", "11_5", "11_6", "11_7"}},
	{"mainView/consortiumSponsorView", {"11_8"}},
	{"synthetizeSpallCell", {"14_2"}},
	{"mainView/synthetizeSpall", {"14_3", "14_4", "14_5"}},
	{"trainListCell", {"15_1"}},
	{"mainView/trainFootballerView", {"15_2", "15_2", "15_2", "15_2", "15_2", "15_2"}},
	{"auctionLevelCell", {"16_2", "16_5", "16_6"}},
	{"auctionCell", {"16_3"}},
	{"mainView/auctionView", {"16_4"}},
	{"mainView/pvp", {"17_1", "19_2"}},
	{"mainView/rankingMatch", {"17_2"}},
	{"mainView/pvpDetailView", {"17_3"}},
	{"mainView/endlessPveView", {"18_2", "18_2", "18_3", "18_3", "18_3", "18_4", "18_4"}},
	{"mainView/qiuchangView", {"20_1"}},
	{"mainView/devilTrainHomeView", {"26_2", "26_3", "26_4", "26_5"}},
	{"mainView/devilTrainView", {"26_7", "26_8", "26_9", "26_10"}},
	{"mainView/yuanfenDecorateView", {"27_2", "27_2", "27_3", "27_4", "27_5", "27_6", "27_6", "27_6", "27_6", "27_7"}},
};

void collectTags(const Node& node, std::vector<std::string>& tags) {
	constexpr std::string_view prefix = "tutorial_";
	if (node.tag().starts_with(prefix)) tags.push_back(node.tag().substr(prefix.size()));
	for (const Node* child : node.children()) collectTags(*child, tags);
}

TEST(TutorialTags, StandOnTheirControls) {
	const TemporaryFolder folder;
	engine::setDataFolder(folder.path());
	Layout::add("Prefabs/mainView/login", "<view class='BaseView'/>");
	engine::Stage stage;
	startGame();
	stage.frame();
	for (const Marked& marked : layouts) {
		Node& layout = Layout::create(std::string("Prefabs/") + marked.layout);
		std::vector<std::string> tags, expected = marked.tags;
		collectTags(layout, tags);
		std::ranges::sort(tags);
		std::ranges::sort(expected);
		EXPECT_EQ(tags, expected) << marked.layout;
		layout.destroy();
	}
}

} // namespace
