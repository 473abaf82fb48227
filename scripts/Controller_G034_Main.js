'use strict';

exports.Controller_G034_Main = { GorillaRoarForCompiled: () => {}, KaijuRoarForCompiled: () => {} };
