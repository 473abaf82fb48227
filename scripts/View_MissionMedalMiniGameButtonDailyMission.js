'use strict';

/**
 * Number() accepts points as text: "50" with isDouble set flies 100.
 */
const collect = (position, points, isDouble) => MedalTrack.Fly(position, Number(points) * (isDouble ? 2 : 1));

exports.View_MissionMedalMiniGameButtonDailyMission = {
  CollectMissionMedalCSharp: collect,
  CollectMissionMedalCompiled: collect,
};
