#include "game/app/overlays/GreatMoment.h"

#include "game/app/MainController.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/player/User.h"

GreatMoment& GreatMoment::show(Node& screen, const std::string& happened, const std::string& brings) {
	constexpr double toSee = 2, toRead = 1.5;
	auto& moment = *Layout::create("Prefabs/common/greatMoment", &screen).get<GreatMoment>();
	present = &moment;
	MainController::instance().checkCanShowScrollMessage();
	moment.node().add<engine::Layer>(); // in front of all levels of the screen
	moment.happenedLabel->setText(happened);
	moment.bringsLabel->setText(brings);
	moment.start("stay", moment.stay(brings.empty() ? toSee : toSee + toRead));
	return moment;
}

GreatMoment& GreatMoment::ofTeam(
	Node& screen, const std::string& sign, const std::string& happened, const std::string& brings) {
	GreatMoment& moment = show(screen, happened, brings);
	const User player = currentPlayer();
	Node& team = Layout::create("Prefabs/common/teamMoment", &moment.pictures());
	const std::string sprites[][2] = {{"iconBg", player.iconBg}, {"icon", player.icon}, {"sign", sign}};
	for (const auto& [name, sprite] : sprites) {
		auto& picture = *team.findBelow(name)->get<Sprite>();
		picture.setSprite(sprite);
		picture.useNaturalSize();
	}
	return moment;
}

Routine GreatMoment::end(Ref<GreatMoment> moment) {
	while (moment) co_await nextFrame();
}

Routine GreatMoment::stay(double time) {
	co_await seconds(time);
	leave();
}

void GreatMoment::leave() {
	if (!isStarted("fade")) start("fade", fade());
}

Routine GreatMoment::fade() {
	constexpr float time = 0.25f;
	engine::AlphaTween::begin(node(), time, 0);
	co_await seconds(time);
	if (present.get() == this) present = {};
	MainController::instance().checkCanShowScrollMessage();
	node().destroy();
}
