namespace Kavora.Client;

/// <summary>One game: wheel after wheel turns to what the server has drawn, and the sum is shown.</summary>
public sealed partial class TrinomenFreeCoin
{
    public void Btn_Spin()
    {
        if (_isClosing || (m_FirstSpinClicked && freeCoinResult is null))
        {
            return;
        }

        PlayButtonSound();
        m_SoundSys_Trinomen.PLay(SoundTrinomen.Trinomen_LSE_RunWheel);
        btnIcon_I.Interactable = false;
        if (m_FirstSpinClicked)
        {
            ShowSpinAnimation();
            return;
        }

        if (Manager is { Destroyed: false, m_WeeklyMissionTrinomenData: { } won } manager)
        {
            bIsPurchase = true;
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
            m_ThreeRoulettePanel.DisableSpinButton(m_CurrentRoulette);
        }

        m_FirstSpinClicked = true;
    }

    public void ReceiveTrinomen(RequestResultInfo reply)
    {
        bool isOwn = FreeCoinRequest.TakeOwn(reply, ReceiveTrinomen, [Free, Premium], ClientErrorModuleEnum.TrinomenFreeCoinError, ReceiveTrinomen);

        // Without a result nothing would ever lead out of the game.
        if (isOwn && freeCoinResult is null)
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

        freeCoin = result.ID == (uint)Free ? FreeCoinRequest.Store(result) : FreeCoinRequest.NextOf(result);
        freeCoinResult = result;
        _tally.Begin(result.BaseCoins);
        if (result.TrnWheel?.WheelRound.FirstOrDefault() is { } round)
        {
            m_ThreeRoulettePanel.Show(round);
        }

        if (!bIsPurchase)
        {
            ShowSpinAnimation();
        }
    }

    public void ShowSpinAnimation()
    {
        m_ThreeRoulettePanel.DisableSpinButton(m_CurrentRoulette);
        if (freeCoinResult is null)
        {
            World.Log.Error("freeCoinResult = null");
            return;
        }

        if (freeCoinResult.TrnWheel is null)
        {
            World.Log.Error("freeCoinResult.TrnWheel = null");
            return;
        }

        var wheel = freeCoinResult.TrnWheel.WheelRound[0].Wheels[(int)m_CurrentRoulette];
        int hit = wheel.HitCellIndex;
        Ts.WheelCell[] pointed = bIsPurchase ? [wheel.Cells[hit], wheel.Cells[(hit + wheel.Cells.Count - 1) % wheel.Cells.Count]] : [wheel.Cells[hit]];
        bool hasKey = pointed.Any(static cell => cell.Prizes.Count == 2);
        decimal won = pointed.Sum(static cell => (decimal)(cell.Prizes.FirstOrDefault()?.Mpl?.Pay ?? 0));
        Delay(m_ThreeRoulettePanel.SecondsOf(m_CurrentRoulette), () => _tally.Add(won));
        m_ThreeRoulettePanel.Spin(m_CurrentRoulette, hit, () => GoOn(hasKey), hasKey);
    }

    private void GoOn(bool hasKey)
    {
        if (hasKey && m_CurrentRoulette != RouletteType.BIG)
        {
            m_CurrentRoulette++;
            m_ThreeRoulettePanel.UnlockButton(m_CurrentRoulette);
            btnIcon_I.Interactable = true;
            return;
        }

        if (bIsPurchase)
        {
            Record(5);
        }

        Run(WaitShowPanel());
    }

    private IEnumerator<Wait> WaitShowPanel()
    {
        m_EasingTimer.SetInformation(fShowCollectTime, true, false);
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
        Cover(Dark);
        freeCoinCollectPanel = Manager!.GetFreeCoinCollectPanelManager()?.GetFreeCoinCollectPanel();
        if (freeCoinCollectPanel.Exists())
        {
            freeCoinCollectPanel.ShowResult(freeCoinResult!, bIsPurchase ? TRINOMEN_PREMIUM : TRINOMEN_BONUS, (decimal)freeCoinResult!.Multiplier, true, () =>
            {
                Record(bIsPurchase ? 6u : 2u);
                Run(WaitShowPremiumBackground());
            });
        }
    }
}
