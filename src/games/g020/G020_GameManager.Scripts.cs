using static Pb.GsProtocol.EnumGameType;

namespace Kavora.Games.G020;

/// <summary>For scripts: the boards, which free games are played, and the house behind the reels.</summary>
public partial class G020_GameManager
{
    public FeatureBoards panelManager => Boards;

    /// <summary>The free games that are played are mega games.</summary>
    public bool bInFreeMega => bInFreeGame && Grade == GameMega;

    /// <summary>The free games that are played are ultra games.</summary>
    public bool bInFreeSuper => bInFreeGame && Grade == GameSuperfree;

    public void SetBgFree() => Stage.GoTo(Grade);

    public void SetBgBase() => Stage.GoTo(GameBase);
}
