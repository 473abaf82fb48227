/*
 * Draws the meter of lit drums and, in the same corner, the sign with the factor of super free
 * games. The constructor builds both; Hide and Reset switch them so that at most one is active.
 * ShowIcon lights the lamps up to a count and flashes when the pile is full.
 */
namespace Kavora.Games.G003;

/// <summary>A pile of ten drums; every free game lights one, and the tenth makes it a super free game.</summary>
public sealed class G003_UltraBonusCtrl
{
    public const int Full = 10;

    /// <summary>
    /// Rows of 4, 3, 2 and 1 drums make the ten of Full, so the two constants have to change
    /// together.
    /// </summary>
    private const int FootRow = 4;
    private const float Step = 41;
    private const float Size = 46;
    private const float Width = 170;
    private const float FullTime = 2;

    private readonly List<Lamp> _listIcon = [];
    private readonly Label _count;
    private readonly Node _factorSign;
    private readonly Label _factor;
    private readonly OneShot _effectUltraBonus;

    public G003_UltraBonusCtrl(Node screen, SlotTheme theme)
    {
        var corner = screen.Box("meter", 0, 0, 1, 1).Stands(new Place(1106, 354, Width, 210), new Place(430, 272, Width, 210, .98f));
        Node = corner.Box("drums", 0, 0, Width, 186);
        BarKit.Field(Node, -2, -2, Width + 4, 170);
        Node.Text("", 144, 50, new TextLook(19, Edge: 3)).Text = FormattableString.Invariant($"/{Full}");
        _count = Node.Text("", 142, 23, new TextLook(34, Face.Gold, 5), fit: 44);
        for (int row = 0; row < FootRow; row++)
        {
            for (int drum = 0; drum < FootRow - row; drum++)
            {
                // Centres each row on the field. The foot row has 4 drums a step of 39 apart, so x
                // runs from 26.5 to 143.5.
                float x = Width / 2 + (drum - (FootRow - row - 1) / 2f) * (Step - 2);
                var place = Node.Box("drum", x, 127 - row * 34, 0, 0);
                // Lamps are added from the foot row up and from left to right, which is also the
                // order in which ShowIcon lights them.
                _listIcon.Add(new Lamp(place, theme, new LampLook("meter-icon-on", Size)));
            }
        }

        var sign = BarKit.Field(Node, 0, 150, Width, 58);
        sign.TextInside("", new TextLook(21, Face.Gold, 3.5f), 10, .3f).Says("g003_super");
        sign.TextInside("", new TextLook(19, Edge: 3), 10, .7f).Says("g003_super_by");
        _effectUltraBonus = OneShotKit.Flash(Node, Width / 2, 80, 460, FullTime);

        _factorSign = corner.Box("factor", 0, 0, Width, 186);
        EffectKit.WinBeams(_factorSign, Width / 2, 84, 260);
        _factor = _factorSign.Text("", Width / 2, 84, new TextLook(116, Face.Gold, 14), fit: Width - 10);
        BarKit.Field(_factorSign, 0, 150, Width, 36).TextInside("", new TextLook(21, Face.Gold, 3.5f), 10).Says("g003_all_wins");
        _factorSign.Active = false;
    }

    public Node Node { get; }

    /// <summary>Free games hide the meter; super ones show in its place how many times their wins count.</summary>
    public void Hide(int factor)
    {
        (Node.Active, _factorSign.Active) = (false, factor > 1);
        _factor.Text = FormattableString.Invariant($"x{factor}");
    }

    public void Reset(int cur)
    {
        (Node.Active, _factorSign.Active) = (true, false);
        // Comes after the meter is made active, because ShowIcon leaves out the flash of a full
        // pile while Node is hidden.
        ShowIcon(cur);
    }

    public void ShowIcon(int index)
    {
        // The number stops at Full, so a count of 12 reads 10.
        _count.Set(Math.Min(index, Full));
        foreach (var (i, lamp) in _listIcon.Index())
        {
            // IsLit still holds the old state here, so only new lamps flare: going from 3 to 5,
            // the lamps at index 3 and 4 do.
            if (i < index && !lamp.IsLit)
            {
                lamp.Flare();
            }

            lamp.IsLit = i < index;
        }

        // Plays at each call with a full count, not just when the tenth drum lights.
        if (index >= Full && Node.Active)
        {
            _effectUltraBonus.Play();
        }
    }
}
