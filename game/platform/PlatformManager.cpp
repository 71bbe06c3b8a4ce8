#include "game/platform/PlatformManager.h"

PlatformVH& PlatformManager::getPlatformVh() {
	static PlatformVH platformVH;
	return platformVH;
}

PlatformZN& PlatformManager::getPlatformZN() {
	static PlatformZN platformZN;
	return platformZN;
}

PlatformCHANNEL& PlatformManager::getPlatformCHANNEL() {
	static PlatformCHANNEL platformCHANNEL;
	return platformCHANNEL;
}

PlatformANYSDK& PlatformManager::getPlatformANYSDK() {
	static PlatformANYSDK platformANYSDK;
	return platformANYSDK;
}
