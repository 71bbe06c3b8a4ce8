#pragma once

#include "game/net/VHResponse.h"
#include "game/net/responses/DataChange.h"

#include <concepts>
#include <optional>

// An answer that carries something under "data". If that is or contains a change of the player's data, the change is
// applied to the local database before the sender gets the answer.
template <class Data>
struct TypedResponse : VHResponse {
	Data data;
	FIELDS_OVER(VHResponse, TypedResponse, data)

	std::optional<DataChangeResponseData>* change() override {
		if constexpr (std::same_as<Data, std::optional<DataChangeResponseData>>)
			return &data;
		else if constexpr (requires { data.changeResult; })
			return &data.changeResult;
		else
			return nullptr;
	}
};

// The answer to most purchases, upgrades and the like: it only says what changed.
struct VhDataChangeResponse : TypedResponse<std::optional<DataChangeResponseData>> {};
