/*
 * Builds the screen of the banks and lays it out either on a framed panel or in the hollow. The
 * constructor fills the fields that the rest of the class drives and ties banks, arrows and the
 * close button to its methods. Pieces get their panel places first, and _inHollow lists how far
 * each moves from there. LayOut applies or clears these shifts when the map is opened and when the
 * form of the screen changes.
 */
using System.Numerics;

namespace Kavora.Games.G004;

public sealed partial class G004_CollectionGameUICtrl
{
    /// <summary>
    /// Turning pages wraps at this number, so one step back from page 0 adds 3 and lands on page 3.
    /// </summary>
    public const int Pages = 4;

    private const int Columns = 3;
    private const float ArrowSize = 66;

    /// <summary>The lock springs off the big bank and falls.</summary>
    private static readonly Clip Unlock = new(
        "unlock",
        1,
        false,
        new Track("", Moves.Y, (0, 0), (.3f, 70, Ease.Out), (1, -220, Ease.In)),
        new Track("", Moves.X, (0, 0), (1, -120, Ease.Linear)),
        new Track("", Moves.Angle, (0, 0), (1, 160, Ease.Linear)),
        new Track("", Moves.Alpha, (.7f, 1), (1, 0)));

    public G004_CollectionGameUICtrl(Node node, SlotStage stage, G004_GameManager hub)
        : base(node)
    {
        var theme = stage.Theme;
        _hub = hub;
        // Needs a number for each page: PicksOf checks the page against Pages, not against the
        // length of this array.
        _picksOnPage = [.. World.Art.Facts(theme.Game).Numbers("banks.keys.*.picks").Select(decimal.ToInt32)];
        stage.OverReels.Add(_moneyBanksUI = new Node(node, "pages") { Active = false }.Fill());
        var panel = PanelKit.Framed(_moneyBanksUI, "", 1040, 610, new(696, 1042), owl: false);
        PanelKit.TitleOf(panel).Says("g004_banks");

        var prize = panel.Box("prize", 0, 0, 360, 420).Stands(new Place(70, 100, 360, 420), new Place(204, 64, 360, 420, .8f));
        EffectKit.WinBeams(prize, 180, 150, 480, .5f);
        _bigLockParticle = OneShotKit.Flash(prize, 180, 170, 620, 1);
        _bigMoneyBank = prize.Picture(theme.Own("bank-closed"), 40, 10, 280);
        _bigLock = prize.Picture("kit/lock", 125, 130, 110).Node;
        // A second lock on the same spot as _bigLock. When a key is found the still one is hidden
        // and this one plays, so the lock seems to spring off.
        _bigLockAnima = new OneShot(prize.Picture("kit/lock", 125, 130, 110).Node, Unlock);
        _enabledPickCount = prize.Text("", 180, 326, new TextLook(58, Face.Gold, 9), fit: 340);
        var hint = BarKit.Field(prize, 20, 362, 330, 46);
        _keyHint = hint.TextInside("", new TextLook(25, Edge: 4), 14);

        var well = panel.Box("banks", 0, 0, 500, 450).Stands(new Place(460, 84, 500, 450), new Place(60, 420, 500, 450, 1.152f));
        var ground = well.Bar("kit/row-dark", 0, 0, 500, 450).Node;
        // The index runs along the rows: bank 5 is in column 2 of row 1, at 95 + 310 = 405 and 82
        // + 143 = 225. The same index is compared with MapPos in the history and picks the bank
        // for BankgameStep, so the order must not change.
        _banks = [.. Enumerable.Range(0, Columns * Columns).Select(i =>
            new G004_Bank(well.Box("bank", 95 + i % Columns * 155, 82 + i / Columns * 143, 0, 0), theme, 136, () => SelectMoneyBank(i)))];
        _outGameHint = BarKit.Field(well, 0, 0, 250, 50);
        _outGameHint.TextInside("", new TextLook(22, Face.Gold, 4)).Says("g004_fill_first");
        _outGameHint.Active = false;

        _moneyBankProgressDot = [.. Enumerable.Range(0, Pages).Select(page => AddDot(panel, page))];
        var back = AddArrow(panel, "kit/arrow-left", 0, GoToPreBank);
        var forth = AddArrow(panel, "kit/arrow-right", 1, GoToNextBank);
        _closeBtn = PanelKit.Close(panel, CloseMoneyBankUI);
        // These are hidden in the hollow. The frame is taken as the first image found in the
        // panel, so an image that is found before it would be hidden instead.
        _panel = [_moneyBanksUI.Child("dim")!, panel.FindAll<Image>().First().Node, ground];
        // Each entry gives the shift on the wide screen, then on the upright one, then the upright
        // size. The hint is a child of the prize, so the sizes multiply: .78 × 1.28 is about 1,
        // which keeps its text readable while the prize shrinks.
        _inHollow =
        [
            new(PanelKit.TitleOf(panel).Node.Parent!, Vector2.Zero, new(0, 61), .62f),
            new(prize, new(-198, 0), new(0, 115), .78f),
            new(hint, Vector2.Zero, new(0, -4), 1.28f),
            new(well, new(-190, 26), new(0, 201), .9f),
            new(back, new(256, -187), new(0, 43)),
            new(forth, new(-256, -187), new(0, 43)),
            .. _moneyBankProgressDot.Select(dot => new InHollow(dot.Node, new(0, 50), new(0, 241))),
        ];
        _moneyBanksUI.OnForm(_ => LayOut());
    }

    /// <summary>On a visit the banks lie in the hollow of the oak, where the screen has room for that or a gate closes over them; else on a panel.</summary>
    private void LayOut()
    {
        bool isUpright = World.Screen.Upright;
        // The parent differs from Node only after GiveWay has moved the pages into the bank's
        // house, and closing moves them back. That test keeps the banks in the hollow if the
        // screen turns upright meanwhile.
        _isInHollow = _hasGameRecord && (!isUpright || World.Screen.Beyond.Y == 0 || !_moneyBanksUI.Parent.Is(Node));
        Array.ForEach(_panel, piece => piece.Visible = !_isInHollow);
        foreach (var (piece, wide, upright, size) in _inHollow)
        {
            // Shifts count from the place that the current form gives the piece, so zero puts it
            // back on the panel.
            piece.Shift = !_isInHollow ? Vector2.Zero : isUpright ? upright : wide;
            piece.Stretch = new Vector2(_isInHollow && isUpright ? size : 1);
        }
    }

    private static Image AddDot(Node panel, int page)
    {
        var dot = panel.Picture("kit/coin", 0, 0, 28);
        dot.Node.Stands(new Place(446 + page * 40, 544, 28, 28), new Place(274 + page * 40, 962, 28, 28));
        return dot;
    }

    private static Node AddArrow(Node panel, string picture, float side, Action click)
    {
        var arrow = ButtonKit.Round(panel, picture, 0, 0, ArrowSize, click).Node;
        // A side of 0 or 1 anchors the arrow to the left or right edge at half height; the offset
        // of 16 then points inwards.
        arrow.AnchorMin = arrow.AnchorMax = new(side, .5f);
        arrow.Position = new(side == 0 ? 16 : -16, 0);
        return arrow;
    }

    /// <summary>How far a piece moves from its place on the panel to that in the hollow.</summary>
    /// <param name="Size">Of itself, on the upright screen.</param>
    private readonly record struct InHollow(Node Piece, Vector2 Wide, Vector2 Upright, float Size = 1);
}
