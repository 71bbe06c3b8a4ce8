#include "game/data/cipher/EncodeUtil.h"

#include "engine/cipher/Digest.h"
#include "engine/storage/Settings.h"

std::string EncodeUtil::encode(const std::string& source) {
	static const std::string salt = engine::Settings::secret("signatureSalt", 12);
	return engine::md5Hex(source + "{" + salt + "}");
}
