#pragma once

// Whether to show new players where to tap: in the campaign's first chapter, unless the guided first steps lead them.
bool needsFinger();
