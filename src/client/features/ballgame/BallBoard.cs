using System.Globalization;
using System.Numerics;

namespace Kavora.Client;

/// <summary>
/// Tells what each ball pays. While the balls roll a light hops over its fields; it stops on the one that was drawn, which comes forward.
/// </summary>
public sealed class BallBoard : Component
{
    private const float HopSeconds = .13f;
    private const int HopFields = 4;

    private static readonly ClipSet Lamps = new(
        "ball-lamps",
        new Clip(
            "blink",
            1.6f,
            true,
            new Track("even", Moves.Alpha, (0, 1), (.7f, 1), (.8f, .15f), (1.5f, .15f), (1.6f, 1)),
            new Track("odd", Moves.Alpha, (0, .15f), (.7f, .15f), (.8f, 1), (1.5f, 1), (1.6f, .15f))));

    /// <summary>The fields in the order of the balls' coefficients, the smallest first.</summary>
    private readonly Field[] _fields;
    private readonly Node _light;
    private bool _isRolling;
    private float _untilHop;
    private int _lit;

    public BallBoard(Node on)
        : base(on.Box("board", 0, 0, 452, 668))
    {
        Frame = Node.Picture("balls/board", 0, 0, 452);
        var lamps = new Node(Node, "lamps").Fill();
        lamps.Picture("balls/lamps", 0, 0, 452).Node.Name = "even";
        var odd = lamps.Picture("balls/lamps", 0, 0, 452).Node;
        odd.Name = "odd";
        odd.Scale = new Vector2(-1, 1);
        _ = new Animator(lamps, Lamps, "blink");
        _fields = [.. Enumerable.Range(0, VivedadAzuv_Ball.Coefficients.Length).Select(Make)];
        _light = Node.Bar("treasure/field-light", 0, 0, 10, 10).Node;
        _light.Active = false;
    }

    public Image Frame { get; }

    /// <summary>Where the greatest prize stands.</summary>
    public Image Top { get; private set; } = null!;

    public void Tell(decimal prize, decimal multiplier)
    {
        for (int i = 0; i < _fields.Length; i++)
        {
            decimal factor = VivedadAzuv_Ball.Coefficients[i] * multiplier;
            _fields[i].Factor.Text = string.Create(CultureInfo.InvariantCulture, $"X{factor:0}");
            _fields[i].Sum.Set(prize * factor);
        }
    }

    /// <summary>The light hops until it is stopped.</summary>
    public void Roll()
    {
        _isRolling = true;
        _untilHop = 0;
    }

    /// <summary>The light stays on the prize of that ball. A ball that the board does not know puts it out.</summary>
    public void Stop(int coefficient)
    {
        _isRolling = false;
        _lit = Array.IndexOf(VivedadAzuv_Ball.Coefficients, coefficient);
        Light();
    }

    /// <summary>The lit prize comes before what darkens the board, but not before the ball.</summary>
    public void BringForward(Node front)
    {
        if (_lit >= 0)
        {
            var field = _fields[_lit].Node;
            _light.MoveTo(field, true);
            field.MoveTo(front, true);
            field.SiblingIndex = 0;
            World.Tweens.To(() => field.Stretch.X, size => field.Stretch = new Vector2(size), 1.14f, .5f, this).Eased(Ease.OutBack);
        }
    }

    /// <summary>The panel with the sum takes the place of the lit prize.</summary>
    public void GiveWay()
    {
        if (_lit >= 0)
        {
            var field = _fields[_lit].Node;
            World.Tweens.To(() => field.Fade, fade => field.Fade = fade, 0, .25f, this);
        }
    }

    /// <summary>Brings all fields back and puts the light out.</summary>
    public void Rest()
    {
        _isRolling = false;
        _light.Active = false;
        _light.MoveTo(Node);
        _light.Scale = Vector2.One;
        foreach (var field in _fields)
        {
            field.Node.MoveTo(Node);
            field.Node.Rest();
            field.Node.Scale = Vector2.One;
            field.Node.At(field.Place.X, field.Place.Y, field.Place.Width, field.Place.Height);
        }

        _light.SiblingIndex = Node.Children.Count;
    }

    protected override void OnFrame()
    {
        if (!_isRolling)
        {
            return;
        }

        _untilHop -= World.Delta;
        if (_untilHop <= 0)
        {
            _untilHop += HopSeconds;
            _lit = (_lit + HopFields) % _fields.Length;
            Light();
        }
    }

    private void Light()
    {
        _light.Active = _lit >= 0;
        if (_lit >= 0)
        {
            var place = _fields[_lit].Place;
            _light.At(place.X - 10, place.Y - 10, place.Width + 20, place.Height + 20);
        }
    }

    private Field Make(int kind)
    {
        bool isGreatest = kind == VivedadAzuv_Ball.Coefficients.Length - 1;
        int cell = VivedadAzuv_Ball.Coefficients.Length - 2 - kind;
        var place = isGreatest ? new Place(42, 94, 368, 94) : new Place(42 + 187 * (cell % 2), 196 + 68 * (cell / 2), 181, 62);
        float high = place.Height;
        var node = Node.Box("field", place.X, place.Y, place.Width, high);
        if (isGreatest)
        {
            Top = node.Bar("balls/top", 0, 0, place.Width, high);
            node.Text("", 224, 23, Looks.Name with { Size = 21 }, fit: 230).Says("balls_up_to");
        }
        else
        {
            node.Bar("kit/row-dark", 0, 0, place.Width, high);
        }

        float size = isGreatest ? 78 : 52;
        var ball = node.Picture(FormattableString.Invariant($"kit/ball-{kind + 1}"), isGreatest ? 8 : 6, (high - size) / 2 - 1, size).Node;
        var factor = ball.Text("", size / 2, size * .49f, VivedadAzuv_Ball.LookOf(kind) with { Size = size * .32f, Edge = size * .06f }, fit: size * .7f);
        var sum = isGreatest
            ? node.Text("", 224, 56, Looks.Amount with { Size = 42, Edge = 8 }, fit: 262)
            : node.Text("", 119, high / 2 - 1, Looks.Amount with { Size = 24, Edge = 5 }, fit: 112);
        return new Field(node, place, factor, sum);
    }

    private sealed record Field(Node Node, Place Place, Label Factor, Label Sum);
}
