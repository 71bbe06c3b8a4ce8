#pragma once

// What is it worth to develop a footballer? Takes the squad that players have in a chapter down one road of growth at a
// time, and prints what that adds to its rating, what share of `matches` it then wins there, and what it costs.
void compareRoads(int matches);
