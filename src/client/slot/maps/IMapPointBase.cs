namespace Kavora.Client;

/// <summary>A point of a game's map.</summary>
public abstract class IMapPointBase(Node node) : Component(node)
{
    /// <summary>Cleared when the point begins to be shown as reached, set when that is over.</summary>
    public bool bShowAnimationFinish;

    /// <summary>Seconds from the beginning of <see cref="ShowAnimation"/> until the point is open.</summary>
    public virtual float OpensAfter => .45f;

    /// <summary>What the point tells in words.</summary>
    public IReadOnlyList<Node> Signs { get; init; } = [];

    /// <summary>Shows how the point is reached.</summary>
    public abstract void ShowAnimation();

    /// <summary>Shows the point as not reached yet.</summary>
    public abstract void SetInit();

    /// <summary>Shows the point as reached long ago.</summary>
    public abstract void SetFinish();
}
