#include "game/screens/social/CoseCell.h"

#include "game/app/display/TextColors.h"
#include "game/data/player/CurrentPlayer.h"

void CoseCell::init(const Cose& said) {
	cose = said;
	nickName->setText("[" + said.nickName + "]");
	if (said.userId == currentPlayer().id) nickName->color = TextColors::counts;
	vipLevel->setText(std::to_string(said.vipLevel));
	content->setText(said.content);
	time->setText(said.time);
	constexpr float header = 44, below = 14;
	container->setSize({container->size().x, header + content->size().y + below});
}

float CoseCell::height() const {
	constexpr float gap = 8;
	return container->size().y + gap;
}
