#pragma once

#include <cstdint>

enum class DevicePerformanceLevel : std::uint8_t { Low, Mid, High };

// How finely a phone's renderer draws the game. This build's renderer has nothing to scale down and ignores it.
struct QualitySettings {
	enum class Shadows : std::uint8_t { None, HardOnly, All };

	int pixelLightCount = 2;
	int droppedTextureLevels = 0;
	int antiAliasing = 0; // samples per pixel
	bool softParticles = false;
	bool reflectionProbes = false;
	bool billboardsFaceCamera = false;
	Shadows shadows = Shadows::None;
	int verticalSyncCount = 0;

	static QualitySettings current;
};

// Picks the drawing quality for a phone's hardware, once at launch. Unused in this build.
class DevicePerformanceUtil {
public:
	struct Hardware {
		std::int32_t graphicsVendor = 0;
		std::int32_t graphicsMegabytes = 0;
		std::int32_t memoryMegabytes = 0;
	};

	static DevicePerformanceLevel GetDevicePerformanceLevel(const Hardware& hardware);
	static void ModifySettingsBasedOnPerformance(const Hardware& hardware);
	static void SetQualitySettings(DevicePerformanceLevel level);
};
