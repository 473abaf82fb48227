'use strict';

exports.BuyCoinButton = { Instance: { OpenPanel: () => {} } };
