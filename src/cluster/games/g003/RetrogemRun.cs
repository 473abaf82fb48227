using System.Text.Json.Serialization;

namespace Kavora.Cluster.G003;

/// <summary>The classic machines of the five reels, played from the left.</summary>
internal sealed class RetrogemRun
{
    /// <summary>The spins of each machine.</summary>
    public int[] Spins { get; set; } = [];

    /// <summary>The machine of the last spin, or of the first one that is to come.</summary>
    public int Machine { get; set; }

    public int Played { get; set; }

    public decimal LastWin { get; set; }

    public bool IsLastJackpot { get; set; }

    public decimal Total { get; set; }

    /// <summary>A spin has been shown as a great win. Otherwise all of them together may be one.</summary>
    public bool IsCelebrated { get; set; }

    [JsonIgnore]
    public bool IsOver => Played == Spins[Machine] && Next < 0;

    private int Next => Array.FindIndex(Spins, Machine + 1, spins => spins > 0);

    public static RetrogemRun Of(int[] spins) => new() { Spins = spins, Machine = Array.FindIndex(spins, count => count > 0) };

    public void Begin()
    {
        if (Played == Spins[Machine])
        {
            (Machine, Played) = (Next, 0);
        }

        Played++;
    }

    public Gs.Retrogem ToMessage() => new()
    {
        SpinNums = { Spins },
        DiamondType = Machine,
        CurrRound = (uint)Played,
        MaxRound = (uint)Spins[Machine],
        HitJp = IsLastJackpot,
        CurrentWin = Coins.Text(LastWin),
        TotalWin = Coins.Text(Total),
    };
}
