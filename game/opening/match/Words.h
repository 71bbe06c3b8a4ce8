#pragma once

#include "engine/core/Text.h"
#include "engine/layout/Binding.h"
#include "game/opening/match/Scene.h"

#include <algorithm>
#include <functional>
#include <initializer_list>
#include <stdexcept>
#include <string>
#include <tuple>
#include <vector>

namespace zuqiu {

// A vocabulary of the script. Each word is a function that takes the scene and what is written after the word:
//
//	{"score", [](Scene& scene, int mine, int theirs) { … }}      score 1 0
template <class Result>
class Words {
public:
	using Call = std::function<Result(Scene&)>;

	class Word {
	public:
		template <class Function>
		Word(const char* name, Function function) : Word(name, std::function(function)) {}

		template <class... Arguments>
		Word(const char* name, std::function<Result(Scene&, Arguments...)> function) : name(name) {
			call = [function](const std::vector<std::string>& texts) -> Call {
				std::tuple<std::decay_t<Arguments>...> values;
				const auto read = [&](auto&... value) {
					auto text = texts.begin();
					return (parse(*text++, value) && ...);
				};
				if (texts.size() != sizeof...(Arguments) || !std::apply(read, values)) return nullptr;
				return [function, values](Scene& scene) {
					return std::apply([&](const auto&... value) { return function(scene, value...); }, values);
				};
			};
		}

	private:
		friend class Words;
		template <class Value>
		static bool parse(const std::string& text, Value& value) {
			using engine::parseValue;
			return parseValue(text, value);
		}

		std::string name;
		std::function<Call(const std::vector<std::string>&)> call; // none if the arguments don't fit
	};

	Words(std::initializer_list<Word> words) : words(words) {}

	// "score 1 0". Throws if there is no such word, or if it takes other arguments.
	Call read(const std::string& line) const {
		std::vector<std::string> texts = engine::split(line, " ");
		const std::string name = texts.front();
		texts.erase(texts.begin());
		const auto word = std::ranges::find(words, name, &Word::name);
		if (word == words.end()) throw std::runtime_error("there is no \"" + name + "\"");
		if (Call call = word->call(texts)) return call;
		throw std::runtime_error("\"" + name + "\" takes other arguments");
	}

private:
	std::vector<Word> words;
};

} // namespace zuqiu
