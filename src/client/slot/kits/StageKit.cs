namespace Kavora.Client;

/// <summary>What stands round the reels: the meter, the map button, the machine's figure and the chest.</summary>
public static class StageKit
{
    private const float BelowJackpots = 266;

    public static MeterView Meter(Node screen, SlotTheme theme, string goal, int rows)
    {
        float top = UprightTop(rows);
        var group = new Node(screen, "meter").Fill();
        var track = group.Bar("slot-kit/meter", 190, 118, 944, 28);
        track.Node.Stands(new Place(190, 118, 944, 28), new Place(10, top - 31, 610, 30)).Name = "track";
        var room = group.Box("fill", 198, 125, 900, 13).Stands(new Place(198, 125, 900, 13), new Place(18, top - 24, 576, 15));
        var fill = room.Bar("slot-kit/meter-fill", 0, 0, 900, 13);
        var tip = new Image(
            new Node(fill.Node, "tip") { AnchorMin = new(1, .5f), AnchorMax = new(1, .5f), SizeDelta = new(30, 30) },
            theme.World.Art["slot-kit/meter-tip"]);
        tip.Node.Position = new(-1, 0);
        var view = new ProgressView(room, fill, new Label(new Node(room, "text"), Looks.Small));
        var start = group.Picture("kit/coin", 176, 109, 46).Node.Stands(new Place(176, 109, 46, 47), new Place(2, top - 42, 46, 47, 50 / 46f));
        var house = new FittedImage(
            group.Box("goal", 1106, 64, 142, 142).Stands(new Place(1106, 64, 142, 142), new Place(570, top - 138, 146, 146)),
            theme.World.Art[theme.Own(goal)]);
        return new MeterView(group, track, view, start, house);
    }

    /// <summary>The button that opens the map, with how far the player came below it.</summary>
    public static (Button Button, Label Count) Map(Node screen, SlotTheme theme, int rows)
    {
        float top = UprightTop(rows);

        // Over higher reels it makes room for the missions.
        var upright = rows <= 3 ? new Place(10, top - 202, 146, 164, 150 / 146f) : new Place(100, top - 178, 146, 164, .86f);
        var group = screen.Box("map", 18, 172, 146, 164).Stands(new Place(18, 172, 146, 164), upright);
        var button = ButtonKit.Round(group, theme.Piece("slot-kit/map-button"), 0, 0, 146);
        button.Node.Text("", 73, 108, new TextLook(25, Edge: -1), fit: 90).Says("slot_map");
        var field = BarKit.Field(group, 28, 134, 90, 30).Stands(new Place(28, 134, 90, 30), new Place(23, 129.5f, 99, 31));
        return (button, field.TextInside("", new TextLook(19, Face.Gold, 0), 8));
    }

    /// <summary>The machine's own figure beside the reels, standing on its feet. It breathes, and jumps for joy as long as it is told to.</summary>
    public static Mascot Mascot(Node screen, SlotTheme theme, string picture, int rows, Func<bool>? cheers = null)
    {
        float top = UprightTop(rows);
        float size = rows switch
        {
            <= 3 => 252,
            4 => 196,
            _ => 172,
        };
        var art = theme.World.Art[theme.Own(picture)];
        float wide = Math.Min(176, 176 * art.Width / Math.Max(art.Width, art.Height));
        float height = wide * art.Height / art.Width;
        float scale = Math.Min(size / wide, (top - 24 - BelowJackpots) / height);
        var place = screen.Box("mascot", 0, 0, wide, height);
        place.Stands(new Place(91 - wide / 2, 590 - height, wide, height), new Place(286 - size / 2, top - 24 - height * scale, wide, height, scale));
        var figure = place.Figure(theme.Own(picture), 0, 0, wide, isBare: theme.World.Art[theme.Own(picture)].Plate.W == 0);
        figure.TurnAbout(wide / 2, height);
        return new Mascot(figure, art, cheers);
    }

    public static Image Chest(Node screen, SlotTheme theme, int rows)
    {
        var chest = screen.Picture(theme.Piece("kit/chest"), 1110, 398, 164);
        chest.Node.Stands(new Place(1110, 398, 164, 146), new Place(410, UprightTop(rows) - 176, 172, 153));
        return chest;
    }

    /// <summary>The upper edge of the reels' frame in the upright form.</summary>
    public static float UprightTop(int rows) => new ReelForm(5, rows, jackpotReel: false, upright: true).Top;
}
