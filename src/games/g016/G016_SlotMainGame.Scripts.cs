namespace Kavora.Games.G016;

/// <summary>For scripts: the faces of the lower rows, and whether the reels rest.</summary>
public partial class G016_SlotMainGame
{
    public const int I_REEL_WIN_FACE_POS_1 = 3;
    public const int I_REEL_WIN_FACE_POS_2 = 4;

    /// <summary>The reels rest, and nothing that has landed still hops.</summary>
    public bool bReelStop => PassWaitStopCB() && !Wins.Figures.IsLanding;
}
