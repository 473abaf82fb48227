'use strict';

// A module's own class hides the compiled one of the same name only in here.
class PlayerDataTS {
  static Instance = new PlayerDataTS();

  lvNum = 0;

  SetLvNum = level => { this.lvNum = level; };
}

exports.PlayerData = PlayerDataTS;
