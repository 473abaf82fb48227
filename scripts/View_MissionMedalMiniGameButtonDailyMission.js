'use strict';

const collect = () => {};

exports.View_MissionMedalMiniGameButtonDailyMission = {
  CollectMissionMedalCSharp: collect,
  CollectMissionMedalCompiled: collect,
};
