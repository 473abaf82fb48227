namespace Kavora.Client;

/// <summary>The hub of a machine with a <see cref="Trail"/> and its meter.</summary>
public abstract class TrailHub(Node node) : RoundHub(node)
{
    [Scene] public TrailMainGame slotMainGame = null!;
    [Scene] public TrailMeter collectBar = null!;
    [Scene] public Trail mapManager = null!;

    public abstract TrailPlan Plan { get; }

    public override BetLockedMeter Meter => collectBar;

    public override StepMap Map => mapManager;
}
