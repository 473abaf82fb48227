using static Kavora.Games.G022.G022_GameManager;
using Sound = Kavora.Games.G022.G022_SoundSystem.Sound;

namespace Kavora.Games.G022;

/// <summary>The wins on a row of reels, and the balls that send their worth from it: to the meter, to the choice and to the bonus of free games.</summary>
public sealed class G022_WinSymbolSystem(Node node, ReelsView view, G022_SlotMainGame game) : MatchWinSymbols(node, view, game)
{
    private G022_GameManager Hub { get; } = game.g022gm;

    /// <summary>The first of the blue balls moves the meter. Tells whether any flies.</summary>
    public bool ShowCrystalBallBarCollectAni() => Hub.collectBar.Send(Hub.meterBalls, Fire(symbol => symbol == C1), .6f, .2f);

    public void ShowChooseAppearAni() => Cheer(Balls(C1));

    /// <summary>The blue balls add up on their sign; the hub's <c>bIsNumCollected</c> tells the end.</summary>
    public void ShowChooseCollectAni()
    {
        Hub.bIsNumCollected = false;
        Hub.Run(WaitChooseCollectAni());
    }

    /// <summary>Each violet ball shows its worth and sends it to the bonus; the hub's <c>IsFGBallcollected</c> tells the end.</summary>
    public void ShowCrystalBallCollectAni(G022_SlotFreeGame games)
    {
        Hub.IsFGBallcollected = false;
        Hub.Run(WaitCrystalBallCollectAni(games));
    }

    private List<(int Reel, int Row)> Balls(int kind) => Find(symbol => symbol == kind);

    private IEnumerator<Wait> WaitChooseCollectAni()
    {
        var sign = Hub.panelManager.EachC2Wins;
        decimal sum = 0;
        foreach (var ball in Balls(C1))
        {
            Hub.PlayFirstFree(Sound.G022_SE_C1Fly);
            Hub.lightCircles.Send(MiddleOf(ball), sign.Place, .2f, .3f);
            yield return .5f;
            sign.Show(sum += G022_GameData.WorthOf(TextFaceAt(ball.Reel, ball.Row).sExtraInfo));
        }

        yield return 1;
        Hub.bIsNumCollected = true;
    }

    private IEnumerator<Wait> WaitCrystalBallCollectAni(G022_SlotFreeGame games)
    {
        foreach (var ball in Balls(C2))
        {
            var face = TextFaceAt(ball.Reel, ball.Row);
            face.m_txtShowString!.Text = GameTool.ShortCoins(games.EachC2_Win);
            face.m_txtShowString.Enabled = true;
            face.SetSortingOrder(face.SortingOrder);
            Land([ball]);
            yield return .45f;
            Hub.soundSystem.Play(Sound.G022_SE_C1Fly);
            Figures.PlayOnce(ball.Reel, ball.Row, SymbolMotions.Fire);
            Hub.lightCircles.Send(MiddleOf(ball), Hub.panelManager.CrystalBallBonus.Place, .2f, .6f);
            yield return .8f;
            Hub.soundSystem.Play(Sound.G022_SE_C2Value);
            Hub.panelManager.ShowBallBonus(games.C2_TotalWins += games.EachC2_Win);
        }

        Hub.IsFGBallcollected = true;
    }
}
