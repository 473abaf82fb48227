namespace Kavora.Games.G016;

/// <summary>For scripts: the way to the free games.</summary>
public partial class G016_GameManager
{
    public SceneCover nekoTrans => Stage.PassageTo(SlotStage.FreeGames);
}
