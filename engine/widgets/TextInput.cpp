#include "engine/widgets/TextInput.h"

#include "engine/core/Text.h"
#include "engine/input/Keys.h"

#include <algorithm>

namespace engine {

namespace {

Ref<TextInput> writing;

} // namespace

void TextInput::setText(const std::string& text) {
	std::string kept = validText(text);
	// A line has no breaks and no other control characters.
	std::erase_if(kept, [this](char c) {
		const bool digit = c >= '0' && c <= '9';
		return digits ? !digit : (c >= 0 && c < ' ') || c == 127;
	});
	if (limit > 0) kept = substring(kept, 0, std::size_t(limit));
	const bool changed = kept != value;
	value = std::move(kept);
	refresh();
	if (changed) change(node());
}

bool TextInput::isFocused() const {
	return writing == this;
}

void TextInput::focus() {
	if (writing == this) return;
	unfocus();
	writing = this;
	refresh();
}

TextInput* TextInput::focused() {
	return writing.get();
}

void TextInput::unfocus() {
	const Ref<TextInput> before = std::exchange(writing, nullptr);
	if (before) before->refresh();
}

void TextInput::typed(const std::string& characters) {
	setText(value + characters);
}

void TextInput::erase() {
	const std::size_t count = length(value);
	if (count > 0) setText(substring(value, 0, count - 1));
}

void TextInput::onUpdate() {
	if (!isFocused()) return;
	if (Keys::current().wentDown(Key::Return)) {
		unfocus();
		submit(node());
	} else if (Touch::current().pressedOutside(node())) {
		unfocus();
	}
}

void TextInput::onDisable() {
	if (isFocused()) unfocus();
}

void TextInput::refresh() {
	if (!label) {
		label = node().getBelow<Label>();
		if (!label) return;
		ink = label->alpha();
	}
	const bool hinting = value.empty() && !isFocused();
	std::string shown = hinting ? hint : value;
	if (secret && !hinting) {
		shown.clear();
		for (std::size_t i = 0; i < length(value); ++i) shown += "•";
	}
	if (isFocused()) {
		shown += "|";
		// Of a text that is too long, the end is what the player writes at.
		for (std::string part; length(shown) > 1 && !label->wrap(shown, part);) shown = substring(shown, 1);
	}
	label->setAlpha(hinting ? ink / 2 : ink);
	label->setText(shown);
}

} // namespace engine
