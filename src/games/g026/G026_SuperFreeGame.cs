namespace Kavora.Games.G026;

/// <summary>The free games of the super wheel: on six rows, and for the average bet. The collect bar is empty after them.</summary>
public sealed class G026_SuperFreeGame(Node node, G026_GameManager hub) : G026_FreeGame(node, hub)
{
    private readonly G026_GameSign _sign = new(hub.Stage.PlaceOf(SlotStage.FreeGames));

    protected override decimal? AverageBet => ServerNumber.DecimalIn(Hub.gameData.extraInfo.MapGameAvgbet);

    protected override Gs.ReelScreenTable? SavedScreen => Hub.gameData.currentScreenTable ?? base.SavedScreen;

    public override void Count(uint played)
    {
        base.Count(played);
        _sign.Count(played, Rounds.MaxRound);
    }

    protected override void EnterStage()
    {
        base.EnterStage();
        _sign.Count(Rounds.CurrRound, Rounds.MaxRound);
        _sign.Show(true);
    }

    protected override void LeaveStage()
    {
        base.LeaveStage();
        _sign.Show(false);
        Hub.collectBar.InitCoinBar();
    }
}
