using System.Numerics;

namespace Kavora.Client;

/// <summary>What the top bars of lobby and games share: coins, level, experience and the show of each level-up.</summary>
public partial class BarTopCommon(Node node) : BaseUI(node)
{
    /// <summary>The coins; where they roll to is what the player has.</summary>
    [Scene] public NumberAnimation_UGUI m_unaUserCoinNum = null!;

    /// <summary>Lifts the coins above those that fly to them.</summary>
    [Scene] public PlayerCoinNumText playerCoinNumText = null!;

    /// <summary>The level, or how far the bar has come while it moves.</summary>
    [Scene] public Label m_txtUserLevel = null!;

    /// <summary>Goes along with the end of the experience bar, between the two places.</summary>
    [Scene] public Node m_rtExpBar = null!;
    public Vector3 m_v3ExpStart;
    public Vector3 m_v3ExpEnd = new(100, 0, 0);

    /// <summary>The mask whose width shows how much of the level is done.</summary>
    [Scene] public Node experienceBarMaskRectTransform = null!;
    public float experienceBarMaskMinScale;
    public float experienceBarMaskMaxScale = 105;
    public EasingVector3 m_emExp = new() { fTotalTime = .6f, bFinish = true };

    [Scene] public ParticleSystemCtrl pscExpMoveEft = null!;

    /// <summary>The bar moves only while this level may run.</summary>
    public GamePauseSystem.ActType actType;

    [Scene] public BarTopLevelUp m_BarTopLevelUp = null!;

    /// <summary>The feast of big level-ups; where none is set, that of the running game.</summary>
    public LevelUp? m_LevelUp;

    /// <summary>A level-up waits with its show until this is true.</summary>
    public Func<bool>? m_funcCanShowLevelUp;

    public Button? m_btnHome;
    public Node? m_goBuyCoins;
    public Node? m_goBuyWithSpecial;

    private readonly EasingFloat _experienceMaskBarEasingFloat = new() { fTotalTime = .6f, bFinish = true };

    /// <summary>Updates that wait for the bar, each with the booster that multiplies its rewards, which may end before the round does.</summary>
    private readonly Queue<(Gs.PlayerUpdInfo Update, int Times)> _qPlayerUpdate = [];
    private decimal _performUseCurrentLvExp;
    private decimal _performUseCurrentLvExpMax;
    private long _performUseLevel;

    /// <summary>The level whose bar has just filled.</summary>
    private long _tempBeforeLevel;

    /// <summary>From the first queued level-up until the bar is on its way to the final place.</summary>
    private bool _awaitsLevelUp;

    /// <summary>A level-up waits for its show, or is being shown.</summary>
    public bool HasLevelUp => _awaitsLevelUp;

    private float ExperiencePart => PartOf(_performUseCurrentLvExp, _performUseCurrentLvExpMax);

    /// <summary>What a reply says of level and experience. The player's data hold the new values already.</summary>
    public void SetUserExp(Gs.PlayerUpdInfo playerUpdInfo)
    {
        decimal nowExp = ServerNumber.Decimal(playerUpdInfo.CurrLvNowExp);
        long level = playerUpdInfo.CurrLv;
        if (level == _performUseLevel && nowExp == _performUseCurrentLvExp)
        {
            return;
        }

        _performUseCurrentLvExp = nowExp;
        _performUseCurrentLvExpMax = ServerNumber.Decimal(playerUpdInfo.CurrLvMaxExp);
        bool rises = level > _performUseLevel;
        if (rises)
        {
            TellNews(_performUseLevel, level);
            _qPlayerUpdate.Enqueue((playerUpdInfo, LevelReward.BoosterTimes));
            _hasUntold |= IsUntold(playerUpdInfo);
        }

        if (!_awaitsLevelUp)
        {
            _tempBeforeLevel = _performUseLevel;
            _awaitsLevelUp = rises;
            MoveExperience(rises ? 1 : ExperiencePart);
        }

        _performUseLevel = level;
        if (playerUpdInfo.IsVipLvUp)
        {
            GameManager.Instance!.GetNetworkManager()!.SendInterface(
                HttpInterfaceInfo.GET_VIP_INFO, rDataMessage: null, rCallBack: null, Ts.EnumRequestCmd.CommandSendVipInfo);
        }
    }

