using Sound = Kavora.Games.G027.G027_SoundSystem.Sound;

namespace Kavora.Games.G027;

/// <summary>The free games of the map's houses: the middle reel is wild and multiplies. They are played with the average bet.</summary>
public sealed class G027_SuperFreeGame(Node node, FeatureBoards boards, G027_SuperFreeGameWildControl wild, SceneCover cover)
    : FreeGame(node, boards, "rabbit")
{
    public G027_SuperFreeGameWildControl wildControl => wild;

    public override AudioSourceCtrl Music => Hub.soundSystem.Entry(G027_SoundSystem.Music.G027_BGM_SuperFreeGames);

    public override bool IsSpecial => true;

    protected override FreeStyles Styles =>
        FreeStyles.Of("rabbit", Hub.soundSystem.Entry(Sound.G027_LSE_SuperFreeGamesIntro), Hub.soundSystem.Entry(Sound.G027_LSE_SuperFreeGamesResult))
            .As(BoardDress.Super, "g027_super")
            .TotalStays(.5f);

    protected override decimal? AverageBet => Hub.AverageBet;

    protected override G027_GameManager Hub => (G027_GameManager)base.Hub;

    protected override IEnumerator<Wait> ShowFreeStart()
    {
        yield return Wait.For(Hub.mapManager.ShowMapPoint());
        yield return Wait.For(Dressed(StartBoard).Caption("g027_range", Hub.WordAt(Hub.gameData.MapStep)).Ask(Rounds.MaxRound));
    }

    protected override IEnumerator<Wait> ShowFreeWin(decimal win)
    {
        Hub.uiManager.Counter.ShowCompleted();
        return base.ShowFreeWin(win);
    }

    protected override Wait Cover() => cover.Show();

    protected override void EnterStage()
    {
        base.EnterStage();
        Hub.uiManager.SetGameUI(Gs.EnumGameType.GameSuperfree);
        Hub.uiManager.Counter.UpdateFreeGameCount(Rounds.CurrRound, Rounds.MaxRound);
        wild.ShowWildWordDisappear();
    }

    protected override void LeaveStage()
    {
        base.LeaveStage();
        Hub.uiManager.SetGameUI(Gs.EnumGameType.GameBase);
        Hub.lockupGame.StandIfUnderWay();
    }

    protected override IEnumerator<Wait> Open()
    {
        yield return Seconds(1.3f);
    }
}
