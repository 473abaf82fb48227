using System.Numerics;

namespace Kavora.Games.G022;

/// <summary>A number above the reels, beside a picture and under its name.</summary>
public sealed class G022_Sign
{
    private const float Width = 216;
    private const float Height = 50;
    private const float Middle = 130;

    private readonly Label _value;
    private Tween? _leaving;

    /// <param name="place">Which of the three places it takes, from the left, where the small jackpots stand in the base game.</param>
    /// <param name="colour">Of its plate.</param>
    public G022_Sign(Node screen, SlotTheme theme, int place, string colour, string picture, string name)
    {
        Node = screen.Box("count", 0, 0, Width, Height).Stands(
            new Place(458 + place * 230, 58, Width, Height), new Place(16 + place * 236, 206, Width, Height));
        _ = JackpotKit.Above(Node);
        Node.Bar(theme.Own("plate-" + colour), -6, -6, Width + 12, Height + 12);
        _ = new FittedImage(Node.Box("picture", 8, 4, 42, 42), screen.World.Art[theme.Own(picture)].Bare);
        Node.Text("", Middle, 15, new TextLook(18, Edge: 3.5f), fit: Width - 62).Says(name);
        _value = Node.Text("", Middle, 34, new TextLook(24, Face.Gold, 4.5f), fit: Width - 66);
        Node.Active = false;
    }

    public Node Node { get; }

    /// <summary>Where lights fly to, in the world.</summary>
    public Vector2 Place => _value.Node.WorldPosition;

    public void Show(decimal amount) => Show(GameTool.ShortCoins(amount));

    public void Show(string text)
    {
        _leaving?.Kill();
        (Node.Active, Node.Alpha) = (true, 1);
        if (_value.Text != text)
        {
            _value.Text = text;
            _value.Node.Bump(1.5f);
        }
    }

    /// <summary>Fades away in so many seconds.</summary>
    public void Leave(float seconds) => _leaving = Node.World.Tweens.Fade(Node, 0, seconds).OnComplete(() => Node.Active = false);
}
