#pragma once

#include "game/app/BaseView.h"
#include "game/app/widgets/WebView.h"
#include "game/data/social/News.h"

// The title of a news item: a picture from the server.
class NewsTabCell : public Component {
public:
	News news;
	Handler<NewsTabCell&> callback;

	void init(const News& item);
	void selectCurrent(); // which also marks it as read
	void selectNotCurrent();

private:
	BIND(NewsTabCell, titleTexture, titleLabel, reminderSprite)
	HANDLERS(NewsTabCell, clickNews)

	Routine loadPicture();
	void clickNews() { callback(*this); }

	Ref<Sprite> titleTexture;
	Ref<Label> titleLabel;
	Ref<Node> reminderSprite; // not read yet
};

// The game's news: their titles, and the page of one of them.
class NewsView : public BaseView {
protected:
	void onStart() override;

private:
	BIND(NewsView, titles, page, titleLabel)

	void loadWebView(NewsTabCell& tab);

	Ref<Grid> titles;
	Ref<WebView> page;
	Ref<Label> titleLabel;
};
