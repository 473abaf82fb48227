'use strict';

// CoinShop is looked up only when OpenPanel is called, not on loading.
exports.BuyCoinButton = { Instance: { OpenPanel: () => CoinShop.Open() } };
