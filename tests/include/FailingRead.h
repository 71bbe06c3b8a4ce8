#pragma once

#include <cerrno>

#include <sqlite3.h>
#include <unistd.h>

// Lets SQLite's n-th read from now fail, as if a network share had been away for a moment.
class FailingRead {
public:
	explicit FailingRead(int number) {
		remaining = number;
		replace(read);
	}
	~FailingRead() { replace(nullptr); }
	FailingRead(const FailingRead&) = delete;
	FailingRead& operator=(const FailingRead&) = delete;

private:
	static ssize_t read(int file, void* bytes, std::size_t count, off_t from) {
		if (--remaining != 0) return pread(file, bytes, count, from);
		errno = EIO;
		return -1;
	}
	static void replace(ssize_t (*call)(int, void*, std::size_t, off_t)) {
		sqlite3_vfs* const system = sqlite3_vfs_find(nullptr);
		for (const char* name : {"pread", "pread64"})
			system->xSetSystemCall(system, name, reinterpret_cast<sqlite3_syscall_ptr>(call));
	}

	static inline int remaining = 0;
};
