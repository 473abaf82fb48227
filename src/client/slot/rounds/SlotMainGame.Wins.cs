using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Client;

/// <summary>From the landed reels to the coins: the result, its count on the bar, and big wins.</summary>
public abstract partial class SlotMainGame
{
    /// <summary>The visible cells of the reels that turn now.</summary>
    public SlotWinSymbols WinSymbols => (SlotWinSymbols)slotGameManager.winSymbolSystemBase;

    /// <summary>What the bar has counted to when the spin's win is shown. Less than the round has won where some of it comes to the bar later.</summary>
    protected virtual decimal TotalOnBar => Data.decTotalWinNum;

    /// <summary>The win of a spin is counted on from what the bar shows; otherwise the count begins at 0.</summary>
    protected internal virtual bool AddsWins => false;

    protected bool IsBigWin => Data.bigWinType != Gs.EnumBigWinType.BigwinNone;

    public override void ShowResultCB() => Run(ShowResult());

    public override void ShowWinCB() => Run(WaitShowWin());

    public override bool PassShowWinCB() => bPassShowWin;

    /// <summary>Counts the round's total on the bar, after the overlay of a big win.</summary>
    /// <param name="win">Decides only how large the count looks.</param>
    /// <param name="adds">The count goes on from what the bar shows; otherwise it begins at 0.</param>
    public void ShowWin(decimal win, bool adds)
    {
        decimal amount = adds ? TotalOnBar - Bar.GetBotBarCurrentMoney() : TotalOnBar;
        if (IsBigWin)
        {
            ShowBigWin(amount, adds);
        }
        else if (win > 0)
        {
            Count(amount, adds, isLarge: win >= slotGameManager.LargeWin);
        }
    }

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

    /// <summary>Counts what the spin has won, after a moment in which a big win is looked at.</summary>
    protected internal virtual IEnumerator<Wait> WaitShowWin()
    {
        if (IsBigWin)
        {
            MascotsPlay(Mascot.Triumph);
            yield return Cues.BigWinComesAfter;
        }

        if (Data.decWinNum > 0)
        {
            ShowWin(Data.decWinNum, AddsWins);
        }

        bPassCheckState = true;
    }

    protected Wait WinIsShown() => slotGameManager.WinIsShown();

    /// <summary>Shows the overlay of a big win; when it has closed, the bar counts the amount in so many seconds.</summary>
    protected void ShowBigWin(decimal amount, bool adds, float countTime = ShortCountTime)
    {
        var sounds = slotGameManager.soundSystemCommon_Slot;
        var bringBack = Dip(Cues.UnderBigWin);
        slotGameManager.winEffectManager.ShowWinEffect(Data.bigWinType, Data.decBigWinTypeWin, Counted, Closed);
        sounds.Play(SlotCommonAudioSource.LSE_Slot_BigWin);

        void Counted()
        {
            sounds.Play(SlotCommonAudioSource.SE_Slot_BigWinStop);
            sounds.Stop(SlotCommonAudioSource.LSE_Slot_BigWin);
        }

        void Closed() => Bar.ShowWin(amount, bBig: false, adds, countTime, () => EndBigWin(bringBack), bOpenRollImmediatelyBtn: false);
    }

    /// <summary>Brings the music back, since the bar has counted a big win, too.</summary>
    protected virtual void EndBigWin(Action bringMusicBack) => bringMusicBack();

    /// <summary>What loops while a win counts up on the bar.</summary>
    protected virtual AudioSourceCtrl? CountLoop(bool isLarge) => Cues.Count;

    /// <summary>Grades the total of super free games, in machines that do so by themselves. Where it reaches no tier, the server's word stands.</summary>
    protected bool Grade(decimal total, decimal averageBet)
    {
        var tier = slotGameManager.winEffectManager.TierOf(total, averageBet);
        if (tier == Gs.EnumBigWinType.BigwinNone)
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

    private void Count(decimal amount, bool adds, bool isLarge)
    {
        var loop = CountLoop(isLarge);
        var dip = isLarge ? Cues.UnderLargeCount : null;
        if (dip is not null && Music is { Source.IsPlaying: true })
        {
            FadeMusicTo(1, 0);
        }

        var bringBack = Dip(dip);
        Bar.ShowWin(amount, isLarge, adds, -1, End, true);

        // Where the bar shows it all already, only the end is heard.
        if (amount != 0)
        {
            Play(loop);
        }

        void End()
        {
            bringBack();
            Stop(loop);
            Play(Cues.CountEnd);
        }
    }
}
