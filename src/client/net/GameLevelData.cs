namespace Kavora.Client;

/// <summary>What the server's slot list says of one game.</summary>
public class GameLevelData
{
    public int GameID;
    public string GameName = "";
    public decimal MiniBet;

    /// <summary>1 for an upright game.</summary>
    public int orientation;

    public List<decimal> listFeatureCoins = [];
    public List<decimal> listJpValues = [];
    public List<decimal> listRapidJpValues = [];

    /// <summary>Win to bet from which a win is big, huge, massive, apocalyptic; and the seconds that each counts up.</summary>
    public List<int> listShowBigWinOdds = [];
    public List<int> listBigWinScrollTime = [];

    public List<int> listJpUnlockBet = [];
}
