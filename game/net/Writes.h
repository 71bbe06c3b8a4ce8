#pragma once

#include "engine/core/Routine.h"

#include <functional>
#include <optional>
#include <utility>
#include <vector>

// What an answer writes into the local tables: one kind of record a frame, so that the game runs on meanwhile. Kinds of
// which the answer has none take no frame. The records have to outlive this.
class Writes {
public:
	void add(std::function<void()> write) { writes.push_back(std::move(write)); }

	template <class Dao, class Rows>
	void insert(Dao* dao, const Rows& rows) {
		each(rows, [this, dao](const auto& present) { add([dao, &present] { dao->insert(present); }); });
	}
	template <class Dao, class Rows>
	void update(Dao* dao, const Rows& rows) {
		each(rows, [this, dao](const auto& present) { add([dao, &present] { dao->update(present); }); });
	}
	template <class Dao, class Rows>
	void remove(Dao* dao, const Rows& rows) {
		each(rows, [this, dao](const auto& present) { add([dao, &present] { dao->remove(present); }); });
	}

	engine::Routine run() const {
		for (const auto& write : writes) {
			write();
			co_await engine::nextFrame();
		}
	}

private:
	template <class Rows, class Work>
	static void each(const Rows& rows, Work&& work) {
		if constexpr (requires { rows.empty(); })
			if (rows.empty()) return;
		work(rows);
	}
	template <class Rows, class Work>
	static void each(const std::optional<Rows>& rows, Work&& work) {
		if (rows) each(*rows, work);
	}

	std::vector<std::function<void()>> writes;
};
