namespace Kavora.Games.G030;

/// <summary>For scripts, through the hub: whether the little machines are played.</summary>
public partial class G030_ClassicGame
{
    /// <summary>From the start of the first machine until the reels are back.</summary>
    internal bool IsPlayed => _dark.Active;
}
