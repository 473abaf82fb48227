namespace Kavora.Client;

/// <summary>Lamps on a bar that come on one after another, with the name of what the last one wins.</summary>
public class LampRow : IMachinePart
{
    public const float Height = 40;

    private const float GoalWidth = 190;
    private const float Margin = 8;
    private const float LeastPitch = 38;

    private readonly Place _wide;
    private readonly Place _upright;
    private readonly Lamp[] _lamps;
    private readonly Label? _goal;
    private readonly Label _name;
    private readonly OneShot _flash;
    private int _lit;

    /// <param name="goal">Key of what the last lamp wins; none leaves the whole bar to the lamps.</param>
    public LampRow(Node on, SlotTheme theme, Place wide, Place upright, IEnumerable<LampLook> lamps, string? goal = null)
    {
        (_wide, _upright) = (wide, upright);
        Node = BarKit.Field(on, 0, 0, wide.Width, Height).Stands(wide, upright);
        Node.Name = "meter";
        Row = new Node(Node, "lamps").Fill();
        _lamps = [.. lamps.Select(look => new Lamp(Row, theme, look))];
        _goal = goal is null ? null : Row.Text("", 0, 0, new TextLook(22, Face.Gold, 4), fit: GoalWidth - 24).Says(goal);
        _name = Node.TextInside("", new TextLook(28, Face.Gold, 5), 20);
        _flash = OneShotKit.Flash(Node, 0, 0, 220, 1.5f);
        Node.OnForm(_ => Arrange());
    }

    public Node Node { get; }

    /// <summary>How many lamps burn between two rounds, if the last reply says so.</summary>
    public required Func<int?> LitInReply { get; init; }

    /// <summary>The lamps and the name at their end: all that <see cref="Cover"/> hides.</summary>
    protected Node Row { get; }

    /// <summary>What the lamps leave free at the right end.</summary>
    protected virtual float EndWidth => _goal is null ? Margin : GoalWidth;

    /// <summary>How many lamps burn between two rounds; a reply that does not tell it has changed nothing.</summary>
    public int Lit() => _lit = LitInReply() ?? _lit;

    public void Open(bool hasReturned) => SetLightMap(Lit());

    public virtual void FollowBet(decimal bet, bool isFirst)
    {
    }

    public virtual void ReplyCame() => Lit();

    /// <summary>Shows the lamps again in place of a name. They stay as they are: only the machine changes them.</summary>
    public virtual void RoundEnds() => Cover(null);

    /// <summary>Shows a count; lamps that are new can flare up.</summary>
    public void SetLightMap(int count, bool flares = false)
    {
        foreach (var (place, lamp) in _lamps.Index())
        {
            if (flares && place < count && !lamp.IsLit)
            {
                lamp.Flare();
                Flash(lamp);
            }

            lamp.IsLit = place < count;
        }
    }

    /// <summary>Lets one lamp flare up, whatever the others do.</summary>
    /// <param name="place">Counted from 0; nothing happens where there is none.</param>
    /// <param name="afterFlash">The lamp comes on only when its flash has gone.</param>
    public void LightUp(int place, bool afterFlash = false)
    {
        if (_lamps.ElementAtOrDefault(place) is not { } lamp)
        {
            return;
        }

        if (afterFlash)
        {
            Flash(lamp, Burn);
            return;
        }

        Flash(lamp);
        Burn();

        void Burn()
        {
            lamp.IsLit = true;
            lamp.Flare();
        }
    }

    /// <summary>Puts a name, by its key, in place of the lamps; no name brings them back.</summary>
    public void Cover(string? key)
    {
        _name.Enabled = key is not null;
        if (key is not null)
        {
            _name.Says(key);
        }

        Row.Visible = Row.Touchable = key is null;
    }

    /// <summary>The middle of a lamp, counted from 0.</summary>
    protected Node LampAt(int place) => _lamps[place].Node;

    private void Flash(Lamp lamp, Action? done = null)
    {
        _flash.Node.WorldPosition = lamp.Node.WorldPosition;
        _flash.Play(done);
    }

    /// <summary>Shares the bar out between the lamps and what stands at its end.</summary>
    protected void Arrange()
    {
        float width = (Node.World.Screen.Upright ? _upright : _wide).Width;
        _goal?.MoveTo(width - GoalWidth / 2 - 4, Height / 2);
        Spread(Margin, width - Margin - EndWidth);
    }

    /// <summary>Puts the lamps side by side into their room.</summary>
    protected virtual void Spread(float left, float width)
    {
        float pitch = width / _lamps.Length;
        for (int place = 0; place < _lamps.Length; place++)
        {
            Put(place, left + place * pitch, pitch);
        }
    }

    /// <summary>Puts a lamp, counted from 0, into its own room, and makes it smaller where that is scarce.</summary>
    protected void Put(int place, float left, float width)
    {
        _lamps[place].Node.At(left + width / 2, Height / 2, 0, 0);
        _lamps[place].Scale = Math.Min(1, width / LeastPitch);
    }
}
