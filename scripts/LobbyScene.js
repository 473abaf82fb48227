'use strict';

class LobbyScene {
  static Instance = new LobbyScene();

  icon = 1;

  // 0 the ball game is ready, 1 nothing, 2 the wheels, 3 the bonus of three hours.
  ShowFreeCoinIcon = icon => { this.icon = icon; };

  OnClickFreeCoin = () => {};
}

exports.LobbyScene = LobbyScene;
