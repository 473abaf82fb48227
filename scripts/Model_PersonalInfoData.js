'use strict';

/**
 * One lookup serves all four getters, so small and full-size requests get the same picture.
 */
const pictureOf = id => Avatars.PictureOf(id);

exports.Model_PersonalInfoData = {
  Instance: {
    GetAvatarIDSpriteForClient: pictureOf,
    GetAvatarIDSpriteForCompiled: pictureOf,
    GetAvatarIDSmallSpriteForClient: pictureOf,
    GetAvatarIDSmallSpriteForCompiled: pictureOf,
    UpdateNewAtavarInfo: () => Avatars.Choose(),
  },
};
