#pragma once

#include <string>
#include <string_view>
#include <utility>
#include <vector>

namespace engine {

// The fields of a form in the order they are sent.
using FormFields = std::vector<std::pair<std::string, std::string>>;

std::string percentEncoded(std::string_view text);
std::string percentDecoded(std::string_view text); // what isn't encoded stays as it is
std::string formText(const FormFields& fields);    // key=value&key=value, both percent-encoded
FormFields formFields(std::string_view text);      // reads such a text; a "+" may stand for a blank

// The address as it may be logged: without query, fragment, user and password, which carry tickets and tokens.
std::string loggedAddress(std::string_view address);
// The host name of an address in lower case, without port; empty if there is none.
std::string hostOf(std::string_view address);
bool isWebAddress(std::string_view address); // http or https, and a host

} // namespace engine
