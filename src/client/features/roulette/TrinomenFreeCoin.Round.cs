namespace Kavora.Client;

/// <summary>One game: wheel after wheel turns to what the server has drawn, and the sum is shown.</summary>
public sealed partial class TrinomenFreeCoin
{
    public void Btn_Spin()
    {
        if (_isClosing || (_firstSpinClicked && _freeCoinResult is null))
        {
            return;
        }

        PlayButtonSound();
        m_SoundSys_Trinomen.PLay(SoundTrinomen.Trinomen_LSE_RunWheel);
        btnIcon_I.Interactable = false;
        if (_firstSpinClicked)
        {
            ShowSpinAnimation();
            return;
        }

        if (Manager is { Destroyed: false, m_WeeklyMissionTrinomenData: { } won } manager)
        {
            _isPurchase = true;
            ReceiveTrinomen(won);
            ShowSpinAnimation();
            manager.m_WeeklyMissionTrinomenData = null;
            manager.IsTrinomenGame = false;
        }
        else if (!FreeCoinRequest.IsReady(Free))
        {
            Btn_YouDontWantMiss_Close();
            return;
        }
        else
        {
            FreeCoinRequest.Listen(ReceiveTrinomen);
            FreeCoinRequest.Send(Free, null);
            m_ThreeRoulettePanel.DisableSpinButton(_currentRoulette);
        }

        _firstSpinClicked = true;
    }

    public void ReceiveTrinomen(RequestResultInfo reply)
    {
        bool isOwn = FreeCoinRequest.TakeOwn(reply, ReceiveTrinomen, [Free, Premium], ClientErrorModuleEnum.TrinomenFreeCoinError, ReceiveTrinomen);

        // Without a result nothing would ever lead out of the game.
        if (isOwn && _freeCoinResult is null)
        {
            Btn_YouDontWantMiss_Close();
        }
    }

    public void ReceiveTrinomen(Ts.GetFreeCoinResult result)
    {
        World.Log.Info($"freeCoinResultTemp: {result}");
        if ((Ts.EnumFreeCoinID)result.ID is not (Free or Premium))
        {
            World.Log.Error($"Trinomen 收到錯誤編號:  {result.ID}");
        }

        _freeCoin = result.ID == (uint)Free ? FreeCoinRequest.Store(result) : FreeCoinRequest.NextOf(result);
        _freeCoinResult = result;
        _tally.Begin(result.BaseCoins);
        if (result.TrnWheel?.WheelRound.FirstOrDefault() is { } round)
        {
            m_ThreeRoulettePanel.Show(round);
        }

        if (!_isPurchase)
        {
            ShowSpinAnimation();
        }
    }

    public void ShowSpinAnimation()
    {
        m_ThreeRoulettePanel.DisableSpinButton(_currentRoulette);
        if (_freeCoinResult is null)
        {
            World.Log.Error("freeCoinResult = null");
            return;
        }

        if (_freeCoinResult.TrnWheel is null)
        {
            World.Log.Error("freeCoinResult.TrnWheel = null");
            return;
        }

        var wheel = _freeCoinResult.TrnWheel.WheelRound[0].Wheels[(int)_currentRoulette];
        int hit = wheel.HitCellIndex;
        Ts.WheelCell[] pointed = _isPurchase ? [wheel.Cells[hit], wheel.Cells[(hit + wheel.Cells.Count - 1) % wheel.Cells.Count]] : [wheel.Cells[hit]];
        bool hasKey = pointed.Any(static cell => cell.Prizes.Count == 2);
        decimal won = pointed.Sum(static cell => (decimal)(cell.Prizes.FirstOrDefault()?.Mpl?.Pay ?? 0));
        Delay(m_ThreeRoulettePanel.SecondsOf(_currentRoulette), () => _tally.Add(won));
        m_ThreeRoulettePanel.Spin(_currentRoulette, hit, () => GoOn(hasKey), hasKey);
    }

    private void GoOn(bool hasKey)
    {
        if (hasKey && _currentRoulette != RouletteType.BIG)
        {
            _currentRoulette++;
            m_ThreeRoulettePanel.UnlockButton(_currentRoulette);
            btnIcon_I.Interactable = true;
            return;
        }

        if (_isPurchase)
        {
            Record(5);
        }

        Run(WaitShowPanel());
    }

    private IEnumerator<Wait> WaitShowPanel()
    {
        m_EasingTimer.SetInformation(fShowCollectTime);
        yield return Wait.Until(() => m_EasingTimer.bIsFinish);
        foreach (var roulette in Enum.GetValues<RouletteType>())
        {
            m_ThreeRoulettePanel.DisableSpinButton(roulette);
        }

        m_SoundSys_Trinomen.PLay(SoundTrinomen.Trinomen_SE_Hooray);
        mUiSystem?.CallUI(UIControl.FREE_COIN_COLLECT_PANEL, ShowSum);
    }

    private void ShowSum()
    {
        imgCoverDark.Show(0);
        imgCoverDark.FadeTo(.9f);
        if (Manager!.GetFreeCoinCollectPanelManager()?.GetFreeCoinCollectPanel() is { Destroyed: false } panel)
        {
            panel.Leaves = (_, seconds) => imgCoverDark.FadeTo(0, seconds: seconds);
            panel.ShowResult(_freeCoinResult!, _isPurchase ? TRINOMEN_PREMIUM : TRINOMEN_BONUS, (decimal)_freeCoinResult!.Multiplier, true, () =>
            {
                Record(_isPurchase ? 6u : 2u);
                Run(WaitShowPremiumBackground());
            });
        }
    }
}
