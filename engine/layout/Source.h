#pragma once

#include <memory>
#include <string>
#include <string_view>
#include <vector>

namespace engine {

// An element as it stands in a layout file.
struct Source {
	struct Written {
		std::string name;
		std::string value;
	};
	std::string element;
	std::vector<Written> attributes;
	std::vector<Source> children;
	std::shared_ptr<const std::string> file; // for messages
	int line = 0;
	bool included = false; // from another file than the classes around it

	// The outermost element of an XML text. Throws a LayoutError if it isn't XML.
	static Source parse(std::string_view xml, const std::string& file);

	const std::string* find(std::string_view name) const; // an attribute's value, or null
	std::string take(std::string_view name);              // the same, and removes it
	void set(const std::string& name, const std::string& value);
	std::string label() const; // what the file calls it: its name or id, else the element
	std::string place() const; // "login.xml:12"
};

} // namespace engine