    public void SetUserExpImmediately(decimal nowExp, decimal totalExp, long level)
    {
        _performUseCurrentLvExp = nowExp;
        _performUseCurrentLvExpMax = totalExp;
        _performUseLevel = level;
        PlaceExperience(ExperiencePart);
        ShowLevel(level);
    }

    public virtual void CostUserMoney()
    {
    }

    public virtual void SetUserMoney(decimal money)
    {
        m_unaUserCoinNum.SetNumberImmediately(money, false);
        PlayerData.Instance.MoneyNum = money;
    }

    public virtual void AddUserMoneyAnimation(decimal add, float time, bool enable = true)
    {
        m_unaUserCoinNum.SetNumberAdd(add, time, enable, callback: null, loop: false);
        PlayerData.Instance.MoneyNum += add;
    }

    public void SetBuyAndSpecial(bool bHaveSpecial)
    {
        Switch(m_goBuyWithSpecial, bHaveSpecial);
        Switch(m_goBuyCoins, !bHaveSpecial);
    }

    /// <summary>Leaves the running game for the lobby.</summary>
    public virtual void Btn_Home() => RunningGame.Leave();

    protected static void Switch(Node? node, bool active)
    {
        if (node.Exists())
        {
            node.Active = active;
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        m_BarTopLevelUp.barTopCommon = this;
        HideMenuAndLevelPanel();
    }

    protected override void OnFirstFrame() => ListenToBoosters();

    protected override void OnFrame()
    {
        if (!GamePauseSystem.CheckActTypeCanRun(actType))
        {
            return;
        }

        StepExperience();
        StepMenuAndLevelPanel();
    }

    protected override void OnDestroyed()
    {
        ForgetBoosters();
        ForgetBackKey();
        base.OnDestroyed();
    }

    private static float PartOf(decimal now, decimal max) => max <= 0 ? 0 : (float)Math.Clamp(now / max, 0, 1);

    private float MaskScale(float part) => float.Lerp(experienceBarMaskMinScale, experienceBarMaskMaxScale, part);

    private void PlaceExperience(float part)
    {
        var place = Vector3.Lerp(m_v3ExpStart, m_v3ExpEnd, part);
        m_rtExpBar.Position = new Vector2(place.X, place.Y);
        experienceBarMaskRectTransform.Scale = experienceBarMaskRectTransform.Scale with { X = MaskScale(part) };
    }

    /// <summary>Moves the bar from where it stands to a part of the level.</summary>
    private void MoveExperience(float part)
    {
        m_emExp.v3Start = new Vector3(m_rtExpBar.Position, 0);
        m_emExp.v3End = Vector3.Lerp(m_v3ExpStart, m_v3ExpEnd, part);
        m_emExp.SetInit();
        _experienceMaskBarEasingFloat.fStart = experienceBarMaskRectTransform.Scale.X;
        _experienceMaskBarEasingFloat.fEnd = MaskScale(part);
        _experienceMaskBarEasingFloat.SetInit();
        ShowPercent(PercentAt(m_rtExpBar.Position.X));
        pscExpMoveEft.Play();
    }

    private void StepExperience()
    {
        if (m_emExp.bFinish)
        {
            return;
        }

        var place = m_emExp.Vector3Update();
        m_rtExpBar.Position = new Vector2(place.X, place.Y);
        float width = _experienceMaskBarEasingFloat.FloatUpdate();
        experienceBarMaskRectTransform.Scale = experienceBarMaskRectTransform.Scale with { X = width };
        if (!m_emExp.bFinish)
        {
            ShowPercent(PercentAt(place.X));
        }
        else if (_qPlayerUpdate.Count > 0)
        {
            ShowPercent(100);
            Run(WaitShowLevelUp());
        }
        else
        {
            ShowLevel(PlayerData.Instance.LvNum);
        }
    }

    private void ShowLevel(long level) => m_txtUserLevel.Set(level);

    private float PercentAt(float place) => (place - m_v3ExpStart.X) * 100 / (m_v3ExpEnd.X - m_v3ExpStart.X);

    private void ShowPercent(float percent)
    {
        Span<char> text = stackalloc char[8];
        ((int)percent).TryFormat(text, out int length);
        text[length] = '%';
        m_txtUserLevel.Set(text[..(length + 1)]);
    }
}
