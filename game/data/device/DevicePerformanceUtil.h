#pragma once

#include <cstdint>

enum class DevicePerformanceLevel : std::uint8_t { Low, Mid, High };

// How finely a phone's renderer draws the game. The painter of this build has nothing to save on and reads none of it.
struct QualitySettings {
	enum class Shadows : std::uint8_t { None, HardOnly, All };

	int pixelLightCount = 2;
	int droppedTextureLevels = 0;
	int antiAliasing = 0; // samples a pixel
	bool softParticles = false;
	bool reflectionProbes = false;
	bool billboardsFaceCamera = false;
	Shadows shadows = Shadows::None;
	int verticalSyncCount = 0;

	static QualitySettings current;
};

// Picks the drawing quality from what a phone has, once at launch. Nothing asks for it in this build.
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
