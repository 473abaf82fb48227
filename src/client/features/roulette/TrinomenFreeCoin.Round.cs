/*
 * Plays one game from the first press to the shown sum. Btn_Spin takes a won game or asks the
 * server, and ReceiveTrinomen stores the one result that holds every wheel. ShowSpinAnimation
 * turns the current wheel to its drawn cell, and GoOn either unlocks the next wheel or leads
 * through WaitShowPanel to ShowSum. When the sum panel is done, WaitShowPremiumBackground decides
 * between an offer and the end. A result that cannot be played goes to GiveUp.
 */
namespace Kavora.Client;

/// <summary>One game: wheel after wheel turns to what the server has drawn, and the sum is shown.</summary>
public sealed partial class TrinomenFreeCoin
{
    public void Btn_Spin()
    {
        // While a first press still waits for its result, further presses would ask again, so they
        // are dropped.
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

        // Must be set before ReceiveTrinomen is called below, since that method reads it to turn
        // the wheel at once.
        _turnsWithResult = true;
        if (TakeWonGame() is { } won)
        {
            _isPurchase = true;
            ReceiveTrinomen(won);
        }
        else if (!_isPurchase && !WheelsLock.IsOpen && !FreeCoinRequest.IsReady(Free))
        {
            Btn_YouDontWantMiss_Close();
            return;
        }
        else
        {
            FreeCoinRequest.Listen(ReceiveTrinomen);
            FreeCoinRequest.Send(_isPurchase ? Premium : Free, null);
            // The reply takes a while, so the button is blocked now and not only when
            // ShowSpinAnimation runs.
            m_ThreeRoulettePanel.DisableSpinButton(_currentRoulette);
        }

        _firstSpinClicked = true;
    }

    public void ReceiveTrinomen(RequestResultInfo reply)
    {
        bool isOwn = FreeCoinRequest.TakeOwn(reply, ReceiveTrinomen, [Free, Premium], ClientErrorModuleEnum.TrinomenFreeCoinError, ReceiveTrinomen);

        // TakeOwn is given the other overload to take the result. If the reply was ours and still
        // no result is stored, the game cannot go on.
        if (isOwn && _freeCoinResult is null)
        {
            GiveUp(reply.ReadIfAny(Ts.GetFreeCoinResult.Parser));
        }
    }

    public void ReceiveTrinomen(Ts.GetFreeCoinResult result)
    {
        World.Log.Info($"freeCoinResultTemp: {result}");
        if ((Ts.EnumFreeCoinID)result.ID is not (Free or Premium))
        {
            World.Log.Error($"Trinomen 收到錯誤編號:  {result.ID}");
        }

        // A free result is stored as such; for any other one the following state is taken from
        // NextOf. An unexpected number is logged above but still played.
        _freeCoin = result.ID == (uint)Free ? FreeCoinRequest.Store(result) : FreeCoinRequest.NextOf(result);
        _tally.Begin(result.BaseCoins);
        if (result.TrnWheel?.WheelRound.FirstOrDefault() is { } round)
        {
            m_ThreeRoulettePanel.Show(round);
        }

        // Stored before the wheel turns, because ShowSpinAnimation reads the result from this
        // field.
        _freeCoinResult = result;
        if (_turnsWithResult)
        {
            _turnsWithResult = false;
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
        }

        // The enum value is the index: SMALL takes wheel 0, MEDIUM wheel 1. Anything missing on
        // the way gives null and ends in GiveUp, as does a hit outside the cells.
        var wheel = _freeCoinResult.TrnWheel?.WheelRound.FirstOrDefault()?.Wheels.ElementAtOrDefault((int)_currentRoulette);
        if (wheel is null || wheel.HitCellIndex < 0 || wheel.HitCellIndex >= wheel.Cells.Count)
        {
            GiveUp(_freeCoinResult);
            return;
        }

        int hit = wheel.HitCellIndex;
        // The second pointer of a premium game counts the cell before the hit. Adding the count
        // before the modulo keeps the index from going negative: with 12 cells and hit 0 it is (0
        // + 12 - 1) % 12 = 11.
        Ts.WheelCell[] pointed = _isPurchase ? [wheel.Cells[hit], wheel.Cells[(hit + wheel.Cells.Count - 1) % wheel.Cells.Count]] : [wheel.Cells[hit]];
        // A cell with exactly two prizes carries a key; in a premium game either pointer may find
        // it.
        bool hasKey = pointed.Any(static cell => cell.Prizes.Count == 2);
        decimal?[] won = [.. pointed.Select(TrinomenRoulette.FactorOf)];
        // The tally waits until the wheel has stopped, so as not to betray the win. Sum skips
        // nulls, so one unknown factor makes the whole addition null instead of a sum that is too
        // low.
        Delay(m_ThreeRoulettePanel.SecondsOf(_currentRoulette), () => _tally.Add(won.Contains(null) ? null : won.Sum()));
        m_ThreeRoulettePanel.Spin(_currentRoulette, hit, () => GoOn(hasKey), hasKey);
    }

    /// <summary>The game that the player has won on the week's reel. A server need not send its result along.</summary>
    private static Ts.GetFreeCoinResult? TakeWonGame()
    {
        if (Manager is not { Destroyed: false } manager)
        {
            return null;
        }

        var won = manager.m_WeeklyMissionTrinomenData;
        manager.m_WeeklyMissionTrinomenData = null;
        manager.IsTrinomenGame = false;
        return won;
    }

    /// <summary>Leaves a game that cannot be played, or nothing would ever lead out of it. What was paid is the player's all the same.</summary>
    private void GiveUp(Ts.GetFreeCoinResult? result)
    {
        Balance.Add(ServerNumber.DecimalIn(result?.TotalCoins) ?? 0, 1);
        Btn_YouDontWantMiss_Close();
    }

    private void GoOn(bool hasKey)
    {
        // A key on the biggest wheel has nothing left to open, so the game ends there as it does
        // without a key.
        if (hasKey && _currentRoulette != RouletteType.BIG)
        {
            _currentRoulette++;
            m_ThreeRoulettePanel.UnlockButton(_currentRoulette);
            // Btn_Spin blocked the rules button for the turn; it is free again while the next
            // wheel waits.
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
        // No wheel may be turned any more once the sum is about to be shown.
        foreach (var roulette in Enum.GetValues<RouletteType>())
        {
            m_ThreeRoulettePanel.DisableSpinButton(roulette);
        }

        m_SoundSys_Trinomen.PLay(SoundTrinomen.Trinomen_SE_Hooray);
        mUiSystem?.CallUI(UIControl.FREE_COIN_COLLECT_PANEL, ShowSum);
    }

    private void ShowSum()
    {
        imgCoverDark.Show(Dark);
        if (Manager!.GetFreeCoinCollectPanelManager()?.GetFreeCoinCollectPanel() is { Destroyed: false } panel)
        {
            // The cover fades over the same seconds in which the panel leaves.
            panel.Leaves = (_, seconds) => imgCoverDark.FadeTo(0, seconds: seconds);
            panel.ShowResult(_freeCoinResult!, _isPurchase ? TRINOMEN_PREMIUM : TRINOMEN_BONUS, (decimal)_freeCoinResult!.Multiplier, true, () =>
            {
                Record(_isPurchase ? 6u : 2u);
                Run(WaitShowPremiumBackground());
            });
        }
    }
}
