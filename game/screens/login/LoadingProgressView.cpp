#include "game/screens/login/LoadingProgressView.h"

#include "engine/core/Random.h"

#include <algorithm>
#include <array>

using engine::Random;
using engine::toText;

namespace {

constexpr std::array qualitys = {"ORANGE", "PURPLE", "PURPLE"}; // of the three portraits
constexpr std::int64_t tipCount = 25;

} // namespace

void LoadingProgressView::init(ProgressFinish handler, LoginCallback resultDelegate_) {
	progressFinishHandler = std::move(handler);
	resultDelegate = std::move(resultDelegate_);
}

void LoadingProgressView::loadDataFinish(const LoginResult& result_) {
	finish = true;
	result = result_;
	error = !result.success;
}

void LoadingProgressView::onStart() {
	skeletonAnimation->order = 1;
	showCharactor();
	tip->setText(interfaceText("loading.tip." + toText(Random::current().integer(1, tipCount))));
	start("progress", progress());
}

void LoadingProgressView::showCharactor() {
	const std::size_t index = Random::current().index(qualitys.size());
	const std::string number = toText(std::int64_t(index) + 1);
	bg->setSprite("ui_loading_" + number);
	charactor->setSprite("l_c_" + number);
	charactorName->setText(interfaceText("loading.charactor.name." + number));
	position->setText(interfaceText("loading.duty") + interfaceText("loading.charactor.position." + number));
	quality->setSprite(std::string("quality_") + qualitys[index]);
	des->setText(interfaceText("loading.charactor.des." + number));
}

Routine LoadingProgressView::progress() {
	const Vec3 runner = skeletonAnimation->node().position();
	const float barLength = slider->get<Widget>()->width();
	while (!error && time > 0) {
		time = finish ? time - SPEED_FAST : std::max(time - speed_one, 1);
		const float part = std::clamp(1 - float(time) / timeout, 0.f, 1.f);
		slider->setValue(part);
		sliderPercent->setText(toText(engine::roundNearest<std::int16_t>(part * 100)) + "%");
		engine::PositionTween::begin(skeletonAnimation->node(), 1, runner + Vec3{part * barLength, 0});
		if (time >= 0) co_await seconds(1);
	}
	co_await nextFrame(); // so that the full bar is seen
	progressFinishHandler(resultDelegate, result);
	_clickClose();
}
