#pragma once

#include "engine/core/Text.h"
#include "engine/reflect/Fields.h"

#include <optional>
#include <string>

// What the server pushes to a phone.
struct NotifyMessage {
	static constexpr const char* REMINDER_TYPE_NEW_MAIL = "new_mail";

	struct extraData {
		std::string type;
		FIELDS(extraData, type)
	};
	std::string title;
	std::string content;
	std::optional<extraData> extras;
	FIELDS(NotifyMessage, title, content, extras)

	bool isNewMailRemainderMessage() const { return extras && engine::toLower(extras->type) == REMINDER_TYPE_NEW_MAIL; }
};
