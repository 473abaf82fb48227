'use strict';

// The free-coin map that compiled code holds is always up to date, so whoever waits for it hears at once.
exports.VIPData = { Instance: { InvokeWhenUpdatedCs: event => event() } };
