'use strict';

// Asked for on every frame until it is false.
exports.Model_BeginnerGuideInfo = { Instance: { GetIsTutorialMissionPlay: false } };
