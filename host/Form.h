#pragma once

#include <cstdint>
#include <map>
#include <string>
#include <vector>

// The fields of a request. Whatever the sender wrote, each is what the route asks for, or the request is refused.
class Form {
public:
	Form() = default;
	explicit Form(std::multimap<std::string, std::string> fields) : fields(std::move(fields)) {}

	bool has(const std::string& name) const { return fields.contains(name); }
	std::string text(const std::string& name) const; // empty if it is missing
	std::int64_t number(const std::string& name) const;
	std::int64_t number(const std::string& name, std::int64_t fallback) const; // `fallback` if it is missing
	bool flag(const std::string& name) const;                                  // "True" or "False"
	std::vector<std::int64_t> numbers(const std::string& name) const;          // "3,5,8"

	// The entries "details[0].id", "details[1].id" … or "ids[0]", "ids[1]" …, up to the first that is missing.
	std::vector<std::int64_t> list(const std::string& name, const std::string& member = "") const;

private:
	std::multimap<std::string, std::string> fields;
};
