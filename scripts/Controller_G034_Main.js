'use strict';

/**
 * All four names share this empty function, so no roar does anything.
 */
const roar = () => {};

exports.Controller_G034_Main = {
  GorillaRoarForCSharp: roar,
  GorillaRoarForCompiled: roar,
  KaijuRoarForCSharp: roar,
  KaijuRoarForCompiled: roar,
};
