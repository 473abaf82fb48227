'use strict';

const pictureOf = id => Avatars.PictureOf(id);

exports.Model_PersonalInfoData = {
  Instance: {
    GetAvatarIDSpriteForClient: pictureOf,
    GetAvatarIDSmallSpriteForClient: pictureOf,
    UpdateNewAtavarInfo: () => Avatars.Choose(),
  },
};
