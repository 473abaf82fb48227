/*
 * Runs the player's arrival in the lobby and keeps the free-coin icon current. WaitInit starts on
 * the first frame, holds until both bars are set and the curtain is done, then raises
 * onEnterLobby, lets SendOn choose the way and raises OnInitialized. The free-coin checks compare
 * a bonus's due time with the server's clock, start a timer while time is left, and pass a number
 * to ShowIcon. After a ball or wheel game the Send method must run before its Check method, since
 * the two share a flag.
 */
namespace Kavora.Client;

/// <summary>
/// The entry of the lobby: once both bars are there and the curtain is open it sends the player on, into a new machine, back to the
/// missions or simply into the hall. It also tells which free coins wait.
/// </summary>
public partial class LobbyEventManager(Node node) : Component(node)
{
    private const string BindReward = "ClientBindFBRewardCoins";

    /// <summary>What the free-coin icon shows.</summary>
    private const int JpBallReady = 0;
    /// <summary>
    /// The same numbers serve FreeCoinIcon as indexes for its pictures and screens, so a change of
    /// order here needs the same change there.
    /// </summary>
    private const int NothingReady = 1;
    private const int TrinomenReady = 2;
    private const int RichRewardReady = 3;

    private static LobbyEventManager? _instance;

    /// <summary>Keeps the pointer away until the player has been sent on.</summary>
    [Scene] public Image imgCoverRaycast = null!;
    public BarTopLobby? barTopLobby;
    public BarBottomLobby? barBottomLobby;

    [Scene] public Timer timerJpBall = null!;
    [Scene] public Timer timerRichReward = null!;
    public bool bReceiveFreeCoinMapAfterJpBall;
    public bool bReceiveFreeCoinMapAfterTrinomen;

    /// <summary>
    /// Raised before SendOn, so handlers still find IsInitialized and IsCanShowAd false. The event
    /// is static and outlives a lobby: a handler stays subscribed until it is taken off.
    /// </summary>
    public static event Action? onEnterLobby;

    public static event Action? OnInitialized;

    public static LobbyEventManager? Instance => _instance.Exists() ? _instance : null;

    /// <summary>The entry is over.</summary>
    public static bool IsInitialized { get; private set; }

    /// <summary>Promotions may show.</summary>
    public static bool IsCanShowAd { get; private set; }

    private static GameManager Manager => GameManager.Instance!;

    public void SetBarTopLobby(BarTopLobby bar) => barTopLobby = bar;

    public void SetBarBottomLobby(BarBottomLobby bar) => barBottomLobby = bar;

    public IEnumerator<Wait> WaitInit()
    {
        // LobbyHall hands over the bars at the end of its first frame, after it has filled them,
        // so nothing below runs against an empty top bar.
        yield return Wait.Until(() => barTopLobby.Exists() && barBottomLobby.Exists() && CurtainController.FinishPlaying);
        if (PlayerData.Instance.playerMapInfo is { } map && map.Body.ContainsKey(BindReward))
        {
            OpenInTurn(UIControl.FACEBOOK_BIND_REWARD, PopupRank.Reward);
        }

        onEnterLobby?.Invoke();
        SendOn();
        IsInitialized = true;
        OnInitialized?.Invoke();
    }

    /// <summary>The first source that is ready decides; the later ones are not asked.</summary>
    public void CheckFreeCoinCD() => ShowIcon(
        CheckJpBallCD() ? JpBallReady
        : CheckTrinomenCD() ? TrinomenReady
        : CheckRichRewardCD() ? RichRewardReady
        : NothingReady);

    /// <summary>
    /// Asking has a side effect: while time is left, IsReady starts the timer whose end shows the
    /// icon. CheckFreeCoinCD stops at the first ready source, so the timers of later ones are not
    /// started by that call.
    /// </summary>
    public bool CheckJpBallCD() => IsReady(
        Ts.EnumFreeCoinID.FreeCoinJpballFree, timerJpBall, VivedadAzuvCdOver, "沒有VivedadAzuv的免費領幣資訊，freeCoinJpBall = null");

    /// <summary>
    /// This source has no timer here: it counts as ready when its record says 0 seconds, and a
    /// missing record fails the pattern and gives false.
    /// </summary>
    public bool CheckTrinomenCD() => GameData.Instance.GetFreeCoinData(Ts.EnumFreeCoinID.FreeCoinTrinomenFree) is { RemainCDSec: 0 };

    public bool CheckRichRewardCD() => IsReady(
        Ts.EnumFreeCoinID.FreeCoin3Hour, timerRichReward, RichRewardCdOver, "沒有 FreeCoin3Hour 的免費領幣資訊，FreeCoin3Hour = null");

    public void SendFreeCoinRequestAfterPlayJpBall()
    {
        // Cleared before asking, so that a true left from an earlier game cannot let CheckOnce
        // pass before the new map is in.
        bReceiveFreeCoinMapAfterJpBall = false;
        AskForMap(() => bReceiveFreeCoinMapAfterJpBall = true);
    }

    public void SendFreeCoinRequestAfterPlayTrinomen()
    {
        bReceiveFreeCoinMapAfterTrinomen = false;
        AskForMap(() => bReceiveFreeCoinMapAfterTrinomen = true);
    }

