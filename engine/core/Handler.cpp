#include "engine/core/Handler.h"

namespace engine {

template class Handler<Node&>;
template class Handlers<Node&>;

} // namespace engine
