using System.Numerics;

namespace Kavora.Games.G027;

/// <summary>Tells how many rounds are left. It stands in the chest's place.</summary>
public sealed class RoundCounter
{
    private const float PopTime = .15f;

    private readonly EasingScale _esFGCountGroup;
    private readonly Label _caption;
    private readonly Label _fgCountText;

    public RoundCounter(Node screen)
    {
        Node = BarKit.Field(screen, 0, 0, 164, 124).Stands(new Place(1110, 410, 164, 124), new Place(404, 390, 164, 124));
        Node.Active = false;

        // The wide window ends beside it, so it swells away from there.
        Node.TurnAbout(164, 62);
        _esFGCountGroup = new EasingScale(Node);
        _caption = Node.Text("", 82, 32, new TextLook(26, Edge: 4.5f), fit: 138);
        _fgCountText = Node.Text("", 82, 80, new TextLook(60, Face.Gold, 9), fit: 142);
    }

    public Node Node { get; }

    /// <param name="now">With the round under way, so that none left is the last one.</param>
    public void UpdateFreeGameCount(uint now, uint most) => Show(now >= most ? "slot_last_spin" : "slot_spins_left", most - Math.Min(now, most));

    public void ShowCompleted() => Show("slot_completed", 0);

    /// <summary>The counter makes room for what tells the prizes.</summary>
    public IEnumerator<Wait> Leave()
    {
        _esFGCountGroup.From(1).To(1.5f, PopTime).To(0, PopTime);
        yield return 2 * PopTime;
        Node.Active = false;
        Node.Scale = Vector2.One;
    }

    private void Show(string caption, uint left)
    {
        _caption.Says(caption).MoveTo(82, left == 0 ? 62 : 32);
        _fgCountText.Enabled = left > 0;
        _fgCountText.Set(left);
    }
}
