#include "game/app/widgets/WebView.h"

#include <gtest/gtest.h>

namespace {

TEST(WebView, APageIsReadAndNothingInItIsRun) {
	EXPECT_EQ(
		readableText("<html><title>News</title><script>if (1 < 2) steal('<p>gold</p>')</script><!-- <p>old</p> -->"
					 "<h2>Cup\n night</h2><p>Herons &amp; Owls,<br>at last &lt;3</p><ul><li>one<li>two</ul></html>"),
		"[FFC93C]Cup night[-]\n\nHerons & Owls,\nat last <3\n\n• one\n• two");
	EXPECT_EQ(readableText("half a <tag"), "half a");
}

} // namespace
