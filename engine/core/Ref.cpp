#include "engine/core/Ref.h"

#include <stdexcept>

namespace engine {

Object::Object() : lifetime(new Lifetime{this, 1}) {}

Object::~Object() {
	lifetime->object = nullptr;
	lifetime->destroyed = true;
	release(lifetime);
}

void release(Lifetime* lifetime) {
	if (--lifetime->references == 0) delete lifetime;
}

void throwEmptyRef() {
	throw std::logic_error("Something was asked of a node or component that is gone.");
}

} // namespace engine
