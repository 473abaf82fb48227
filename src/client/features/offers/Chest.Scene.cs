/*
 * Builds a chest from three copies of one figure at the same place: closed, opened and animated.
 * The status code in the other half of the class shows the copy that fits. The clips carry the
 * rank at the end of their names, and callers put the names together in the same way.
 */
namespace Kavora.Client;

public partial class Chest
{
    /// <summary>Far enough down, the lid lies on the box.</summary>
    private const float LidDown = .155f;

    /// <summary>Any better chest is so full that its lid stays ajar.</summary>
    private const string PlainRank = "B";
    private const float LidAjar = .06f;

    /// <summary>One chest, <paramref name="width"/> pixels wide, with its top left corner at the object's.</summary>
    public Chest(Node node, float width, string rank)
        : base(node)
    {
        this.rank = rank;
        closed = node.Figure("kit/chest", 0, 0, width);
        closed.Name = "closed";
        bool isFull = rank != PlainRank;
        // Measured against the width, so the lid fits at any size: at 200 pixels it comes down 31
        // for rank "B" and 12 for the others.
        float down = width * (isFull ? LidAjar : LidDown);
        closed.Child("light")!.Active = closed.Child("coins")!.Active = isFull;
        closed.Child("lid")!.Y -= down;
        opened = node.Figure("kit/chest", 0, 0, width);
        opened.Name = "opened";
        opened.Child("light")!.Active = opened.Child("coins")!.Active = false;
        opened.Alpha = .55f;
        BadgeKit.Check(opened, width * .3f, width * .36f, width * .46f);
        skeletonGraphic = new Figure(node.Figure("kit/chest", 0, 0, width), Motion(rank, down, isFull ? 1 : 0));
    }

    /// <summary>
    /// Takes the lid's drop and the filling of the closed chest, so that the moving copy starts
    /// from the same look. The opening clip ends with the light at 1, where the loop queued after
    /// it begins, so the light does not jump.
    /// </summary>
    private static ClipSet Motion(string rank, float down, float full) => new(
        "offer-chest",
        new Clip(
            "Loop_" + rank,
            2.4f,
            true,
            Still("coins", full),
            Still("light", full),
            new Track("lid", Moves.Y, (0, -down), (1.6f, -down), (1.8f, -down * .6f), (2, -down)),
            new Track("", Moves.Angle, (0, 0), (1.5f, 0), (1.65f, 4), (1.85f, -4), (2, 2), (2.15f, 0))),
        new Clip(
            "Active_" + rank,
            1.2f,
            false,
            new Track("coins", Moves.Alpha, (0, full), (.45f, full), (.55f, 1)),
            new Track("light", Moves.Alpha, (0, full), (.45f, full), (.8f, 1)),
            new Track("lid", Moves.Y, (0, -down), (.4f, -down), (.6f, down * .5f), (.8f, 0)),
            new Track("", Moves.ScaleY, (0, 1), (.35f, .86f), (.55f, 1.12f), (.8f, 1))),
        new Clip("Active_Loop_" + rank, 1.6f, true, new Track("light", Moves.Alpha, (0, 1), (.8f, .5f), (1.6f, 1))));

    /// <summary>
    /// A single key holds the part at one alpha for the whole clip.
    /// </summary>
    private static Track Still(string part, float alpha) => new(part, Moves.Alpha, (0, alpha));
}
