/*
 * Leads one reward from its announcement to the balance. On its first frame the popup reports
 * itself, and DailyMissionAutoCollectSystem replies with the mission's number and the kind of
 * collection, which starts the charge or the gift. The server's result fills in the amounts and
 * opens the gift once it has appeared. A press or the timer then hands the coins to the flight,
 * whose end closes the popup. _waitingCoins holds the credit that is still owed in between, and
 * OnDestroyed pays it out if nobody collected.
 */
namespace Kavora.Client;

/// <summary>The reward of a daily mission: a gift appears, opens when the server has answered, and its coins fly to the balance.</summary>
public sealed partial class DailyMissionAutoCollectPopup : Component
{
    public const string Key = "DailyMission_complete_L";
    public const string UprightKey = "DailyMission_complete_S";

    private const string Close = "close";
    private const string IsReceiveData = "isReceiveData";
    private const string GiftAppears = "DailyMission_gift_appear";

    private static DailyMissionAutoCollectPopup? _instance;

    public Animator animator;
    public Label textMissionPoint;
    public SoundSystemBase soundSystem;
    public TriggerTimerController triggerTimerController;
    public PopupCoinRewardController popupCoinRewardController;

    /// <summary>The first mission's number, until another one takes its place.</summary>
    public Image titleImage;
    public Picture titleMission2;
    public Picture titleMission3;
    public Node chargingGroup;

    /// <summary>The mission's number in the light that brings its gift.</summary>
    private readonly Image _charged;
    private readonly Button _collect;
    private bool _isGiftAppearAnimationOver;
    private bool _isOpenByAutoCollect;
    private bool _isClosing;
    private PopupInfo? _popupInfo;

    /// <summary>Credited by the server and not flying yet.</summary>
    private decimal? _waitingCoins;

    public enum EnumSound
    {
        Charge,
        GiftAppear,
        GiftOpen,
        Light,
    }

    /// <summary>
    /// A destroyed popup counts as none, so callers need only a null check.
    /// </summary>
    public static DailyMissionAutoCollectPopup? Instance => _instance.Exists() ? _instance : null;

    /// <summary>Told when the popup has left the screen.</summary>
    public Action? OnGone { get; set; }

    public void SetPopupInfo(PopupInfo popupInfo) => _popupInfo = popupInfo;

    public void OnReceiveCollectInfo(object? collectInfoObject)
    {
        NotificationCenter.RemoveListener(DailyMissionEventKey.SEND_COLLECT_INFO, OnReceiveCollectInfo);
        var info = (DailyMissionCollectInfo)collectInfoObject!;
        // MissionNum counts from zero: 1 shows the second picture and 2 the third, while 0 and
        // anything else keep the first, set by the constructor.
        titleImage.Picture = info.MissionNum switch
        {
            1 => titleMission2,
            2 => titleMission3,
            _ => titleImage.Picture,
        };
        _charged.Picture = titleImage.Picture;
        _isOpenByAutoCollect = info.IsAutoCollect;
        animator.Enabled = true;
        if (_isOpenByAutoCollect)
        {
            // Enabling the animator has already started its charge state; this coroutine adds the
            // sound and the movement.
            Run(WaitChargingAnimation());
        }
        else
        {
            animator.Play(GiftAppears, 0);
            Run(WaitGiftAppearAnimation());
        }
    }

    /// <summary>
    /// May come before the gift has appeared: the amounts are set at once, and the opening waits in
    /// a coroutine. The listener is dropped first because the system can send the same reward again
    /// for a late panel row, and that must not make the coins wait a second time.
    /// </summary>
    public void OnReceiveCollectResult(object? rewardInfoObject)
    {
        NotificationCenter.RemoveListener(DailyMissionEventKey.ON_DAILY_MISSION_COLLECTED, OnReceiveCollectResult);
        var reward = (DailyMissionRewardInfo)rewardInfoObject!;
        decimal coins = ServerNumber.Decimal(reward.CoinNumberString);
        _waitingCoins = coins;
        popupCoinRewardController.SetCoinNumber(NumberTool.FormatNumber(reward.CoinNumberString, 4, 1), coins);
        textMissionPoint.Text = reward.MissionPointString ?? "";
        Run(WaitGitAppearThenShowCollectResult());
        if (RunningGame.IsGaming && MissionUIMiniIconManager.Instance is { Destroyed: false } icon)
        {
            icon.OnOpenMissionWindowClickWithoutSound();
        }
    }

