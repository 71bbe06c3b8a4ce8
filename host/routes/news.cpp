// The pictures of the news board. The news itself comes with the other content.

#include "engine/core/Resources.h"
#include "host/Host.h"
#include "host/Route.h"

namespace {

std::string picture(Visit& visit, const Form&) {
	const std::string& path = visit.request.path;
	const std::string name = path.substr(path.rfind('/') + 1);
	const std::string file = "news/" + name.substr(0, name.find('.'));
	demand(engine::Resources::exists(file), "There is no such picture.");
	visit.contentType = "image/svg+xml";
	return engine::Resources::read(file);
}
TEXT_ROUTE("/news//image/*", picture)

} // namespace
