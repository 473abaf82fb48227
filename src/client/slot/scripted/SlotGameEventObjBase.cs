namespace Kavora.Client;

/// <summary>Something that an event shows on a slot screen for a while.</summary>
public class SlotGameEventObjBase(Node node) : Component(node)
{
    [Scene] public EasingTimer etWaitClose = null!;
}