    public void OnBtnCollectClicked()
    {
        // Null means either that no answer has come or that the coins were already handed on.
        if (_waitingCoins is null)
        {
            return;
        }

        // Cleared before the flight begins, or OnDestroyed would credit the same coins again.
        _waitingCoins = null;
        _collect.Interactable = false;
        triggerTimerController.AbortTimer();
        popupCoinRewardController.BtnCollectClicked();
    }

    /// <summary>Closes the popup, also when the reward never came.</summary>
    public void OnCollectCoin()
    {
        // Reached from the end of the flight and from the system's GiveUp; the flag lets only one
        // WaitClose run.
        if (!_isClosing)
        {
            _isClosing = true;
            animator.SetBool(Close, true);
            Run(WaitClose());
        }
    }

    protected override void OnFirstFrame()
    {
        // The instance and the listener must be in place before the notification, since the system
        // answers it with SEND_COLLECT_INFO.
        _instance = this;
        NotificationCenter.AddListener(DailyMissionEventKey.SEND_COLLECT_INFO, OnReceiveCollectInfo);
        NotificationCenter.Notify(DailyMissionEventKey.ON_AUTO_COLLECT_POPUP_CREATED);
        NotificationCenter.AddListener(DailyMissionEventKey.ON_DAILY_MISSION_COLLECTED, OnReceiveCollectResult);
        if (RunningGame.IsGaming && !GameTool.IsPortrait && MissionUIMiniIconManager.Instance is { Destroyed: false } icon)
        {
            // Starts the light above the mission icon's column, from where WaitChargingAnimation
            // brings it to the middle.
            chargingGroup.LocalPosition = chargingGroup.LocalPosition with { X = icon.Node.Parent!.LocalPosition.X };
        }
    }

    /// <summary>What was not collected by then lands without a flight.</summary>
    protected override void OnDestroyed()
    {
        NotificationCenter.RemoveListener(DailyMissionEventKey.SEND_COLLECT_INFO, OnReceiveCollectInfo);
        NotificationCenter.RemoveListener(DailyMissionEventKey.ON_DAILY_MISSION_COLLECTED, OnReceiveCollectResult);
        // Leaves the field alone if another popup has taken it since.
        _instance = _instance.Is(this) ? null : _instance;
        if (_waitingCoins is { } coins)
        {
            Balance.Add(coins, 0);
        }

        // Runs the system's End, which frees the way for the next collection.
        OnGone?.Invoke();
        NotificationCenter.Notify(DailyMissionEventKey.ON_MISSION_MEDAL_COLLECET);
    }

    private IEnumerator<Wait> WaitChargingAnimation()
    {
        World.Tweens.Move(chargingGroup, System.Numerics.Vector2.Zero, 1).Eased(Ease.InOut);
        yield return PlayBesideAnimation(EnumSound.Charge);
        // Relies on the charge clip being over, so that Follow has put the gift state in play:
        // PlayBesideAnimation measures whichever state is current.
        yield return Wait.For(WaitGiftAppearAnimation());
    }

    private IEnumerator<Wait> WaitGiftAppearAnimation()
    {
        yield return PlayBesideAnimation(EnumSound.GiftAppear);
        _isGiftAppearAnimationOver = true;
    }

    private IEnumerator<Wait> WaitGitAppearThenShowCollectResult()
    {
        yield return Wait.Until(() => _isGiftAppearAnimationOver);
        animator.SetBool(IsReceiveData, true);
        // Played one after the other, so their durations are added before they are compared with
        // the animation. Sounds of .8 and .9 seconds would make 1.7 and outlast the opening clip
        // of 1.4.
        int[] sounds = [(int)EnumSound.Light, (int)EnumSound.GiftOpen];
        soundSystem.PlayConsecutiveSound(sounds);
        yield return Math.Max(sounds.Sum(soundSystem.GetSoundDuration), animator.StateSeconds);
        // After a manual press no timer runs, and the popup stays until the player collects.
        if (_isOpenByAutoCollect)
        {
            triggerTimerController.StartTriggerTimer();
        }
    }

    private IEnumerator<Wait> WaitClose()
    {
        // Longer than the closing clip's .5 seconds, so the popup is not destroyed in mid-fade.
        yield return 1;
        GameTool.ClosePopup(_popupInfo, ClosePopupMethodType.Destroy);
    }

    /// <summary>Seconds until both the sound and the state that plays now are over.</summary>
    private float PlayBesideAnimation(EnumSound sound)
    {
        soundSystem.PlaySound((int)sound);
        return Math.Max(soundSystem.GetSoundDuration((int)sound), animator.StateSeconds);
    }
}
