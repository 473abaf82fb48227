namespace Kavora.Games.G007;

/// <summary>For scripts: the bets at which meter and map work, and the reels before the bubbles burst.</summary>
public partial class G007_GameData
{
    /// <summary>Bets at which meter and map work, lowest first.</summary>
    public List<decimal> vecMapFeatureBet => vecFeatureBet;

    /// <summary>What a free spin stops on, before its bubbles burst.</summary>
    public Gs.ReelScreenTable? currReelScreenInitTable => currentScreenInitTable;
}
