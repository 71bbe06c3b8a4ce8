#pragma once

#include "game/app/Toolkit.h"
#include "game/net/RequestController.h"

#include <cstdint>
#include <string>

class ConfirmViewWIthSpriteView;
class DescriptionView;
class HelpView;
class LoadingViewScript;
class ScrollMessageViewScript;
class VHToastAnimation;

// The overlays that stay above all screens for the whole run, and one-line ways to use them.
class BaseController : public Component, public RequestController {
public:
	Component& component() override { return *this; }

	void showToastMessage(const std::string& message) override; // an empty one shows nothing
	const std::string& lastToast() const;

	// A message with one button. `okMessage` is the button's text, by default "confirm".
	void showAlert(const std::string& message);
	void showAlert(const std::string& message, const std::string& okMessage, Handler<> ok = {});
	// A question, by default with "yes" and "no". Opening a screen answers it with cancel.
	void showConfirm(const std::string& message, Handler<> ok, Handler<> cancel = {});
	void showConfirm(const std::string& message, const std::string& okMessage, const std::string& cancelMessage,
		Handler<> ok, Handler<> cancel = {});

	void showDescription(
		const std::string& title, const std::string& preDesc, const std::string& desc, const std::string& picture = "");
	void hideDescription();
	void showHelpView(const std::string& ruleName); // a name of RuleTypeView

	void checkCanShowScrollMessage(); // the marquee asks the current screen again
	void startReceiveScrollMessage();

	void showFightCapacityChangeAnimation(std::int32_t preCapacity, std::int32_t finalCapacity) override;
	void showPowerConfirmView(bool isPvePower);
	void changeAccount(); // back to the login screen
	// Brings a list's scroll panel back to a place.
	static void resetGridPanelPosition(Node& dragObject, float panelLeftPosition, float panelTopPosition);

	void responseError(std::int32_t code, const std::string& message) override;

	ConfirmViewWIthSpriteView& dialog() const { return *confirmViewWIthSpriteView; }
	bool isVeiled() const; // a request is under way

protected:
	int showVeil(Veil::Look look) override;
	void hideVeil(int number) override;

	Ref<LoadingViewScript> loadingView2;
	Ref<VHToastAnimation> toast;
	Ref<DescriptionView> descriptionView;
	Ref<ConfirmViewWIthSpriteView> confirmViewWIthSpriteView;
	Ref<HelpView> helpView;
	Ref<ScrollMessageViewScript> scrollMessageView;
	Ref<Node> cameraObject; // holds passing full-screen animations

private:
	std::int32_t shownCapacity = 0; // the team's new strength that was last told

	BOUND(BaseController)
};
