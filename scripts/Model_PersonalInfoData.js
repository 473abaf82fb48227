'use strict';

const noPicture = () => null;

exports.Model_PersonalInfoData = {
  Instance: {
    GetAvatarIDSpriteForClient: noPicture,
    GetAvatarIDSmallSpriteForClient: noPicture,
    GetAvatarIDSpriteForCompiled: noPicture,
    GetAvatarIDSmallSpriteForCompiled: noPicture,
    UpdateNewAtavarInfo: () => {},
  },
};
