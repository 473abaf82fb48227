/*
 * Keeps the child managers and the shared flags in one place for lobby, slot games and scripts,
 * and passes calls on to them. Child managers are looked up on creation and in the first frame, or
 * by FindAllReference, so a getter can give null before that. The scene's state lives in
 * SceneStateController and is changed through SetState. Entering a game goes out to the scripts
 * through EnterBy, while the notification switches are stored as soon as they change.
 */
namespace Kavora.Client;

/// <summary>
/// The root manager: one for the whole run, with the child managers and with the flags that lobby and features hand to each other.
/// </summary>
public sealed partial class GameManager(Node node) : Component(node)
{
    /// <summary>
    /// May still point to a destroyed manager; Instance checks for that and is the one to read from
    /// outside.
    /// </summary>
    public static GameManager? instance { get; private set; }

    public UIControlSystem? controlUISystem;
    /// <summary>
    /// The null! silences the compiler and nothing more: a [Scene] field holds null until it is
    /// filled.
    /// </summary>
    [Scene] public StampSystem m_StampSystem = null!;
    [Scene] public PersonalSystem m_PersonalSystem = null!;
    public MainGameSystem? mainGameSystem;
    public CoinCollectSystem? coinCollectSystem;
    public SceneStateController SceneStateController = new();
    public NetworkManager? networkManager;
    public HeartBeatManager? heartBeatManager;
    public Login? loginSys;
    public FacebookManager? facebookManager;
    /// <summary>
    /// The starting values of this and the next switch last until the first frame, which loads the
    /// saved ones.
    /// </summary>
    public bool IsJackpotNotificationsOn = true;
    public bool StampsNotifications = true;

    /// <summary>Whether the sign-in screen offers Apple accounts; only the scripts switch it on.</summary>
    public bool isNewIOSVer = true;
    [Scene] public SoundSystemCommon soundSystemCommon = null!;
    public AppleLoginManager? appleLoginManager;
    [Scene] public CurtainController CurtainController = null!;

    /// <summary>A newly unlocked machine that the lobby opens when it is next shown; below 1 none.</summary>
    public int ShowNewGame4BetID = -1;
    public bool bShowSuggestionAfterLevelUp;
    public bool bSlotGameBottomBarChangeMaxBet;
    public bool bNewGameMachineHintShow;
    public bool bCheckStamp;
    public bool bIsNewAccountLogin;
    public decimal decNewAccountBonus;
    /// <summary>
    /// These flags and the two results among them stand for weekly games won but not yet played.
    /// ForgetWeeklyGames clears them at sign-out, so a new one has to be added there, or it would
    /// carry over into the next sign-in.
    /// </summary>
    public bool IsMissionPick;
    public bool IsMissionSlot;
    public bool IsFreeJackBallGame;
    public Ts.GetFreeCoinResult? m_WheelGetFreeCoin;
    public bool IsTrinomenGame;
    public Ts.GetFreeCoinResult? m_WeeklyMissionTrinomenData;

    /// <summary>None before the persistent object exists.</summary>
    public static GameManager? Instance => instance.Exists() ? instance : null;

    public UIControlSystem? GetUIControlSystem() => controlUISystem;

    public StampSystem GetStampSystem() => m_StampSystem;

    public NetworkManager? GetNetworkManager() => networkManager;

    public HeartBeatManager? GetHeartBeatManager() => heartBeatManager;

    public Login? GetLoginSystem() => loginSys;

    public FacebookManager? GetFacebookManager() => facebookManager;

    public CoinCollectSystem? GetCoinCollectSystem() => coinCollectSystem;

    public PersonalSystem GetPersonalSystem() => m_PersonalSystem;

    public SoundSystemCommon GetSoundSystemCommon() => soundSystemCommon;

    public AppleLoginManager? GetAppleLoginManager() => appleLoginManager;

    public CurtainController GetCurtainController() => CurtainController;

    public GameData GetGameData() => GameData.Instance;

    public PlayerData GetPlayerData() => PlayerData.Instance;

    public CoinCollectPanelManager? GetFreeCoinCollectPanelManager() =>
        controlUISystem?.GetCurrentUIManager<CoinCollectPanelManager>(UIControl.FREE_COIN_COLLECT_PANEL);

