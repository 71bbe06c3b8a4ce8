#include "Fingers.h"
#include "Shell.h"

#include "game/app/overlays/ConfirmViewWIthSpriteView.h"
#include "game/app/overlays/LoadingViewScript.h"
#include "game/app/overlays/VHToastAnimation.h"
#include "game/net/VHResponse.h"

namespace {

class Dialog : public ShellTest {
protected:
	OkHandler note(const std::string& answer) {
		return {&main, answer, [this, answer] { answers.push_back(answer); }};
	}
	std::vector<std::string> answers;
};

TEST_F(Dialog, OneYesAnswersEveryQuestionAskedSoFar) {
	main.showConfirm("First?", note("first"));
	main.showConfirm("Second?", note("second"));
	main.dialog().clickOk();
	EXPECT_EQ(answers, (std::vector<std::string>{"first", "second"}));
	main.dialog().clickOk();
	EXPECT_EQ(answers.size(), 2u);
}

// Otherwise the alert's only button would buy what the player was asked about.
TEST_F(Dialog, AnAlertOverAQuestionCancelsIt) {
	main.showConfirm("Buy it?", note("bought"), note("not bought"));
	main.showAlert("The game server is going to rest.");
	main.dialog().clickAlert();
	EXPECT_EQ(answers, std::vector<std::string>{"not bought"});
}

TEST_F(Dialog, AnAlertTakesThePlaceOfAToastWithTheSameWords) {
	const auto* toast = main.node().getBelow<VHToastAnimation>();
	main.showToastMessage("No answer.");
	main.showAlert("Go on?");
	EXPECT_TRUE(toast->isActive());
	main.showAlert("No answer.");
	EXPECT_FALSE(toast->isActive());
}

TEST_F(Dialog, AHandlerMayAskAgain) {
	main.showConfirm("Buy it?", {&main, "ask", [&] { main.showConfirm("Sure?", note("sure")); }});
	main.dialog().clickOk();
	EXPECT_TRUE(main.dialog().isActive());
	main.dialog().clickOk();
	EXPECT_EQ(answers, std::vector<std::string>{"sure"});
	EXPECT_FALSE(main.dialog().isActive());
}

TEST_F(Dialog, AQuestionIsNotAnsweredByTappingOn) {
	main.showConfirm("Buy it?", {});
	frames(1);
	const Vec2 yes(main.dialog().node().findBelow("ok")->worldPosition());
	main.popView("popOne");
	const auto ask = [&](Node&) { main.showConfirm("Buy it?", note("bought")); };
	engine::Touch::current().at(yes)->click.add({&main, "ask", ask});
	frames(150);
	fingers::tap(yes);
	frames(12);
	fingers::tap(yes);
	EXPECT_TRUE(answers.empty());
	frames(30);
	fingers::tap(yes);
	EXPECT_EQ(answers, std::vector<std::string>{"bought"});
}

TEST_F(Dialog, EveryFailureOfARequestIsToldInItsOwnWay) {
	const struct {
		std::int32_t code;
		const char* toast;
		bool dialog;
		const char* screen;
	} cases[] = {
		{VHResponse::CODE_FAILED, "Sorry", false, "team"},
		{VHResponse::CODE_FAILED_TO_LOGIN, "", true, "team"},
		{VHResponse::CODE_FAILED_LEVEL_LIMIT, "", true, "team"},
		{VHResponse::CODE_FAILED_CASH_NOT_ENOUGH, "", true, "team"},
		{VHResponse::CODE_FAILED_PACKAGE_FULL, "", false, "footballerPackageFullVIew"},
		{VHResponse::CODE_FAILED_PVE_POWER_NOT_ENOUGH, "", false, "powerConfirmView"},
		{VHResponse::CODE_FAILED_PVP_POWER_NOT_ENOUGH, "", false, "powerConfirmView"},
		{VHResponse::CODE_FAILED_NOT_SHOW_TOAST_ON_CLIENT, "", false, "team"},
	};
	for (const char* view : {"powerConfirmView", "footballerPackageFullVIew"})
		Layout::add(std::string("Prefabs/mainView/") + view, "<view class='BaseView'/>");
	for (const auto& c : cases) {
		SCOPED_TRACE(c.code);
		main.gotoView("team");
		main.showToastMessage("before");
		main.responseError(c.code, "Sorry");
		EXPECT_EQ(main.lastToast(), *c.toast ? c.toast : "before");
		EXPECT_EQ(main.dialog().isActive(), c.dialog);
		EXPECT_EQ(main.currentView()->viewName, c.screen);
	}
}

TEST_F(Dialog, AppearsOnceItsLinesStand) {
	main.showConfirm("It costs 20~cash_coin~a day.\nGo on?", {});
	EXPECT_GT(main.dialog().node().position().y, 1000);
	frames(12);
	EXPECT_EQ(main.dialog().node().position().y, 0);
}

TEST_F(Dialog, TheVeilStaysUntilEveryRequestIsDone) {
	const auto* shown = main.node().getBelow<LoadingViewScript>();
	Veil first, second;
	first.lift();
	first.lift();
	EXPECT_TRUE(shown->isActive());
	second.lift();
	EXPECT_FALSE(shown->isActive());

	Veil slow;
	frames(29);
	const Node* ground = shown->node().find("bg");
	EXPECT_FALSE(ground->isShown()) << "a quick answer shall not darken the screen";
	frames(2);
	EXPECT_TRUE(ground->isShown());
	frames(30 * 30);
	EXPECT_FALSE(shown->isActive()) << "it should give up";
	const Veil next;
	slow.lift();
	EXPECT_TRUE(shown->isActive()) << "another's end took it away";
}

} // namespace
