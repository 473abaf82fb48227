'use strict';

exports.Model_MissionMedalData = {
  Instance: { IsMissionMedalCanPlay: false, GetCurrEventPkgMap: identifier => identifier },
};
