#pragma once

#include <string>
#include <utility>

// By its number the server knows a request that changes something, and answers the same number only once anew. Where no
// answer has come, the next request of that account with the same address and form takes the number over, also after
// the end of the game: so a press that is repeated after a lost answer pays once, and shows what was drawn the first time.
class RequestNumber {
public:
	RequestNumber(const std::string& address, const std::string& form);
	RequestNumber(RequestNumber&& other) noexcept : number(std::exchange(other.number, {})) {}
	~RequestNumber() { end(false); }

	const std::string& text() const { return number; }
	void end(bool isAnswered); // answered, the next one is another request

private:
	std::string number;
};
