namespace Kavora.Games.G038;

/// <summary>For scripts: the highest symbol, the map, the match, the boards, and the places behind the reels with the way to them.</summary>
public partial class G038_GameManager
{
    public const int SYMBOL_ID_H1 = 3;

    [Scene] public G038_MapManager mapManager = null!;
    [Scene] public G038_TransitionsManager transitionsManager = null!;
    [Scene] public MatchBoard showMatchManager = null!;

    public FeatureBoards panelManager => Boards;

    public StageUi uiManager => new(Stage);
}
