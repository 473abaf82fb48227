'use strict';

exports.Controller_G034_Main = { GorillaRoarForCSharp: () => {}, KaijuRoarForCSharp: () => {} };
