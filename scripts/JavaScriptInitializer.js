'use strict';

const SlotEvents = require('SlotEvents.js');

// The client asks these at every start, also after a reconnect. Each line hands one step to compiled code.
exports.InitializeJs = () => {
  // Each hook is assigned, not added: a second run of InitializeJs replaces the handler instead of
  // stacking another. The arrow functions also put off the lookup of SceneFlow and the others
  // until the hook fires.
  CheckServerState.OnJsLoadedTs = () => SceneFlow.GoOnFromServerCheck();
  LoginState.StateBeginTs = () => {
    // Set before SignIn, so that the flag is already there when signing in starts.
    GameManager.Instance.isNewIOSVer = GameManager.Instance.GetAppleLoginManager().IsSupported;
    SceneFlow.SignIn();
  };
  GameLobbyState.StateBeginTs = () => SceneFlow.OpenLobby();
  GameBundleLoadingState.StateBeginTs = () => SceneFlow.FetchGame();
  // AnnounceMachine is handed over as a function for OpenGame and is not called here.
  MainGameState.StateBeginTs = () => SceneFlow.OpenGame(SlotEvents.AnnounceMachine);
  LobbyLoadingState.ReturnLobbyTs = () => SceneFlow.ReturnToLobby();

  NetworkManager.SendInterfaceTs = parameter => LobbyTransport.Send(parameter);
  NetworkManager.CheckErrorResponseTs = status => LobbyTransport.IsError(status);
  // An empty function keeps the hook callable where there is nothing to do.
  NetworkManager.InvokeWebsocketTs = () => {};
  NetworkManager.PostInvokeWebsocketTs = () => {};
  NetworkManager.EnterLobbyTs = () => TrinomenData.Instance.ListenToLoginData();
  // The steps run one after the other, and an exception in one skips all that follow, so a failing
  // Purchases.Begin would also leave promotions, greeting and broadcasts unstarted.
  NetworkManager.OnLoginToLobbyTs = () => {
    const root = GameManager.Instance;
    root.GetHeartBeatManager().StartHeartBeat(root.GetNetworkManager());
    root.GetStampSystem().CanOpen = true;
    root.GetStampSystem().UpdateLuckySpinData();
    Avatars.Choose();
    Purchases.Begin();
    Promotions.Begin();
    VipGreeting.Begin();
    BroadcastManager.Instance.Init();
    BroadcastManager.Instance.SetCanvasCamera();
  };

  IAPManager.OnInitializedTs = () => {};
  IAPManager.OnInitializeFailedTs = () => {};
  IAPManager.OnProcessPurchaseTs = purchase => Purchases.Process(purchase);
  IAPManager.OnPurchaseFailedTs = (product, reason) => Purchases.Fail(product, reason);
  IAPManager.GetLocalizedPriceStringTs = packageName => Purchases.PriceOf(packageName);
  IAPManager.BuyProductTs = info => Purchases.Buy(info);

  SuggestionAndRateSystem.CheckShowSuggestionAndRatePanelTs = () => RatingRule.Check();
  SuggestionAndRateSystem.SetRateUsEndTs = () => RatingRule.End();

  SlotGameNetworkBase.SendSpinRequestTs = bet => SlotTransport.Spin(bet);
  SlotGameNetworkBase.SendCollectRequestTs = () => SlotTransport.Collect();
  // A call, not an assignment: it happens again with every run of InitializeJs.
  SlotEvents.Listen();

  GameSlotDataManager.UpdateBaseBetListTs = (bets, length) => SlotBets.SetBase(bets, length);
  GameSlotDataManager.UpdateCurrentSlotBetListTs = () => {};
  // The list and its length both come from SlotBets.All, which keeps the two in step.
  GameSlotDataManager.ListFinalBetsTs = () => SlotBets.All;
  GameSlotDataManager.GetCurrentBetLengthTs = () => SlotBets.All.Count;
  GameSlotDataManager.GetSelectButtonBetTs = () => SlotBets.Selected;
  GameSlotDataManager.SetSelectButtonBetTs = bet => { SlotBets.Selected = bet; };
};
