namespace Kavora.Client;

/// <summary>A point of a game's map.</summary>
public abstract class IMapPointBase(Node node) : Component(node)
{
    /// <summary>Cleared when reaching it begins to be shown, set when that is over.</summary>
    public bool bShowAnimationFinish;

    /// <summary>Seconds from the beginning of that until it is open.</summary>
    public virtual float OpensAfter => .45f;

    /// <summary>What it tells in words.</summary>
    public IReadOnlyList<Node> Signs { get; init; } = [];

    /// <summary>Shows how it is reached.</summary>
    public abstract void ShowAnimation();

    /// <summary>Not reached yet.</summary>
    public abstract void SetInit();

    /// <summary>Reached long ago.</summary>
    public abstract void SetFinish();
}
