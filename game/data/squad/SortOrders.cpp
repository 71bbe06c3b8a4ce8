#include "game/data/squad/SortOrders.h"

#include <initializer_list>

namespace {

// Numbers the values from `first` on.
std::string order(const std::string& column, std::initializer_list<const char*> values, int first, int step, int rest) {
	std::string sql = "case " + column;
	int rank = first;
	for (const char* value : values) {
		sql += " when '" + std::string(value) + "' then " + std::to_string(rank);
		rank += step;
	}
	return sql + " else " + std::to_string(rest) + " end";
}

constexpr std::initializer_list<const char*> qualities{"ORANGE", "PURPLE", "RED", "BLUE", "GREEN", "WHITE"};

} // namespace

std::string qualityOrder(const std::string& column) {
	return order(column, qualities, 0, 1, 10);
}

std::string positionOrder(const std::string& column) {
	return order(column, {"FW", "MF", "DF", "GK"}, 0, 1, 10);
}

std::string statusOrder(const std::string& column) {
	return order(column, {"ACTIVATE", "NORMAL"}, 0, 1, 10);
}

std::string cardTypeOrder(const std::string& column) {
	return order(column, {"QIUYUAN", "EXP"}, 0, 1, 10);
}

std::string qualityRank(const std::string& column) {
	return order(column, qualities, 6, -1, 0);
}
