# How everything is compiled: C++20, warnings as errors and sanitizers unless it is a release, ccache and a fast linker
# where the machine has them.
set(CMAKE_CXX_STANDARD 20)
set(CMAKE_CXX_STANDARD_REQUIRED ON)
set(CMAKE_CXX_EXTENSIONS OFF)
set(CMAKE_EXPORT_COMPILE_COMMANDS ON)

if(CMAKE_CXX_COMPILER_ID STREQUAL "Clang" AND CMAKE_CXX_COMPILER_VERSION VERSION_LESS 16)
	message(FATAL_ERROR "Clang ${CMAKE_CXX_COMPILER_VERSION} lacks parts of C++20: take Clang 16 or newer, or g++ 12.")
endif()
if(NOT CMAKE_BUILD_TYPE)
	set(CMAKE_BUILD_TYPE Debug) # as tools/build does
endif()

# A newer compiler's first new warning keeps nobody from playing, nor from testing with one that nobody has tried yet.
if(NOT CMAKE_BUILD_TYPE STREQUAL "Release" AND CMAKE_CXX_COMPILER_VERSION VERSION_LESS 17)
	set(strict -Werror)
endif()
add_compile_options(-Wall -Wextra ${strict} -Wno-missing-field-initializers
	$<$<CXX_COMPILER_ID:Clang>:-Wno-undefined-var-template>) # a table is defined in the file of its access object
set(CMAKE_CXX_FLAGS_RELEASE "-O2")
set(CMAKE_CXX_FLAGS_DEBUG "-O1 -g1")
if(NOT CMAKE_BUILD_TYPE STREQUAL "Release")
	# The address sanitizer meets null pointers by itself; testing for them once more doubles the compile time.
	add_compile_options(-fsanitize=address,undefined -fno-sanitize=null,alignment,vptr,object-size
		-fno-sanitize-recover=undefined -fno-omit-frame-pointer)
	add_link_options(-fsanitize=address,undefined)
endif()

find_program(CCACHE ccache)
if(CCACHE)
	# Paths relative to the source folder, so that several work trees share what was compiled, precompiled headers included.
	set(CMAKE_CXX_COMPILER_LAUNCHER ${CMAKE_COMMAND} -E env CCACHE_BASEDIR=${CMAKE_SOURCE_DIR} CCACHE_NOHASHDIR=1
		CCACHE_SLOPPINESS=pch_defines,time_macros CCACHE_INODECACHE=1 ${CCACHE})
	add_compile_options(-fpch-preprocess)
endif()
find_program(MOLD mold)
if(MOLD)
	add_link_options(-fuse-ld=mold)
endif()

# The standard library is most of what a source includes, so it is compiled once for all of them. Sources include what
# they use all the same. No header of ours stands here: a change in it would compile everything anew.
file(WRITE ${CMAKE_BINARY_DIR}/empty/standard_headers.cpp "")
set(standard_headers <algorithm> <array> <charconv> <chrono> <cmath> <cstddef> <cstdint> <cstdlib> <deque> <filesystem>
	<fstream> <functional> <map> <memory> <mutex> <numbers> <optional> <set> <span> <stdexcept> <string> <string_view>
	<thread> <unordered_map> <utility> <vector>)
add_library(standard_headers OBJECT ${CMAKE_BINARY_DIR}/empty/standard_headers.cpp)
target_precompile_headers(standard_headers PRIVATE ${standard_headers})
add_library(test_headers OBJECT ${CMAKE_BINARY_DIR}/empty/standard_headers.cpp)
target_precompile_headers(test_headers PRIVATE ${standard_headers} <gtest/gtest.h>)
