#include "game/app/widgets/TeamInFormation.h"

#include "Shell.h"

namespace {

using TeamOnItsPitch = ShellTest;

struct Seen {
	engine::Rect plate, head;
	float letters; // what is left of their width, 1 at most
};

Seen seen(const Node& footballer) {
	const auto on = [](const Node& part) { return engine::onScreen(part, part.get<Widget>()->bounds()); };
	return {on(*footballer.findBelow("plate")), on(*footballer.findBelow("ground")),
		footballer.findBelow("nameLabel")->scale().x};
}

bool overlap(const engine::Rect& one, const engine::Rect& other) {
	return one.left < other.right() && other.left < one.right() && one.bottom < other.top() && other.bottom < one.top();
}

TEST_F(TeamOnItsPitch, HasRoomForTheLongestNamesInEachFormation) {
	for (const Vec2 size : {Vec2(470, 444), Vec2(620, 500)})
		for (const char* formation :
			{"4-4-2", "4-3-3", "4-5-1", "5-3-2", "3-5-2", "5-4-1", "3-4-3", "4-2-4", "3-6-1", "2-3-5"}) {
			auto& team = Layout::create<TeamInFormation>("Prefabs/common/teamInFormation");
			team.get<Widget>()->setSize(size);
			team.clear(TeamInFormation::loadFormationPosition(formation));
			std::vector<Seen> all;
			for (std::size_t i = 0; i < team.size(); ++i) {
				Node& footballer = team.add("Prefabs/qiuchang/simpleQiuyuanCell");
				footballer.get<SimpleQiuyuanCell>()->show("Iona Strathmorlich", 0, "WHITE", 0, 0, {});
				all.push_back(seen(footballer));
			}
			const engine::Rect pitch = engine::onScreen(team.node(), team.get<Widget>()->bounds());
			for (std::size_t i = 0; i < all.size(); ++i) {
				const std::string who = formation + (" " + std::to_string(i)) + " on " + std::to_string(int(size.x));
				EXPECT_TRUE(pitch.left < all[i].plate.left && all[i].plate.right() < pitch.right()) << who;
				EXPECT_TRUE(pitch.bottom < all[i].plate.bottom && all[i].head.top() < pitch.top()) << who;
				EXPECT_GT(all[i].letters, 0.5f) << who;
				for (std::size_t j = 0; j < all.size(); ++j)
					EXPECT_FALSE(i != j && (overlap(all[i].plate, all[j].plate) || overlap(all[i].plate, all[j].head)))
						<< who << " hides " << j;
			}
			team.destroy();
		}
}

} // namespace
