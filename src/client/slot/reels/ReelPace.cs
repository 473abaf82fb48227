namespace Kavora.Client;

/// <summary>How reels turn, in parts of a face's height for each fixed step, and how many symbols pass before they land.</summary>
public sealed record ReelPace
{
    public static readonly ReelPace Normal = new();

    /// <summary>Steps of a reel that starts: a short pull upward, then faster and faster.</summary>
    public float[] Start { get; init; } = [-.03f, -.05f, -.04f, -.02f, .04f, .1f, .17f, .23f];

    /// <summary>The step at full speed, less than a whole face. With the usual one 17 symbols pass in a second.</summary>
    public float Loop { get; init; } = .28f;

    /// <summary>Steps of a reel that lands: it sinks a little too deep and comes back. All together are nothing.</summary>
    public float[] Stop { get; init; } = [.09f, .05f, .02f, -.01f, -.03f, -.04f, -.04f, -.03f, -.01f];

    /// <summary>Symbols that pass before the player can stop the reels.</summary>
    public int CanStopAfter { get; init; } = 3;

    /// <summary>Symbols that pass before the first reel lands.</summary>
    public int First { get; init; } = 14;

    /// <summary>Symbols that pass on each further reel before it lands.</summary>
    public int Rest { get; init; } = 5;

    /// <summary>Symbols that pass on a reel that is held back, before it lands.</summary>
    public int Focus { get; init; } = 34;
}
