namespace Kavora.Games.G013;

/// <summary>For scripts: the sky behind the reels, the way to the free games, and the boards.</summary>
public partial class G013_GameManager
{
    public Image spRenderBG => Stage.Sky;

    public SceneCover mermaidTrans => Stage.PassageTo(SlotStage.FreeGames);

    public FeatureBoards panelManager => Boards;
}
