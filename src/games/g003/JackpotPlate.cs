namespace Kavora.Games.G003;

/// <summary>A jackpot that a bet unlocks. While it is locked it is dark and tells that bet. Its group sorts pictures and texts apart.</summary>
internal abstract class JackpotPlate
{
    public const int PictureOrder = 1;
    public const int TextOrder = 3;

    /// <summary>Locks, and bursts of light, which never lie on a number.</summary>
    protected const int UnderText = 2;

    private const float EffectTime = 1.5f;

    private static readonly Color Dim = Color.Hex(0xBFBAD6);

    private readonly Image _plate;
    private readonly Image _icon;
    private readonly Node _lock;
    private readonly Label _lockBet;
    private readonly OneShot _effect;
    private readonly OneShot _unlock;
    private readonly Node _glitter;
    private decimal _bet;

    /// <param name="icon">Stands on the upper half, at <paramref name="iconX"/>; name or lock follow it.</param>
    protected JackpotPlate(Node on, float width, float height, Picture icon, float iconX, string name)
    {
        float head = height * .5f;
        float words = iconX + head + 6;
        Node = on.Box(name, 0, 0, width, height);
        _plate = Node.Bar("kit/row-nineslice", 0, 0, width, height);
        _plate.CutScale = .6f;
        var field = BarKit.Field(Node, 6, head, width - 12, height - head - 6);
        _icon = new FittedImage(Node.Box("icon", iconX, -3, head + 6, head + 6), icon);
        _icon.Node.Order = PictureOrder;
        Amount = Written(field.TextInside("", new TextLook(Math.Min(30, head * .68f), Face.Gold, 3.5f), 7));
        var nameLook = new TextLook(Math.Min(25, head * .56f), Edge: 4);
        Title = Written(Node.Text("", (words + width - 8) / 2, head / 2 + 2, nameLook, fit: width - words - 10).Says(name));

        _lock = Node.Box("lock", 0, 0, width, height);
        BadgeKit.Lock(_lock, iconX + head * .6f, head * .5f, head * .5f).Node.Order = UnderText;
        _lockBet = Written(_lock.Text("", (words + 4 + width - 8) / 2, head / 2 + 2, new TextLook(24, Edge: 4), fit: width - words - 14));
        _effect = OneShotKit.Flash(Node, width / 2, height / 2, width * 1.7f, EffectTime);
        _unlock = OneShotKit.Sweep(Node, 0, head, width, EffectTime);
        _glitter = EffectKit.Sparks(Node.Box("glitter", width / 2, 2, 0, 0), 2, new(12, 24), new(0, 6), new(width - 16, 2)).Node;
        _glitter.Active = false;
        _effect.Node.Order = _unlock.Node.Order = _glitter.Order = UnderText;
    }

    public Node Node { get; }

    public Label Title { get; }

    public Label Amount { get; }

    public bool IsUnlocked => !_lock.Active;

    protected Node Icon => _icon.Node;

    /// <summary>Jackpot k of a row opens with bet 2k + 1 of the list. Tells whether one of them is open that has not shone until now.</summary>
    public static bool UnlockBet(IReadOnlyList<JackpotPlate> plates, IReadOnlyList<decimal> bets, decimal bet, bool isInit)
    {
        bool beginsToShine = false;
        for (int k = 0; k < plates.Count; k++)
        {
            int place = 2 * k + 1;
            string key =
                place < bets.Count ? Wording.Of("g003_bet", GameTool.CheckNumberShow(bets[place], 1, "", 0, true))
                : SlotBets.LevelOf(place) is { } level ? Wording.Of("g003_level", level)
                : Wording.Of("g003_level_up");
            beginsToShine |= plates[k].Follow(place < bets.Count ? bets[place] : null, key, bet, isInit);
        }

        return beginsToShine;
    }

    /// <summary>What the head of an open plate tells.</summary>
    protected virtual void NameOpen(decimal bet)
    {
    }

    protected static Label Written(Label label)
    {
        label.Node.Order = TextOrder;
        return label;
    }

    protected void Shine()
    {
        Bump();
        _effect.Play();
    }

    protected void Bump() => Node.Bump(1.18f, .5f);

    /// <summary>An open plate glitters from the entry until the bet changes. At a new bet it glints once; one that opens also jumps.</summary>
    /// <param name="needed">None while the player's level does not offer that bet.</param>
    /// <param name="key">What opens it, in words.</param>
    private bool Follow(decimal? needed, string key, decimal bet, bool isInit)
    {
        bool isOpen = bet >= needed;
        bool opens = isOpen && !IsUnlocked && !isInit;
        bool beginsToShine = isOpen && (isInit || bet != _bet) && !_glitter.Active && !_unlock.Node.Active;
        _lock.Active = !isOpen;
        Title.Node.Active = isOpen;
        _lockBet.Text = key;
        if (isOpen)
        {
            NameOpen(needed!.Value);
        }

        _plate.Color = _icon.Color = Amount.Color = isOpen ? Color.White : Dim;
        _glitter.Active = isOpen && (isInit || (_glitter.Active && bet == _bet));
        if (opens || (isOpen && !isInit && bet != _bet))
        {
            _unlock.Play();
        }
        else if (!isOpen)
        {
            _unlock.Stop();
        }

        if (opens)
        {
            Bump();
        }

        _bet = bet;
        return beginsToShine;
    }
}
