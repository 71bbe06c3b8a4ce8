#include "engine/widgets/TextInput.h"

#include "engine/core/Text.h"
#include "engine/graphics/Lettering.h"
#include "engine/input/Keys.h"

#include <algorithm>

namespace engine {

namespace {

Ref<TextInput> writing;

// The text in one line, without control characters.
std::string lineOf(const std::string& text) {
	std::string line;
	for (const std::string& character : characters(replace(validText(text), "\r\n", "\n"))) {
		const char first = character.front();
		if (first == '\n' || first == '\r' || first == '\t')
			line += ' ';
		else if ((first < 0 || first >= ' ') && first != 127)
			line += character;
	}
	return line;
}

// A text that looks the same, without characters that have no shape of their own. What is left of an emoji that no font
// has would else be an invisible name.
std::string visible(std::string text) {
	for (const char* blank : {"\u00A0", "\u3000"}) text = replace(text, blank, " ");
	for (const char* shapeless :
		{"\u00AD", "\u200B", "\u200D", "\u200E", "\u200F", "\u2060", "\uFE0E", "\uFE0F", "\uFEFF"})
		text = replace(text, shapeless, "");
	return text;
}

} // namespace

Handlers<> TextInput::anyLoss;

void TextInput::setText(const std::string& text) {
	std::string kept = lineOf(text);
	if (digits) std::erase_if(kept, [](char c) { return c < '0' || c > '9'; });
	bool lost = false;
	if (!secret) {
		const std::string wanted = visible(std::move(kept));
		kept = Lettering::known(wanted);
		lost = kept != wanted;
	}
	if (limit > 0) kept = substring(kept, 0, std::size_t(limit));
	const bool changed = kept != value;
	value = std::move(kept);
	place = length(value);
	selected = false;
	refresh();
	if (lost) anyLoss();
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
	before->unfinished.clear();
	before->hidden = 0;
	before->refresh();
}

void TextInput::typed(const std::string& characters) {
	unfinished.clear();
	selected ? replace(0, length(value), characters) : replace(place, 0, characters);
}

void TextInput::composed(const std::string& characters) {
	unfinished = lineOf(characters);
	refresh();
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

// Keeps the cursor before the same characters.
void TextInput::replace(std::size_t from, std::size_t count, const std::string& characters) {
	const std::string rest = substring(value, std::min(from + count, length(value)));
	setText(substring(value, 0, from) + characters + rest);
	moveTo(length(value) - std::min(length(rest), length(value)));
}

void TextInput::enter() {
	if (Touch::current().at(onScreen(node(), area()).centre()) == this) submit(node());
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
		enter();
	} else if (Touch::current().pressedOutside(node())) {
		unfocus();
	}
}

void TextInput::onDisable() {
	if (isFocused()) unfocus();
}

void TextInput::onTouchChange() {
	if (const Pointer* pointer = isHeld() ? Touch::current().pointer(*this) : nullptr) pressed = pointer->place;
}

void TextInput::onClick() {
	const std::size_t clicked = characterAt(pressed);
	focus();
	moveTo(clicked);
}

// The label begins with the first character that isn't hidden, and contains the cursor.
std::size_t TextInput::characterAt(Vec2 placeOnScreen) const {
	if (!label || value.empty()) return 0;
	const std::size_t character = hidden + label->charactersBefore(label->node().toLocal(placeOnScreen).x);
	return isFocused() && !selected && character > place ? character - 1 : character;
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
	const bool marked = isFocused() && selected && unfinished.empty();
	label->setPlain(!marked); // brackets that the player writes aren't markup
	if (marked) {
		shown = "[FFC93C]" + shown + "[-]";
	} else if (isFocused()) {
		const std::string before = selected ? unfinished : substring(shown, 0, place) + unfinished;
		const std::string after = selected ? "" : substring(shown, place);
		const auto fits = [&](std::size_t from, const std::string& rest) {
			return label->hasRoom(substring(before, from) + "|" + rest);
		};
		// A text that is too long is shown up to the cursor, where the player is typing. It shifts no further than it
		// must, so that the cursor stays where they have put it.
		if (length(before) <= hidden) hidden = 0;
		while (hidden < length(before) && !fits(hidden, after.empty() ? "" : "…")) ++hidden;
		while (hidden > 0 && fits(hidden - 1, after)) --hidden;
		shown = substring(before, hidden) + "|" + after;
	}
	label->setAlpha(hinting ? ink / 2 : ink);
	label->setText(shown);
}

} // namespace engine
