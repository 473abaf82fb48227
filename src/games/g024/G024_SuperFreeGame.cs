namespace Kavora.Games.G024;

/// <summary>
/// The games of the full meter. They are spun on the special states, on the stage of the free games. A match takes those states over, and the
/// main game's check leads back here after it.
/// </summary>
public sealed class G024_SuperFreeGame(Node node, G024_GameManager g024gm) : SpinCycle(node)
{
    private const float BeforeTotal = 1;

    private bool bIsAddWildPlay;

    protected override Gs.EnumGameType Kind => Gs.EnumGameType.GameSuperfree;

    protected override float SpinsItselfAfter => IsFirst ? .1f : 1;

    protected override bool IsSpinHeard => !IsFirst;

    protected override Exit Exit => IsMatchNext ? Exit.CheckState : Exit.ShowTotal;

    private bool IsFirst => g024gm.Rounds.CurrRound == 0;

    private bool IsMatchNext => Data.nextGameType == g024gm.matchGame.Kind;

    /// <summary>A player who comes back goes on with the next spin or, when all are played, at the board with the total.</summary>
    public void SuperFreeRecover()
    {
        if (IsFirst)
        {
            Begin();
            return;
        }

        g024gm.freeGame.FreeRecoverUiSet();
        Begin(GoesOn ? Phase.Play : Phase.Collect);
    }

    protected override IEnumerator<Wait> Intro() => g024gm.freeGame.Intro();

    protected override void SpinOffered() => Game.PlayMusic();

    protected override void SpinBegins()
    {
        base.SpinBegins();
        g024gm.freeGame.Count(g024gm.Rounds.CurrRound + 1);
        if (IsFirst)
        {
            Run(WaitAddWildAni());
        }
    }

    protected override bool HasResult() => base.HasResult() && !bIsAddWildPlay;

    protected override IEnumerator<Wait> ShowResult()
    {
        yield return Wait.For(g024gm.winSymbolAniSystem.ShowLanded(switchTime: 1));
        ShowWinSymbols();
    }

    protected override IEnumerator<Wait> PayOut()
    {
        if (!IsMatchNext)
        {
            yield return BeforeTotal;
        }
    }

    protected override IEnumerator<Wait> Collect() => IsMatchNext ? GameWait.Nothing() : g024gm.freeGame.Close();

    private IEnumerator<Wait> WaitAddWildAni()
    {
        bIsAddWildPlay = true;
        yield return Wait.For(g024gm.freeGame.AddWilds());
        bIsAddWildPlay = false;
    }
}
