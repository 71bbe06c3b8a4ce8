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
	place = length(value);
	selected = false;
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
	moveTo(length(value));
}

TextInput* TextInput::focused() {
	return writing.get();
}

void TextInput::unfocus() {
	const Ref<TextInput> before = std::exchange(writing, nullptr);
	if (!before) return;
	before->selected = false;
	before->refresh();
}

void TextInput::typed(const std::string& characters) {
	selected ? replace(0, length(value), characters) : replace(place, 0, characters);
}

void TextInput::erase() {
	if (selected)
		setText({});
	else if (place > 0)
		replace(place - 1, 1, {});
}

void TextInput::eraseNext() {
	selected ? setText({}) : replace(place, 1, {});
}

// The cursor stays before the same characters as ever.
void TextInput::replace(std::size_t from, std::size_t count, const std::string& characters) {
	const std::string rest = substring(value, std::min(from + count, length(value)));
	setText(substring(value, 0, from) + characters + rest);
	moveTo(length(value) - std::min(length(rest), length(value)));
}

void TextInput::moveTo(std::size_t character) {
	place = std::min(character, length(value));
	selected = false;
	refresh();
}

void TextInput::selectAll() {
	place = length(value);
	selected = !value.empty();
	refresh();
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
	const bool marked = isFocused() && selected;
	label->setPlain(!marked); // brackets that the player writes are no markup
	if (marked) {
		shown = "[FFC93C]" + shown + "[-]";
	} else if (isFocused()) {
		// Of a text that is too long, the part up to the cursor is what the player writes at.
		std::string before = substring(shown, 0, place);
		const std::string after = substring(shown, place);
		const auto fits = [&] {
			std::string part;
			return label->wrap(before + "|" + (after.empty() ? "" : "…"), part);
		};
		while (!before.empty() && !fits()) before = substring(before, 1);
		shown = before + "|" + after;
	}
	label->setAlpha(hinting ? ink / 2 : ink);
	label->setText(shown);
}

} // namespace engine
