#pragma once

#include "game/app/Toolkit.h"

#include <string>
#include <vector>

// One tab, which looks different while it is chosen.
class Tab : public Button {
public:
	void show(bool chosen);
	void setText(const std::string& text) { node().getBelow<Label>()->setText(text); }
	void mark(bool waits) { redPoint->setActive(waits); }

private:
	BOUND(Tab)

	void clickTab();

	Ref<Node> redPoint; // something waits behind it
};

// Tabs side by side, one of which is always chosen, the first one to begin with.
//
//	<row id="tabs" class="TabBar" gap="6" at="0 260">
//		<include file="Prefabs/common/tab" key="mail.system"/>
//		<include file="Prefabs/common/tab" key="mail.friends"/>
//	</row>
//	tabs->change.add({this, &MailView::showMails});
class TabBar : public Component {
public:
	void setTabs(const std::vector<std::string>& texts); // replaces the existing ones
	void choose(int tab);
	void choose(const Tab& tab);
	int chosen() const { return index; }
	void mark(int tab, bool waits); // with a red point
	Handlers<int> change;

protected:
	void onStart() override;

private:
	BOUND(TabBar)

	std::vector<Tab*> tabs() const { return node().getAllBelow<Tab>(); }
	void refresh();
	void alignLetters(); // all as small as the longest text needs

	int index = 0;
};
