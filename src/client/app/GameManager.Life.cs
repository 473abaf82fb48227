/*
 * Carries the root manager through its life: creation publishes the instance, the first frame
 * finds the remaining child managers, loads the saved switches and attaches the listeners, and
 * later frames drive the UI, event and cash-back systems. Until that first frame controlUISystem
 * is null, hence the null checks. The pause and quit handlers are added on creation and taken off
 * on destruction, and the two lists must stay in step.
 */
namespace Kavora.Client;

public sealed partial class GameManager
{
    protected override void OnCreated()
    {
        instance = this;
        networkManager = ChildManager<NetworkManager>("NetworkManager");
        World.Scenes.KeepAlive(Node);
        isNewIOSVer = false;
        World.Paused += OnApplicationPause;
        World.Quit += OnApplicationQuit;
    }

    protected override void OnFirstFrame()
    {
        heartBeatManager = ChildManager<HeartBeatManager>("HeartBeatManager");
        loginSys = ChildManager<Login>("LoginSystem");
        // Runs before controlUISystem is made, so the sign-in's Init cannot count on it.
        loginSys?.Init();
        facebookManager = ChildManager<FacebookManager>("FacebookManager");
        controlUISystem = new UIControlSystem(ScreenManagers.All);
        coinCollectSystem = ChildManager<CoinCollectSystem>("CoinCollectSystem");
        appleLoginManager = ChildManager<AppleLoginManager>("AppleLoginManager");
        IsJackpotNotificationsOn = LocalStorage.GetBool(LocalConfig.JACKPOT_NOTIFICATIONS_ON, true);
        StampsNotifications = LocalStorage.GetBool(LocalConfig.STAMPS_NOTIFICATIONS);
        SoundSystemBase.SetGlobalMute(LocalStorage.GetBool(LocalConfig.SOUND_IS_MUTE));

        // They listen from their first moment on, which must come before the first reply of the lobby.
        networkManager?.AddEventListener(Ts.EnumRequestCmd.CommandSendShopBuyCoinList, static reply => Purchases.Learn(reply.Read(Ts.ShopBuyCoinList.Parser)));
        networkManager?.Entered += static () => LeftRewards.TellPaid(coins: null);
        GameData.Instance.MissionsTold += LeftRewards.Follow;
        _ = AccountDeleteManager.Instance;
        OneTimeOfferManager.GetInstance();
        CashBackManager.GetInstance();
        Lucky77Manager.GetInstance();
    }

    protected override void OnFrame()
    {
        controlUISystem?.Update();
        EventManager.GetInstance().Update();
        CashBackManager.GetInstance().Update();
        CashBackItemManager.Instance().Update();
    }

    protected override void OnLate() => PopupManager.GetInstance().LateUpdate();

    protected override void OnDestroyed()
    {
        // Without this the world would go on calling a destroyed manager. The static instance
        // stays set, but Instance tests Exists and gives null.
        World.Paused -= OnApplicationPause;
        World.Quit -= OnApplicationQuit;
    }

    /// <summary>
    /// Gives null if the child or its component is missing, which is why these fields are nullable.
    /// </summary>
    private T? ChildManager<T>(string name)
        where T : Component => Node.Child(name)?.Get<T>();

    private void OnApplicationPause(bool paused)
    {
        // On return from a pause, a signed-in client asks the server for the time. The record
        // below says "1" for leaving and "2" for returning.
        if (!paused && networkManager.Exists() && networkManager.IsLoggedIn)
        {
            networkManager.SendInterface(HttpInterfaceInfo.TIMESTAMP, rDataMessage: null, rCallBack: null, Ts.EnumRequestCmd.CommandGetTime);
        }

        World.Log.Info($"OnApplicationPause: {paused}");
        ActionRecordCenter.SendRecord(
            Ts.EnumClientActionRecordClassType.ClassSystem, (uint)Ts.EnumClientActionRecordActionSystem.ActionSystemAppPause, paused ? "1" : "2");
        if (paused && TraceTool.CheckIfTimeout())
        {
            TraceTool.LogTrace();
        }
    }

    private void OnApplicationQuit()
    {
        World.Log.Info("OnApplicationQuit");
        PopupManager.GetInstance().Release();
    }
}
