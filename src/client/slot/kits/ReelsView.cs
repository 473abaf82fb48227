using Kavora.Host;

namespace Kavora.Client;

/// <summary>The strips of a machine, ready for those who turn them. Heights are units of the world.</summary>
public sealed record ReelsView
{
    public required Node Node { get; init; }

    /// <summary>One object a reel, with its faces from the top.</summary>
    public required Node[] Reels { get; init; }

    public required FaceView[][] Faces { get; init; }

    public required SymbolSet Symbols { get; init; }

    public required float FaceHeight { get; init; }

    /// <summary>Where the lowest face rests, below the window.</summary>
    public required float StopPosition { get; init; }

    /// <summary>Lights round the cells, by reel and row; off at rest.</summary>
    public required Node[][] WinFrames { get; init; }

    /// <summary>Lights round whole reels that are held in suspense; off at rest.</summary>
    public required Node[] FocusFrames { get; init; }

    /// <summary>Darkens all symbols behind a win; off at rest.</summary>
    public required Image Shade { get; init; }

    public required FrameLights Lights { get; init; }

    /// <summary>The reel of jackpot tokens beside the others, and its faces from the top; see <see cref="TokenKit"/> for what they show.</summary>
    public required Node? JackpotReel { get; init; }

    public required FaceView[] JackpotFaces { get; init; }
}