    public void CheckFreeCoinCdAfterPlayJpBall() => Run(CheckOnce(() => bReceiveFreeCoinMapAfterJpBall));

    public void CheckFreeCoinCdAfterPlayTrinomen() => Run(CheckOnce(() => bReceiveFreeCoinMapAfterTrinomen));

    public void VivedadAzuvCdOver(Timer timer) => ShowIcon(JpBallReady);

    public void TrinomenCdOver(Timer timer) => ShowIcon(TrinomenReady);

    public void RichRewardCdOver(Timer timer) => ShowIcon(RichRewardReady);

    protected override void OnCreated()
    {
        _instance = this;
        IsInitialized = IsCanShowAd = false;
        // Later checks start the same two timers again, so they must outlast a finished countdown.
        timerJpBall.autoDestory = timerRichReward.autoDestory = false;
    }

    protected override void OnFirstFrame() => Run(WaitInit());

    protected override void OnFrame()
    {
        CatchUp(Ts.EnumFreeCoinID.FreeCoin3Hour, timerRichReward);
        CatchUp(Ts.EnumFreeCoinID.FreeCoinJpballFree, timerJpBall);
    }

    protected override void OnDestroyed()
    {
        // Another lobby may have registered itself before this one is destroyed; its reference
        // must then stay.
        _instance = _instance.Is(this) ? null : _instance;
        IsInitialized = IsCanShowAd = false;
    }

    /// <summary>
    /// The screen is not opened here. The popup manager gets a function to call at this request's
    /// turn, and the UI system is looked up at that moment.
    /// </summary>
    private static void OpenInTurn(UIControl screen, PopupRank rank) => PopupManager.GetInstance().Request(new PendingUI
    {
        Rank = rank,
        Show = () =>
        {
            Manager.GetUIControlSystem()!.CallUI(screen);
            return true;
        },
    });

    /// <summary>
    /// The target is found by its text name, so the compiler does not notice when it is renamed.
    /// </summary>
    private static void ShowIcon(int icon) => HotfixManager.Get<Action<int>>("LobbyScene", "LobbyScene.Instance.ShowFreeCoinIcon")(icon);

    private static bool IsReady(Ts.EnumFreeCoinID id, Timer timer, Timer.TimerCallback whenReady, string missing)
    {
        if (!GameData.Instance.ContainFreeCoin(id))
        {
            App.World.Log.Error(missing);
            return false;
        }

        // The record's own seconds are those of the moment when it came.
        long left = GameData.Instance.GetFreeCoinAvailable(id) - ServerClock.Now;
        // With a due time of 1000 and a server time of 940, left is 60: the timer runs for 60
        // seconds and the answer is false. At 1000 or later left is 0 or less, no timer starts and
        // the answer is true.
        if (left > 0)
        {
            timer.start(left, whenReady);
        }

        return left <= 0;
    }

    private static void AskForMap(Action received)
    {
        var link = Manager.GetNetworkManager()!;
        // The callback is set before the request goes out and removes itself on the first map, so
        // later maps do not set the flag again.
        link.actFreeCoinMap = () =>
        {
            link.actFreeCoinMap = null;
            received();
        };
        GameData.Instance.UpdateFreeCoinMap();
    }

    /// <summary>A timer counts frames, and there are none while the computer sleeps.</summary>
    private void CatchUp(Ts.EnumFreeCoinID id, Timer timer)
    {
        // A negative due time means that there is no record, and must not pass for one long
        // overdue. The full check then runs instead of showing this bonus directly, so the order
        // of the sources still holds.
        if (timer.autoStart && GameData.Instance.GetFreeCoinAvailable(id) is >= 0 and var due && due <= ServerClock.Now)
        {
            timer.stop();
            CheckFreeCoinCD();
        }
    }

    /// <summary>A sign-out meanwhile has taken the records away.</summary>
    private IEnumerator<Wait> CheckOnce(Func<bool> received)
    {
        yield return Wait.Until(received);
        if (PlayerData.Instance.UserId.Length > 0)
        {
            CheckFreeCoinCD();
        }
    }

    /// <summary>A new account stays behind the cover: its own first steps lift it.</summary>
    private void SendOn()
    {
        if (Manager.ShowNewGame4BetID >= 1)
        {
            int game = Manager.ShowNewGame4BetID;
            // Reset before entering, so that the next visit to the lobby does not send the player
            // to the same machine again.
            Manager.ShowNewGame4BetID = -1;
            Manager.EnterGameForNewGame(game, 0);
            // If the player is still in the lobby after the call, the steps below go on as for a
            // normal visit; otherwise the cover stays in place.
            if (!LobbyNews.IsInLobby)
            {
                return;
            }
        }

        // This way leaves IsCanShowAd false, so promotions do not compete with the mission screen
        // that the player asked for.
        if (Manager.IsMissionPick || Manager.IsMissionSlot)
        {
            CheckFreeCoinCD();
            OpenInTurn(UIControl.DAILY_MISSION, PopupRank.Asked);
            imgCoverRaycast.Enabled = false;
        }
        else if (!Manager.bIsNewAccountLogin)
        {
            CheckFreeCoinCD();
            IsCanShowAd = true;
            imgCoverRaycast.Enabled = false;
        }
    }
}
