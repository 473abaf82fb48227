namespace Kavora.Games.G032;

/// <summary>What each game is played on: the reels or the respin's board, under a sky of its own.</summary>
public sealed class G032_UiManager(SlotStage stage, Node board)
{
    public void SetGameUI(Gs.EnumGameType game)
    {
        bool isRespin = game == Gs.EnumGameType.GameTitanex;
        stage.View.Node.Active = !isRespin;
        board.Active = isRespin;
        stage.GoTo(game);
    }
}
