'use strict';

// Takes the call and does nothing; the caller gets undefined.
exports.SendAnimatorFreezeRecord = () => {};
