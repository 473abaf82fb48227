using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Client;

/// <summary>What the player hears and sees while the reels land.</summary>
public abstract partial class MatchMainGame
{
    protected override ReelSuspense Suspense => wins.Suspense;

    /// <summary>The symbol that wins free games or their choice.</summary>
    protected abstract int ScatterId { get; }

    /// <summary>The symbol that stands for scatters too.</summary>
    protected abstract int WildId { get; }

    /// <summary>Lets the scatters that have won, and the wilds among them, dance to the alarm.</summary>
    public void ShowScatters()
    {
        wins.WinSymbolInit();
        SoundAlarm();
        wins.Cheer(Scatters());
    }

    public override void ReelFaceExtraInfoCheck(Text_ReelFace face, Gs.ReelSymbol symbol, int iFaceNum)
    {
        string? text = TextOn(symbol);
        face.m_txtShowString!.Enabled = text is not null;
        face.m_txtShowString.Text = text ?? "";
    }

    protected override void ReplyCame(Gs.APISpinResponse reply)
    {
        base.ReplyCame(reply);
        Reels.m_iFocusReel = Data.currentScreenTable is not null ? FirstFocus() : -1;
        if (reply.CurrGame == Gs.EnumGameType.GameBase)
        {
            FollowBet();
        }
    }

    /// <summary>What stands on a symbol's plate.</summary>
    protected virtual string? TextOn(Gs.ReelSymbol symbol) => null;

    /// <summary>The cells of the run of scatters from the first reel on.</summary>
    protected virtual List<(int Reel, int Row)> Scatters() =>
        [.. Enumerable.Range(0, Reels.Count).Select(reel => wins.Find(IsInRun, reel)).TakeWhile(cells => cells.Count > 0).SelectMany(cells => cells)];

    /// <summary>The reel that is held back first, or -1. In the base game that is the third when scatters stand on the first two.</summary>
    protected virtual int FirstFocus() => !Hub.bInFreeGame && wins.Lands(0, symbol => symbol == ScatterId) > 0 && wins.Lands(1, IsInRun) > 0 ? 2 : -1;

    /// <summary>Whether a symbol lands with the scatter's sound and a bounce.</summary>
    protected virtual bool Rings(int symbol) => symbol == ScatterId;

    protected override int FocusBegins(int reel)
    {
        Suspense.Begin(reel);
        return wins.Lands(reel, IsInRun) > 0 ? reel + 1 : -1;
    }

    protected override void ReelWaitStopCB(int reel)
    {
        if (wins.Lands(reel, Rings) > 0)
        {
            cues.ScatterStop.Play();
        }
        else
        {
            Play(SlotCommonAudioSource.SE_Slot_ReelStop);
        }
    }

    protected override void ReelStopOverCB(int reel) => wins.Land(wins.Find(Rings, reel));

    /// <summary>
    /// Shows what the landed symbols do before their wins. The music is back by then, which it is not in <see
    /// cref="FeatureMainGame.BeforeWins"/>.
    /// </summary>
    protected virtual IEnumerator<Wait> ShowLanded()
    {
        yield break;
    }

    protected override IEnumerator<Wait> WaitShowResult()
    {
        if (Cues.SuspenseEnds != SuspenseEnd.Round)
        {
            PlayMusic();
        }

        yield return Wait.For(ShowLanded());
        yield return Wait.For(base.WaitShowResult());
    }

    protected bool IsInRun(int symbol) => symbol == ScatterId || symbol == WildId;
}
