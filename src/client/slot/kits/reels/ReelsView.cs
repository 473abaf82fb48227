namespace Kavora.Client;

/// <summary>The strips of a machine, ready for those who turn them. Heights are units of the world.</summary>
public sealed record ReelsView
{
    public required Node Node { get; init; }

    public required ReelForm Wide { get; init; }

    public required ReelForm Upright { get; init; }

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

    /// <summary>The room of all that turns, from the screen's top left.</summary>
    public Rect Opening(bool isUpright)
    {
        var form = isUpright ? Upright : Wide;
        return JackpotReel is null ? form.Reels : form.Reels.With(form.JackpotReel);
    }

    /// <summary>The face of a visible cell; as many faces are hidden above the window as below it, or one more.</summary>
    public FaceView FaceAt(int reel, int row) => Faces[reel][(Faces[reel].Length - WinFrames[reel].Length + 1) / 2 + row];

    /// <summary>A further layer over the strips.</summary>
    public Node NewLayer(string name) => Node.Box(name, 0, 0, 1, 1).Stands(Around(Wide), Around(Upright));

    /// <summary>
    /// An object on a layer, in the middle of a visible cell. What stands on it counts in the wide form's pixels and is scaled as symbols are.
    /// </summary>
    public Node OnCell(Node layer, int reel, int row, string name = "cell") =>
        new Node(layer, name).Stands(Middle(Wide, reel, row, 1), Middle(Upright, reel, row, SymbolScale));

    /// <summary>A visible cell as the screen stands, from the strips' top left.</summary>
    public Place CellAt(int reel, int row) => (Node.World.Screen.Upright ? Upright : Wide).Cell(reel, row);

    /// <summary>How large symbols are in the upright form.</summary>
    public float SymbolScale => .976f * Math.Min(Upright.CellWidth, Upright.CellHeight) / Wide.CellHeight;

    private static Place Around(ReelForm form) => new(form.Reels.X, form.Reels.Y, form.Reels.W, form.Reels.H);

    private static Place Middle(ReelForm form, int reel, int row, float scale)
    {
        var cell = form.Cell(reel, row);
        return new Place(cell.X + cell.Width / 2, cell.Y + cell.Height / 2, 0, 0, scale);
    }
}
