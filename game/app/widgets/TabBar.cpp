#include "game/app/widgets/TabBar.h"

#include "game/app/display/TextColors.h"

#include <algorithm>

static constexpr float largest = 24, smallest = 18; // letters

BOUND_MEMBERS(TabBar)
BOUND_HANDLERS(TabBar)

BOUND_MEMBERS(Tab, redPoint)
BOUND_HANDLERS(Tab, clickTab)

void Tab::show(bool chosen) {
	setLooks(chosen ? "tab_selected" : "tab_unselected");
	node().getBelow<Label>()->color = chosen ? TextColors::onGold : TextColors::usual;
}

void Tab::clickTab() {
	if (TabBar* bar = node().getAbove<TabBar>()) bar->choose(*this);
}

void TabBar::setTabs(const std::vector<std::string>& texts) {
	node().destroyChildren();
	for (const std::string& text : texts) Layout::create<Tab>("Prefabs/common/tab", &node()).setText(text);
	index = std::clamp(index, 0, std::max(0, int(texts.size()) - 1));
	alignLetters();
	refresh();
}

void TabBar::onStart() {
	alignLetters();
	refresh();
}

void TabBar::alignLetters() {
	std::vector<Label*> labels;
	for (const Tab* tab : tabs()) labels.push_back(tab->node().getBelow<Label>());
	const auto hasRoom = [](const Label* label) { return label->hasRoom(label->text()); };
	for (float letters = largest; !std::ranges::all_of(labels, hasRoom) && letters > smallest;) {
		--letters;
		for (Label* label : labels) label->setFontSize(letters);
	}
}

void TabBar::choose(int tab) {
	if (tab == index || tab < 0 || tab >= int(tabs().size())) return;
	index = tab;
	refresh();
	change(index);
}

void TabBar::choose(const Tab& tab) {
	const auto all = tabs();
	choose(int(std::ranges::find(all, &tab) - all.begin()));
}

void TabBar::mark(int tab, bool waits) {
	const auto all = tabs();
	if (tab >= 0 && tab < int(all.size())) all[std::size_t(tab)]->mark(waits);
}

void TabBar::refresh() {
	int number = 0;
	for (Tab* tab : tabs()) tab->show(number++ == index);
}
