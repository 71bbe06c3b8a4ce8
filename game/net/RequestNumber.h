#pragma once

#include <string>
#include <utility>

// The number of a request that changes something. The server carries out each number only once, and repeats its answer
// after that. If no answer has come, the account's next request with the same address and form takes over the number,
// even after a restart of the game. So whoever presses again after a lost answer pays only once, and sees what was
// drawn the first time.
class RequestNumber {
public:
	RequestNumber(const std::string& address, const std::string& form);
	RequestNumber(RequestNumber&& other) noexcept : number(std::exchange(other.number, {})) {}
	~RequestNumber() { end(false); }

	const std::string& text() const { return number; }
	void end(bool isAnswered); // once answered, the same request counts as a new one

private:
	std::string number;
};