    public MainGameSystem GetMainGameSystem()
    {
        if (mainGameSystem is null)
        {
            CreateMainGameSystem();
        }

        return mainGameSystem!;
    }

    /// <summary>
    /// Replaces an existing system; code that kept the old one goes on using that.
    /// </summary>
    public void CreateMainGameSystem() => mainGameSystem = new MainGameSystem();

    public SCENE_STATE State => SceneStateController.CurrentState;

    public void SetState(SCENE_STATE state) => SceneStateController.SetState(state);

    public bool IsGaming() => State == SCENE_STATE.MAIN_GAME;

    /// <summary>Leads through the scripts to <see cref="SceneFlow.EnterGame"/>; others could let the player choose the bet first.</summary>
    public void EnterGame(int gameId, decimal selectedBet) => EnterBy("EnterGameOrShowBet", gameId, selectedBet);

    public void EnterGameForNewGame(int gameId, decimal selectedBet) => EnterBy("EnterGameOrShowBetForNewGame", gameId, selectedBet);

    public void ChangeJackpotNotifications()
    {
        IsJackpotNotificationsOn = !IsJackpotNotificationsOn;
        LocalStorage.SetBool(LocalConfig.JACKPOT_NOTIFICATIONS_ON, IsJackpotNotificationsOn);
        if (!IsJackpotNotificationsOn && BroadcastManager.Instance.Exists())
        {
            BroadcastManager.Instance.ClearNotification();
        }
    }

    public void ChangeStampsNotifications()
    {
        StampsNotifications = !StampsNotifications;
        LocalStorage.SetBool(LocalConfig.STAMPS_NOTIFICATIONS, StampsNotifications);
        // Comes last, so that listeners find the new value both in the field and in storage.
        NotificationCenter.Notify(StampEventKey.STAMPS_NOTIFICATIONS_CHANGED);
    }

    /// <summary>
    /// Resets three flags of the slot games. Those of the weekly games are left alone, as they are
    /// cleared at sign-out.
    /// </summary>
    public void SlotBoolInit()
    {
        bShowSuggestionAfterLevelUp = false;
        bSlotGameBottomBarChangeMaxBet = false;
        bNewGameMachineHintShow = false;
    }

    public void OnLevelUp(int oldLv, int value)
    {
        if (m_StampSystem.Exists())
        {
            m_StampSystem.OnLevelUp(oldLv, value);
        }
    }

    public void SendClientActionRecord(Ts.EnumClientActionRecordClassType classType, uint actType, string? arg1, string? arg2, string? arg3) =>
        ActionRecordCenter.SendRecord(classType, actType, arg1, arg2, arg3);

    /// <summary>
    /// Takes the class as a plain int and casts it for the uint overload, which the enum version
    /// above reaches as well.
    /// </summary>
    public void SendClientActionRecordJS(int classType, uint actType, string? arg1, string? arg2, string? arg3) =>
        ActionRecordCenter.SendRecord((uint)classType, actType, arg1, arg2, arg3);

    /// <summary>
    /// Searches by type, whereas the first frame goes by the child's name. The fields listed are
    /// overwritten, with null if nothing is found, even where the ! hides this from the compiler.
    /// controlUISystem is not touched.
    /// </summary>
    public void FindAllReference()
    {
        networkManager = Node.Find<NetworkManager>();
        heartBeatManager = Node.Find<HeartBeatManager>();
        loginSys = Node.Find<Login>();
        facebookManager = Node.Find<FacebookManager>();
        soundSystemCommon = Node.Find<SoundSystemCommon>()!;
        appleLoginManager = Node.Find<AppleLoginManager>();
        coinCollectSystem = Node.Find<CoinCollectSystem>();
        m_StampSystem = Node.Find<StampSystem>()!;
        CurtainController = Node.Find<CurtainController>()!;
    }

    /// <summary>
    /// EnterGame(12, 500) calls EnterGameOrShowBet of GameManagerTS.Instance with 12 and 500. The
    /// function is looked up by its name at each call, so a rename in the scripts shows up at run
    /// time, not at compile time.
    /// </summary>
    private static void EnterBy(string function, int gameId, decimal selectedBet) =>
        HotfixManager.Get<Action<int, decimal>>("GameManagerTS", $"GameManagerTS.Instance.{function}")(gameId, selectedBet);
}
