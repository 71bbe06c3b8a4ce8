#pragma once

#include "game/opening/ManhuaStep.h"
#include "game/opening/PiantouView.h"

#include <string>

// A comic that is read page by page. Its steps count by tens: an odd ten while a page plays, then an even one while the
// reader looks at the page for as long as they like. The even one is also the step to go on with.
class ManhuaView : public Component {
public:
	Ref<PiantouView> piantouView;
	std::int32_t stepIndex = 0;
	Ref<ManhuaStep> currentManhua; // the page on show

	void init(std::int32_t step);

protected:
	// `name` appears in the reports. The pages of both comics are numbered consecutively.
	ManhuaView(const char* name, std::int32_t firstPage, std::int32_t pages)
		: name(name), firstPage(firstPage), pages(pages) {}

	void beginPage(); // hides `nextObject` until the page has ended
	virtual void pageEnded();
	virtual void afterLastPage() { end(); }
	void end();               // silences the last page
	virtual void leave() = 0; // for what comes after this comic

private:
	BIND(ManhuaView, container, nextObject)
	HANDLERS(ManhuaView, onClickNext, clickSkip)

	void doStep();
	void loadManhuaStep(const std::string& animationName);
	void onClickNext();
	void clickSkip();

	const char* name;
	std::int32_t firstPage;
	std::int32_t pages;
	Ref<Node> container;
	Ref<Node> nextObject;
};
