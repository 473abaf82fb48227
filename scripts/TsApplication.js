'use strict';

class TsApplication {
  static Instance = new TsApplication();

  // Asset keys that are downloaded before the lobby opens. Stamps are found in machines, too, where nobody waits for their album.
  OnPreloadPrefabs = () => ['LobbyScene', 'Stamp_Panel', 'Stalls'];

  OnLogout = () => Purchases.Forget();
}

exports.TsApplication = TsApplication;
