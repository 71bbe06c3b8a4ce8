#include "game/screens/handbook/IllustratedHandbookView.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/roles/FootballerDetailScreen.h"
#include "game/data/squad/FootballerCardDao.h"
#include "game/data/squad/IllustratedHandbookDao.h"
#include "game/screens/handbook/IllustratedHandbookCell.h"

#include "engine/core/Text.h"

#include <iterator>
#include <optional>
#include <span>
#include <string>
#include <vector>

namespace {

constexpr const char* qualities[] = {"ORANGE", "PURPLE", "RED", "BLUE", "GREEN", "WHITE"};
constexpr const char* positions[] = {"GK", "DF", "MF", "FW"};

// The first entry is for no filter.
void fillMenu(DropDown& menu, const std::string& texts, std::span<const char* const> values) {
	std::vector<std::string> options{interfaceText(texts + ".title")};
	for (const char* value : values) options.push_back(interfaceText(texts + "." + engine::toLower(value)));
	menu.setOptions(options, interfaceText(texts));
}

std::optional<std::string> filter(const DropDown& menu, std::span<const char* const> values) {
	return menu.chosen() == 0 ? std::nullopt : std::optional<std::string>(values[menu.chosen() - 1]);
}

} // namespace

void IllustratedHandbookView::onStart() {
	fillMenu(*qualityMenu, "illustrated.quality", qualities);
	fillMenu(*positionMenu, "illustrated.position", positions);
	qualityMenu->change.add({this, &IllustratedHandbookView::refresh});
	positionMenu->change.add({this, &IllustratedHandbookView::refresh});
	countLabel->setText(std::to_string(DaoManager::illustratedHandbookDao->countAll()) + "/" +
		std::to_string(DaoManager::footballerCardDao->countAll()));
	table->spreadColumns();
	refresh();
}

void IllustratedHandbookView::answerBackKey() {
	if (!positionMenu->close() && !qualityMenu->close()) _clickClose();
}

void IllustratedHandbookView::refresh() {
	table->fill<IllustratedHandbookCell>("Prefabs/illustratedHandbookCell",
		DaoManager::illustratedHandbookDao->listByOptions(
			filter(*qualityMenu, qualities), filter(*positionMenu, positions)),
		&IllustratedHandbookCell::show, [this](IllustratedHandbookCell& cell) {
			cell.selectHandler.add({this, &IllustratedHandbookView::showDetail});
		});
}

void IllustratedHandbookView::showDetail(std::int64_t cardId) {
	if (auto* detail =
			MainController::instance().popViewAs<FootballerDetailScreen>(VHConstanString::VIEW_CHARACTOR_DETAIL))
		detail->preInit(0, cardId, false, false);
}
