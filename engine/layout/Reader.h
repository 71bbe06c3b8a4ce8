#pragma once

#include "engine/layout/Blueprint.h"
#include "engine/layout/Elements.h"
#include "engine/layout/Source.h"

#include <deque>
#include <functional>
#include <map>
#include <set>

namespace engine {

// Turns one layout file into a blueprint and checks every word of it against the engine's elements and the game's
// classes. It goes on after a mistake, so that all are reported at once.
class Reader {
public:
	using Load = std::function<Source(const std::string& name)>;
	explicit Reader(Load load) : load(std::move(load)) {}

	void read(Source source);

	Blueprint blueprint;
	std::map<std::string, Blueprint> templates;
	std::vector<std::string> mistakes;
	std::vector<std::string> tooSmall;      // texts too small to read and buttons too small to hit on a phone
	std::vector<std::string> missingAround; // what a file without classes needs from the one that includes it
	struct Unwired {
		std::string member; // "Shop::list"
		std::string place;
	};
	std::vector<Unwired> unwired() const;
	std::set<std::string> wired; // members, written in the same way

private:
	// A class of an element, with its component.
	struct Use {
		int piece;
		const ClassInfo* info;
		std::string place;
	};
	// The classes of one element and of those around it.
	struct Scope {
		const Scope* outer;
		std::vector<Use> uses;
	};
	struct Element {
		Source& source;
		int part;
		std::vector<int> pieces; // its own
		Scope& scope;
	};
	// An attribute that names another element, resolved when all are known.
	struct Pointing {
		int owner;
		void* (*cast)(Component& component);
		Member member;
		std::string names;
		std::string place;
	};

	void readElement(Source& source, int parent, const Scope* around, const std::string& fallbackName);
	void include(Source& source, int parent, const Scope* around, const std::string& fallbackName);
	void readTemplate(Source& source);
	void addDefaults(Source& source, const ElementKind& kind);
	int addPiece(Element& element, std::unique_ptr<Component> (*make)());
	void addPieces(Element& element, const ElementKind& kind);
	void checkSizes(const Source& source, int parent);
	void readNodeAttributes(Element& element);
	void readAttribute(Element& element, const Source::Written& written);
	bool readValue(Element& element, const Source::Written& written, bool mayAdd);
	bool readEvent(Element& element, const Source::Written& written, bool mayAdd);
	bool readMember(Element& element, const Source::Written& written);
	bool readPointing(Element& element, const Source::Written& written);
	void readMoments(Element& element, const std::string& text);
	bool wireTo(int piece, void* (*cast)(Component&), const Member& member, int part, const std::vector<int>& first);
	void wire(const Element& element, const std::string& id);
	void point(const Pointing& pointing);
	const Use* findOperation(const Element& element, const std::string& name, const Operation*& operation) const;
	int findPiece(const Element& element, bool (*matches)(const Component&)) const;
	template <class T>
	bool parse(const Source& source, const char* attribute, const std::string& text, T& value);
	void fault(const Source& source, const std::string& message);

	Load load;
	std::vector<std::string> including;
	std::vector<std::unique_ptr<Component>> samples; // one per piece, to ask what it is
	std::vector<float> scales;                       // one per part: how much smaller or larger it appears
	std::vector<bool> raised;                        // one per part: whether it is a raised button
	std::deque<Scope> scopes;
	std::set<std::pair<int, std::string>> wiredIds; // by the piece that has the member
	std::vector<Pointing> pointings;
	std::multimap<std::string, int> labels; // parts by name and id
	std::vector<Unwired> unwiredInside;     // in templates
};

} // namespace engine
