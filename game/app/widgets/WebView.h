#pragma once

#include "game/app/Toolkit.h"

#include <string>

// A web page as plain text: its headings, paragraphs and lists. Nothing in it is run, and nothing more is loaded.
//
//	<scroll id="page" class="WebView" size="600 400"><label id="text" size="600 0" fit="wrap" pivot="0 1"/></scroll>
class WebView : public Component {
public:
	void load(const std::string& address); // shows itself once the page is there
	void show(const std::string& html);
	// Covers the screen but for these margins, in pixels.
	void setMargins(int top, int left, int bottom, int right);

private:
	BIND(WebView, text)
	Ref<Label> text; // as wide as the page
};

// The text of a page, with its headings in gold.
std::string readableText(const std::string& html);
