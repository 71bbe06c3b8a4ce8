#include "engine/layout/Layout.h"

#include "engine/core/Resources.h"
#include "engine/core/Stage.h"
#include "engine/core/Text.h"
#include "engine/layout/Reader.h"

#include <map>

namespace engine {

namespace {

std::map<std::string, std::string> addedFiles; // from Layout::add
std::map<std::string, Blueprint> blueprints;   // by layout name; a template's is "file#template"

Source load(const std::string& name) {
	const std::string file = name + ".xml";
	if (const auto added = addedFiles.find(name); added != addedFiles.end()) return Source::parse(added->second, file);
	if (!Resources::exists(file)) throw LayoutError("There is no layout " + file + ".");
	return Source::parse(Resources::read(file), file);
}

const Blueprint& blueprintOf(const std::string& name) {
	if (const auto known = blueprints.find(name); known != blueprints.end()) return known->second;
	const std::string file = name.substr(0, name.find('#'));
	Reader reader(load);
	reader.read(load(file));
	for (const std::string& missing : reader.missingAround) reader.mistakes.push_back(missing);
	if (!reader.mistakes.empty()) throw LayoutError(join(reader.mistakes, "\n"));
	for (auto& [part, blueprint] : reader.templates) blueprints[file + "#" + part] = std::move(blueprint);
	blueprints[file] = std::move(reader.blueprint);
	if (const auto known = blueprints.find(name); known != blueprints.end()) return known->second;
	throw LayoutError(file + ".xml has no template " + name.substr(file.size() + 1) + ".");
}

std::string unwiredMessage(const Reader::Unwired& unwired) {
	return unwired.place + ": no element wires " + unwired.member;
}

} // namespace

bool Layout::exists(const std::string& name) {
	const std::string file = name.substr(0, name.find('#'));
	return addedFiles.contains(file) || Resources::exists(file + ".xml");
}

Node& Layout::create(const std::string& name, Node* parent) {
	return blueprintOf(name).build(parent ? *parent : Stage::current().root());
}

std::vector<std::string> Layout::check(const std::string& name) {
	try {
		Reader reader(load);
		reader.read(load(name));
		reader.mistakes.insert(reader.mistakes.end(), reader.tooSmall.begin(), reader.tooSmall.end());
		for (const Reader::Unwired& unwired : reader.unwired()) reader.mistakes.push_back(unwiredMessage(unwired));
		return reader.mistakes;
	} catch (const LayoutError& error) {
		return {error.what()};
	}
}

std::vector<std::string> Layout::checkAll() {
	std::vector<std::string> mistakes;
	std::set<std::string> wired;
	std::map<std::string, std::string> unwired; // one message per member
	for (const std::string& file : Resources::list("Prefabs")) {
		if (!file.ends_with(".xml")) continue;
		try {
			Reader reader(load);
			reader.read(load(file.substr(0, file.size() - 4)));
			for (const auto* found : {&reader.mistakes, &reader.tooSmall})
				mistakes.insert(mistakes.end(), found->begin(), found->end());
			wired.merge(reader.wired);
			for (const Reader::Unwired& member : reader.unwired())
				unwired.emplace(member.member, unwiredMessage(member));
		} catch (const LayoutError& error) {
			mistakes.push_back(error.what());
		}
	}
	for (const auto& [member, message] : unwired)
		if (!wired.contains(member)) mistakes.push_back(message);
	return mistakes;
}

void Layout::add(const std::string& name, const std::string& xml) {
	addedFiles[name] = xml;
	std::erase_if(
		blueprints, [&](const auto& known) { return known.first == name || known.first.starts_with(name + "#"); });
}

} // namespace engine
