#include "Shell.h"

#include "engine/storage/Files.h"

ShellTest::ShellTest() : main(start()) {
	frames(2); // the login screen opens
	main.gotoView("welcome");
}

MainController& ShellTest::start() {
	engine::setDataFolder(folder.path());
	for (const char* view : {"login", "welcome", "team", "footballerList", "popOne", "popTwo", "popThree"})
		Layout::add(std::string("Prefabs/mainView/") + view, "<view class='BaseView'/>");
	return startGame();
}

std::vector<std::string> ShellTest::shown() const {
	std::vector<std::string> names;
	for (const auto& view : main.views())
		if (view->isActive()) names.push_back(view->viewName);
	return names;
}
