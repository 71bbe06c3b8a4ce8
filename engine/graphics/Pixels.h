#pragma once

#include <cstdint>
#include <string>
#include <vector>

namespace engine {

// A picture in memory, rows from the top. A pixel holds red, green, blue and alpha from its lowest byte up, the colours
// already multiplied by alpha.
struct Pixels {
	int width = 0;
	int height = 0;
	std::vector<std::uint32_t> data;

	Pixels() = default;
	Pixels(int width, int height, std::uint32_t fill = 0)
		: width(width), height(height), data(std::size_t(width) * std::size_t(height), fill) {}
	bool empty() const { return data.empty(); }
	std::uint32_t* row(int y) { return data.data() + std::size_t(y) * std::size_t(width); }
	const std::uint32_t* row(int y) const { return data.data() + std::size_t(y) * std::size_t(width); }
	std::uint32_t at(int x, int y) const { return row(y)[x]; }

	static Pixels decode(const std::string& bytes); // PNG, JPEG or SVG; empty for anything else
	void save(const std::string& file) const;       // as PNG; throws if that fails
	void turnGray();
};

} // namespace engine
