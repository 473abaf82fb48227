'use strict';

// What is said round a running machine, and what follows from it.
const keepBet = bet => { SlotBets.Selected = bet.CurrentBet; };
const offerCoins = () => OutOfCoins.Open();

const listeners = [[SlotEventKey.SlotBetChanged, keepBet], [SlotEventKey.SlotBankrupt, offerCoins]];

// Also after a reconnect, which may have brought a newer bundle: those who listened so far leave, whatever module they came from.
exports.Listen = () => {
  globalThis.slotListeners?.forEach(([name, listener]) => NotificationCenter.RemoveListener(name, listener));
  globalThis.slotListeners = listeners;
  listeners.forEach(([name, listener]) => NotificationCenter.AddListener(name, listener));
};

exports.AnnounceMachine = hub => NotificationCenter.Notify(SlotEventKey.SlotInitialized, hub.barBottomGame.SlotBetInfo);
