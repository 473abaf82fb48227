namespace Kavora.Games.G018;

/// <summary>For scripts: whether a wheel is played or follows, and the way to the free games.</summary>
public partial class G018_GameManager
{
    /// <summary>A wheel is played.</summary>
    public bool m_bInJPGame { get; set; }

    /// <summary>A win is shown after which a wheel follows.</summary>
    public bool m_bShowJpWin { get; set; }

    /// <summary>Buffalos that run over the screen between the games.</summary>
    public SceneCover Buffalo_Trans => Stage.PassageTo(SlotStage.FreeGames);
}
