#include "game/platform/Example.h"

#include "game/platform/HostActivity.h"

void Example::onStart() {
	Login->click.add({this, "login", [](Node&) { HostActivity::send(1, "login"); }});
	Pay->click.add({this, "pay", [](Node&) { HostActivity::send(2, "Pay"); }});
	PlayAD->click.add({this, "playAD", [](Node&) { HostActivity::send(3, "PlayAD"); }});
}
