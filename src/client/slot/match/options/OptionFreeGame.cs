namespace Kavora.Client;

/// <summary>Free games that were chosen: they take the place of the choice, and their name that of the lights.</summary>
public abstract class OptionFreeGame(SlotStage stage, OptionMainGame game, FeatureBoards boards, string figure) : MatchFreeGame(stage, game, boards, figure)
{
    protected override void EnterStage()
    {
        base.EnterStage();
        game.chooseGame.Close();
        game.meter.Cover(Title);
    }

    protected override void LeaveStage()
    {
        base.LeaveStage();
        game.meter.SetLightMap(game.meter.Lit());
        game.meter.Cover(null);
    }
}
