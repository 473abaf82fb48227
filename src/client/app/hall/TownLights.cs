namespace Kavora.Client;

/// <summary>The windows of the town. They go on and off one after another, so that always two thirds of them are lit.</summary>
public sealed class TownLights(Node node) : Visual(node)
{
    private const float SecondsApart = .7f;
    private const float LitPart = 2 / 3f;
    private const float SecondsOn = .5f;
    private const float SecondsOff = .8f;
    private const float Size = 26;
    private const float Step = 9;

    /// <summary>Rows of windows: the first one's middle from the town's corner, and how many stand side by side.</summary>
    private static readonly (float X, float Y, int Count)[] Rows =
    [
        (-.7f, 40.2f, 3), (-.7f, 52.2f, 3), (35.3f, 52.2f, 3), (126.3f, 34.2f, 3), (126.3f, 46.2f, 3), (162.3f, 52.2f, 3), (253.3f, 46.2f, 4),
        (298.3f, 46.2f, 4), (392.3f, 46.2f, 3), (428.3f, 46.2f, 3), (833.3f, 52.2f, 3), (930.3f, 52.2f, 4), (975.3f, 52.2f, 4), (1134.3f, 52.2f, 3),
        (1170.3f, 40.2f, 3), (1170.3f, 52.2f, 3), (1255.3f, 40.2f, 3), (1255.3f, 52.2f, 3), (1291.3f, 46.2f, 2),
    ];

    private static readonly int Windows = Rows.Sum(static row => row.Count);

    private readonly Picture _lamp = node.World.Art["lobby/town-lamp"];

    public override void Draw(Pen pen)
    {
        // Neighbours in the list are not neighbours in time, or the light would run through the town.
        const int Stride = 23;
        float round = Windows * SecondsApart;
        var box = Node.Box;
        int window = 0;
        foreach (var (x, y, count) in Rows)
        {
            for (int i = 0; i < count; i++, window++)
            {
                float time = (float)((World.Time + window * Stride % Windows * SecondsApart) % round);
                float light = Math.Min(time / SecondsOn, 1 - (time - round * LitPart) / SecondsOff);
                if (light > 0)
                {
                    pen.Quad(_lamp, new Rect(box.X + x + i * Step - Size / 2, box.Top - y - Size / 2, Size, Size), pen.Tint(Color.Fade(Math.Min(1, light))));
                }
            }
        }
    }
}
