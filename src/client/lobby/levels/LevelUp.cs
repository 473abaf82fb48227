/*
 * Shows a big level-up over a paused game, pays its coins and closes itself. ShowLevelUp takes the
 * pause, fills the labels and starts the wait; a press or the end of that wait leads to
 * Btn_Collect, which pays and runs WaitClose. OnClosed hides the panel, gives the pause back and
 * sets off what had to wait. The timer etWait serves both the automatic collecting and the
 * closing, so the first use is cancelled before the second begins.
 */
using System.Globalization;

namespace Kavora.Client;

/// <summary>The feast of a big level-up. The game behind it stands still; after some seconds the coins collect themselves.</summary>
public partial class LevelUp(Node node) : Component(node)
{
    private const string Close = "Close";
    private const decimal VivedadAzuvPointsOfBonus = 250;
    private const float Dark = .75f;

    /// <summary>Keeps the pointer from the game.</summary>
    [Scene] public Node goRaycastCover = null!;
    [Scene] public Node goGroup = null!;
    [Scene] public Animator anitorGroup = null!;
    [Scene] public Label txtLevelNum = null!;
    [Scene] public Label txtLvUpRewardCoins = null!;
    [Scene] public Label txtVipPoints = null!;
    [Scene] public Label txtVivedadAzuvPoints = null!;
    [Scene] public Label txtMaxBet = null!;
    [Scene] public Button btnCollect = null!;
    [Scene] public EasingColorAlpha ecaDark = null!;
    [Scene] public EasingTimer etWait = null!;

    /// <summary>The title says whether a booster multiplies the reward.</summary>
    [Scene] public Label m_Title = null!;
    public string m_TextKey = "level_up_title";
    public string m_TextBurstKey = "level_up_title_boosted";

    [Scene] public Node m_BurstMulImage = null!;
    [Scene] public Label m_BurstMulText = null!;

    /// <summary>Grows in with the reward.</summary>
    public Node? tfArrowGroup;
    public float fWaitAutoCollectTime = 10;
    public float fWaitAfterCollectTime = 5;
    /// <summary>
    /// Equal to the fixed .6 seconds in which WaitClose fades the dark away. If this gets shorter,
    /// the panel is gone before the fade ends.
    /// </summary>
    public float fWaitCloseAniFinishedTime = .6f;

    /// <summary>Amounts below a thousand times this stand in full.</summary>
    public long lNumWordMagnification = 1_000_000_000_000;

    /// <summary>A big level-up waits for its show, and with it the game.</summary>
    public bool bNeedShowLevelUp;
    public Gs.PlayerUpdInfo? playerUpInfoTemp;

    /// <summary>
    /// Taken when the show starts and released in OnClosed, or in OnDestroyed if the panel goes
    /// first. After a normal show both run, so a second release has to do no harm.
    /// </summary>
    private readonly PauseHold _hold = new();
    /// <summary>
    /// The booster is already counted in, so the payment must not multiply again.
    /// </summary>
    private decimal _lvUpCoins;

    public event Action? OnBigLevelUpClose;

    private static CoinCollectSystem? Coins => GameManager.Instance?.GetCoinCollectSystem();

    public void ShowLevelUp(Gs.PlayerUpdInfo playerUpdInfo) => ShowLevelUp(playerUpdInfo, LevelReward.BoosterTimes);

    public void ShowLevelUp(Gs.PlayerUpdInfo playerUpdInfo, int times)
    {
        bNeedShowLevelUp = false;
        _hold.Take("LevelUp, ShowLevelUp()");
        NotificationCenter.Notify(SlotEventKey.SlotLevelShown, playerUpdInfo.CurrLv);
        Fill(playerUpdInfo, times);
        Init();
        Enabled = true;
        goRaycastCover.Active = goGroup.Active = ecaDark.Node.Active = true;
        // Takes the same way as a press on the button, so both pay and close alike.
        etWait.After(fWaitAutoCollectTime, Btn_Collect);
        ecaDark.From(0).To(Dark, .001f);
        if (SoundSystemCommon.Current is { Destroyed: false } sounds)
        {
            sounds.Play(SoundSystemCommon.CommonAudioSource.Common_LSE_LevelUp);
        }
    }

