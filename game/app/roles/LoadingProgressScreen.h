#pragma once

#include "game/app/PlatformServices.h"

#include <cstdint>

// "loadingViewProgress": runs its bar to the end while data is loaded, then calls back.
class LoadingProgressScreen {
public:
	static constexpr std::int32_t SPEED_SLOW = 1, SPEED_MID = 10, SPEED_FAST = 30; // percent a second
	// Gets what `init` was given, and the result.
	using ProgressFinish = engine::Handler<const LoginCallback&, const LoginResult&>;

	virtual ~LoadingProgressScreen() = default;
	virtual void init(ProgressFinish handler, LoginCallback resultDelegate) = 0;
	virtual void loadDataFinish(const LoginResult& result) = 0;
	virtual void changeSpeed(std::int32_t speed) = 0;
};
