using System.Globalization;
using System.Numerics;

namespace Kavora.Client;

/// <summary>Slides out of the top bar at a level-up, lets its coins fly and slides back.</summary>
public partial class BarTopLevelUp(Node node) : Component(node)
{
    /// <summary>The bar that the banner belongs to.</summary>
    public BarTopCommon? barTopCommon;

    [Scene] public Label m_txtLevel = null!;
    [Scene] public Label m_txtLvUpReward_Word = null!;
    [Scene] public Label m_txtLvUpReward_Num = null!;
    [Scene] public Label m_txtVipPoints_Word = null!;
    [Scene] public Label m_txtVipPoints_Num = null!;
    [Scene] public Label m_txtMaxBet_Word = null!;
    [Scene] public Label m_txtMaxBet_Num = null!;

    /// <summary>Shown while a booster multiplies the reward.</summary>
    [Scene] public Node m_BurstMulGo = null!;
    [Scene] public Label m_BurstMulTxt = null!;
    [Scene] public Node m_rtGroup = null!;
    [Scene] public EasingMove m_emBG = null!;
    public float m_fMoveTime = .35f;
    public Vector2 m_v2Hide = new(0, 200);
    public Vector2 m_v2Show_Nor;
    public Vector2 m_v2Show_Burst;

    /// <summary>From the end of the slide until the coins fly; they fly as long.</summary>
    public float m_fWaitShowCoinsTime = .8f;
    public float m_fWaitLeaveTime = 2.4f;

    /// <summary>What lets the coins fly; where none is set, the system of the whole run.</summary>
    public CoinCollectSystem? collectSystem;

    [Scene] public Node m_rtCoinStart = null!;
    public Color m_clrLevel = Color.White;
    public Color m_clrLevel_Diamond = Color.Hex(0x9FF7F0);
    public Color m_clrOther = Color.White;
    public Color m_clrOther_Diamond = Color.Hex(0x9FF7F0);

    /// <summary>The banner goes on while games are held.</summary>
    public GamePauseSystem.ActType actType = GamePauseSystem.ActType.HighestLevel;

    private readonly EasingFloat _efWaitTime = new();
    private bool _showsCoins;
    private decimal _lvUpCoins;

    /// <summary>From the call until the banner has slid back.</summary>
    public bool m_bShowing { get; private set; }

    public void ShowLevelUp(Gs.PlayerUpdInfo playerUpdInfo) => ShowLevelUp(playerUpdInfo, LevelReward.BoosterTimes);

    public void ShowLevelUp(Gs.PlayerUpdInfo playerUpdInfo, int times)
    {
        var reward = LevelReward.Of(playerUpdInfo, times);
        _lvUpCoins = reward.Coins;
        m_BurstMulGo.Active = reward.IsBoosted;
        m_BurstMulTxt.Text = reward.TimesText;
        SetPanelType(reward.IsBoosted);
        m_txtLevel.Says("level_reached", playerUpdInfo.CurrLv.ToString(CultureInfo.InvariantCulture));
        m_txtLvUpReward_Num.Text = CheckShowNum(reward.Coins);
        m_txtVipPoints_Num.Text = CheckShowNum(reward.VipPoints);
        m_txtMaxBet_Num.Text = CheckShowNum(reward.MaxBet);
        Slide(m_v2Hide, reward.IsBoosted ? m_v2Show_Burst : m_v2Show_Nor, OnShown);
        m_bShowing = true;
        LevelReward.CheckAvatars();
    }

    public void CloseLevelUp() => Slide(m_rtGroup.LocalPosition, m_v2Hide, () =>
    {
        m_bShowing = false;
        NewMachineHint.ShowIfDue();
    });

    /// <summary>A booster has colours of its own.</summary>
    public void SetPanelType(bool burst)
    {
        m_txtLevel.Color = burst ? m_clrLevel_Diamond : m_clrLevel;
        foreach (var line in (ReadOnlySpan<Label>)[m_txtVipPoints_Word, m_txtVipPoints_Num, m_txtMaxBet_Word, m_txtMaxBet_Num])
        {
            line.Color = burst ? m_clrOther_Diamond : m_clrOther;
        }
    }

    public string CheckShowNum(decimal num) => GameTool.CheckNumberShow(num, 1, "", 2, true).Replace(".00", "");

    protected override void OnFirstFrame()
    {
        if (!m_bShowing)
        {
            m_rtGroup.LocalPosition = m_v2Hide;
            m_emBG.Enabled = false;
            Enabled = false;
        }
    }

    protected override void OnFrame()
    {
        if (!GamePauseSystem.CheckActTypeCanRun(actType))
        {
            return;
        }

        _efWaitTime.FloatUpdate();
        if (!_efWaitTime.bFinish)
        {
            return;
        }

        if (_showsCoins)
        {
            _showsCoins = false;
            LetCoinsFly();
            CountDown(m_fWaitLeaveTime);
        }
        else
        {
            Enabled = false;
            CloseLevelUp();
        }
    }

    private void OnShown()
    {
        _showsCoins = true;
        CountDown(m_fWaitShowCoinsTime);
        Enabled = true;
    }

    private void CountDown(float seconds) => _efWaitTime.SetInformation(seconds, 0, 0);

    private void LetCoinsFly()
    {
        var coins = collectSystem.Exists() ? collectSystem : GameManager.Instance?.GetCoinCollectSystem();

        // They come out from behind it. Upright they would hide the level: what they fly to is just above it.
        coins?.SetSorting(BarNotices.Order - 1);
        LevelReward.Pay(barTopCommon, coins, m_rtCoinStart, _lvUpCoins, m_fWaitShowCoinsTime, glows: true, upFront: false);
    }

    private void Slide(Vector2 from, Vector2 to, Action done) =>
        m_emBG.From(from).To(to, m_fMoveTime).OnComplete(done);
}
