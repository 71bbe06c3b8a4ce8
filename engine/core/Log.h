#pragma once

#include <string>
#include <string_view>
#include <vector>

// The program's log: one line per event on standard error, in words that a player looking for help can quote.
// Passwords, tickets, tokens, cookies and keys never go in. Any thread may write.

namespace engine {

void logInfo(std::string_view line);
void logWarning(std::string_view line);
void logError(std::string_view line);
// A warning written only the first time, for what would otherwise repeat every frame.
void logOnce(std::string_view line);

// Captures what is logged during its lifetime instead of writing it to standard error, each line with its level
// ("warning: …"). `logOnce` starts afresh.
class LogCapture {
public:
	LogCapture();
	~LogCapture();
	LogCapture(const LogCapture&) = delete;
	LogCapture& operator=(const LogCapture&) = delete;

	std::vector<std::string> lines() const;
	bool contains(std::string_view part) const;

private:
	LogCapture* outer;
	std::vector<std::string> kept;
	friend struct LogWriter;
};

} // namespace engine
