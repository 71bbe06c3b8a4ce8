#include "game/app/services/MusicManager.h"

#include "engine/core/Resources.h"
#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/data/device/VHSettingDao.h"

#include <filesystem>

using engine::Audio;

namespace {

bool isOn(bool VHSetting::*option) {
	const auto setting = DaoManager::vhSettingDao->getSetting();
	return setting && (*setting).*option;
}

} // namespace

MusicManager& MusicManager::Instance() {
	static MusicManager instance;
	return instance;
}

void MusicManager::changeBGM(const std::string& bgmName) {
	if (!isOn(&VHSetting::music) || Audio::nameOf(currentBGM) == bgmName) return;
	Audio::stop(currentBGM);
	currentBGM = Audio::play(bgmName, true);
}

void MusicManager::switchBGMOption(bool option) {
	if (option) return initDefaultBGM();
	Audio::stop(std::exchange(currentBGM, 0));
}

void MusicManager::changeMusicEffect(const std::string& audioName, bool loop) {
	if (!isOn(&VHSetting::musicEffect)) return;
	stopMusicEffect();
	currentMusicEffect = Audio::play(audioName, loop);
}

void MusicManager::playClickSound() {
	const std::string playing = Audio::nameOf(currentMusicEffect);
	if (!playing.empty() && playing != VHConstanString::MUSIC_EFFECT_CLICK) return;
	const BaseView* view = MainController::instance().currentView();
	if (view && view->viewName == VHConstanString::VIEW_QIUCHANG) return;
	playMusicEffect(VHConstanString::MUSIC_EFFECT_CLICK);
}

void MusicManager::stopMusicEffect() {
	Audio::stop(currentMusicEffect);
}

void MusicManager::playResult(const std::string& audioName) {
	Audio::stop(currentBGM);
	playMusicEffect(audioName);
}

void MusicManager::playQiuchangEffect(const std::string& audioName, bool loop) {
	if (isOn(&VHSetting::musicEffect)) Audio::play(audioName, loop);
}

engine::Routine MusicManager::readQiuchangEffects() {
	if (!isOn(&VHSetting::musicEffect)) co_return;
	for (const std::string& file : engine::Resources::list("audio")) {
		if (!file.starts_with("audio/sound_")) continue;
		Audio::read(std::filesystem::path(file).stem());
		co_await engine::nextFrame();
	}
}

void MusicManager::stopQiuchangEffect(const std::string& audioName) {
	for (const Audio::Sound sound : Audio::playing())
		if (sound != currentBGM && sound != currentMusicEffect && Audio::nameOf(sound) == audioName) Audio::stop(sound);
}

void MusicManager::stopQiuchangAllEffect() {
	for (const Audio::Sound sound : Audio::playing())
		if (sound != currentBGM && sound != currentMusicEffect) Audio::stop(sound);
}
