namespace Kavora.Client;

/// <summary>The scripts' way to the bar of their event games.</summary>
public partial class EventBar_EventGame(Node node) : Component(node)
{
    public static EventBar_EventGame? Instance { get; private set; }

    public bool IsDestroyed { get; private set; }

    protected override void OnCreated() => Instance = this;

    protected override void OnDestroyed() => IsDestroyed = true;
}
