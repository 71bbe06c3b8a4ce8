#pragma once

namespace zuqiu {

// Leads from a campaign match back to the list that its tollgate is in.
struct PveTollgateDispense {
	static void dispense();
};

} // namespace zuqiu
