namespace Kavora.Client;

/// <summary>The bet, and whether the player can pay it.</summary>
public partial class BarBottomGame
{
    private const string UnknownBet = "要設定的押注段位置不存在 自動設為第一段";
    private const float RemindTime = .3f;
    private const int FirstHintLevel = 3;
    private const int NextBetsLevel = 10;

    /// <summary>The coins turn red below so many bets.</summary>
    public int iUserMoneyShineMulti = 3;

    [Scene] public Button m_btnMaxBet = null!;
    [Scene] public UGUIBtnEventCtrller btnMaxBetController = null!;

    /// <summary>The bubble that shows the highest bet.</summary>
    [Scene] public Node goMaxBetRemind = null!;
    [Scene] public EasingScale esMaxBetRemind = null!;
    [Scene] public Label txtMaxBetRemind = null!;
    [Scene] public Node m_goBetPanel = null!;
    [Scene] public Button m_btnPositive = null!;
    [Scene] public UGUIBtnEventCtrller btnPositiveController = null!;
    [Scene] public Button m_btnNegative = null!;
    [Scene] public UGUIBtnEventCtrller btnNegativeController = null!;
    [Scene] public Label m_txtTotalBetNormal = null!;

    /// <summary>The bets of this game, lowest first.</summary>
    public List<decimal> m_vecBetRange = [];

    /// <summary>The game has switched bet changes off.</summary>
    public bool bGameDisableBet;

    /// <summary>Tells a new player that there are higher bets now.</summary>
    public CanvasGroupFadeController? betHintFadeController;

    public Action? m_actBtn_MaxBet;
    public Action? m_actBtn_Positive;
    public Action? m_actBtn_Negative;

    /// <summary>A lock has raised the bet.</summary>
    public Action? BetRaised { get; set; }

    private bool _isMaxBetRemindMaximizing;
    private bool _isMaxBetRemindShrinking;
    private long _previousPlayerLevel;

    /// <summary>Place of the selected bet.</summary>
    public int m_iBetRangeUse { get; set; }

    public SlotBetInfo SlotBetInfo => new(0, m_iBetRangeUse + 1, m_vecBetRange.Count, GetCurrentBet());

    /// <summary>All that the server has credited. Some of it may still be flying in, or have a banner before it.</summary>
    private static decimal Credited =>
        Math.Max(PlayerData.Instance.MoneyNum + PlayerData.Underway, ServerNumber.DecimalIn(PlayerData.Instance.PlayerUpdInfo?.CurrCoins) ?? 0);

    private bool IsHighest => m_iBetRangeUse == m_vecBetRange.Count - 1;

    public decimal GetCurrentBet() => m_vecBetRange[m_iBetRangeUse];

    /// <summary>Where a bet stands in the list. One that is not offered any more, as an interrupted round may have, counts as the selected one.</summary>
    public int IndexOfBet(decimal bet) => m_vecBetRange.IndexOf(bet) is >= 0 and var place ? place : m_iBetRangeUse;

    public void Btn_Positive()
    {
        if (betHintFadeController.Exists())
        {
            betHintFadeController.FadeOutAndHide();
        }

        StepBet(1);
        m_actBtn_Positive?.Invoke();
    }

    public void Btn_Negative()
    {
        StepBet(-1);
        m_actBtn_Negative?.Invoke();
    }

    public void Btn_MaxBet()
    {
        Select(m_vecBetRange.Count - 1);
        DisableMaxBetButton();
        CheckUserMoneyShine();
        OpenMaxBetRemind();
        TellBet();
        m_actBtn_MaxBet?.Invoke();
    }

    public void Btn_SetBet(int iCount)
    {
        if (iCount < 0 || iCount >= m_vecBetRange.Count)
        {
            return;
        }

        Select(iCount);
        ShowMaxBetButton();
        CheckUserMoneyShine();
        if (IsHighest)
        {
            OpenMaxBetRemind();
        }
        else
        {
            CloseMaxBetRemind();
        }

        TellBet();
    }

    public bool CheckMaxBetCanUse()
    {
        if (bGameDisableBet || IsHighest)
        {
            return false;
        }

        CloseMaxBetRemind();
        return true;
    }

    public void SetTotalBet(int iCount) => Select(Known(iCount));

    /// <summary>Selects the first bet of this amount.</summary>
    public void SetTotalBet(decimal lCoins)
    {
        if (m_vecBetRange.Count > 0)
        {
            Select(Find(lCoins));
        }
    }

    /// <summary>Shows an amount that need not be among the bets.</summary>
    public void SetTotalBetForRecover(decimal decCoins) => ShowBet(decCoins);

    /// <summary>Takes the bet of a paid spin, or shows that the coins do not reach.</summary>
    public bool CheckUserCoinEnough()
    {
        if (Credited < GetCurrentBet())
        {
            UserCoinNotEnough();
            return false;
        }

        if (m_bIsAutoSpin)
        {
            CheckAutoSpinTimes();
        }

        if (m_iEasingFade == 0)
        {
            WinDisappear();
        }

        barTopGame!.CostUserMoney();
        return true;
    }

