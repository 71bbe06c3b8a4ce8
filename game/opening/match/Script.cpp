#include "game/opening/match/Script.h"

#include "engine/core/Resources.h"
#include "engine/storage/Sheet.h"
#include "game/opening/match/TQiuchang.h"

namespace zuqiu {

Script::Script(TQiuchang& match) : scene{match} {
	engine::Sheet::Place place{"Prefabs/tutorial/dianfengzhizhan/t_script"};
	for (const std::string& line : engine::split(engine::Resources::read(place.file), "\n")) {
		++place.line;
		try {
			if (!line.empty() && line.front() != '#') read(line);
		} catch (const std::exception& error) {
			throw std::runtime_error(place.says(error.what()));
		}
	}
}

// "1300 move : land; halt" is a step: its number, what it waits for, and what happens then. A line without number and
// wait continues what happens in the step before.
void Script::read(const std::string& line) {
	const std::size_t colon = line.find(':');
	if (colon == std::string::npos) throw std::runtime_error("there is no colon");
	const std::string start = engine::trim(line.substr(0, colon)), rest = engine::trim(line.substr(colon + 1));
	if (!start.empty()) {
		const std::string wait = engine::trim(start.substr(std::min(start.find(' '), start.size())));
		steps.push_back({std::stoi(start), wait.empty() ? [](Scene&) { return true; } : waits.read(wait), {}});
	}
	if (steps.empty()) throw std::runtime_error("the first step has no number");
	if (rest.empty()) return;
	for (const std::string& action : engine::split(rest, ";"))
		steps.back().actions.push_back(actions.read(engine::trim(action)));
}

void Script::advance() {
	if (next == steps.size()) return;
	const Step& step = steps[next];
	scene.waited += MatchObject::deltaTime;
	const bool isOver = step.isOver(scene);
	scene.tapped.clear();
	if (!isOver) return;
	if (++next < steps.size()) scene.match.stepIndex = steps[next].number;
	scene.waited = 0;
	for (const auto& action : step.actions) action(scene);
}

} // namespace zuqiu
