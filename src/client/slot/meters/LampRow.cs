using System.Numerics;

namespace Kavora.Client;

/// <summary>Lamps on a bar that come on one after another, with the name of what the last one wins, or a name in their place.</summary>
public sealed class LampRow
{
    private const float Height = 40;
    private const float GoalWidth = 180;

    private readonly Node _lamps;
    private readonly Node[] _lit;
    private readonly Label _name;
    private readonly OneShot _flash;

    /// <param name="lamps">For each lamp the machine's pictures of it, and how large it is. One without a dark picture is the lit one in grey.</param>
    /// <param name="goal">Key of what the last lamp wins; none leaves the whole bar to the lamps.</param>
    public LampRow(Node on, SlotTheme theme, Place wide, Place upright, IReadOnlyList<(string? Dark, string Lit, float Size)> lamps, string? goal = null)
    {
        Node = BarKit.Field(on, 0, 0, wide.Width, Height).Stands(wide, upright);
        _lamps = new Node(Node, "lamps").Fill();
        var places = lamps.Select(lamp => _lamps.Box("lamp", 0, 0, lamp.Size, lamp.Size)).ToArray();
        _lit = [.. lamps.Select((lamp, i) => AddLamp(places[i], theme, lamp.Dark, lamp.Lit))];
        var name = goal is null ? null : _lamps.Text("", 0, 0, new TextLook(22, Face.Gold, 4), fit: GoalWidth - 24).Says(goal);
        Node.OnForm(isUpright =>
        {
            float width = (isUpright ? upright : wide).Width;
            float pitch = (width - (goal is null ? 16 : GoalWidth)) / lamps.Count;
            name?.MoveTo(width - GoalWidth / 2, Height / 2);
            foreach (var (i, place) in places.Index())
            {
                place.Position = new Vector2(8 + (i + .5f) * pitch, -Height / 2);
            }
        });
        _name = Node.TextInside("", new TextLook(28, Face.Gold, 5), 20);
        _flash = OneShotKit.Flash(Node, 0, 0, 220, 1.5f);
    }

    public Node Node { get; }

    public void Show(int count)
    {
        foreach (var (i, lamp) in _lit.Index())
        {
            lamp.Active = i < count;
        }
    }

    /// <summary>One lamp comes on with a flare.</summary>
    public void Light(int place)
    {
        var lamp = _lit[place];
        lamp.Active = true;
        lamp.Stretch = new Vector2(2.6f);
        Node.World.Tweens.Stretch(lamp, Vector2.One, .9f).Eased(Ease.OutBounce);
        _flash.Node.WorldPosition = lamp.WorldPosition;
        _flash.Play();
    }

    /// <summary>A name by its key stands in place of the lamps; none brings them back.</summary>
    public void Cover(string? key)
    {
        _name.Text = key is null ? "" : Wording.Of(key);
        _lamps.Active = key is null;
    }

    private static Node AddLamp(Node place, SlotTheme theme, string? dark, string lit)
    {
        var art = place.World.Art;
        _ = new FittedImage(new Node(place, "dark").Fill(), art[theme.Own(dark ?? lit)]) { Color = dark is null ? Color.Hex(0x5A4A7A) : Color.White };
        return new FittedImage(new Node(place, "lit") { Active = false }.Fill(), art[theme.Own(lit)]).Node;
    }
}