    public void Btn_Collect()
    {
        // The button's state is also the guard against paying twice: the first collect switches it
        // off, and Init switches it on for the next show.
        if (!btnCollect.Interactable)
        {
            return;
        }

        btnCollect.Interactable = false;
        // Without this the automatic collect would still be pending while the coins fly.
        etWait.Cancel();
        LevelReward.Pay(BarTopGame.Instance, Coins, txtLvUpRewardCoins.Node, _lvUpCoins, .8f, glows: false, upFront: true);
        Run(WaitClose());
    }

    public void Init()
    {
        // The arrow may be missing. Where it is there, it starts at size zero, waits .7 seconds
        // and grows in .4, in step with the reward.
        if (tfArrowGroup.Exists())
        {
            tfArrowGroup.Scale = System.Numerics.Vector2.Zero;
            World.Tweens.Scale(tfArrowGroup, 1, .4f).After(.7f).Eased(Ease.OutBack);
        }

        btnCollect.Interactable = true;
        goGroup.Alpha = 1;
    }

    protected override void OnCreated()
    {
        btnCollect.AddClick(Btn_Collect);
        goRaycastCover.Active = goGroup.Active = ecaDark.Node.Active = false;
        Enabled = false;
    }

    /// <summary>
    /// A panel destroyed in mid-show does not reach OnClosed, and the game would stay paused.
    /// </summary>
    protected override void OnDestroyed() => _hold.Release();

    private void Fill(Gs.PlayerUpdInfo update, int times)
    {
        // With 5000 coins and a factor of 2 the reward is 10000. A factor of 0 leaves 5000 and
        // picks the plain title; a factor of 1 leaves the amount too but counts as boosted.
        var reward = LevelReward.Of(update, times);
        _lvUpCoins = reward.Coins;
        m_Title.Text = LanguageManager.GetText(reward.IsBoosted ? m_TextBurstKey : m_TextKey);
        m_BurstMulImage.Active = reward.IsBoosted;
        m_BurstMulText.Text = reward.TimesText;
        txtLevelNum.Text = update.CurrLv.ToString(CultureInfo.InvariantCulture);
        txtLvUpRewardCoins.Text = Number(reward.Coins);
        txtVipPoints.Text = Number(reward.VipPoints);
        // The bonus is turned into points for display: a bonus of 2 shows as 500.
        txtVivedadAzuvPoints.Text = Number(ServerNumber.Decimal(update.LvUpJpballBonus) * VivedadAzuvPointsOfBonus);
        txtMaxBet.Text = Number(reward.MaxBet);
    }

    private string Number(decimal amount) => GameTool.CheckNumberShow(amount, lNumWordMagnification, "N0", 0, true);

    private IEnumerator<Wait> WaitClose()
    {
        // Leaves time for the flying coins. Without a coin system there is nothing to wait for,
        // and closing starts at once.
        if (Coins is { Destroyed: false } coins)
        {
            yield return Wait.For(coins.Linger(fWaitAfterCollectTime));
        }

        anitorGroup.SetTrigger(Close);
        ecaDark.From(Dark).To(0, .6f).OnComplete(() => ecaDark.Node.Active = false);
        etWait.After(fWaitCloseAniFinishedTime, OnClosed);
    }

    /// <summary>What waited for the end of the feast follows in a fixed order.</summary>
    private void OnClosed()
    {
        goRaycastCover.Active = goGroup.Active = false;
        // The pause goes before the follow-ups, so the machine hint and the stamps do not start
        // under this panel's hold.
        _hold.Release();
        NewMachineHint.ShowIfDue();
        if (GameManager.Instance?.GetStampSystem() is { Destroyed: false } stamps)
        {
            stamps.CheckPendingStampPack();
        }

        LevelReward.CheckAvatars();
        Enabled = false;
        // Raised last, when the panel is hidden and disabled. A handler that starts another
        // level-up is therefore not undone by the lines above.
        OnBigLevelUpClose?.Invoke();
    }
}
