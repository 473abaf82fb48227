'use strict';

// Screens that belong to the scripts. There is only the list of benefits, and compiled code shows it.
class UIControlSystem {
  CloseUI = () => {};

  CallBenefitForCs(vipPoint, packageList, canvasLayerName, canvasSortingOrder) {
    BenefitWindow.Open(vipPoint, packageList, canvasLayerName, canvasSortingOrder);
  }

  DestroyBenefitForCs() {
    BenefitWindow.Dismiss();
  }
}

class GameManagerTS {
  static Instance = new GameManagerTS();

  uiControlSystem = new UIControlSystem();

  GetUIControlSystem() {
    return this.uiControlSystem;
  }

  EnterGameOrShowBet = (gameId, bet) => SceneFlow.EnterGame(gameId, bet);

  EnterGameOrShowBetForNewGame = (gameId, bet) => SceneFlow.EnterGame(gameId, bet);
}

exports.GameManagerTS = GameManagerTS;
