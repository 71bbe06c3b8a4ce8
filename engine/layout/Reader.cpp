#include "engine/layout/Reader.h"

#include "engine/core/Numbers.h"
#include "engine/core/Text.h"
#include "engine/layout/Layout.h"
#include "engine/layout/Placement.h"
#include "engine/widgets/Motion.h"
#include "engine/widgets/Sprite.h"

#include <algorithm>
#include <utility>

namespace engine {

namespace {

constexpr float smallestText = 18, lowestTouch = 64; // units

std::vector<std::string> wordsOf(const std::string& text) {
	std::vector<std::string> words = split(text, " ");
	std::erase(words, "");
	return words;
}

std::string memberName(const ClassInfo::Bound<Member>& member) {
	return std::string(member.className) + "::" + member.name;
}

// Whether such an element has the attribute by itself.
bool hasAttribute(const ElementKind& kind, const std::string& name) {
	return std::ranges::any_of(kind.components, [&](const ComponentKind& component) {
		const std::unique_ptr<Component> sample = component.make();
		return std::ranges::any_of(Attribute::all(),
			[&](const Attribute& attribute) { return attribute.name == name && attribute.owner.matches(*sample); });
	});
}

// Moves attributes that are meant for a part to it: "label.color", and those that only the part has.
void handOver(Source& source, const ElementKind& kind, Source& part) {
	const ElementKind& partKind = *ElementKind::find(part.element);
	const std::string prefix = part.label() + ".";
	for (const Source::Written& written : std::exchange(source.attributes, {})) {
		const bool named = written.name.starts_with(prefix);
		const std::string name = named ? written.name.substr(prefix.size()) : written.name;
		if (!named && (hasAttribute(kind, name) || !hasAttribute(partKind, name))) {
			source.attributes.push_back(written);
			continue;
		}
		part.set(name, written.value);
		part.take("optional");
		if (name == "size") part.take("inset");
	}
}

// A button that goes down when it is pressed shows its lower edge until then, so its face is above its middle.
constexpr float faceAbove = 4;
bool isRaised(const Source& source) {
	const std::string* picture = source.find("sprite");
	return source.element == "button" && picture && Sprite::exists(*picture + "_pressed");
}

template <class T>
bool isA(const Component& component) {
	return dynamic_cast<const T*>(&component);
}

} // namespace

void Reader::read(Source source) {
	const std::string name = source.file->substr(0, source.file->rfind('.'));
	including = {name};
	readElement(source, -1, nullptr, name.substr(name.rfind('/') + 1));
	for (const Pointing& pointing : pointings) point(pointing);
	if (blueprint.parts.empty() && mistakes.empty()) fault(source, "the outermost element must be a widget");
}

void Reader::readElement(Source& source, int parent, const Scope* around, const std::string& fallbackName) {
	if (source.element == "include") return include(source, parent, around, fallbackName);
	if (source.element == "template") return readTemplate(source);
	const ElementKind* kind = ElementKind::find(source.element);
	if (!kind) return fault(source, "there is no element <" + source.element + ">");
	if (kind->ofParent && parent < 0) return fault(source, "<" + source.element + "> needs an element around it");
	addDefaults(source, *kind);

	Element element{source, parent, {}, scopes.emplace_back(Scope{around, {}})};
	const std::string id = source.take("id");
	if (!kind->ofParent) {
		const std::string name = source.take("name");
		element.part = int(blueprint.parts.size());
		blueprint.parts.push_back({!name.empty() ? name : !id.empty() ? id : fallbackName, parent});
		checkSizes(source, parent);
		raised.push_back(isRaised(source));
		for (const std::string& label : std::set{name, id})
			if (!label.empty()) labels.emplace(label, element.part);
	}
	addPieces(element, *kind);
	readNodeAttributes(element);
	if (!kind->ofParent && parent >= 0 && raised[std::size_t(parent)])
		blueprint.values.push_back([part = std::size_t(element.part)](Blueprint::Building& made) {
			made.nodes[part]->setPosition(made.nodes[part]->position() + Vec3(0, faceAbove));
		});
	for (const Source::Written& written : std::exchange(source.attributes, {})) readAttribute(element, written);
	if (const int placement = findPiece(element, &isA<Placement>); placement >= 0)
		blueprint.values.push_back([placement](Blueprint::Building& made) {
			static_cast<Placement*>(made.components[std::size_t(placement)])->place();
		});

	const Scope* inner = element.scope.uses.empty() ? around : &element.scope;
	for (Source& child : source.children) readElement(child, element.part, inner, child.element);
	if (!id.empty()) wire(element, id);
}

// Replaces this element by the outermost one of the named file; attributes written here override those written there.
void Reader::include(Source& source, int parent, const Scope* around, const std::string& fallbackName) {
	const std::string name = source.take("file");
	if (std::ranges::find(including, name) != including.end()) return fault(source, name + " includes itself");
	if (!source.children.empty()) return fault(source, "<include> can hold no elements");
	Source piece;
	try {
		piece = load(name);
	} catch (const LayoutError& error) {
		return fault(source, error.what());
	}
	const auto mark = [](auto&& self, Source& part) -> void {
		part.included = true;
		for (Source& child : part.children) self(self, child);
	};
	mark(mark, piece);
	piece.included = source.included;
	for (const Source::Written& written : source.attributes) piece.set(written.name, written.value);
	including.push_back(name);
	readElement(piece, parent, around, fallbackName == "include" ? piece.element : fallbackName);
	including.pop_back();
}

void Reader::readTemplate(Source& source) {
	const std::string name = source.take("name");
	if (name.empty() || source.children.size() != 1 || !source.attributes.empty())
		return fault(source, "<template> takes a name and holds one element");
	Reader inner(load);
	inner.including = including;
	inner.readElement(source.children.front(), -1, nullptr, name);
	for (const Pointing& pointing : inner.pointings) inner.point(pointing);
	for (const auto* faults : {&inner.mistakes, &inner.missingAround})
		mistakes.insert(mistakes.end(), faults->begin(), faults->end());
	tooSmall.insert(tooSmall.end(), inner.tooSmall.begin(), inner.tooSmall.end());
	const std::vector<Unwired> left = inner.unwired();
	unwiredInside.insert(unwiredInside.end(), left.begin(), left.end());
	wired.merge(inner.wired);
	templates[name] = std::move(inner.blueprint);
}

void Reader::addDefaults(Source& source, const ElementKind& kind) {
	if (!kind.defaults) return;
	Source defaults = Source::parse(kind.defaults, *source.file);
	if (source.find("size")) defaults.take("inset");
	for (const Source::Written& written : std::exchange(source.attributes, std::move(defaults.attributes)))
		source.set(written.name, written.value);
	std::erase_if(defaults.children, [&](const Source& part) {
		return std::ranges::find(source.children, part.label(), &Source::label) != source.children.end();
	});
	for (Source& part : defaults.children) {
		part.line = source.line;
		part.included = source.included;
		handOver(source, kind, part);
	}
	std::erase_if(defaults.children, [](const Source& part) { return part.find("optional"); });
	source.children.insert(source.children.begin(), defaults.children.begin(), defaults.children.end());
}

int Reader::addPiece(Element& element, std::unique_ptr<Component> (*make)()) {
	const int piece = int(blueprint.pieces.size());
	blueprint.pieces.push_back({element.part, make});
	samples.push_back(make());
	element.pieces.push_back(piece);
	return piece;
}

// If a class of the element derives from one of the components that the element brings, it replaces that component.
void Reader::addPieces(Element& element, const ElementKind& kind) {
	std::vector<const ClassInfo*> classes;
	for (const std::string& name : wordsOf(element.source.take("class"))) {
		if (const ClassInfo* info = ClassInfo::find(name))
			classes.push_back(info);
		else
			fault(element.source, "there is no class " + name + " that a source file includes");
	}
	for (const ComponentKind& component : kind.components)
		if (std::ranges::none_of(classes, [&](const ClassInfo* info) { return component.matches(*info->make()); }))
			addPiece(element, component.make);
	for (const ClassInfo* info : classes)
		element.scope.uses.push_back({addPiece(element, info->make), info, element.source.place()});
}

// Checks sizes as they appear, with the scales of everything around.
void Reader::checkSizes(const Source& source, int parent) {
	const auto height = [&](const char* attribute) {
		const std::string* text = source.find(attribute);
		Vec2 size;
		return text && (parseValue(*text, size) || parseValue(*text, size.y)) ? size.y : 0;
	};
	const float around = parent < 0 ? 1 : scales[std::size_t(parent)];
	scales.push_back(source.find("scale") ? around * height("scale") : around);
	const auto check = [&](const char* what, float size, float least) {
		size *= scales.back();
		if (size > 0 && size < least - 0.01f)
			tooSmall.push_back(formatText("{0}: a {1} that is {2} high in {3}.xml, less than {4}", source.place(), what,
				int(size), including.front(), int(least)));
	};
	check("text", height("font"), smallestText);
	if (source.find("click")) check("button", std::max(height("size"), height("touchSize")), lowestTouch);
}

template <class T>
bool Reader::parse(const Source& source, const char* attribute, const std::string& text, T& value) {
	if (parseValue(text, value)) return true;
	fault(source, std::string(attribute) + "=\"" + text + "\" makes no sense");
	return false;
}

void Reader::readNodeAttributes(Element& element) {
	Source& source = element.source;
	const auto change = [&](auto&& work) {
		blueprint.values.push_back(
			[part = std::size_t(element.part), work](Blueprint::Building& made) { work(*made.nodes[part]); });
	};
	const auto read = [&](const char* attribute, auto value, auto&& put) {
		if (!source.find(attribute)) return;
		if (parse(source, attribute, source.take(attribute), value))
			change([value, put](Node& node) { put(node, value); });
	};
	read("tag", std::string(), [](Node& node, const std::string& tag) { node.setTag(tag); });
	read("at", Vec3(), [](Node& node, const Vec3& place) { node.setPosition(place); });
	read("hidden", false, [](Node& node, bool hidden) { node.setActive(!hidden); });
	// A single number rotates in the plane, and scales alike in all directions.
	float single = 0;
	if (const std::string* text = source.find("rotation"); text && parseValue(*text, single)) {
		source.take("rotation");
		change([single](Node& node) { node.setRotation({0, 0, single}); });
	}
	if (const std::string* text = source.find("scale"); text && parseValue(*text, single)) {
		source.take("scale");
		change([single](Node& node) { node.setScale(single); });
	}
	read("rotation", Vec3(), [](Node& node, const Vec3& degrees) { node.setRotation(degrees); });
	read("scale", Vec3(), [](Node& node, const Vec3& scale) { node.setScale({scale.x, scale.y, 1}); });
}

// What a class of the game lists overrides what the engine's widgets call by the same name.
void Reader::readAttribute(Element& element, const Source::Written& written) {
	if (written.name == "moment") return readMoments(element, written.value);
	const bool known = readMember(element, written) || readValue(element, written, false) ||
		readEvent(element, written, false) || readPointing(element, written) || readValue(element, written, true) ||
		readEvent(element, written, true);
	if (!known) fault(element.source, "<" + element.source.element + "> has no attribute " + written.name);
}

int Reader::findPiece(const Element& element, bool (*matches)(const Component&)) const {
	for (const int piece : element.pieces)
		if (matches(*samples[std::size_t(piece)])) return piece;
	return -1;
}

bool Reader::readValue(Element& element, const Source::Written& written, bool mayAdd) {
	for (const Attribute& attribute : Attribute::all()) {
		if (attribute.name != written.name) continue;
		int piece = findPiece(element, attribute.owner.matches);
		if (piece < 0 && mayAdd && attribute.adds) piece = addPiece(element, attribute.owner.make);
		if (piece < 0) continue;
		if (const auto change = attribute.read(written.value))
			blueprint.values.push_back(
				[piece = std::size_t(piece), change](Blueprint::Building& made) { change(*made.components[piece]); });
		else
			fault(element.source, written.name + "=\"" + written.value + "\" is not " + attribute.takes);
		return true;
	}
	return false;
}

// An operation belongs to the nearest class around the element that has it, else to the element's own classes.
const Reader::Use* Reader::findOperation(
	const Element& element, const std::string& name, const Operation*& operation) const {
	const auto search = [&](const Scope& scope) -> const Use* {
		for (const Use& use : scope.uses)
			if ((operation = use.info->operation(name))) return &use;
		return nullptr;
	};
	for (const Scope* scope = element.scope.outer; scope; scope = scope->outer)
		if (const Use* use = search(*scope)) return use;
	return search(element.scope);
}

bool Reader::readEvent(Element& element, const Source::Written& written, bool mayAdd) {
	for (const Event& event : Event::all()) {
		if (event.name != written.name) continue;
		int piece = findPiece(element, event.owner.matches);
		if (piece < 0 && mayAdd && event.adds) piece = addPiece(element, event.owner.make);
		if (piece < 0) continue;
		const Operation* operation = nullptr;
		const Use* use = findOperation(element, written.value, operation);
		if (!use) {
			const bool piece = !element.scope.outer && element.scope.uses.empty();
			(piece ? missingAround : mistakes)
				.push_back(
					element.source.place() + ": " + written.name + ": no class has the operation " + written.value);
		} else if (!operation->bind && !event.drags) {
			fault(element.source, written.name + ": " + written.value + " wants a pointer, which only drags have");
		} else {
			const auto cast = use->info->operation(written.value)->cast;
			blueprint.handlers.push_back([piece = std::size_t(piece), owner = std::size_t(use->piece), cast,
											 operation = *operation, bind = event.bind](Blueprint::Building& made) {
				bind(*made.components[piece], operation, cast(*made.components[owner]));
			});
		}
		return true;
	}
	return false;
}

bool Reader::readMember(Element& element, const Source::Written& written) {
	for (const Use& use : element.scope.uses) {
		const auto* member = use.info->member(written.name);
		if (!member || !member->set) continue;
		if (member->set(member->find(member->cast(*samples[std::size_t(use.piece)])), written.value))
			blueprint.values.push_back(
				[piece = std::size_t(use.piece), member, text = written.value](Blueprint::Building& made) {
					member->set(member->find(member->cast(*made.components[piece])), text);
				});
		else
			fault(element.source, written.name + "=\"" + written.value + "\" is not " + member->kind);
		return true;
	}
	return false;
}

// A member that points to another element, by its name.
bool Reader::readPointing(Element& element, const Source::Written& written) {
	for (const Use& use : element.scope.uses) {
		const auto* member = use.info->member(written.name);
		if (!member) continue;
		pointings.push_back({use.piece, member->cast, *member, written.value, element.source.place()});
		wired.insert(memberName(*member));
		return true;
	}
	for (const Reference& reference : Reference::all()) {
		if (reference.member.name != written.name) continue;
		for (const int piece : element.pieces) {
			if (!reference.cast(*samples[std::size_t(piece)])) continue;
			pointings.push_back({piece, reference.cast, reference.member, written.value, element.source.place()});
			return true;
		}
	}
	return false;
}

// "0.4:showStars 1.2:shake"
void Reader::readMoments(Element& element, const std::string& text) {
	const int piece = findPiece(element, &isA<LayoutAnimation>);
	if (piece < 0) return fault(element.source, "only <animation> has moments");
	for (const std::string& word : wordsOf(text)) {
		const std::size_t colon = std::min(word.find(':'), word.size());
		const std::string name = word.substr(std::min(colon + 1, word.size()));
		float time = 0;
		const Operation* operation = nullptr;
		const Use* use = findOperation(element, name, operation);
		if (!parseValue(word.substr(0, colon), time) || !use || !operation->bind) {
			fault(element.source, "moment: \"" + word + "\" is no time and operation (0.4:showStars)");
			continue;
		}
		blueprint.handlers.push_back([piece = std::size_t(piece), owner = std::size_t(use->piece), time,
										 bound = use->info->operation(name)](Blueprint::Building& made) {
			static_cast<LayoutAnimation*>(made.components[piece])
				->moments.push_back({time, bound->bind(bound->cast(*made.components[owner]))});
		});
	}
}

// Points the member at whatever fits at that part: one of the components, the element's own first, or the node itself.
bool Reader::wireTo(
	int piece, void* (*cast)(Component&), const Member& member, int part, const std::vector<int>& first) {
	const auto add = [&](auto&& target) {
		blueprint.wires.push_back([piece = std::size_t(piece), cast, member, target](Blueprint::Building& made) {
			member.wire(member.find(cast(*made.components[piece])), target(made));
		});
		return true;
	};
	std::vector<int> candidates = first;
	for (int other = 0; other < int(samples.size()); ++other)
		if (blueprint.pieces[std::size_t(other)].part == part) candidates.push_back(other);

	void* const found = member.find(cast(*samples[std::size_t(piece)]));
	for (const int candidate : candidates)
		if (member.wire(found, *samples[std::size_t(candidate)]))
			return add([candidate = std::size_t(candidate)](
						   Blueprint::Building& made) -> Object& { return *made.components[candidate]; });
	if (member.wire(found, *Blueprint::looseNode()))
		return add([part = std::size_t(part)](Blueprint::Building& made) -> Object& { return *made.nodes[part]; });
	return false;
}

// An id belongs to the nearest class around the element that has such a member.
void Reader::wire(const Element& element, const std::string& id) {
	const std::string thisElement = "<" + element.source.element + ">";
	for (const Scope* scope = element.scope.outer; scope; scope = scope->outer) {
		for (const Use& use : scope->uses) {
			const auto* member = use.info->member(id);
			if (!member || !member->wire) continue;
			wired.insert(memberName(*member));
			const bool again = !wiredIds.emplace(use.piece, id).second;
			if (again && !member->isList && !element.source.included)
				fault(element.source, memberName(*member) + " has its element already, further up");
			if (!wireTo(use.piece, member->cast, *member, element.part, element.pieces))
				fault(element.source, thisElement + " is not what " + memberName(*member) + " points to");
			return;
		}
	}
	if (element.scope.outer && !element.source.included)
		fault(element.source, "no class has a member " + id + " for this " + thisElement);
}

void Reader::point(const Pointing& pointing) {
	const std::string start = pointing.place + ": " + pointing.member.name + ": ";
	for (const std::string& name : wordsOf(pointing.names)) {
		const auto [begin, end] = labels.equal_range(name);
		if (begin == end)
			mistakes.push_back(start + "no element is called " + name);
		else if (std::none_of(begin, end, [&](const auto& part) {
					 return wireTo(pointing.owner, pointing.cast, pointing.member, part.second, {});
				 }))
			mistakes.push_back(start + name + " is of another kind");
	}
}

std::vector<Reader::Unwired> Reader::unwired() const {
	std::vector<Unwired> all = unwiredInside;
	for (const Scope& scope : scopes)
		for (const Use& use : scope.uses)
			for (const auto& member : use.info->members)
				if (member.wire && !wired.contains(memberName(member))) all.push_back({memberName(member), use.place});
	return all;
}

void Reader::fault(const Source& source, const std::string& message) {
	mistakes.push_back(source.place() + ": " + message);
}

} // namespace engine
