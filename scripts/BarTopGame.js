'use strict';

// Only games that run in scripts have a top bar here, and there is none.
exports.BarTopGame = { Instance: { playerCoinNumText: null, AddUserMoney: () => {} } };
