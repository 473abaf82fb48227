'use strict';

// A plain field: it stays false until someone assigns it.
exports.MiniGameInGameManager = { IsInMiniGame: false };
