namespace Kavora.Cluster;

internal sealed class StampState
{
    /// <summary>Copies owned, by stamp.</summary>
    public Dictionary<string, int> Owned { get; set; } = [];

    /// <summary>Stamps not yet looked at in the album.</summary>
    public HashSet<string> Unseen { get; set; } = [];

    /// <summary>Sets whose reward was taken; 0 stands for the season.</summary>
    public HashSet<int> Taken { get; set; } = [];

    /// <summary>The last stamps found, the newest first.</summary>
    public List<FoundStamp> Found { get; set; } = [];

    /// <summary>How many of the stamps found the player has not seen listed.</summary>
    public int Unlisted { get; set; }

    /// <summary>The level that brought the last pack.</summary>
    public int PackLevel { get; set; }

    public int LuckySpins { get; set; }

    public decimal LuckyCoins { get; set; }

    /// <summary>Stamp packs won by lucky spins, by their number of stamps.</summary>
    public List<int> LuckyPacks { get; set; } = [];
}
