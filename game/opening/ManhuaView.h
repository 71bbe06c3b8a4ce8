#pragma once

#include "game/opening/ManhuaStep.h"
#include "game/opening/PiantouView.h"

#include <string>

// A comic that is read page by page. Its steps go by tens: while a page plays it is an odd ten; at an even one the reader
// looks at the page as long as he likes, and then goes on with what that step stands for.
class ManhuaView : public Component {
public:
	Ref<PiantouView> piantouView;
	std::int32_t stepIndex = 0;
	Ref<ManhuaStep> currentManhua; // the page on show

	void init(std::int32_t step);

protected:
	// `name` stands in the records. The pages are numbered through both comics.
	ManhuaView(const char* name, std::int32_t firstPage, std::int32_t pages)
		: name(name), firstPage(firstPage), pages(pages) {}

	void beginPage(); // hides the way on until it has ended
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
