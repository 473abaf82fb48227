'use strict';

class TsApplication {
  static Instance = new TsApplication();

  // Asset keys that are downloaded before the lobby opens.
  OnPreloadPrefabs = () => ['LobbyScene'];

  OnLogout = () => Purchases.Forget();
}

exports.TsApplication = TsApplication;
