#include "game/app/overlays/GreatMoment.h"

GreatMoment& GreatMoment::show(Node& screen, const std::string& happened, const std::string& brings) {
	constexpr double toSee = 2, toRead = 1.5;
	auto& moment = *Layout::create("Prefabs/common/greatMoment", &screen).get<GreatMoment>();
	moment.node().add<engine::Layer>(); // in front of all levels of the screen
	moment.happenedLabel->setText(happened);
	moment.bringsLabel->setText(brings);
	moment.start("stay", moment.stay(brings.empty() ? toSee : toSee + toRead));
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
	node().destroy();
}
