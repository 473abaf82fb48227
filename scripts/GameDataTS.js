'use strict';

class GameDataTS {
  static Instance = new GameDataTS();

  // All data of the player is held by compiled code, which resets it itself.
  Reset() {}
}

exports.GameDataTS = GameDataTS;
