#include "game/app/widgets/DropDown.h"

#include <algorithm>

void DropDown::setOptions(const std::vector<std::string>& texts, const std::string& subject) {
	this->subject = subject;
	options->node().destroyChildren();
	for (const std::string& text : texts) {
		auto& option = Layout::create<Button>("Prefabs/common/dropDown#option", &options->node());
		option.node().getBelow<Label>()->setText(text);
		option.click.add({this, &DropDown::choose});
	}
	const float height = options->cellHeight * float(texts.size());
	for (Widget* frame : std::initializer_list<Widget*>{window.get(), menu.get()})
		frame->setSize({frame->width(), height});
	menu->node().setPosition({0, height});
	index = 0;
	if (!texts.empty()) caption->setText(texts.front());
}

void DropDown::ask(const std::string& question) {
	index = -1;
	caption->setText(question);
}

void DropDown::toggle() {
	constexpr float strength = 8;
	isOpen = !isOpen;
	engine::Touch::current().expectDoubleTap(); // the same button closes it
	engine::Spring::begin(menu->node(), {0, isOpen ? 0 : menu->height()}, strength);
}

bool DropDown::close() {
	const bool wasOpen = isOpen;
	if (wasOpen) toggle();
	return wasOpen;
}

void DropDown::choose(Node& option) {
	const auto all = options->node().children();
	index = int(std::ranges::find(all, &option) - all.begin());
	caption->setText((index == 0 ? "" : subject) + option.getBelow<Label>()->text());
	toggle();
	change(node());
}
