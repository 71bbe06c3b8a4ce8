# What the engine is built on. Nothing outside engine/ includes these headers, but for the tests' own HTTP servers and
# failing reads.
find_package(PkgConfig REQUIRED)
pkg_check_modules(SDL REQUIRED IMPORTED_TARGET sdl2 SDL2_image SDL2_ttf SDL2_mixer freetype2)
# Its feature macros say what g++ says by itself, in other words, which keeps precompiled headers from being used.
set_target_properties(PkgConfig::SDL PROPERTIES INTERFACE_COMPILE_OPTIONS "")
find_package(SQLite3 REQUIRED)
find_package(CURL REQUIRED)
find_package(OpenSSL REQUIRED)
find_package(nlohmann_json REQUIRED)
find_package(pugixml REQUIRED)
pkg_check_modules(HTTPLIB REQUIRED IMPORTED_TARGET cpp-httplib)
find_package(GTest REQUIRED)
find_package(Threads REQUIRED)

add_library(engine_dependencies INTERFACE)
target_link_libraries(engine_dependencies INTERFACE PkgConfig::SDL SQLite::SQLite3 CURL::libcurl OpenSSL::Crypto
	nlohmann_json::nlohmann_json pugixml::pugixml Threads::Threads)
