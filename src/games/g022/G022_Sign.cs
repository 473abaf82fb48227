using System.Numerics;

namespace Kavora.Games.G022;

/// <summary>A number beside the reels, under a picture and its name.</summary>
public sealed class G022_Sign
{
    private const float Width = 164;
    private const float Height = 152;

    private readonly Label _value;

    /// <param name="place">Which of the three places it takes: upright from the left, wide the first two at the left.</param>
    public G022_Sign(Node screen, SlotTheme theme, int place, string picture, string name)
    {
        Node = RowKit.Plate(screen, 0, 0, Width, Height).Stands(
            new Place(place < 2 ? 8 : 1108, place == 0 ? 230 : 398, Width, Height), new Place(106 + place * 172, 270, Width, Height));
        _ = new FittedImage(Node.Box("picture", Width / 2 - 36, 8, 72, 72), screen.World.Art[theme.Own(picture)]);
        Node.Text("", Width / 2, 90, Looks.Small, fit: Width - 20).Says(name);
        _value = Node.Text("", Width / 2, 122, Looks.Amount, fit: Width - 24);
        Node.Active = false;
    }

    public Node Node { get; }

    /// <summary>Where lights fly to, in the world.</summary>
    public Vector2 Place => _value.Node.WorldPosition;

    public void Show(decimal amount) => Show(CoinLabels.Short(amount));

    public void Show(string text)
    {
        Node.Active = true;
        if (_value.Text != text)
        {
            _value.Text = text;
            _value.Node.Bump(1.5f);
        }
    }
}
