#include "engine/core/InterfaceText.h"

#include "engine/core/Log.h"
#include "engine/core/Resources.h"
#include "engine/core/Text.h"

#include <map>

namespace engine {

namespace {

struct Texts {
	std::string language = "english";
	bool loaded = false;
	std::map<std::string, std::string, std::less<>> byKey;

	void load() {
		loaded = true;
		byKey.clear();
		for (const std::string& file : Resources::list("texts/" + language)) {
			int number = 0;
			for (const std::string& line : split(Resources::read(file), "\n")) {
				++number;
				if (!readLine(line))
					logWarning(formatText("{0}:{1} is no \"key = text\", or its key stands twice.", file, number));
			}
		}
	}

	// "key = text"; \n breaks the line, and quotes keep blanks at the ends.
	bool readLine(std::string_view line) {
		const std::string whole = trim(line);
		if (whole.empty() || whole.starts_with('#')) return true;
		const std::size_t sign = whole.find('=');
		if (sign == std::string::npos) return false;
		std::string text = trim(whole.substr(sign + 1));
		if (text.size() >= 2 && text.front() == '"' && text.back() == '"') text = text.substr(1, text.size() - 2);
		return byKey.emplace(trim(whole.substr(0, sign)), replace(text, "\\n", "\n")).second;
	}
};

Texts& texts() {
	static Texts instance;
	return instance;
}

} // namespace

std::string interfaceText(std::string_view key) {
	Texts& all = texts();
	if (!all.loaded) all.load();
	if (const auto found = all.byKey.find(key); found != all.byKey.end()) return found->second;
	logOnce("There is no text for the key " + std::string(key) + ".");
	return std::string(key);
}

void setLanguage(std::string_view language) {
	texts().language = language;
	texts().loaded = false;
}

} // namespace engine
