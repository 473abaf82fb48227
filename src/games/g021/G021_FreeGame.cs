namespace Kavora.Games.G021;

/// <summary>The free games that three slippers win.</summary>
public sealed class G021_FreeGame(Node node, G021_GameManager hub, G021_SlotMainGame game) : TwinFreeGame(node, hub, game)
{
    protected override Gs.EnumGameType Kind => Gs.EnumGameType.GameFree;

    protected override AudioSourceCtrl Music => Hub.soundSystem.Entry(G021_SoundSystem.Music.G021_BGM_FreeGames);

    protected override AskingBoard StartDialog => Hub.panelManager.FreeGameStart;

    protected override AskingBoard ExtraDialog => Hub.panelManager.FreeGameExtra;

    protected override AskingBoard CollectDialog => Hub.panelManager.FreeGameCollect;
}
