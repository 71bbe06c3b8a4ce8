#include "game/app/widgets/WebView.h"

#include "engine/core/Log.h"
#include "engine/core/Text.h"
#include "engine/graphics/Screen.h"
#include "engine/http/HttpClient.h"

#include <algorithm>
#include <array>

namespace {

using namespace std::string_view_literals;

struct Tag {
	std::string name; // "p", "/p"
	std::size_t end;  // the place after it
};

Tag readTag(const std::string& html, std::size_t start) {
	if (html.compare(start, 4, "<!--") == 0) {
		const std::size_t end = html.find("-->", start);
		return {"", end == std::string::npos ? html.size() : end + 3};
	}
	const std::size_t end = std::min(html.find('>', start), html.size());
	const std::size_t nameEnd = std::min(html.find_first_of(" \t\r\n>", start), end);
	return {engine::toLower(html.substr(start + 1, nameEnd - start - 1)), std::min(end + 1, html.size())};
}

std::string readEntity(const std::string& html, std::size_t& place) {
	static constexpr std::array entities{std::pair{"&amp;"sv, "&"}, std::pair{"&lt;"sv, "<"}, std::pair{"&gt;"sv, ">"},
		std::pair{"&quot;"sv, "\""}, std::pair{"&#39;"sv, "'"}, std::pair{"&nbsp;"sv, " "}};
	for (const auto& [written, meant] : entities)
		if (html.compare(place, written.size(), written) == 0) {
			place += written.size();
			return meant;
		}
	++place;
	return "&";
}

// Begins a new line, or leaves a blank one before it.
void breakLine(std::string& text, bool freeLine) {
	while (text.ends_with(' ')) text.pop_back();
	if (text.empty()) return;
	const std::string wanted = freeLine ? "\n\n" : "\n";
	while (!text.ends_with(wanted)) text += '\n';
}

} // namespace

std::string readableText(const std::string& html) {
	std::string text;
	for (std::size_t place = 0; place < html.size();) {
		const char c = html[place];
		if (c == '&') {
			text += readEntity(html, place);
		} else if (c != '<') {
			const bool blank = c == ' ' || c == '\t' || c == '\r' || c == '\n';
			if (!blank)
				text += c;
			else if (!text.empty() && text.back() != ' ' && text.back() != '\n')
				text += ' ';
			++place;
		} else {
			const Tag tag = readTag(html, place);
			place = tag.end;
			const bool heading = tag.name.size() == 2 && tag.name[0] == 'h' && tag.name[1] >= '1' && tag.name[1] <= '6';
			if (tag.name == "script" || tag.name == "style" || tag.name == "title")
				place = std::min(html.find("</" + tag.name, place), html.size());
			else if (tag.name == "br" || tag.name == "br/" || tag.name == "li")
				breakLine(text, false);
			else if (heading || tag.name == "p" || tag.name == "ul" || tag.name == "ol")
				breakLine(text, true);
			if (tag.name == "li") text += "• ";
			if (heading) text += "[FFC93C]";
			if (tag.name.size() == 3 && tag.name.starts_with("/h") && tag.name[2] <= '6') text += "[-]";
		}
	}
	return engine::trim(text);
}

void WebView::load(const std::string& address) {
	if (!engine::isWebAddress(address)) return engine::logWarning("this is no address of a page");
	setActive(false);
	engine::HttpClient::instance().send(
		{.address = address, .finished = [view = Ref<WebView>(this)](engine::HttpResponse& response) {
			 if (!view) return;
			 const bool came = response.status == 200;
			 view->show(came ? response.body : interfaceText("request.network.error"));
		 }});
}

void WebView::show(const std::string& html) {
	text->setText(readableText(html));
	setActive(true);
	if (auto* scroll = get<ScrollView>()) scroll->resetPosition();
}

void WebView::setMargins(int top, int left, int bottom, int right) {
	const engine::Screen& screen = engine::Screen::current();
	const float unit = screen.unitsPerPixel();
	const engine::Rect visible = screen.visible();
	const Vec2 size{visible.width - float(left + right) * unit, visible.height - float(top + bottom) * unit};
	get<Widget>()->setSize(size);
	node().setWorldPosition(Vec3(float(left - right) * unit / 2, float(bottom - top) * unit / 2));
	constexpr float air = 16; // small letters are drawn a little wider than measured, and the window clips them
	text->setSize({size.x - air, 0});
	text->node().setPosition({-size.x / 2, size.y / 2});
}
