#include "engine/core/Stage.h"
#include "engine/input/Touch.h"
#include "engine/layout/Layout.h"
#include "engine/widgets/Scroll.h"

#include <benchmark/benchmark.h>

using namespace engine;

namespace {

constexpr const char* row = R"(
	<touch size="400 90">
		<sprite sprite="panel_row" size="390 84"/>
		<label text="Forward" at="-100 0"/>
		<row at="0 20"><sprite sprite="star"/><sprite sprite="star"/><sprite sprite="star_gray"/></row>
		<button sprite="yellow_btn_bg" text="Buy" size="120 60" at="110 0"/>
	</touch>)";

// What each cell of a list costs when a screen opens.
void buildingACell(benchmark::State& state) {
	Stage stage;
	Layout::add("Prefabs/row", row);
	Node& list = Node::create("list");
	for (auto _ : state) {
		Layout::create("Prefabs/row", &list);
		if (list.childCount() < 100) continue;
		state.PauseTiming();
		list.destroyChildren();
		stage.frame();
		state.ResumeTiming();
	}
}
BENCHMARK(buildingACell)->Unit(benchmark::kMicrosecond);

// A frame while a finger drags a list: the cost must depend on the rows on the screen, not on the whole list.
void draggedList(benchmark::State& state) {
	Stage stage;
	Layout::add("Prefabs/row", row);
	Layout::add("Prefabs/list", "<scroll size='400 480'><grid cell='400 90' perLine='1' at='-200 240'/></scroll>");
	ScrollView& view = Layout::create<ScrollView>("Prefabs/list");
	for (int i = 0; i < state.range(0); ++i) Layout::create("Prefabs/row", view.node().child(0));
	stage.frame();
	stage.frame();
	Touch::current().down(0, {});
	float place = 0;
	for (auto _ : state) {
		place = place > 200 ? 0 : place + 7;
		Touch::current().move(0, {0, place});
		stage.frame();
	}
}
BENCHMARK(draggedList)->Arg(20)->Arg(2000)->Unit(benchmark::kMicrosecond);

} // namespace
