#pragma once

#include <string>

// Parts of ORDER BY that sort footballers and what belongs to them the way players see them: the best quality first,
// forwards before the goalkeeper. Each takes the column that it sorts by.

std::string qualityOrder(const std::string& column);
std::string positionOrder(const std::string& column);
std::string statusOrder(const std::string& column);
std::string cardTypeOrder(const std::string& column);

// The rank of a quality: "ORANGE" is 6, "WHITE" 1, anything else 0.
std::string qualityRank(const std::string& column);
