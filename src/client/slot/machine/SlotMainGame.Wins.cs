using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Client;

/// <summary>From the landed reels to the coins: the result, its count on the bar, and big wins.</summary>
public abstract partial class SlotMainGame
{
    /// <summary>The highest tier that this round has shown.</summary>
    private Gs.EnumBigWinType _greatest;

    /// <summary>The visible cells of the reels that turn now.</summary>
    public SlotWinSymbols Window => (SlotWinSymbols)slotGameManager.winSymbolSystemBase;

    /// <summary>What the bar has counted to when the spin's win is shown. Less than the round has won where some of it comes to the bar later.</summary>
    protected virtual decimal TotalOnBar => Data.decTotalWinNum;

    protected bool IsBigWin => Data.bigWinType != Gs.EnumBigWinType.BigwinNone;

    public override void ShowResultCB() => Run(ShowResult());

    public override void ShowWinCB() => Run(WaitShowWin());

    public override bool PassShowWinCB() => bPassShowWin;

    /// <summary>Counts on to the round's total on the bar, after the overlay of a big win. The win alone decides how large the count looks.</summary>
    public void ShowWin(decimal win)
    {
        if (Bar.m_iEasingFade != 0)
        {
            // The win of an earlier round.
            Bar.InitWin();
        }

        if (Bar.IsTold(TotalOnBar))
        {
            Bar.SetWinImmediately(TotalOnBar);
        }

        decimal amount = Math.Max(0, TotalOnBar - Bar.GetBotBarCurrentMoney());
        if (IsBigWin)
        {
            ShowBigWin(amount);
        }
        else if (win > 0 && amount > 0)
        {
            Count(amount, isLarge: win >= slotGameManager.LargeWin);
        }
    }

    /// <summary>What a board has told of a spin's win stands on the bar before its lines are counted; their count goes on from there.</summary>
    public void PutOnBar(decimal told) => Bar.SetWinImmediately(Bar.m_decShowWinNum + told);

    /// <summary>What happens on the landed reels before their wins are shown.</summary>
    protected virtual IEnumerator<Wait> BeforeWins()
    {
        yield break;
    }

    /// <summary>What the landed reels mean, before the win is counted.</summary>
    protected virtual IEnumerator<Wait> WaitShowResult()
    {
        if (Data.decWinNum > 0 && Data.vecWinFacePos.Count > 0)
        {
            slotGameManager.winSymbolSystemBase.ShowWinSymbol();
        }

        bPassShowWin = true;
        yield break;
    }

    protected internal virtual IEnumerator<Wait> WaitShowWin()
    {
        if (IsBigWin)
        {
            MascotsPlay(Mascot.Triumph);
            if (Cues.DipsBeforeBigWin)
            {
                FadeMusicTo(Cues.UnderBigWin.Level, Cues.BeforeBigWin);
            }

            yield return Cues.BeforeBigWin;
        }

        if (Data.decWinNum > 0)
        {
            ShowWin(Data.decWinNum);
        }

        bPassCheckState = true;
    }

    protected Wait WinIsShown() => slotGameManager.WinIsShown();

    /// <summary>The overlay; when it has closed, the bar counts the amount in so many seconds. What is on the bar already is not counted again.</summary>
    protected void ShowBigWin(decimal amount, float countTime = ShortCountTime)
    {
        var sounds = slotGameManager.soundSystemCommon_Slot;
        var bringBack = Dip(Cues.UnderBigWin);
        OwnSounds?.IsCovered = true;
        _greatest = (Gs.EnumBigWinType)Math.Max((int)_greatest, (int)Data.bigWinType);
        decimal told = Math.Clamp(Data.decBigWinTypeWin - amount, 0, Data.decBigWinTypeWin);
        slotGameManager.winEffectManager.ShowWinEffect(Data.bigWinType, Data.decBigWinTypeWin, Counted, Closed, told);
        sounds.Play(SlotCommonAudioSource.LSE_Slot_BigWin);

        void Counted()
        {
            sounds.Play(SlotCommonAudioSource.SE_Slot_BigWinStop);
            sounds.Stop(SlotCommonAudioSource.LSE_Slot_BigWin);
        }

        void Closed() => Bar.ShowWin(amount, bBig: false, bAdd: true, countTime, End, bOpenRollImmediatelyBtn: false);

        void End()
        {
            OwnSounds?.IsCovered = false;
            bringBack();
            Play(Cues.EndsBigWin ? Cues.CountEnd : null);
        }
    }

    /// <summary>
    /// Some machines grade the total of super free games by themselves: by their average bet, or that of the round if it is greater. Unless it
    /// reaches a higher tier than any win of the round, the server's word stands.
    /// </summary>
    protected bool Grade(decimal total, decimal averageBet)
    {
        var tier = slotGameManager.winEffectManager.TierOf(total, Math.Max(averageBet, slotGameManager.RoundBet));
        if (tier <= _greatest)
        {
            return false;
        }

        (Data.bigWinType, Data.decBigWinTypeWin) = (tier, total);
        return true;
    }

    internal IEnumerator<Wait> ShowResult()
    {
        yield return Wait.While(() => slotGameManager.levelup is { bNeedShowLevelUp: true });
        yield return Wait.For(BeforeWins());
        yield return Wait.For(WaitShowResult());
    }

    private void Count(decimal amount, bool isLarge)
    {
        var loop = isLarge ? Cues.LargeCount ?? Cues.Count : Cues.Count;
        var bringBack = Dip(isLarge ? Cues.UnderLargeCount : null);
        Bar.ShowWin(amount, isLarge, bAdd: true, -1, End, true);
        Play(loop);

        void End()
        {
            bringBack();
            Stop(loop);
            Play(Cues.CountEnd);
        }
    }
}
