#include "game/data/device/DevicePerformanceUtil.h"

QualitySettings QualitySettings::current;

DevicePerformanceLevel DevicePerformanceUtil::GetDevicePerformanceLevel(const Hardware& hardware) {
	constexpr std::int32_t sharedMemoryGraphics = 0x8086;
	if (hardware.graphicsVendor == sharedMemoryGraphics || hardware.graphicsMegabytes < 2000 ||
		hardware.memoryMegabytes < 4000)
		return DevicePerformanceLevel::Low;
	const bool isHigh = hardware.graphicsMegabytes >= 4000 && hardware.memoryMegabytes >= 8000;
	return isHigh ? DevicePerformanceLevel::High : DevicePerformanceLevel::Mid;
}

void DevicePerformanceUtil::ModifySettingsBasedOnPerformance(const Hardware& hardware) {
	SetQualitySettings(GetDevicePerformanceLevel(hardware));
}

void DevicePerformanceUtil::SetQualitySettings(DevicePerformanceLevel level) {
	using Shadows = QualitySettings::Shadows;
	const int unchanged = QualitySettings::current.droppedTextureLevels;
	switch (level) {
	case DevicePerformanceLevel::Low:
		QualitySettings::current = {2, 1, 0, false, false, false, Shadows::None, 0};
		break;
	case DevicePerformanceLevel::Mid:
		QualitySettings::current = {4, unchanged, 2, false, true, true, Shadows::HardOnly, 2};
		break;
	case DevicePerformanceLevel::High:
		QualitySettings::current = {4, unchanged, 8, true, true, true, Shadows::All, 2};
		break;
	}
}
