#pragma once

#include <string>
#include <string_view>
#include <vector>

// The program's log: one line an event, on standard error. A line says what happened in words that a player who looks
// for help can quote. Passwords, tickets, tokens, cookies and keys never go in. Any thread may write.

namespace engine {

void logInfo(std::string_view line);
void logWarning(std::string_view line);
void logError(std::string_view line);
// A warning that is written the first time only, for what every frame would say again.
void logOnce(std::string_view line);

// Keeps what is logged while it lives, in place of standard error, each line with its level ("warning: …"). What
// `logOnce` has said before counts as new again.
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
