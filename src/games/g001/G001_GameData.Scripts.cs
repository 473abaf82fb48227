namespace Kavora.Games.G001;

/// <summary>For scripts: the bets at which meter and map work.</summary>
public partial class G001_GameData
{
    /// <summary>Bets at which meter and map work, lowest first.</summary>
    public List<decimal> vecMapFeatureBet => vecFeatureBet;
}
