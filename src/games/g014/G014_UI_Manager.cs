namespace Kavora.Games.G014;

/// <summary>Switches the screen between the base game, the free games and the express.</summary>
public sealed class G014_UI_Manager(Node node, SlotStage stage, G014_GameManager hub) : Component(node)
{
    public void SetGameUI(Gs.EnumGameType game)
    {
        var (isBase, isFree) = (game == Gs.EnumGameType.GameBase, game == Gs.EnumGameType.GameFree);
        stage.GoTo(game == Gs.EnumGameType.GameSuper ? Gs.EnumGameType.GameSuperfree : game);
        stage.View.Reels[0].Parent!.Visible = isBase;
        hub.freeGame.Show(isFree);
        hub.voltarisUI.Show(!isBase && !isFree);
    }

    protected override void OnCreated() => SetGameUI(Gs.EnumGameType.GameBase);
}
