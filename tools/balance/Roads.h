#pragma once

// What is it worth to develop a footballer? Leads the squad with which players come through a chapter down one road of
// growth at a time, and prints what that adds to the squad's rating and to its wins there, and what it costs. The wins
// are those of so many matches.
void compareRoads(int matches);
