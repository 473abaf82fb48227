using System.Numerics;

namespace Kavora.Client;

/// <summary>A machine in the lobby: its picture, its name, its greatest jackpot at the player's bet, and the mark that says why it cannot be played.</summary>
public sealed class MachineTile : Component, IPointerEnter, IPointerExit
{
    public const float Width = 212;
    public const float Height = 236;
    public const float FeaturedWidth = 314;
    public const float FeaturedHeight = 484;
    public const float BadgeWidth = 74;
    public const float BadgeOverhang = 8;

    /// <summary>Part of its base value by which a jackpot climbs each second: so little that the machine will show about the same.</summary>
    private const decimal Climb = .000001m;

    /// <summary>After so long a jackpot begins anew, each machine's at another time.</summary>
    private const int SecondsToClimb = 1800;
    private const int SecondsApart = 341;

    /// <summary>Under the pointer the figure comes so much closer.</summary>
    private const float Closer = 1.085f;

    private const int Gestures = 4;

    private readonly LargeFigure? _figure;
    private readonly Label? _jackpot;
    private readonly ShineBand _shine;
    private readonly decimal _base;

    public MachineTile(Node node, GameLevelData machine, bool isFeatured, Action press)
        : base(node)
    {
        Machine = machine;
        IsLocked = PlayerData.Instance.LvNum < machine.LimitedLevel;
        var size = node.SizeDelta;
        node.Bar("kit/tile-shadow", -14, -6, size.X + 28, size.Y + 28);
        string whole = FormattableString.Invariant($"lobby/g{machine.GameID:000}");
        _figure = isFeatured && World.Art.Has(whole) ? new LargeFigure(node, whole) : null;
        var picture = _figure?.Pictures[0] ?? (isFeatured ? Featured(node) : node.Picture(PictureName, 0, 0, size.X));
        Head = _figure?.Head ?? new Head(picture.Node);
        _shine = new ShineBand(picture) { Offset = new Vector2(1, 0) };
        if (!isFeatured)
        {
            Foot(node, 128, 90);
        }

        var frame = node.Bar("kit/tile-frame", 0, 0, size.X, size.Y);
        frame.CutScale = isFeatured ? 1.2f : 1;
        _ = new RoundButton(node, frame);
        node.Get<Button>()!.AddClick(press);
        Look = new LobbyMachineSpine(node) { imageList = [.. _figure?.Pictures ?? [picture]], uiShinyList = [_shine] };
        if (IsLocked)
        {
            Look.SetGray();
        }

        Title(isFeatured);
        if (IsLocked)
        {
            ShowLock();
        }
        else if (machine.CommingSoon)
        {
            Ribbon("lobby_coming_soon", isFeatured);
        }
        else
        {
            (_jackpot, _base) = Jackpot(isFeatured);
            Rise();
        }

        Mark();
    }

    public GameLevelData Machine { get; }

    public bool IsLocked { get; }

    public LobbyMachineSpine Look { get; }

    /// <summary>NEW or HOT; none on most.</summary>
    public Node? Badge { get; private set; }

    private Head Head { get; }

    /// <summary>A machine that nobody has drawn shows the house's emblem.</summary>
    private string PictureName
    {
        get
        {
            string own = FormattableString.Invariant($"tiles/g{Machine.GameID:000}");
            return World.Art.Has(own) ? own : "kit/emblem";
        }
    }

    /// <summary>The jackpot a little higher; it has climbed on while the player was elsewhere, also while the program was closed.</summary>
    public void Rise()
    {
        if (_jackpot.Exists())
        {
            decimal now = World.Now.ToUnixTimeMilliseconds() / 1000m;
            _jackpot.Set(_base * (1 + (now + Machine.GameID * SecondsApart) % SecondsToClimb * Climb));
        }
    }

    /// <summary>Makes one of four gestures. The large figure has more to show. Locked machines stand still.</summary>
    public void Act(int gesture)
    {
        if (IsLocked)
        {
            return;
        }

        switch (gesture % Gestures)
        {
            case 0:
                LookUp();
                break;
            case 1:
                Head.Blink(2);
                break;
            case 2:
                Head.Look(gesture % (2 * Gestures) < Gestures ? 9 : -9, 0, seconds: 1);
                Head.Blink(after: 1.1f);
                break;
            default:
                Greet();
                break;
        }
    }

    /// <summary>Waves or takes a coin, if this is the large tile and its machine has a figure for it.</summary>
    public bool ActLarge()
    {
        if (_figure is null || IsLocked)
        {
            return false;
        }

        _figure.Act();
        return true;
    }

    public void LookUp()
    {
        if (!IsLocked)
        {
            Head.Look(2, 9, 1.05f, 1.5f);
            Head.Blink(after: .7f);
        }
    }

