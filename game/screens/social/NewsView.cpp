#include "game/screens/social/NewsView.h"

#include "game/data/social/NewsDao.h"
#include "game/data/social/UserNewsDao.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"

namespace {

const Color selected, notSelected = Color::hex(0xB6B6B6);

} // namespace

void NewsTabCell::init(const News& item) {
	news = item;
	titleLabel->setText(item.title);
	reminderSprite->setActive(!DaoManager::userNewsDao->isReadedNews(item.id));
	selectNotCurrent();
	start(loadPicture());
}

// Without a picture the title stands alone.
Routine NewsTabCell::loadPicture() {
	const auto loaded = Answer<VHResponse>::picture(Net::URL_LIST_APP_NEWS_IMAGE.with(news.imageId));
	co_await loaded;
	if (loaded->success) titleTexture->setPixels(loaded->texture);
	titleTexture->setActive(loaded->success);
}

void NewsTabCell::selectCurrent() {
	titleTexture->color = selected;
	if (!DaoManager::userNewsDao->isReadedNews(news.id)) DaoManager::userNewsDao->insert(UserNews(news.id));
	reminderSprite->setActive(false);
}

void NewsTabCell::selectNotCurrent() {
	titleTexture->color = notSelected;
}

void NewsView::onStart() {
	const auto items = DaoManager::newsDao->listAll();
	titleLabel->setText(interfaceText("news.noNews"));
	for (const News& item : items) {
		auto& tab = Layout::create<NewsTabCell>("Prefabs/newsTabCell", &titles->node());
		tab.init(item);
		tab.callback = {this, &NewsView::loadWebView};
		if (&item == &items.front()) loadWebView(tab);
	}
	titles->arrange();
}

void NewsView::loadWebView(NewsTabCell& tab) {
	for (NewsTabCell* other : titles->node().getAllBelow<NewsTabCell>()) other->selectNotCurrent();
	tab.selectCurrent();
	titleLabel->setText(tab.news.title);
	page->show(tab.news.content);
}
