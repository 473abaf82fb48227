'use strict';

/**
 * One empty function serves both names, so either call has no effect.
 */
const onCurrDailyOver = () => {};

exports.Controller_DailyGuide = {
  Instance: { onCurrDailyOver_Csharp: onCurrDailyOver, onCurrDailyOver_Compiled: onCurrDailyOver },
};
