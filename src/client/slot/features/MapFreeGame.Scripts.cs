namespace Kavora.Client;

/// <summary>What scripts use of the map's free games; compiled code begins them at a <see cref="Phase"/>.</summary>
public abstract partial class MapFreeGame
{
    /// <summary>A player who comes back goes on with the next spin, without map and board.</summary>
    public void SuperFreeRecover() => Begin(Phase.Play);

    /// <summary>A player who comes back after the last spin finds the board with the total.</summary>
    public void SuperFreeCollectRecover() => Begin(Phase.Collect);
}
