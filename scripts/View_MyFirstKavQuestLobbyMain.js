'use strict';

class View_MyFirstKavQuestLobbyMain {
  /**
   * Callable like any reset, but there are no statics to clear.
   */
  static ResetStaticVariables() {}
}

exports.View_MyFirstKavQuestLobbyMain = View_MyFirstKavQuestLobbyMain;
