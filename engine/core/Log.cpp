#include "engine/core/Log.h"

#include <algorithm>
#include <cstdio>
#include <mutex>
#include <set>

namespace engine {

struct LogWriter {
	std::mutex guard;
	LogCapture* capture = nullptr;
	std::set<std::string, std::less<>> said;

	void write(std::string_view level, std::string_view text) {
		std::string line = std::string(level) + ": " + std::string(text) + "\n";
		std::replace_if(
			line.begin(), line.end() - 1, [](unsigned char character) { return character < ' ' || character == 127; },
			' ');
		if (capture) {
			line.pop_back();
			capture->kept.push_back(line);
		} else {
			std::fwrite(line.data(), 1, line.size(), stderr);
		}
	}

	// Never destroyed: things may still log while the program ends.
	static LogWriter& instance() {
		static auto* const writer = new LogWriter;
		return *writer;
	}
};

namespace {

void write(std::string_view level, std::string_view line) {
	LogWriter& writer = LogWriter::instance();
	const std::scoped_lock lock(writer.guard);
	writer.write(level, line);
}

} // namespace

void logInfo(std::string_view line) {
	write("info", line);
}
void logWarning(std::string_view line) {
	write("warning", line);
}
void logError(std::string_view line) {
	write("error", line);
}

void logOnce(std::string_view line) {
	LogWriter& writer = LogWriter::instance();
	const std::scoped_lock lock(writer.guard);
	if (writer.said.emplace(line).second) writer.write("warning", line);
}

LogCapture::LogCapture() {
	LogWriter& writer = LogWriter::instance();
	const std::scoped_lock lock(writer.guard);
	outer = writer.capture;
	writer.capture = this;
	writer.said.clear();
}

LogCapture::~LogCapture() {
	LogWriter& writer = LogWriter::instance();
	const std::scoped_lock lock(writer.guard);
	writer.capture = outer;
}

std::vector<std::string> LogCapture::lines() const {
	const std::scoped_lock lock(LogWriter::instance().guard);
	return kept;
}

bool LogCapture::contains(std::string_view part) const {
	const auto all = lines();
	return std::any_of(
		all.begin(), all.end(), [&](const std::string& line) { return line.find(part) != std::string::npos; });
}

} // namespace engine
