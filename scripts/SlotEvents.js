'use strict';

// What is said round a running machine, and what follows from it.
const keepBet = bet => { SlotBets.Selected = bet.CurrentBet; };
const offerCoins = () => OutOfCoins.Open();

// Also after a reconnect, so nobody may listen twice.
exports.Listen = () => {
  for (const [name, listener] of [[SlotEventKey.SlotBetChanged, keepBet], [SlotEventKey.SlotBankrupt, offerCoins]]) {
    NotificationCenter.RemoveListener(name, listener);
    NotificationCenter.AddListener(name, listener);
  }
};

exports.AnnounceMachine = hub => NotificationCenter.Notify(SlotEventKey.SlotInitialized, hub.barBottomGame.SlotBetInfo);
