'use strict';

// Both answers are asked for on every frame until they are true.
exports.Model_MissionMedalView = {
  Instance: {
    GetMiniGameButtonCollectFinish: true,
    ViewRewardGetIsOpen: () => true,
    ViewRewardShowPremiumMedalReward: () => {},
    ViewRewardShowRegularMedalReward: () => {},
    ViewRewardShowRegularMedalRewardOnStart: () => {},
  },
};
