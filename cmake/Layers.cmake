# A layer is one folder of sources and one library. A source finds the headers of its own layer and of those below it,
# and no others: every library offers its folder through a directory that holds nothing else. Here as everywhere, [!.]
# leaves out an editor's lock files, such as .#Name.cpp.
function(layer name folder)
	file(GLOB_RECURSE sources CONFIGURE_DEPENDS ${CMAKE_SOURCE_DIR}/${folder}/[!.]*.cpp)
	list(FILTER sources EXCLUDE REGEX "/main\\.cpp$")
	if(NOT sources)
		file(WRITE ${CMAKE_BINARY_DIR}/empty/${name}.cpp "")
		set(sources ${CMAKE_BINARY_DIR}/empty/${name}.cpp)
	endif()
	add_library(${name} STATIC ${sources})
	target_precompile_headers(${name} REUSE_FROM standard_headers)

	set(view ${CMAKE_BINARY_DIR}/include/${name})
	get_filename_component(parent ${view}/${folder} DIRECTORY)
	file(MAKE_DIRECTORY ${parent})
	file(CREATE_LINK ${CMAKE_SOURCE_DIR}/${folder} ${view}/${folder} SYMBOLIC)
	target_include_directories(${name} PUBLIC ${view})

	target_link_libraries(${name} PUBLIC ${ARGN})
	set_property(GLOBAL APPEND PROPERTY layers ${name})
endfunction()

# A layer for each folder in `parent`, so that none of them sees another's headers: the folder bonds of the screens is the
# layer screens_bonds, and ${screens} lists them all.
function(layers name parent)
	file(GLOB folders CONFIGURE_DEPENDS LIST_DIRECTORIES true RELATIVE ${CMAKE_SOURCE_DIR}/${parent}
		${CMAKE_SOURCE_DIR}/${parent}/[!.]*)
	set(all)
	foreach(folder IN LISTS folders)
		layer(${name}_${folder} ${parent}/${folder} ${ARGN})
		list(APPEND all ${name}_${folder})
	endforeach()
	set(${name} ${all} PARENT_SCOPE)
endfunction()

# A program of the whole game, or of the layers named after LAYERS. Records, screens, cells, routes and states register
# themselves from their own files, so the libraries are linked whole.
function(program name)
	cmake_parse_arguments(arg "" "PRECOMPILED" "LAYERS" ${ARGN})
	add_executable(${name} ${arg_UNPARSED_ARGUMENTS})
	if(NOT arg_PRECOMPILED)
		set(arg_PRECOMPILED standard_headers)
	endif()
	target_precompile_headers(${name} REUSE_FROM ${arg_PRECOMPILED})
	if(NOT arg_LAYERS)
		get_property(arg_LAYERS GLOBAL PROPERTY layers)
	endif()
	list(JOIN arg_LAYERS "," whole)
	set_property(TARGET ${name} PROPERTY LINK_LIBRARY_OVERRIDE "WHOLE_ARCHIVE,${whole}")
	target_link_libraries(${name} PRIVATE ${arg_LAYERS})
endfunction()
