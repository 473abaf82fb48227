'use strict';

/**
 * Holds no state: both calls go straight on to FreeCoinIcon.
 */
class LobbyScene {
  static Instance = new LobbyScene();

  ShowFreeCoinIcon = icon => FreeCoinIcon.Show(icon);

  OnClickFreeCoin = id => FreeCoinIcon.Open(id);
}

exports.LobbyScene = LobbyScene;
