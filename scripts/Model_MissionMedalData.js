'use strict';

exports.Model_MissionMedalData = {
  Instance: {
    get IsMissionMedalCanPlay() {
      return MedalTrack.CanPlay;
    },

    // The one track has no packages that change with an event.
    GetCurrEventPkgMap: identifier => identifier,
  },
};
