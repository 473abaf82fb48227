namespace Kavora.Games.G024;

/// <summary>For scripts: the features and boards, and how far the golden dragons and the choice of free games are.</summary>
public partial class G024_GameManager
{
    [Scene] public G024_SlotFreeGame freeGame = null!;
    [Scene] public G024_ChooseGame chooseGame = null!;
    [Scene] public G024_MatchGame matchGame = null!;

    public FeatureBoards panelManager => Boards;

    public G024_SlotMainGame mainGmae => (G024_SlotMainGame)FeatureMainGame.Of(Node);

    /// <summary>No golden dragon is on its way over its reel.</summary>
    public bool IsGoldWildMoved => !winSymbolAniSystem.IsPulling;

    /// <summary>The way to play the free games has been chosen and shown.</summary>
    public bool IsSelected { get => chooseGame.IsOver; set => chooseGame.IsOver = value; }
}
