#include "engine/layout/Source.h"

#include "engine/layout/Layout.h"

#include <pugixml.hpp>

#include <algorithm>

namespace engine {

namespace {

class Importer {
public:
	Importer(std::string_view xml, const std::string& file) : xml(xml), file(std::make_shared<std::string>(file)) {}

	Source import(const pugi::xml_node& node) const {
		Source source{*node.name() ? node.name() : "#text", {}, {}, file, lineAt(node.offset_debug())};
		for (const pugi::xml_attribute& attribute : node.attributes())
			source.attributes.push_back({attribute.name(), attribute.value()});
		for (const pugi::xml_node& child : node.children()) source.children.push_back(import(child));
		return source;
	}
	int lineAt(std::ptrdiff_t offset) const {
		return 1 +
			int(std::count(xml.begin(), xml.begin() + std::clamp<std::ptrdiff_t>(offset, 0, std::ssize(xml)), '\n'));
	}

private:
	std::string_view xml;
	std::shared_ptr<const std::string> file;
};

} // namespace

Source Source::parse(std::string_view xml, const std::string& file) {
	const Importer importer(xml, file);
	pugi::xml_document document;
	const pugi::xml_parse_result result = document.load_buffer(xml.data(), xml.size());
	if (!result)
		throw LayoutError(file + ":" + std::to_string(importer.lineAt(result.offset)) + ": " + result.description());
	return importer.import(document.document_element());
}

const std::string* Source::find(std::string_view name) const {
	const auto found = std::ranges::find(attributes, name, &Written::name);
	return found == attributes.end() ? nullptr : &found->value;
}

std::string Source::take(std::string_view name) {
	const auto found = std::ranges::find(attributes, name, &Written::name);
	if (found == attributes.end()) return {};
	std::string value = std::move(found->value);
	attributes.erase(found);
	return value;
}

void Source::set(const std::string& name, const std::string& value) {
	const auto found = std::ranges::find(attributes, name, &Written::name);
	if (found == attributes.end())
		attributes.push_back({name, value});
	else
		found->value = value;
}

std::string Source::label() const {
	if (const std::string* name = find("name")) return *name;
	if (const std::string* id = find("id")) return *id;
	return element;
}

std::string Source::place() const {
	return *file + ":" + std::to_string(line);
}

} // namespace engine
