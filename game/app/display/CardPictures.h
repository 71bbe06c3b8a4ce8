#pragma once

// Footballers have no pictures of their own: they are put together from the parts that their cards name, "touxiang_" and
// the card's id being the head, "renwu_" the footballer from head to foot. This makes those names known.
void composeCardPictures();

// Before such a name: in the shirt that opponents wear.
inline constexpr const char* opponentPicture = "opponent_";
