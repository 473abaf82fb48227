/*
 * Plays what follows a respin's landing, and the final payment. ShowResult works through the balls
 * that landed in this spin in three passes: added spins, then C2 balls, then C3 balls, each of
 * which gathers worth from the locked balls on the grid. Gather changes a ball's worth through
 * SetWorth, and these worths are what PayOut later adds up. All of it relies on the list of landed
 * balls, the grid and the count of remaining spins that the rest of the class keeps.
 */
using static Kavora.Client.SoundSystemCommon_Slot;
using Sound = Kavora.Games.G022.G022_SoundSystem.Sound;

namespace Kavora.Games.G022;

/// <summary>What new balls gather from the others, and what all of them pay in the end.</summary>
public sealed partial class G022_Brimlock
{
    /// <summary>A ball that also adds a spin has the number of its kind and so many more.</summary>
    private const int Plus = 3;
    private const int BluePlus = G022_GameManager.C1 + Plus;

    protected override IEnumerator<Wait> ShowResult()
    {
        ShowCounts();
        if (_listBallTemp.Count > 0)
        {
            yield return .46f;
        }

        // Symbols 4 to 6 are balls that add a spin, and 7 is the star, so both pass this test. The
        // loops here read the list across waits, so nothing may add to it or clear it until they
        // are done.
        foreach (var coin in _listBallTemp.Where(coin => coin.Symbol > Plus))
        {
            yield return Wait.For(AddSpin(coin));
        }

        foreach (var ball in _listBallTemp.Where(ball => KindOf(ball) == G022_GameManager.C2))
        {
            yield return Wait.For(Gather(ball, [.. Balls.Where(one => one.Symbol == G022_GameManager.C1)]));
        }

        // C3 comes after C2 so that it takes sums already gathered. With blue balls of 2 and 3, a
        // C2 ball at 0 grows to 5, and a C3 ball at 0 then takes 2 + 3 + 5 = 10. Sources are
        // picked anew for each ball, so a second C3 ball can also take from the first.
        foreach (var ball in _listBallTemp.Where(ball => KindOf(ball) == G022_GameManager.C3))
        {
            yield return Wait.For(Gather(ball, [.. Balls.Where(one => GivesTo(ball, one)).OrderBy(KindOf)]));
        }

        yield return .3f;
    }

    /// <summary>A golden ball takes from all but blue ones that add a spin, and from golden ones that have gathered something.</summary>
    private static bool GivesTo(GridCoin golden, GridCoin ball) =>
        ball != golden && ball.Symbol != BluePlus && (KindOf(ball) != G022_GameManager.C3 || ball.Worth != 0);

    /// <summary>
    /// Takes 5 to 2 and 6 to 3, and leaves 1 to 3 as they are. The star, 7, becomes 4 and so
    /// matches none of the kinds that gather.
    /// </summary>
    private static int KindOf(GridCoin ball) => ball.Symbol > Plus ? ball.Symbol - Plus : ball.Symbol;

    /// <summary>The prize of a full board is the first that the counter takes.</summary>
    private IEnumerator<Wait> ShowGrand(decimal prize)
    {
        Play(SlotCommonAudioSource.SE_Slot_Alarm);
        yield return Wait.For(Panels.GrandFX(_stage.View));
        yield return Wait.For(TopUp_GrandCollect.Dress(JackpotLevel.Grand).AskWin(prize));
        Panels.TopUp_WinnerCollect.Amount.SetNumber(0, prize, 2, bEnabled: true, callback: null, loop: false);
        Hub.AddToBar(prize, 2, canBeCut: true);
        yield return 2.5f;

        // It was lit to cut the count short.
        SetButton(SpinBtnState.Disable);
    }

    private IEnumerator<Wait> AddSpin(GridCoin coin)
    {
        coin.Cheer();
        Play(Sound.G022_SE_BrimlockAddGames);
        Hub.lightCircles.Send(coin.Node.WorldPosition, Panels.Remaining.Node.WorldPosition, .5f, .5f);
        yield return 1;
        if (coin.Symbol == SpinStar)
        {
            // The release runs beside the waits below. The star leaves its cell, while a ball
            // stays locked there.
            Delay(.1f, () => Grid.Release(coin));
        }
        else
        {
            coin.Lock(coin.Symbol, 0, "");
        }

        Panels.ShowRemaining(++iCurrentRemaining);
        Panels.Remaining.Node.Bump();
        Play(Sound.G022_G008_SE_RespinAddGames);
        yield return .5f;
    }

    /// <summary>
    /// A source keeps its own worth, so the same ball can give to several gatherers and still be
    /// paid itself. Without sources just the closing sound and wait remain.
    /// </summary>
    private IEnumerator<Wait> Gather(GridCoin ball, GridCoin[] sources)
    {
        foreach (var source in sources)
        {
            Play(Sound.G022_SE_C2Send);
            source.Fire();
            Hub.lightCircles.Send(source.Node.WorldPosition, ball.Node.WorldPosition, .1f, .5f);
            yield return .45f;
            ball.Fire();
            yield return .15f;
            SetWorth(ball, ball.Worth + source.Worth);
            ball.Land();
            Play(Sound.G022_SE_C2Receive);
        }

        ShowCounts();
        Play(Sound.G022_SE_C2ReceiveEnd);
        yield return .66f;
    }

    protected override IEnumerator<Wait> PayOut()
    {
        Panels.Remaining.ShowCompleted();
        Hub.soundSystem.Entry(G022_SoundSystem.Music.G022_BGM_Brimlock).Stop();
        Play(Sound.G022_SE_BrimlockSpinEnd);
        yield return 2.5f;
        decimal before = Data.decTotalWinNum;
        // Balls leaves out stars, so the grand prize needs a ball locked on each of the 15 cells.
        decimal won = Balls.Count() == Cells ? Hub.matchGame.PrizeOf(G022_GameManager.Grand) : 0;
        var counter = Panels.TopUp_WinnerCollect;
        yield return .3f;
        Panels.Remaining.Node.Active = Panels.BallCollect.Node.Active = false;
        counter.Amount.SetNumberImmediately(0, false);
        counter.Node.PopIn();
        if (won > 0)
        {
            yield return Wait.For(ShowGrand(won));
        }

        yield return 1;
        foreach (var ball in Balls)
        {
            Hub.PlayFirstFree(Sound.G022_SE_C2Send);
            ball.Cheer();
            Hub.lightCircles.Send(ball.Node.WorldPosition, counter.Amount.Node.WorldPosition, .05f, .25f);
            yield return .3f;
            Hub.PlayFirstFree(Sound.G022_SE_BrimlockResultWinnings);
            ball.Spend();
            counter.Amount.SetNumberImmediately(won += ball.Worth, false);
            counter.Node.Bump(1.08f);
            // Sets the whole sum instead of adding to the bar, so a grand prize that ShowGrand has
            // put there is not counted twice. From 10 before, balls of 2 and 3 make it 12, then
            // 15.
            Bar.SetWinImmediately(before + won);
            yield return .25f;
        }

        yield return 1;
    }
}
