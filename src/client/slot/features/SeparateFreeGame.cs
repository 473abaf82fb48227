namespace Kavora.Client;

/// <summary>
/// Free games that spin by themselves, on reels of their own or on the main reels that they have taken over. They stand on the special states 12
/// to 16 as any other feature does, and lead by themselves into what is won in them.
/// </summary>
public abstract class SeparateFreeGame : FreeGame
{
    protected SeparateFreeGame(Node node)
        : base(node) => Loop = new SpinLoop(node)
        {
            GoesOn = () => GoesOn,
            StopTiming = MakeStopTiming,
            ShowResult = ShowResult,
            EndSpin = EndSpin,
            PayOut = PayOut,
            SpinsItselfAfter = () => SpinsItselfAfter,
            IsSpinHeard = () => IsSpinPressHeard,
            Offered = SpinOffered,
            Begins = SpinBegins,
            Turns = ReelsTurn,
            StopPressed = StopPressed,
        };

    /// <summary>A press always begins the next spin.</summary>
    protected internal sealed override bool TakesPress => true;

    protected SpinLoop Loop { get; }

    /// <summary>What the next reply calls these games.</summary>
    protected virtual Gs.EnumGameType GameType => IsSuper ? Gs.EnumGameType.GameSuperfree : Gs.EnumGameType.GameFree;

    /// <summary>Another game follows.</summary>
    protected virtual bool GoesOn => Data.nextGameType == GameType;

    /// <summary>What is counted on the bar after a spin.</summary>
    protected virtual decimal SpinWin => Data.decWinNum;

    /// <summary>Where the main game goes on once the games are over.</summary>
    protected virtual Exit Exit => Exit.ShowTotal;

    /// <summary>Plays the games until the server has none more, which may be so from the start.</summary>
    protected virtual IEnumerator<Wait> Play() => Loop.Play();

    /// <summary>Gives the machine its next state.</summary>
    protected virtual void HandBack()
    {
        Hub.winSymbolSystemBase.WinSymbolInit();
        Game.TakeBack(Exit);
    }

    private protected override SpecialSteps MakeSteps() => new(this) { Intro = Intro, Play = Play, Collect = Collect, HandBack = HandBack };

    /// <summary>Closes the bar's count. The main reels were out of sight, so nothing else has to change.</summary>
    protected override void LeaveStage() => Bar.SetFreePanelClose();

    /// <summary>Makes the reels land one after another, as a rule with <see cref="SpinLoop.StopTimingOf"/>.</summary>
    protected abstract IStopTiming MakeStopTiming();

    /// <summary>The next spin may begin.</summary>
    protected virtual void SpinOffered() => Game.PlayMusic();

    /// <summary>The reels are about to turn.</summary>
    protected virtual void SpinBegins()
    {
        Hub.winSymbolSystemBase.WinSymbolInit();
        CountNext();
    }

    /// <summary>The reels have begun to turn, a frame after <see cref="SpinBegins"/>.</summary>
    protected virtual void ReelsTurn()
    {
    }

    /// <summary>Stop was pressed; with automatic spins that only ends those.</summary>
    protected virtual void StopPressed()
    {
    }

    /// <summary>What the landed reels mean, before the win is counted.</summary>
    protected abstract IEnumerator<Wait> ShowResult();

    /// <summary>The win of a spin with all that follows from it, before the next spin is offered.</summary>
    protected virtual IEnumerator<Wait> EndSpin()
    {
        yield return Wait.For(CountWin());
        yield return WinIsShown();
        if (GoesOn && FreeCount.ExtraRound != 0)
        {
            yield return Wait.For(AddGames());
        }
    }

    /// <summary>Ends when the spin's win has begun to count.</summary>
    protected virtual IEnumerator<Wait> CountWin() => Loop.CountWin(SpinWin);

    /// <summary>What happens between the last spin and the board with the total.</summary>
    protected virtual IEnumerator<Wait> PayOut()
    {
        yield return TotalComesAfter;
    }

    protected void ShowWinSymbols()
    {
        if (Data.decWinNum > 0 && Data.vecWinFacePos.Count > 0)
        {
            Hub.winSymbolSystemBase.ShowWinSymbol();
        }
    }
}
