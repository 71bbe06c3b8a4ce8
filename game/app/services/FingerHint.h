#pragma once

// New players see where to tap while they are in the campaign's first chapter, unless the guided first steps lead them.
bool needsFinger();
