namespace Kavora.Cluster.G036;

/// <summary>What the machine keeps of a player.</summary>
internal sealed class G036State
{
    /// <summary>The tournament, from the choice of its bet until its prize is collected or the next is chosen.</summary>
    public Tournament? Cup { get; set; }

    public FreeRounds? Free { get; set; }

    public Gs.EnumGameType FreeKind { get; set; }

    /// <summary>The wilds of the paid spins, which wait while free games are played.</summary>
    public StandingWilds BaseWilds { get; set; } = new();

    public StandingWilds FreeWilds { get; set; } = new();
}
