namespace Kavora.Games.G030;

/// <summary>For scripts: whether the little machines are played, and how their reels turn.</summary>
public partial class G030_GameManager
{
    /// <summary>The little machines are played.</summary>
    public bool bInClassic => classicGame.IsPlayed;

    public ReelData classicReelData { get => classicGame.Cabinet.reelMgr.Settings; set => classicGame.Cabinet.reelMgr.Settings = value; }
}
