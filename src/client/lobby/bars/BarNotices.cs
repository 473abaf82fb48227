namespace Kavora.Client;

/// <summary>
/// Everything between the two bars belongs to the machine, so what the house has to tell is told on the top bar itself, one notice at a
/// time: a level-up goes before the news of a win, and that before the hint for a new machine.
/// </summary>
internal static class BarNotices
{
    public const float Width = 580;
    public const float Height = 56;

    /// <summary>Above the bubbles of the missions, which use the same room.</summary>
    public const int Order = 75;

    private const float UprightMargin = 42;

    /// <summary>Where notices stand on a wide screen: between coins and level, which stay in sight.</summary>
    public static readonly Place Wide = new(348, -1, Width, Height);

    /// <summary>Where notices stand on an upright screen: on the row of the title.</summary>
    public static readonly Place Upright = new(51, 56, Width, Height, 1.065f);

    public static bool HasLevelUp => BarTopGame.Instance is { HasLevelUp: true };

    public static bool HasNews => BroadcastManager.Instance is { broadcastWindow.Active: true };

    /// <summary>The top bar is in sight, and no map is open, whose title stands there, too. Ask it only for a notice that is shown or waits.</summary>
    public static bool HasRoom => !RunningGame.IsMapOpen && IsBarInSight;

    /// <summary>No great win, board or passage of the machine lies over the top bar. Ask it only for something that waits: it costs as much as half a frame.</summary>
    public static bool IsBarInSight
    {
        get
        {
            if (BarTopGame.Instance?.m_btnHome is not { Destroyed: false } home)
            {
                return true;
            }

            if (RunningGame.IsGreatWinSeen)
            {
                return false;
            }

            var order = home.World.Order;
            var place = order.OnScreen(home.Node);
            return order.At(place.CenterX, place.CenterY)?.Node.Up<Button>().Is(home) == true;
        }
    }

    /// <summary>Where a notice rests; its plate comes and goes inside. A small one names its own places.</summary>
    public static Node Place(Node screen, string name, Place? wide = null, Place? upright = null) =>
        new Node(screen, name) { Order = Order, Window = WindowFit.Top }.Stands(wide ?? Wide, upright ?? Upright);

    /// <summary>The plate of a notice, which keeps the pointer from the buttons that it hides.</summary>
    public static Node Plate(Node on)
    {
        var plate = on.Box("plate", 0, 0, Width, Height);
        var ground = plate.Bar("kit/notice", 0, 0, Width, Height);
        ground.Hit = true;

        // Upright it hides all of the row: the signs at its ends go outward with a wider window.
        ground.Node.OnForm(upright =>
        {
            float margin = upright ? UprightMargin + plate.World.Screen.Beyond.X / Upright.Scale : 0;
            ground.Node.Put(new Place(-margin, 0, Width + 2 * margin, Height));
        });
        return plate;
    }

    /// <summary>The small upper line of a notice.</summary>
    public static Label Word(Node plate, float x, float width) => plate.Text("", x, 14, new TextLook(18, Edge: 3), Align.Left, width);

    /// <summary>The large lower line.</summary>
    public static Label Value(Node plate, float x, float width, Face face = Face.Gold) =>
        plate.Text("", x, 37, new TextLook(24, face, 4.5f), Align.Left, width);
}
