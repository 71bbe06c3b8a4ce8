#pragma once

// Footballers have no pictures of their own: they are put together from the parts that their cards name. This makes the
// names of these pictures known: "touxiang_" and the card's id for the head, "renwu_" and the id for the whole figure.
void composeCardPictures();

// Put before such a name for the shirt that opponents wear.
inline constexpr const char* opponentPicture = "opponent_";
