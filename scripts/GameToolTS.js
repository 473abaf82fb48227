'use strict';

// Asks PopupLayers anew at each call, so the answer is never a stored one.
exports.GetPopupDebugInfo = () => PopupLayers.Describe();
