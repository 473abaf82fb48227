namespace Kavora.Client;

/// <summary>Hides a change of scene behind a machine's own pictures, which come over the whole screen and go again.</summary>
public static class CurtainKit
{
    private const int Columns = 6;
    private const int Rows = 4;
    private const float Pitch = 228;
    private const float Width = 200;
    private const float Clears = .9f;

    /// <param name="screen">The whole screen.</param>
    /// <param name="theme">The machine's pictures.</param>
    /// <param name="name">Of its object and its clip.</param>
    /// <param name="sky">The sky of the new scene, which is seen between the guests.</param>
    /// <param name="covers">Seconds from the start until nothing of the old scene is seen.</param>
    /// <param name="guests">Builds what comes, and tells how it moves until .9 s later.</param>
    public static OneShot Curtain(Node screen, SlotTheme theme, string name, string sky, float covers, Func<Node, IEnumerable<Track>> guests)
    {
        var curtain = new Node(screen, name).Fill();
        var air = new Image(new Node(curtain, "air"), screen.World.Art[theme.Own(sky)]) { Hit = true };
        air.Node.Stands(new Place(0, 0, 1280, 720), new Place(-778, 0, 2276, 1280));
        var shown = new Track("air", Moves.Alpha, (covers - .4f, 0), (covers - .1f, 1), (covers + .15f, 1), (covers + .5f, 0));
        return new OneShot(curtain, new Clip(name, covers + Clears, false, [shown, .. guests(curtain)]));
    }

    /// <summary>Rows of pictures over the whole screen, the uppermost behind; the answer is each one's name and place.</summary>
    public static IEnumerable<(string Name, int Column, int Row)> Plant(Node curtain, params string[] pictures)
    {
        for (int i = 0; i < Columns * Rows; i++)
        {
            var (row, column) = Math.DivRem(i, Columns);
            string name = FormattableString.Invariant($"guest{i}");
            var guest = new Node(curtain, name).Stands(Spot(column, row), Spot(i % Rows, i / Rows));
            _ = new FittedImage(guest, curtain.World.Art[pictures[(column + row) % pictures.Length]]);
            yield return (name, column, row);
        }
    }

    private static Place Spot(int column, int row) => new(column * Pitch - 30, row * Pitch * .92f - 50, Width, Width);
}
