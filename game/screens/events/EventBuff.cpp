#include "game/screens/events/EventBuff.h"

#include "engine/core/Text.h"
#include "game/data/event/EventDetail4BuffDao.h"
#include "game/data/player/UserBuffDao.h"

void EventBuff::onStart() {
	const auto detail = DaoManager::eventDetail4BuffDao->getByEventId(userEvent.eventId);
	if (!detail) return;
	titleLabel->setText(detail->localizedTitle() + " buff");
	typeSprite->setSprite("buff_EVENT_" + detail->type);
	nameLabel->setText(detail->localizedTitle());
	countLabel->setText(interfaceText("event.buff.leftTip", userEvent.targetCount - userEvent.currentCount));
	statusLabel->setActive(userEvent.currentCount < userEvent.targetCount);

	const auto buff = DaoManager::userBuffDao->getByTypeAndLinkId(detail->type, userEvent.id);
	if (!buff) return;
	constexpr double rounding = 1e-6; // 0.29 is stored as a little less
	const std::string percent = std::to_string(int(buff->effect * 100 + rounding)) + "%";
	typeLabel->setText(percent);
	tipLabel->setText(engine::replace(detail->localizedTip(), "%", percent));
}
