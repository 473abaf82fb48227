namespace Kavora.Client;

/// <summary>Free games that were chosen: they take the place of the choice, and their name that of the lights.</summary>
public abstract class OptionFreeGame(SlotStage stage, OptionMainGame game, FeatureBoards boards, string figure) : MatchFreeGame(stage, game, boards, figure)
{
    protected override void PutUp()
    {
        base.PutUp();
        game.chooseGame.ChooseUI.Active = false;
        game.meter.Cover(Title);
    }

    protected override void PutAway()
    {
        base.PutAway();
        game.meter.SetLightMap(game.Lights.EndNowNum);
        game.meter.Cover(null);
    }
}
