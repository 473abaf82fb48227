'use strict';

// Every module once, so that a fault in one shows at the start and not in the middle of a game.
[
  'AnimatorActionRecorder',
  'BarTopGame',
  'BuyCoinButton',
  'Controller_DailyGuide',
  'Controller_G034_Main',
  'Controller_PersonalInfoMain',
  'GameDataTS',
  'GameManagerTS',
  'GameToolTS',
  'JavaScriptInitializer',
  'LobbyScene',
  'MiniGameInGameManager',
  'Model_BeginnerGuideInfo',
  'Model_MissionMedalData',
  'Model_MissionMedalView',
  'Model_PersonalInfoData',
  'PlayerData',
  'SlotEvents',
  'TsApplication',
  'VIPData',
  'View_MissionMedalMiniGameButtonDailyMission',
  'View_MyFirstKavQuestLobbyMain',
].forEach(name => require(name + '.js'));

// The quick login loads the modules and leaves the rest to them.
if (QuickLogin.IsQuickLogin) {
  require('JavaScriptInitializer.js').InitializeJs();
}
