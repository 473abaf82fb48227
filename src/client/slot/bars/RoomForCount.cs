/*
 * Places the parent of the count's label and sizes its text by two things: the screen's form and
 * whether the bet's node is active. Enabling, disabling and the form callback all lead to Arrange,
 * which works out both afresh.
 */
namespace Kavora.Client;

/// <summary>The free games' bet on the bar. While it is not shown, their count has the room of both.</summary>
public sealed class RoomForCount : Component
{
    private static readonly Place Wide = new(24, 30, 182, 70);
    private static readonly Place Upright = new(14, 142, 236, 72);

    private readonly Label _count;
    /// <summary>
    /// Taken before Arrange first changes the label, so sizes never build on each other.
    /// </summary>
    private readonly TextLook _look;

    public RoomForCount(Node bet, Label count)
        : base(bet)
    {
        (_count, _look) = (count, count.Look);
        _count.Node.Parent!.OnForm(_ => Arrange());
    }

    protected override void OnEnabled() => Arrange();

    protected override void OnDisabled() => Arrange();

    private void Arrange()
    {
        bool isUpright = World.Screen.Upright;
        var (own, size) = isUpright ? (Upright, 36f) : (Wide, _look.Size);
        // Upright, the height goes from 72 to 152.
        if (!Node.Active)
        {
            (own, size) = isUpright ? (own with { Height = 152 }, 60) : (own with { Width = 370 }, 40);
        }

        _count.Node.Parent!.Put(own);
        _count.Look = _look with { Size = size };
    }
}
