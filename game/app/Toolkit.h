#pragma once

#include "engine/core/InterfaceText.h"
#include "engine/input/Keys.h"
#include "engine/layout/Binding.h"
#include "engine/layout/Layout.h"
#include "engine/widgets/Arrange.h"
#include "engine/widgets/Button.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/Motion.h"
#include "engine/widgets/Progress.h"
#include "engine/widgets/Scroll.h"
#include "engine/widgets/Sprite.h"
#include "engine/widgets/TextInput.h"

// The engine's vocabulary that every screen is written in.

using engine::Action;
using engine::Actions;
using engine::Button;
using engine::Color;
using engine::Component;
using engine::Grid;
using engine::Handler;
using engine::Handlers;
using engine::interfaceText;
using engine::Label;
using engine::Layout;
using engine::nextFrame;
using engine::Node;
using engine::Panel;
using engine::ProgressBar;
using engine::Ref;
using engine::Routine;
using engine::ScrollView;
using engine::seconds;
using engine::Slider;
using engine::Sprite;
using engine::TextInput;
using engine::TouchArea;
using engine::Vec2;
using engine::Vec3;
using engine::Widget;
