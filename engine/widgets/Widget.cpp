#include "engine/widgets/Widget.h"

namespace engine {

void Widget::draw(Canvas&, Color) {}

} // namespace engine
