#include "engine/layout/Elements.h"

#include "engine/core/InterfaceText.h"
#include "engine/core/Resources.h"
#include "engine/core/Text.h"
#include "engine/layout/Placement.h"
#include "engine/skeleton/Figure.h"
#include "engine/widgets/Arrange.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/Motion.h"
#include "engine/widgets/Progress.h"
#include "engine/widgets/Scroll.h"
#include "engine/widgets/Sprite.h"
#include "engine/widgets/TextInput.h"

#include <algorithm>
#include <optional>

namespace engine {

namespace {

// The words for the values of an enumeration, in order.
std::vector<const char*> words(Label::Fit) {
	return {"free", "shrink", "wrap", "cut"};
}
std::vector<const char*> words(Label::Align) {
	return {"left", "centre", "right"};
}
std::vector<const char*> words(Sprite::Fill) {
	return {"whole", "horizontal", "vertical", "radial"};
}
std::vector<const char*> words(ScrollView::Axis) {
	return {"x", "y", "both"};
}
std::vector<const char*> words(Tween::Ease) {
	return {"linear", "in", "out", "inOut", "bounce", "back"};
}
std::vector<const char*> words(Tween::Repeat) {
	return {"once", "loop", "pingPong"};
}

template <class T>
struct Value {
	static std::string kind() {
		return std::is_same_v<T, bool> ? "true or false"
			: std::is_arithmetic_v<T>  ? "a number"
			: std::is_same_v<T, Vec2>  ? "two numbers"
			: std::is_same_v<T, Vec3>  ? "two or three numbers"
			: std::is_same_v<T, Color> ? "a colour (#RRGGBB)"
									   : "a text";
	}
	static bool parse(const std::string& text, T& value) { return parseValue(text, value); }
};
template <class T>
requires std::is_enum_v<T>
struct Value<T> {
	static std::string kind() {
		std::string all;
		for (const char* word : words(T())) all += (all.empty() ? "one of " : ", ") + std::string(word);
		return all;
	}
	static bool parse(const std::string& text, T& value) {
		const auto known = words(value);
		const std::size_t number = std::size_t(std::ranges::find(known, text) - known.begin());
		value = T(number);
		return number < known.size();
	}
};
template <class T>
struct Value<std::optional<T>> {
	static std::string kind() { return Value<T>::kind(); }
	static bool parse(const std::string& text, std::optional<T>& value) {
		return Value<T>::parse(text, value.emplace());
	}
};

// The class and the type of value that a pointer to a member, or to an operation with one argument, stands for.
template <class T>
struct Place;
template <class Class, class Type>
struct Place<Type Class::*> {
	using Owner = Class;
	using Taken = Type;
	static void put(Owner& owner, Type Class::*member, const Type& value) { owner.*member = value; }
};
template <class Class, class Type>
struct Place<void (Class::*)(Type)> {
	using Owner = Class;
	using Taken = std::remove_cvref_t<Type>;
	static void put(Owner& owner, void (Class::*operation)(Type), const Taken& value) { (owner.*operation)(value); }
};

template <class Class>
bool matches(const Component& component) {
	return dynamic_cast<const Class*>(&component);
}
template <class Class>
constexpr ComponentKind kind{&detail::makeComponent<Class>, &matches<Class>};

constexpr bool toAny = true; // elements without the component get it

template <auto place>
Attribute attribute(const char* name, bool adds = false) {
	using Where = Place<decltype(place)>;
	using Owner = typename Where::Owner;
	using Taken = typename Where::Taken;
	return {
		name, Value<Taken>::kind(), kind<Owner>, adds, [](const std::string& text) -> std::function<void(Component&)> {
			Taken value{};
			if (!Value<Taken>::parse(text, value)) return {};
			return [value](Component& component) { Where::put(static_cast<Owner&>(component), place, value); };
		}};
}

// An attribute that isn't just one member.
template <class Class>
using Change = std::function<void(Class&)>;
template <class Class, Change<Class> (*reader)(const std::string&)>
Attribute attributeOf(const char* name, const char* takes, bool adds = false) {
	return {name, takes, kind<Class>, adds, [](const std::string& text) -> std::function<void(Component&)> {
				const Change<Class> change = reader(text);
				if (!change) return {};
				return [change](Component& component) { change(static_cast<Class&>(component)); };
			}};
}

Change<Sprite> readSprite(const std::string& text) {
	if (!text.empty() && !Sprite::exists(text)) return {};
	return [text](Sprite& sprite) { sprite.setSprite(text); };
}

Change<Label> readKey(const std::string& key) {
	return [key](Label& label) { label.setText(interfaceText(key)); };
}
Change<TextInput> readHintKey(const std::string& key) {
	return [key](TextInput& input) { input.hint = interfaceText(key); };
}

Change<Grid> readCell(const std::string& text) {
	Vec2 size;
	if (!parseValue(text, size)) return {};
	return [size](Grid& grid) {
		grid.cellWidth = size.x;
		grid.cellHeight = size.y;
	};
}

// "8", or "8 12" across and down.
bool parseAcrossAndDown(const std::string& text, Vec2& value) {
	if (!parseValue(text, value.x)) return parseValue(text, value);
	value.y = value.x;
	return true;
}
template <Vec3 ScaleTween::*member>
Change<ScaleTween> readScale(const std::string& text) {
	Vec2 scale;
	Vec3 full;
	if (parseAcrossAndDown(text, scale))
		full = {scale.x, scale.y, 1};
	else if (!parseValue(text, full))
		return {};
	return [full](ScaleTween& tween) { tween.*member = full; };
}
Change<Table> readGap(const std::string& text) {
	Vec2 gap;
	if (!parseAcrossAndDown(text, gap)) return {};
	return [gap](Table& table) { table.gap = gap; };
}
Change<Placement> readInset(const std::string& text) {
	Vec2 inset;
	if (!parseAcrossAndDown(text, inset)) return {};
	return [inset](Placement& placement) { placement.inset = inset; };
}

// "top left", "bottom"; "screen" means those of the visible area instead of the parent's.
Change<Placement> readAnchor(const std::string& text) {
	Placement::Anchor anchor;
	for (const std::string& word : split(text, " ")) {
		if (word == "left")
			anchor.edge.x = 0;
		else if (word == "right")
			anchor.edge.x = 1;
		else if (word == "bottom")
			anchor.edge.y = 0;
		else if (word == "top")
			anchor.edge.y = 1;
		else if (word == "screen")
			anchor.ofScreen = true;
		else
			return {};
	}
	return [anchor](Placement& placement) { placement.anchor = anchor; };
}

// "0 50 #FFFFFF, 50 0 #FF0000, …"; a corner without a colour is white.
Change<Polygon> readCorners(const std::string& text) {
	std::vector<Polygon::Corner> corners;
	for (const std::string& part : split(text, ",")) {
		Polygon::Corner corner;
		const std::string written = trim(part);
		const std::size_t hash = written.find('#');
		if (!parseValue(trim(written.substr(0, hash)), corner.place)) return {};
		if (hash != std::string::npos && !parseValue(written.substr(hash), corner.color)) return {};
		corners.push_back(corner);
	}
	return [corners](Polygon& polygon) { polygon.corners = corners; };
}

Change<Figure> readSkeleton(const std::string& name) {
	if (!Resources::exists("animation/" + name)) return {};
	return [name](Figure& figure) { figure.setSkeleton(name); };
}
Change<Figure> readPlay(const std::string& animation) {
	return [animation](Figure& figure) { figure.set(0, animation, true); };
}

template <class Owner, class... Args>
void bindEvent(Owner& owner, Handlers<Args...> Owner::*event, const Operation& operation, void* target) {
	if constexpr (std::is_same_v<Handlers<Args...>, Actions>) {
		(owner.*event).add(operation.bind(target));
	} else {
		if constexpr (std::is_same_v<Handlers<Args...>, Handlers<const Pointer&>>)
			if (operation.bindDrag) return (owner.*event).add(operation.bindDrag(target));
		(owner.*event)
			.add(Handler<Args...>(&owner, operation.name,
				[action = operation.bind(target), node = &owner.node()](Args...) { action(*node); }));
	}
}

template <class>
struct EventPlace;
template <class Class, class... Args>
struct EventPlace<Handlers<Args...> Class::*> {
	using Owner = Class;
	static constexpr bool drags = std::is_same_v<Handlers<Args...>, Handlers<const Pointer&>>;
};

template <auto place>
Event event(const char* name, bool adds = false) {
	using Where = EventPlace<decltype(place)>;
	using Owner = typename Where::Owner;
	return {name, kind<Owner>, adds,
		[](Component& component, const Operation& operation, void* owner) {
			bindEvent(static_cast<Owner&>(component), place, operation, owner);
		},
		Where::drags};
}

template <auto place>
Reference reference(const char* name) {
	using Owner = typename Place<decltype(place)>::Owner;
	return {detail::describeMember<Owner, place>(name),
		[](Component& component) -> void* { return dynamic_cast<Owner*>(&component); }};
}

template <class Kind>
const Kind* findKind(const std::vector<Kind>& kinds, const std::string& name) {
	const auto found = std::ranges::find(kinds, name, &Kind::name);
	return found == kinds.end() ? nullptr : &*found;
}

} // namespace

const ElementKind* ElementKind::find(const std::string& name) {
	static const std::vector<ElementKind> kinds = {
		{"view", {kind<Widget>, kind<TouchArea>}, "<view inset='0'/>"},
		{"node", {}},
		{"layer", {kind<Layer>}},
		{"panel", {kind<Panel>}},
		{"sprite", {kind<Sprite>}},
		{"label", {kind<Label>}},
		{"polygon", {kind<Polygon>}},
		{"figure", {kind<Figure>}},
		{"touch", {kind<Widget>, kind<TouchArea>}},
		{"button", {kind<Button>, kind<Sprite>},
			"<button><label name='label' optional='true' inset='16 6' fit='shrink' font='28'/></button>"},
		{"input", {kind<TextInput>, kind<Sprite>},
			"<input sprite='input_field'><label name='label' inset='16 6' fit='cut' plain='true' align='left' "
			"font='26'/></input>"},
		{"progress", {kind<ProgressBar>, kind<Sprite>},
			"<progress sprite='progress_bg'><sprite name='bar' inset='0' sprite='progress_fill'/></progress>"},
		{"slider", {kind<Slider>, kind<Sprite>},
			"<slider sprite='progress_bg'><sprite name='bar' inset='0' sprite='progress_fill'/>"
			"<sprite name='thumb' sprite='slider_knob'/></slider>"},
		{"scrollBar", {kind<Slider>, kind<Sprite>},
			"<scrollBar sprite='scroll_bar'><sprite name='thumb' sprite='slider_knob'/></scrollBar>"},
		{"scroll", {kind<ScrollView>, kind<TouchArea>}},
		{"grid", {kind<Grid>}},
		{"pages", {kind<Grid>, kind<PageSettler>}},
		{"table", {kind<Table>}},
		{"row", {kind<Table>}, "<row vertical='false' pivot='0.5 0.5'/>"},
		{"column", {kind<Table>}, "<column vertical='true' pivot='0.5 0.5'/>"},
		{"animation", {kind<LayoutAnimation>}},
		{"positionTween", {kind<PositionTween>}, nullptr, true},
		{"scaleTween", {kind<ScaleTween>}, nullptr, true},
		{"rotationTween", {kind<RotationTween>}, nullptr, true},
		{"alphaTween", {kind<AlphaTween>}, nullptr, true},
		{"colorTween", {kind<ColorTween>}, nullptr, true},
	};
	return findKind(kinds, name);
}

const std::vector<Attribute>& Attribute::all() {
	static const std::vector<Attribute> attributes = {
		attribute<&Grid::pivot>("pivot"),
		attribute<&Grid::cellWidth>("cellWidth"),
		attribute<&Grid::cellHeight>("cellHeight"),
		attribute<&Grid::perLine>("perLine"),
		attribute<&Grid::vertical>("vertical"),
		attributeOf<Grid, readCell>("cell", "two numbers"),
		attribute<&Table::pivot>("pivot"),
		attribute<&Table::columns>("columns"),
		attribute<&Table::vertical>("vertical"),
		attributeOf<Table, readGap>("gap", "one or two numbers"),
		attribute<&Arrangement::hiddenToo>("hiddenToo"),
		attribute<&PageSettler::strength>("strength", toAny),
		attribute<&PageSettler::flick>("flick", toAny),

		attribute<&ProgressBar::setValue>("value"),
		attribute<&Slider::steps>("steps"),
		attribute<&TextInput::setText>("text"),
		attribute<&TextInput::hint>("hint"),
		attributeOf<TextInput, readHintKey>("hintKey", "the key of a text"),
		attribute<&TextInput::limit>("limit"),
		attribute<&TextInput::secret>("secret"),
		attribute<&TextInput::digits>("digits"),
		attribute<&Button::setUsable>("usable"),
		attribute<&Button::pressedLook>("pressed"),
		attribute<&Button::disabled>("disabled"),
		attribute<&Button::sound>("sound"),
		attribute<&ScrollView::axis>("axis"),
		attribute<&ScrollView::springsBack>("springsBack"),
		attribute<&Panel::clips>("clips"),

		attribute<&Label::setText>("text"),
		attributeOf<Label, readKey>("key", "the key of a text"),
		attribute<&Label::setFontSize>("font"),
		attribute<&Label::setBold>("bold"),
		attribute<&Label::setFit>("fit"),
		attribute<&Label::setPlain>("plain"),
		attribute<&Label::setAlign>("align"),
		attribute<&Label::lower>("lower"),
		attribute<&Label::outline>("outline"),
		attributeOf<Sprite, readSprite>("sprite", "the name of a sprite"),
		attribute<&Sprite::fill>("fill"),
		attribute<&Sprite::fillAmount>("fillAmount"),
		attribute<&Sprite::flipped>("flipped"),
		attribute<&Sprite::gray>("gray"),
		attributeOf<Polygon, readCorners>("corners", "places with colours, with commas between them"),
		attributeOf<Figure, readSkeleton>("skeleton", "the name of a skeleton"),
		attribute<&Figure::setSkin>("skin"),
		attributeOf<Figure, readPlay>("play", "the name of an animation"),
		attribute<&Figure::speed>("speed"),
		attribute<&Figure::flipped>("flipped"),
		attribute<&Figure::calm>("calm"),

		attribute<&Tween::duration>("duration"),
		attribute<&Tween::delay>("delay"),
		attribute<&Tween::ease>("ease"),
		attribute<&Tween::repeat>("repeat"),
		attribute<&Tween::playing>("playing"),
		attribute<&PositionTween::from>("from"),
		attribute<&PositionTween::to>("to"),
		attributeOf<ScaleTween, readScale<&ScaleTween::from>>("from", "one or two numbers"),
		attributeOf<ScaleTween, readScale<&ScaleTween::to>>("to", "one or two numbers"),
		attribute<&RotationTween::from>("from"),
		attribute<&RotationTween::to>("to"),
		attribute<&AlphaTween::from>("from"),
		attribute<&AlphaTween::to>("to"),
		attribute<&ColorTween::from>("from"),
		attribute<&ColorTween::to>("to"),
		attribute<&LayoutAnimation::skip>("skip"),
		attribute<&LayoutAnimation::playsAtStart>("playsAtStart"),

		attribute<&TouchArea::passesOn>("passesOn", toAny),
		attribute<&TouchArea::everyTap>("everyTap", toAny),
		attribute<&TouchArea::seenFirst>("seenFirst", toAny),
		attribute<&TouchArea::areaSize>("touchSize", toAny),
		attribute<&TouchArea::centre>("touchCentre", toAny),
		attribute<&Widget::setSize>("size", toAny),
		attribute<&Widget::pivot>("pivot", toAny),
		attribute<&Widget::depth>("depth", toAny),
		attribute<&Widget::order>("order", toAny),
		attribute<&Widget::color>("color", toAny),
		attribute<&Widget::setAlpha>("alpha", toAny),

		attributeOf<Placement, readAnchor>("anchor", "an edge or a corner (top left)", toAny),
		attributeOf<Placement, readInset>("inset", "one or two numbers", toAny),
	};
	return attributes;
}

const std::vector<Event>& Event::all() {
	static const std::vector<Event> events = {
		event<&Slider::change>("change"),
		event<&Slider::dragEnd>("dragEnd"),
		event<&TextInput::change>("change"),
		event<&TextInput::submit>("submit"),
		event<&ScrollView::dragStart>("dragStart"),
		event<&ScrollView::dragEnd>("dragEnd"),
		event<&ScrollView::moved>("moved"),
		event<&Arrangement::arranged>("arranged"),
		event<&PageSettler::settled>("settle", toAny),
		event<&PageSettler::changing>("changing", toAny),
		event<&Tween::end>("end"),
		event<&LayoutAnimation::end>("end"),
		event<&Figure::end>("end"),
		event<&Button::longPressStart>("longPress"),
		event<&Button::longPressEnd>("longPressEnd"),
		event<&TouchArea::click>("click", toAny),
		event<&TouchArea::press>("press", toAny),
		event<&TouchArea::release>("release", toAny),
		event<&TouchArea::dragStart>("dragStart", toAny),
		event<&TouchArea::drag>("drag", toAny),
		event<&TouchArea::dragEnd>("dragEnd", toAny),
		event<&TouchArea::drop>("drop", toAny),
	};
	return events;
}

const std::vector<Reference>& Reference::all() {
	static const std::vector<Reference> references = {
		reference<&ScrollView::horizontalBar>("horizontalBar"),
		reference<&ScrollView::verticalBar>("verticalBar"),
	};
	return references;
}

} // namespace engine