    public void OnPointerEnter(PointerEvent e)
    {
        if (!IsLocked)
        {
            Greet();
            Head.Look(0, 0, Closer);
        }
    }

    public void OnPointerExit(PointerEvent e) => Head.LookAhead();

    private void Greet()
    {
        const float Seconds = 1.1f;
        Head.Rock(Seconds);
        Head.Blink(after: Seconds);
        _shine.Pass();
    }

    private static void Foot(Node on, float y, float height) =>
        _ = new GradientBox(on.Box("foot", 12, y, on.SizeDelta.X - 24, height), Color.Hex(TextLook.Plum, 0), Color.Hex(TextLook.Plum, .92f));

    /// <summary>A machine without a whole figure shows its usual picture, larger and above a hoard of coins.</summary>
    private Image Featured(Node node)
    {
        const float Scale = 1.53f;
        _ = new Image(node.Box("ground", 14, 14, FeaturedWidth - 28, FeaturedHeight - 28), World.Art.White) { Color = Color.Hex(0x3A1168) };
        var picture = node.Picture(PictureName, (FeaturedWidth - Width * Scale) / 2, -2, Width * Scale);
        Foot(node, 250, 90);
        _ = new Image(node.Box("foot", 14, 336, FeaturedWidth - 28, 134), World.Art.White) { Color = Color.Hex(TextLook.Plum, .92f) };
        var window = node.Box("coins", 16, 300, FeaturedWidth - 32, 166);
        _ = new RectMask(window);
        window.Picture("kit/coin-pile", -46, 22, 210);
        window.Picture("kit/coin-pile", 122, 22, 210);
        EffectKit.Sparkle(node, 46, 68, 46);
        EffectKit.Sparkle(node, 262, 250, 58);
        return picture;
    }

    private void Title(bool isFeatured)
    {
        string key = FormattableString.Invariant($"Machine_{Machine.GameID:000}");
        var name = isFeatured ? Node.Text("", Node.SizeDelta.X / 2, 394, new TextLook(36, Face.Gold, 7), fit: Node.SizeDelta.X - 30) : Caption();
        name.Text = Machine.GameName.ToUpperInvariant();
        if (LanguageManager.ContainKey(key))
        {
            name.Says(key);
        }
    }

    /// <summary>The label of the machine's name. All names have one size; a long one takes two lines.</summary>
    private Label Caption()
    {
        const float Breadth = .85f;
        float width = Node.SizeDelta.X * Breadth;
        var look = new TextLook(25, IsLocked ? Face.White : Face.Gold, 5);
        var name = Node.Paragraph("", (Node.SizeDelta.X - width) / 2, IsLocked ? 131 : 139, width, 60, look, Align.Middle);
        (name.AlignY, name.LineSpacing) = (AlignY.Foot, -5);
        return name;
    }

    private (Label, decimal) Jackpot(bool isFeatured)
    {
        var label = isFeatured ? JackpotKit.Tile(Node, JackpotLevel.Grand, 22, 420, 270) : JackpotKit.Tile(Node, JackpotLevel.Grand, 22, 204, 168);
        return (label, Machine.listJpValues.LastOrDefault() * SlotBets.FirstIn(Machine));
    }

    private void ShowLock()
    {
        var size = Node.SizeDelta;
        float width = size.X - 56;
        var plate = Node.Bar("kit/progress-track", 28, size.Y - 36, width, 34).Node;
        BadgeKit.Lock(Node, 9, size.Y - 45, 44);
        plate.Text("", width / 2 + 10, 16, new TextLook(21, Edge: 4), fit: width - 50)
            .Says("lobby_level", Machine.LimitedLevel.ToString(System.Globalization.CultureInfo.InvariantCulture));
    }

    private void Ribbon(string key, bool isFeatured)
    {
        var size = Node.SizeDelta;
        float width = isFeatured ? 230 : 158;
        var tag = Node.Bar("kit/button-purple", (size.X - width) / 2, size.Y - (isFeatured ? 62 : 34), width, isFeatured ? 48 : 36);
        tag.Node.TextInside("", new TextLook(isFeatured ? 24 : 18, Edge: 3.5f), 12, .46f).Says(key);
    }

    private void Mark()
    {
        bool isNew = Machine.GameMark == Ss.EnumSlotMarkType.SlotMarkNew;
        if (!IsLocked && (isNew || Machine.GameMark == Ss.EnumSlotMarkType.SlotMarkHot))
        {
            Badge = BadgeKit.Word(Node, "", -BadgeOverhang, -BadgeOverhang, BadgeWidth, isNew).Says(isNew ? "lobby_new" : "lobby_hot").Node.Parent;
        }
    }
}
