/*
 * Plugs the ordinary free games into TwinFreeGame, which runs them; music and boards are looked up
 * through the hub at each use, so the panel manager may be created after this object.
 */
namespace Kavora.Games.G021;

/// <summary>The free games that three slippers win.</summary>
public sealed class G021_FreeGame(Node node, G021_GameManager hub, G021_SlotMainGame game) : TwinFreeGame(node, hub, game)
{
    public override AudioSourceCtrl Music => Hub.soundSystem.Entry(G021_SoundSystem.Music.G021_BGM_FreeGames);

    protected override AskingBoard StartBoard => Hub.panelManager.FreeGameStart;

    protected override AskingBoard MoreBoard => Hub.panelManager.FreeGameExtra;

    protected override AskingBoard TotalBoard => Hub.panelManager.FreeGameCollect;
}
