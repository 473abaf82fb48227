namespace Kavora.Client;

/// <summary>Where the frame, the strips and the cells of a machine stand in one form of the screen.</summary>
public sealed record ReelForm
{
    private const float WideRoom = 892;
    private const float WideRoomBesideJackpots = 772;
    private const float UprightRoom = 688;
    private const float UprightRoomBesideJackpots = 594;
    private const float UprightFoot = 968;

    public ReelForm(int reels, int rows, bool jackpotReel, bool upright, float? cellWidth = null, float? cellHeight = null)
    {
        Gap = upright ? 6 : 8;
        Border = upright ? 12 : 16;
        float room = upright ? jackpotReel ? UprightRoomBesideJackpots : UprightRoom : jackpotReel ? WideRoomBesideJackpots : WideRoom;
        float most = upright || jackpotReel ? room : rows switch
        {
            <= 3 => 172,
            4 => 148,
            _ => 128,
        };
        CellWidth = cellWidth ?? Math.Min(most, (room - Gap * (reels - 1)) / reels);
        float width = CellWidth * reels + Gap * (reels - 1);
        float height = cellHeight * rows ?? (upright ? UprightHeight(rows) : 414);
        CellHeight = height / rows;
        Top = upright ? UprightFoot - 2 * Border - height : 152;
        float left = upright ? jackpotReel ? 16 : 360 - width / 2 : jackpotReel ? 194 : 640 - width / 2;
        Reels = new Rect(left, Top + Border, width, height);
        JackpotReel = !jackpotReel ? default : upright ? new Rect(622, Top + Border, 82, height) : new Rect(982, Top + Border, 104, height);
    }

    public float CellWidth { get; }

    public float CellHeight { get; }

    public float Gap { get; }

    public float Border { get; }

    /// <summary>Upper edge of the frame: upright, the stage above hangs on it.</summary>
    public float Top { get; }

    /// <summary>All strips, from the screen's top left.</summary>
    public Rect Reels { get; }

    public Rect JackpotReel { get; }

    /// <summary>One cell, counted from the strips' top left.</summary>
    public Place Cell(int reel, int row, float margin = 0) =>
        new(reel * (CellWidth + Gap) - margin, row * CellHeight - margin, CellWidth + 2 * margin, CellHeight + 2 * margin);

    public Place Frame => new(Reels.X - Border, Top, Reels.W + 2 * Border, Reels.H + 2 * Border);

    /// <summary>The frame of the jackpot reel. Its left border is the right one of the main reels' frame.</summary>
    public Place JackpotFrame
    {
        get
        {
            float left = Frame.X + Frame.Width - 1.375f * Border;
            return new Place(left, Top, JackpotReel.Right + Border - left, JackpotReel.H + 2 * Border);
        }
    }

    private static float UprightHeight(int rows) => rows switch
    {
        <= 3 => 390,
        4 => 456,
        _ => 480,
    };
}
