namespace Kavora.Client;

/// <summary>
/// Free games that spin by themselves, on reels of their own or on the main reels that they have taken over. They stand on the special states 12
/// to 16 as any other feature does, and lead by themselves into what is won in them.
/// </summary>
public abstract class SeparateFreeGame(Node node) : FreeGame(node)
{
    protected override void HandBack()
    {
        Hub.winSymbolSystemBase.WinSymbolInit();
        base.HandBack();
    }

    /// <summary>Closes the bar's count. The main reels were out of sight, so nothing else has to change.</summary>
    protected override void LeaveStage() => Bar.SetFreePanelClose();

    protected override void SpinOffered() => Game.PlayMusic();

    protected override void SpinBegins()
    {
        base.SpinBegins();
        CountNext();
    }

    protected override IEnumerator<Wait> ShowWin()
    {
        yield return Wait.For(base.ShowWin());
        yield return WinIsShown();
        if (GoesOn && FreeCount.ExtraRound != 0)
        {
            yield return Wait.For(AddGames());
        }
    }

    protected override IEnumerator<Wait> PayOut()
    {
        yield return TotalComesAfter;
    }
}
