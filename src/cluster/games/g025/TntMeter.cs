using System.Text.Json.Serialization;

namespace Kavora.Cluster.G025;

/// <summary>The meter of one reel: it gathers three sticks, and then counts three spins in which the reel is wild.</summary>
internal sealed class TntMeter
{
    private const int Full = 3;

    public bool IsOpen { get; set; }

    /// <summary>The reel of this meter has blown up already.</summary>
    public bool IsMine { get; set; }

    public int Count { get; set; }

    [JsonIgnore]
    public Gs.EnumBuffStateType State => IsOpen ? Gs.EnumBuffStateType.BuffStateEnable : Gs.EnumBuffStateType.BuffStateDisable;

    /// <summary>A spin begins.</summary>
    public void Tick()
    {
        IsMine = IsOpen;
        Count -= IsOpen ? 1 : 0;
    }

    /// <summary>Adds sticks, and tells whether they open the meter. A mine that they fill lasts longer, and its reel blows up once more.</summary>
    public bool Charge(int sticks)
    {
        Count = Math.Min(Full, Count + sticks);
        if (Count < Full)
        {
            return false;
        }

        IsMine = false;
        return !IsOpen && (IsOpen = true);
    }

    /// <summary>A meter that opens fills all open ones again; otherwise one that has run out closes.</summary>
    public void Settle(bool hasAnyOpened)
    {
        if (IsOpen && hasAnyOpened)
        {
            Count = Full;
        }
        else if (Count == 0)
        {
            IsOpen = IsMine = false;
        }
    }
}
