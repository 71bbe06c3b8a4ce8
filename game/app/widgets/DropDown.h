#pragma once

#include "game/app/Toolkit.h"

#include <string>
#include <vector>

// A button that shows what is chosen, with a menu of all options that slides out below it.
//
//	<include id="quality" file="Prefabs/common/dropDown" anchor="top" at="0 -40"/>
//	quality->setOptions({"Every quality", "Orange", "Purple"}, "Quality: ");
//	quality->change.add({this, &HandbookView::refresh});
class DropDown : public Component {
public:
	// The first one, which stands for all, is chosen. The button shows any other with the subject before it.
	void setOptions(const std::vector<std::string>& texts, const std::string& subject);
	void ask(const std::string& question); // the button asks for a choice; until it is made, `chosen` is -1
	int chosen() const { return index; }
	bool close(); // false if the menu isn't open
	Actions change;

private:
	BIND(DropDown, caption, window, menu, options)
	HANDLERS(DropDown, toggle)

	void toggle();
	void choose(Node& option);

	std::string subject;
	int index = 0;
	bool isOpen = false;
	Ref<Label> caption;
	Ref<Panel> window; // through which the menu is seen
	Ref<Widget> menu;
	Ref<Grid> options;
};
