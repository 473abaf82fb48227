'use strict';

/**
 * Shared by both regular entries below; the false selects the regular reward, where the premium
 * entry passes true.
 */
const showRegular = level => MedalTrack.ShowReward(level, false);

exports.Model_MissionMedalView = {
  Instance: {
    // Read without a call, unlike ViewRewardGetIsOpen.
    get GetMiniGameButtonCollectFinish() {
      return MedalTrack.HaveLanded;
    },
    ViewRewardGetIsOpen: () => MedalTrack.IsRewardOpen,
    ViewRewardShowPremiumMedalReward: level => MedalTrack.ShowReward(level, true),
    ViewRewardShowRegularMedalReward: showRegular,
    ViewRewardShowRegularMedalRewardOnStart: showRegular,
  },
};
