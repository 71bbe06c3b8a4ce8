#pragma once

#include "engine/audio/Audio.h"
#include "engine/core/Routine.h"
#include "game/app/VHConstanString.h"

#include <string>

// Plays one background track at a time, and the short sounds of menus and of the match. It respects the player's
// settings for music and for effects.
class MusicManager {
public:
	static MusicManager& Instance();

	void changeBGM(const std::string& bgmName);
	void changeToLoginBGM() { changeBGM(VHConstanString::MUSIC_LOGIN_BG); }
	void changeToPVEBGM() { changeBGM(VHConstanString::MUSIC_MAIN_BG); }
	void initDefaultBGM() { changeBGM(VHConstanString::MUSIC_MAIN_BG); }
	void changeToPVPBGM() { changeBGM(VHConstanString::MUSIC_PVP_BG); }
	void changeToGameBGM() { changeBGM(VHConstanString::MUSIC_GAME_BG); }
	void switchBGMOption(bool option); // the player has changed the setting

	// Menu effects: each replaces the one before.
	void changeMusicEffect(const std::string& audioName, bool loop);
	void playMusicEffect(const std::string& audioName) { changeMusicEffect(audioName, false); }
	void playMusicEffectLoop(const std::string& audioName) { changeMusicEffect(audioName, true); }
	void playRecruitSound() { playMusicEffect(VHConstanString::MUSIC_EFFECT_RECRUIT); }
	void playAddFansSound() { playMusicEffect(VHConstanString::MUSIC_EFFECT_ADD_FANS); }
	void playSpallSound() { playMusicEffect(VHConstanString::MUSIC_EFFECT_SPALL); }
	void playAwakeSound() { playMusicEffect(VHConstanString::MUSIC_EFFECT_AWAKE); }
	void playClickSound(); // never cuts another effect short, and is silent during a match
	void stopMusicEffect();

	// How a match ended, in place of the music.
	void playWinSound() { playResult(VHConstanString::MUSIC_EFFECT_WIN); }
	void playLoseSound() { playResult(VHConstanString::MUSIC_EFFECT_LOSE); }
	void playDrawSound() { playResult(VHConstanString::MUSIC_EFFECT_DRAW); }

	// Effects of the match and of the opening: several may sound together.
	engine::Routine readQiuchangEffects(); // one a frame, so that none of them delays the frame it is played in
	void playQiuchangEffect(const std::string& audioName, bool loop);
	void stopQiuchangEffect(const std::string& audioName);
	void stopQiuchangAllEffect();

private:
	void playResult(const std::string& audioName);

	engine::Audio::Sound currentBGM = 0;
	engine::Audio::Sound currentMusicEffect = 0;
};