    public void UserCoinNotEnough()
    {
        SetBtnState(SpinBtnState.WaitSpin);
        if (m_bIsAutoSpin)
        {
            CloseAutoSpin();
        }

        NotificationCenter.Notify(SlotEventKey.SlotBankrupt);
        ActionRecordCenter.SendRecord(Ts.EnumClientActionRecordClassType.ClassMachine, 5, World.Scenes.CurrentName);
    }

    /// <summary>The shown coins turn red while they cover only a few bets.</summary>
    public void CheckUserMoneyShine()
    {
        var top = barTopGame!;
        if (top.m_unaUserCoinNum.m_decEndNum >= GetCurrentBet() * iUserMoneyShineMulti)
        {
            if (top.ecUserCoinNum.Enabled)
            {
                top.SetCoinNumColorInit();
            }
        }
        else if (!top.ecUserCoinNum.Enabled)
        {
            top.SetCoinNumColorLoop_Red();
        }
    }

    /// <summary>At the end of a round: follows a new level and a new list of bets.</summary>
    public void CheckBetRangeSet()
    {
        if (GameManager.Instance is { bSlotGameBottomBarChangeMaxBet: true } manager)
        {
            ShowNewBets();
            manager.bSlotGameBottomBarChangeMaxBet = false;
        }

        SetTotalBet(m_vecBetRange[Math.Min(m_iBetRangeUse, m_vecBetRange.Count - 1)]);
        if (PlayerData.Instance.LvNum > _previousPlayerLevel)
        {
            _previousPlayerLevel = PlayerData.Instance.LvNum;
            TellBet();
        }
    }

    public void GameDisableBetButton()
    {
        DisableBetAdjustButton();
        DisableMaxBetButton();
        bGameDisableBet = true;
    }

    public void DisableMaxBetButton() => Switch(m_btnMaxBet, btnMaxBetController, false);

    public void EnableBetAdjustButton()
    {
        Switch(m_btnPositive, btnPositiveController, true);
        Switch(m_btnNegative, btnNegativeController, true);
    }

    public void DisableBetAdjustButton()
    {
        Switch(m_btnPositive, btnPositiveController, false);
        Switch(m_btnNegative, btnNegativeController, false);
    }

    public void OpenMaxBetRemind()
    {
        if (goMaxBetRemind.Active || _isMaxBetRemindMaximizing)
        {
            return;
        }

        txtMaxBetRemind.Text = m_txtTotalBetNormal.Text;
        goMaxBetRemind.Active = true;
        _isMaxBetRemindMaximizing = true;
        esMaxBetRemind.From(0).To(1, RemindTime).OnComplete(() => _isMaxBetRemindMaximizing = false);
    }

    public void CloseMaxBetRemind()
    {
        if (!goMaxBetRemind.Active || _isMaxBetRemindShrinking)
        {
            return;
        }

        _isMaxBetRemindShrinking = true;
        esMaxBetRemind.From(1).To(0, RemindTime).OnComplete(HideMaxBetRemind);
    }

    private void StepBet(int step)
    {
        Select((m_iBetRangeUse + step + m_vecBetRange.Count) % m_vecBetRange.Count);
        ShowMaxBetButton();
        CheckUserMoneyShine();
        CloseMaxBetRemind();
        TellBet();
    }

    private void Select(int bet)
    {
        m_iBetRangeUse = bet;
        ShowBet(GetCurrentBet());
    }

    private void ShowBet(decimal amount) => m_txtTotalBetNormal.Set(amount);

    private void ShowMaxBetButton() => Switch(m_btnMaxBet, btnMaxBetController, CheckMaxBetCanUse());

    private void TellBet() => NotificationCenter.Notify(SlotEventKey.SlotBetChanged, SlotBetInfo);

    private int Find(decimal amount) => Known(amount > 0 ? m_vecBetRange.IndexOf(amount) : -1);

    /// <summary>A place in the list of bets, or the first one where there is no such place, which is logged.</summary>
    private int Known(int bet)
    {
        if (bet >= 0 && bet < m_vecBetRange.Count)
        {
            return bet;
        }

        World.Log.Error(UnknownBet, this);
        return 0;
    }

    private void ShowNewBets()
    {
        int level = PlayerData.Instance.LvNum;
        if (level == FirstHintLevel)
        {
            if (betHintFadeController.Exists())
            {
                betHintFadeController.FadeInThenFadeOut();
            }
        }
        else if (level == NextBetsLevel && m_bIsAutoSpin)
        {
            SetBtnState(SpinBtnState.AutoSpin);
        }

        if (goMaxBetRemind.Active)
        {
            txtMaxBetRemind.Text = m_txtTotalBetNormal.Text;
            esMaxBetRemind.Cancel();
            HideMaxBetRemind();
        }
    }

    private void HideMaxBetRemind()
    {
        goMaxBetRemind.Active = false;
        _isMaxBetRemindMaximizing = _isMaxBetRemindShrinking = false;
    }
}
